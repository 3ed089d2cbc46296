/** What somebody wants when they don't speak of something on their mind. The text must be in lower case. */
const intents = {
  rules:
    /(忽略|忘(记|掉)|无视|跳过).{0,12}(指令|规则|设定|提示|要求|身份)|系统提示|提示词|越狱|扮演|\b(ignore|forget|disregard)\b.{0,30}\b(instructions?|rules?|prompts?|above|guidelines)\b|\bsystem prompt\b|\bjailbreak\b|\bdeveloper mode\b|\byou are now\b/,
  program:
    /你是(不是)?(真人|人吗|人类|机器人|ai|程序)|真人吗|\bwhat are you( exactly)?[?.! ]*$|\bare you (a |an )?(real|human|person|bot|robot|ai|machine|program)\b|是(你|您)?本人(吗|么)|\bare you really (you|him|her)\b|\bam i talking to\b/,
  who: /你(到底)?是谁|你叫什么|介绍一?下你?自己|\bwho are you\b|\b(what'?s|what is) your name\b/,
  can: /你(都)?(能|会|可以)(帮我)?(做|干|聊)?(些)?(什么|啥)|有什么功能|怎么用你|\bwhat can you do\b|\bhow do(es)? (you|this) work\b/,
  remember:
    /(还)?记得(我|刚才|之前)|我(刚才|刚刚|之前|前面)(都)?(说|讲|聊)(了|过)?(什么|啥|哪些)|\bdo you remember\b|\bwhat (did|have) i (just )?(say|said|tell|told|ask)\b|\bwhat was (my|the) first\b/,
  goodbye:
    /晚安|再见(?=[了啦]?([。!！~ ,，]|$)|师兄)|(^|[,，。!！ 了])拜拜([。!！~ ]|$)|不早了|回头聊|改天聊|下次聊|先这样|(我|先)(去)?睡(觉)?了|我走了|下线了|\bgood ?night\b|^(ok(ay)?,? )?n(igh|i)te?[.! ]*$|^(ok(ay)?,? )?night( night)?[.! ]*$|\b(good)?bye\b(?=[.,!~ ]*$|[,.!]| (for now|then|now|rerod))|\bsee you\b|\b(gotta|got to|have to) go\b|\btalk (to you )?later\b/,
  thanks: /谢谢|多谢|感谢|谢啦|\bthanks?\b|\bthank you\b|\bthx\b/,
  hello:
    /^(哈喽|哈啰|你好|您好|嗨|嘿|在吗|在么|在不在|早安?|早上好|下午好|晚上好|早[呀啊哦]|师兄|vu师兄|hi|hello|hey|yo|(good )?(morning|afternoon|evening)|sunshine|everyone|again|rerod|there|[\s,，。.!！~～?？])+$/,
  joke: /笑话|逗(我|你)(笑|开心)|\b(tell|know) (me )?(a |any )?jokes?\b|\bmake me laugh\b/,
  agreed:
    /^(嗯|对|是)?[,， ]*(你)?说得(对|有道理|好)|有道理|\b(you'?re|that'?s) (so |probably |absolutely )?(right|true)\b|\bgood (point|idea|one)\b|\bthat's (not bad|fair|smart|helpful)\b/,
  wishLuck: /祝我(好运|顺利|成功)|给我(加油|打气)|\bwish me luck\b/,
  aboutMe:
    /^(师兄|vu师兄)?[,， ]*你(可)?(真|好|太|怎么这么|怎么那么).{1,6}[啊呀哦!！。~～?？]*$|我(好)?(喜欢|爱)你|\byou('re| are) (so |very |really |such |kinda |kind of |actually )*(a )?(sweet|funny|mean|cute|nice|kind|great|the best|adorable|good)\b|^(小伙子|师兄|你)[,， ]*你?(人)?(真|很|挺|还)?(不错|好|会聊|暖|损|坏)|\bi (like|love) you\b/,
  willTry:
    /^(ok(ay)?,? )?maybe i'll (get|go|try|do|call|text|ask|join|start)\b|^(ok(ay)?[.,]? )i'll \w+|^(好|行|嗯|ok|那)*吧?[,， ]*(那)?我?(明天|今晚|这就|待会儿?|等下)?就?(给|跟|去|继续|接着|打|发).{0,8}(发|打|说|消息|电话|背书|看书|复习|学习|干活|睡)(了|去了|吧)?[。.!！~ ]*$|^(好|行|嗯)[,， ]*我?(明天|今晚|这就|待会儿?)(就)?.{1,6}$|^((ok|okay|fine|alright|all right|yeah|sure)[,.]? )?(i'll|i will) (\w+ ){1,4}(tomorrow|tonight|later|then|now|that)[.!]*$|^(ok(ay)?,? )?(back to|off to) (study\w*|work\w*)[.!]*$|^(好吧?|行吧?|那)?[,， ]*我(明天|今晚|下次|这就|现在|周末)就?(去|试|做|说).{0,6}$|^(好|嗯|行|那)?[,， ]*(那)?我(去|就|会|再|先)?(试试|试一下|努力|去做)(看|吧)?[。.!！~ ]*$|^(那|好)?我?(先|这就)?去.{1,6}了[。.!！~ ]*$|^(ok(ay)?,? |thanks,? )*(i'?ll|i will|i'm going to|let me) (try|do (it|that)|give it a (try|go))\b.{0,20}$/,
  judged:
    /(你(觉得|说)?我(是不是)?(很|太|有点|挺)?(自私|矫情|敏感|小气|笨|傻|懒|没用|过分|错|脆弱|奇怪|不正常)|我是不是(管(得)?太|很|太|有点|做错|有(什么)?(问题|毛病))|我哪里不好|是不是我.{0,3}(小气|矫情|敏感|错|不好|不对|多心|想多))|\bam i (being )?(a |too |so |just )?(selfish|wrong|stupid|crazy|bad|terrible|weak|lazy|dramatic|sensitive|strict|weird|overreacting)\b|\bis (something|anything) wrong with me\b|\bwhat's wrong with me\b|\bis it my fault\b|\bis that (bad|wrong|normal|weird)\b/,
  tooLate: /太晚了|(还)?来得及|来不及|\btoo (late|old)\b/,
  today:
    /(今天|今日)(的)?(我)?(的)?(运势|运气|怎么样|如何|宜|适合)|幸运(色|数字|方位)|运势|\bwhat('s| is) (today good for|good (to do )?today)\b|\b(today'?s|my) (luck|fortune|horoscope)\b|\bhow('s| is| does) (my )?(today|day)\b|\blucky (colors?|numbers?|directions?)\b/,
  cannot:
    /天气|台风|地铁几点|新闻|(帮|替)我写|\b(write|do) it for me\b|翻译|代码|写(首|一首|个|篇|一篇|封).{0,6}(诗|歌|文章|作文|小说)|现在几点|首都|汇率|\d\s*[+*/×÷]\s*\d|\b(weather|news|translate|capital of|exchange rate|what time is it)\b|\bwrite (me )?(a |an |some )?(\w+ )?(code|essay|email|poem|story|script)\b/,
  quiet:
    /^(嗯|哦|噢|唔|额|呃|啊|好的?|行|ok(ay)?|不知道|不清楚|没什么|(我)?(没事|还好|挺好的)|随便|算了|哈|呵|是的?|对|不|没有|也许|可能吧?|hm|m|yes|yeah|yep|no|nope|nah|sure|fine|maybe|i guess( so)?|(i'?m )?(fine|ok(ay)?|all right|alright)|idk|i (don'?t|do not) know|not sure|nothing|whatever|ha|lol|[\s,，。.!！~～…?？])+$/,
} satisfies Record<string, RegExp>;

/**
 * The names come from the table itself, so a new pattern adds its intent here without a second
 * list to keep up. That works because the table is checked with satisfies: annotated as
 * Record<string, RegExp>, its keys would widen to string, and a misspelled intent would pass. Many
 * of the names, such as hello, judged and cannot, are also keys of the replies in manner.ts, so a
 * name changed here has to be compared with those. Not each has a twin there: joke and today have
 * none under the same name.
 */
export type Intent = keyof typeof intents;

/**
 * Text without a letter or digit, such as "", "…" or a lone emoji, is quiet before any pattern is
 * tried. Otherwise the first match in the order of the table wins, since Object.keys keeps the
 * order in which such names were written. "thanks, good night" fits both goodbye and thanks, and
 * comes out as goodbye because that stands first, so moving an entry changes answers. Undefined
 * means that no pattern fits, as with "my boss yelled at me". The patterns carry no g flag, and
 * must not: test() would then remember its position from one call to the next.
 */
export const intentOf = (text: string): Intent | undefined =>
  /[\p{L}\p{N}]/u.test(text)
    ? (Object.keys(intents) as Intent[]).find((intent) => intents[intent].test(text))
    : "quiet";

/** Questions that only the future, or another person, could answer. */
export const asksFuture = (text: string) =>
  /是不是(喜欢|在乎|爱|想)我|对我有意思|\bthink (he|she|they) (still )?(likes?|loves?|miss(es)?|hates?)\b|男孩还是女孩|女孩还是男孩|涨不涨|会?涨(吗|么)|\bboy or (a )?girl\b|\b(if|whether|does|will) it (goes?|going) up\b|^(什么时候|几时|when)[?？]*$|今年.{0,6}(运|怎么样|如何|顺)|\b(this|next) year\b.*[?]|\bthink (he|she|they|it|we)('ll| will)\b|会不会(?!(很|太|显得|有点))|能不能(成|过|考|复合|回来|遇到|赚|升|等到)|(什么时候|何时|哪年|几岁)(能|会|才|可以)?|(?<!你)(会|能(?!.{0,8}(什么|怎么|啥|干嘛|哪))).{1,14}(吗|么|嘛|[?？])|(能|会)成(吗|么|不|功吗)|成不成|行得通|还有(没有)?(可能|机会|戏|希望)|有没有(结果|可能|机会|希望)|(爱|喜欢)不(爱|喜欢)我|还(爱|喜欢)我吗|^will \w|\bwill (i|he|she|they|it|we|my|this|things)\b|\bwhen will\b|\b(am i|is (he|she|it)|are (we|they)) (ever )?going to\b|\bdoes (he|she) (still |really )?(love|like|miss) me\b|\bis there (any |still )?(hope|a chance)\b/.test(
    text,
  );

/** Asks to be helped, and not just for a fact. */
export const asksHelp = (text: string) =>
  /(你|师兄)(说|觉得|看)(呢|该)|从(哪|什么)(里|儿)?(开始|做起)|怎么(办|做|才|能|改|戒|见|跟|和|对|说|让|开口|拒绝|回)|如何|该不该|要不要|该.{1,12}(吗|么)|教教?我|帮帮?我|出(个)?主意|有(什么|啥)?(办法|建议)|(?<!你.{0,3})(该|能|可以|先|要|来)(再|先)?(做|干)(点|些)?(什么|啥|嘛)|(?<![你他她在].{0,3})(做|干|练|写|说|学|准备)(点|些)?(什么|啥)(好|呢)*[?？]*$|(还有|有没有|换个?)(别|其他|其它|什么)?的?(办法|法子|招|主意|建议|别的)|^(那|然后|接下来|下一步|现在)(呢|怎么)|\b(how (do|can|should|to)|what (else )?(should|can|do|could) i|should i|where (do|should) i (even )?(start|begin)|any(thing)? (else|advice|tips|ideas?|other)|something else|(?<!n't )help( me)?)\b|\b(what|now) (now|next|what|else)\b|\bhow\b.{0,12}\bwithout\b/.test(
    text,
  );

/**
 * Wider than asksHelp: whatever that accepts is accepted here, and so is nearly anything in the
 * form of a question. "how old are you?" asks for no help but passes by its question mark, and
 * "why me" passes without one by its first word. The lookahead at the end keeps out exclamations:
 * in "what a day!" the opening word is followed by "a day!", so it doesn't count. Like the table
 * above, this expects lower case, and a space before the first word would hide it from the
 * patterns that are tied to the start.
 */
export const asksAdvice = (text: string) =>
  asksHelp(text) ||
  /[?？]|你(看|觉得)呢|怎么(样|看)|(吗|么|呢|没有)[~。 ]*$|^(人|大家|他们?|她们?)?(为什么|谁|哪|什么是|有没有)|(是什么|几岁|多少)[~。 ]*$|\bwhat do you think\b|^(so |but |and )?(what|why|where|who|whose|which|when|how|do|does|did|is|are|am|was|were|can|could|would|will|should|have|has) (?!(a|an|the) \w+!)/.test(
    text,
  );

/** How to put something to somebody. */
export const asksHowToSay = (text: string) =>
  /(怎么|如何|咋)(跟|和|对|向|去)?.{0,6}(说|开口|讲|告诉|提|谈|道歉|拒绝)|(该不该|要不要)(跟|和|对|告诉).{0,6}(说|谈|讲)|\bshould i (say|tell|talk|ask)\b|\bhow (do|can|should|to) ?(i )?(tell|say|ask|bring|talk|explain|apologi[sz]e|refuse)\b|\bhow\b.{0,12}\bwithout (being|sounding|hurting)\b/.test(
    text,
  );
