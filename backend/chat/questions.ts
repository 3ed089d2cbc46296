import type { Lang } from "#/contract/common";

/** Asks to be helped, and not just for a fact. */
export const asksHelp = (text: string) =>
  /(你|师兄)(说|觉得|看)(呢|该)|从(哪|什么)(里|儿)?(开始|做起)|(?<![没不])怎么(办|做|才|能|改|戒|见|跟|和|对|说|让|开口|拒绝|回|写|弄|选|学|开始)|直接说|给(个|句)(准话|答案|痛快)|如何|该不该|要不要|该.{1,12}(吗|么)|(^|请|能|快|你|可以)(教|帮)我|教教我|帮帮我|出(个)?主意|有(什么|啥)?(办法|建议)|(?<!你.{0,3})(该|能|可以|先|要|来)(再|先)?(做|干)(点|些)?(什么|啥|嘛)|(还有|有没有|换个?)(别|其他|其它|什么)?的?(办法|法子|招|主意|建议|别的)|不知道(该|要|能)?(干|做)(点|些)?(什么|啥|嘛)|(带|准备|注意)(些|点|一些)?(什么|啥|哪些)|^(那|然后|接下来|下一步|现在|还有)(呢|怎么)|\b(how (do|can|should|to)|how (often|long|much|many|soon) (do|can|should) i|what (else )?(should|can|do|could) i|should i|think i should|where (do|should) i (even )?(start|begin)|any(thing)? (else|advice|tips|ideas?|other)|something else|(?<!n't )help( me)?)\b|\b(what|now) (now|next|what|else)\b|\byes or no\b|\bjust (tell|say)\b|\bhow\b.{0,12}\bwithout\b|\bwhat (helps|works)\b/.test(
    text,
  );

const isQuestionMark = /[?？]/;
/** 冷不冷, 去不去. */
const isOrNot = /(?<!一)([\u4e00-\u9fff])不\1[~。 ]*$/;
/** 看手机呢, 等着呢: tells what somebody is doing. */
const isDoing =
  /^(?!.*(什么|谁|哪|啥|怎么|干嘛|你|几|多)).*([着早说]|[一二三四五六七八九十百千万两半\d][块瓶个元斤只件天年岁张]|^[我他她还正在人]*[在看吃坐等写洗做玩听上开走躺说忙睡聊跑排].{0,6})呢[~。 ]*$/;
/** 同事问我玩得开心吗: tells what somebody else asked. */
const isReported = /(?<![想请])问(了)?(我们?|他|她)[^?？]+$/;
/** 老伴说你傻坐着干啥, 她们问我要不要奶茶: what somebody else asked or said, to the end. */
export const retells = (text: string) =>
  /(?<!你)(他|她|们|家|[爸妈哥姐弟妹公婆伴爷奶]|儿子|女儿|闺女|孙[子女]|老师|老板|领导|同[事学桌]|朋友|室友|医生)(还|就|又|也|突然|居然|老|总)?((跟|对)我)?(说|问我?|喊我?)(?!我该|怎么办)[^，。？?！! ]+$|[ ，]我(问|说|回)(他|她)?$/.test(
    text,
  );
/** 我没打开, 没吃: only answers. */
export const deniesDoing = (text: string) => /^我?[也都还]?没(?![说问讲懂听明])/.test(text);
/** Asks for anything at all. */
export const asks = (text: string) =>
  asksHelp(text) ||
  isQuestionMark.test(text) ||
  (!isDoing.test(text) && !isReported.test(text) && asksInWords(text));
const asksInWords = (text: string) =>
  isOrNot.test(text) ||
  /(吗|么|呢|(?<=[了过]|有)没有)[~。 ]*$|(?<!(不知道|看|怕|问|担心|想|确定).{0,6})(能不能|可不可以|会不会|是不是|要不要|有没有|行不行).{0,10}[啊呀][~。 ]*$|(?<![好十这那])几(天|点|号|岁|次|月)[^，。]{0,3}$|多少|多(久|大|长)|怎么(样|看)|(?<![没不])怎么(?!了|会|这|那)[\u4e00-\u9fff]{1,2}[?？。 ]*$|^(为什么|谁(?!都|也|知道)|哪|什么是|有没有)|是什么[~。 ]*$|^(so |but |and )?(what(?! an? )|what's|why|where|where's|who|who's|which|when|how|how's|do|does|did|is|are|am|can|could|would|will|should|have|has) (?!(a|an|the) \w+!)/.test(
    text,
  );

export const asksRecall = (text: string) =>
  /(还|你)?记得(我|刚才|之前)|我(刚才|刚刚|之前|前面)(都)?(说|讲|聊)(了|过)?(什么|哪些)|\bdo you remember\b|\bwhat (did|have) i (just )?(say|said|tell|told|ask)\b/.test(
    text,
  );

/** "A break? Twenty minutes, in the shed": the answer to a question, without the question said again. */
export function withoutQuestion(text: string, lang: Lang, last = ""): string {
  if (!/[?？]$/.test(last)) return text;
  const [, again = "", rest = ""] =
    (lang === "zh" ? /^([^ ,?。]{1,5}什么[呀啊呢]?)[ ,?。]+(.{4,})$/ : /^([^.]{3,48}\?) *([^?]{8,})$/).exec(
      text,
    ) ?? [];
  const words = lang === "zh" ? [...again.replace(/什么[呀啊呢]?/, "")] : (again.match(/[a-z']{4,}/g) ?? []);
  const spoken = last.toLowerCase();
  return words.some((word) => spoken.includes(word)) ? rest : text;
}

const isCry =
  /^(what|huh|who|which|no|nope|not|nah|wait|um|lol|haha|omg|dude|sorry|啥|什么|谁|哪|不是|不对|啊|哈|我没|诶)|[?？]$/;
const corrects =
  /^(.*\b(i'm|i am|i was) (just |only )?(talking|asking) about |((but|so|and|just) )*i (just |only |already )*(asked|said|meant|mean|told you)( about| that)?:? |it's |.*我(在|跟你)?(说|问|讲|指)的是|.*我是说|我(刚|刚才|又|在)?(跟你)?(说|问|讲)(你)?(的)?(?!了)|[\s是]+(?=.{3}))/;
/** "What? No. I'm talking about my exam": what they had said, if they say it again. */
export function afterObjecting(text: string) {
  const clauses =
    text.match(
      /[^?？!！。.,，;；\s]+(?:[^?？!！。.,，;；]*?)(?:[?？!！。.,，;；]+|$|(?<=\p{Script=Han}) (?=\p{Script=Han}))/gu,
    ) ?? [];
  const from = clauses.findIndex((clause) => !isCry.test(clause.trim()));
  const rest = from < 0 ? "" : clauses.slice(from).join(" ").trim().replace(corrects, "").trim();
  return rest.length >= (/\p{Script=Han}/u.test(rest) ? 4 : 10) ? rest : undefined;
}

/** Says yes, or takes the first of two. */
export const takesFirst = (text: string) =>
  /^(好|行|嗯|要|可以|对|是|来吧?|看看|说吧?|那就?)*(第一|前(一|面)|头一|先说的)?(个|样|种|件|好|行|吧|呀|啊|的)*[。.!！~ ]*$|第一(个|样|件)|前(一个|面那个)/.test(
    text,
  ) ||
  /^(yes|yeah|yep|ok(ay)?|sure|please|go on|the )*,? ?(first|former)?( one)?( please)?[.! ]*$/.test(text);
export const takesSecond = (text: string) =>
  /第二(个|样|件)|后(一个|面那个|者)|\b(second|latter|last)( one)?\b/.test(text);
export const takesNeither = (text: string) => /都不|不是|算了|不用|不要|\b(neither|none|no)\b/.test(text);

/** "You know, that thing." */
export const isVague = (text: string) =>
  /^(就|你知道|你懂)?(的)?[,， ]*(是)?(那个|上次那个|那件事|那啥|之前那个)(嘛|啊|呀|吧|呗|了)*([,，。 ]*(上次|之前|刚才)?(那个|那件)?)?[。.!！?？~ ]*$|\b(you know|that thing|the thing)\b.{0,20}\b(from before|last time|thing)\b/.test(
    text,
  );

/** Wants to hear more about the same thing. */
export const asksMore = (text: string) =>
  /^(有意思|原来如此|好的?|嗯|哦|行|那|可是)*[,， ]*(为什么|怎么说|怎么会|还有(呢|吗)?|然后呢?|继续|接着说|(再)?(说|讲)?(细|详细|多)(一)?(点|些)|再说说|具体(点|呢)?)(呢|吗|呀|啊|吧)*[?？。.!！ ]*$|^((cool|nice|ok(ay)?|interesting|wow|huh|oh|but|and),? )*(why( is that| so)?|how so|go on|tell me more|more|what else|and then|what do you mean|continue)[?.! ]*$/.test(
    text,
  );

/** "Who's they?", "I said the car": the last answer was beside the point. */
export const objects = (text: string) =>
  /^[?？\s]{2,}|^[啊哈嗯诶欸哎哦]?[?？]|我(说|问|讲|聊|指)的(是|又)|我(又)?没(说|问|讲)|^(啥|什么|谁|哪个|哪)(?!时候)|(啥|什么)(意思|玩意)|你(在)?(说|讲|扯|答)的?(啥|什么|哪)|[关跟].{0,6}(什么|啥)(事|关系)|听(岔|错)|答非所问/.test(
    text,
  ) ||
  /^((wait|um+|uh|lol|no|omg|bro|dude|ok),? )*(what|huh|who|which|\?+)(\?|$| (are you|you|do you mean|does(?! (a|one|any|somebody))|\w+\?))|^\?{2,}|\bi (meant|told you|never said|didn't say(?! (anything|a (word|thing)|much|so|it|no)(?=$|[.,!]))|was talking|am talking)\b|\bi'm (talking|asking) about\b|^((no|but|um|lol|what|huh|hey)[,.?! ]*)*i (just |already )?asked (?!him|her|them|my|the|our|for|if|a |around|and)|\bwhat do(es)? .{1,30} have to do\b|\bwho said\b|^(no|not),? (my|the|it's|him|her|his|me)\b|\bwhy are you\b/.test(
    text,
  );

const repeating = /^(?:(?:no|but|um|lol|what|huh|hey)[,.?! ]*)*i (?:just |already )?said (?!["“'])(.+)/i;
const isStressed = /^(?:\S+ ){0,2}(?!OK|NO|YES|HI)[A-Z]{2,}/;
const isLittle =
  /^(the|and|but|for|you|his|her|him|she|they|them|that|this|with|was|were|are|not|can|had|has|have|its|it's|i'm|will|would|just|what|said|say|yes|too|our|your|one|out|all|like|get|got|don't|now|who|how|about|there|because)$/;
const wordsIn = (text: string) =>
  (text.toLowerCase().match(/[a-z']{3,}/g) ?? []).filter((word) => !isLittle.test(word));

const isOfTalk = /\b(sa(y|id|ys)|ask(s|ed)?|tell|told|call(s|ed)?)\b/i;

/** "I said the car" puts the mascot right if it was about a car before, or if it's "the CAR". Else they tell what they
 * said to somebody. */
export function saysAgain(written: string, before: string): boolean {
  const said = repeating.exec(written)?.[1];
  if (said === undefined || isOfTalk.test(before)) return false;
  const earlier = wordsIn(before);
  return isStressed.test(said) || wordsIn(said).some((word) => earlier.includes(word));
}

const declining =
  /[^，。,.!！?？ ]*((?<![要能可好行是想会该])不(?!如|妨|知)|(?<![分特])别(?!人|的)|甭|除了|又(?!想)|老(?!师|公|婆|板|爸|妈)|总(?!统|监))[^，。,.!！?？]{0,6}(摇|算|抽|占|起)(一)?(个|张|次|什么)?(卦|牌|命)[了吧啊呀]*|(摇|算|抽)(卦|牌)(就)?(算了?|免了?|不用|省)[吧了]*|[^，。 ]*也要(摇|算|抽)(卦|牌)[了吗?？]*|\b((?<!why )not?|don't|didn't|stop|enough|forget|without|quit|skip|sick of|tired of|again with)\b[^,.;!?]{0,24}\b(cards?|coins?|tarot|hexagrams?)\b|\b(cards|coins|tarot) again\b/;
/** "No cards, please." */
export const declines = (text: string) => declining.test(text);
/** Says nothing else. */
export const onlyDeclines = (text: string) =>
  declines(text) &&
  text.replace(declining, "").replace(/[^\p{L}]/gu, "").length < (/\p{Script=Han}/u.test(text) ? 4 : 12);

/** "What do I tell him?" */
export const asksForWords = (text: string) =>
  /((?<![没不])怎么|咋|如何|该)(?!说呢).{0,6}(说|讲|开口|告诉|回复?|写)(?!得|过|话)|(说|讲|回|写)(点|些|句)?(什么|啥)(好|呢|合适|$)|第一句|(给|教)我一句|回(他|她|房东|老板)(什么|句)|\b(first (sentence|line)|help me (write|word|phrase)|don't know (what|how) to (say|write|tell|word))\b|\bwhat (do|should|would|can|could) i (even )?(say|tell|text|write|answer|reply)\b|\bhow (do|should|can|would) i (even )?(tell|say|bring|explain|ask|start|put)\b(?! (if|whether|when|which)\b)|\bhow to (tell|say|ask|bring)\b/.test(
    text,
  );

/** "Is it weird to go alone?" Of what may be bad for them nobody says lightly that it's fine. */
export const asksIfOdd = (text: string) =>
  /(?<!(他|她|们|人|这|那)[^，。]{0,4})(奇怪|很怪|太怪|傻|矫情|小气|小心眼|丢人|没出息|见外|幼稚)(了)?(吗|么|不|吧)[?？。 ]*$|(会不会|是不是)(有点|太|很|挺)?(奇怪|怪|傻|矫情|小气|小心眼|丢人|没出息|见外|幼稚)|\b(is(n't)? (it|that|this)|am i( being)?|would it be) (so |too |really |kinda |a little )?(weird|odd|strange|dumb|stupid|silly|lame|creepy|crazy|rude|childish|selfish|pathetic|dramatic|overreacting|desperate|needy|clingy|too much)\b/.test(
    text,
  );

/** "Is it dumb that I'm nervous to call the dentist?" isn't about teeth. */
export const isShyOf = (text: string) =>
  asksIfOdd(text) && /怕|紧张|不好意思|\b(nervous|scared|afraid|embarrassed|shy)\b/.test(text);

/** "Should I just text her?" has its own answer in mind. */
export const proposes = (text: string) =>
  /(要不|不如|干脆)我|我(要不要|该不该|是不是(该|要)|能不能|可以)(?!怎么|做点|做什么|干)|(?<!\b(what|how|where|when|who|which|why|much|many|long|else|often|soon)( \w+)? )\b(should|can|could) i (?!do\b|say\b|start\b|begin\b|even\b)/.test(
    text,
  );

/** "One more!" */
export const asksAnother = (text: string) =>
  /(再|多)(来|讲|说|出|猜|给)(我|你)?(一|几|两)?(个|条|道|次|点)|换(一)?(个|道|条)|还有(吗|没有|么)|^还要|\b(another|one more|next one|more of those|do you have more|any more|got more)\b/.test(
    text,
  );
