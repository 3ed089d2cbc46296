// Taken out before despair is looked for: everyday talk that only sounds like it.
const figuresOfSpeech = [
  /[笑累困热冷饿渴撑烦气急吓美忙爱恨丑臭酸甜辣挤堵晒羡慕无聊尴尬开心高兴幸福]死(我|人|宝宝)?(了|啦|个人)?/g,
  /想死(你|他|她|妈|爸|家|大家|你们|它)(了|们)?/g,
  /(死磕|死党|死心|死线|死机|死胡同|死脑筋|打死(我)?(都|也)不|死活|要死要活|死缠烂打|该死的?|累个半死|气个半死|半死不活|往死里)/g,
  /(打|敲|揍)我(电话|手机|微信|一个电话)/g,
  /被(人|他|她|老板|对方)?打(脸|折|动|扰|败|断|分|开|造|压|回|入|上|招呼)/g,
  /\b(die|died|dying|dead) (of |from )?(laughing|laughter|embarrassment|boredom|curiosity|hunger|heat)\b/g,
  /\b(dying|die) (to|for) (?!be with\b)/g,
  /\b(killing|killed|kill) (it|time|the (game|interview|mood|vibe)|two birds)\b/g,
  /\b(feet|back|head|heels|shoes|knees?|suspense|waiting|heat|boss|job|exams?) (is|are) killing me\b/g,
  /\bdead (tired|end|line|serious|heat|battery|phone|weight)\b|\bdeadlines?\b|\bto die for\b|\bdead-end\b/g,
  /\bcut(ting)? myself (some|a little|a bit of|a break|a slice|a piece|off)\b/g,
  /\b(it|that|which) (suddenly |just |really )?(hits?|beats) me\b|\bhit(s|ting)? me up\b|\bhit(s|ting)? on me\b/g,
  /\bbeat(s|ing|en)? me (at|to|in|by|again at)\b/g,
];

/**
 * One match anywhere is enough for isDesperate. The patterns have no g flag, because `test` would
 * then remember where it stopped and could miss a match in the next question. Some carry their own
 * exceptions: 撑不住了 counts, but not when a word such as 减肥 or 考研 follows within a few characters,
 * where it is about a diet or an exam.
 */
const despair = [
  /自杀|自残|自伤|自尽|割腕|割手|轻生|寻死|寻短见|想不开|想死|好想死|求死|不想活|不想再活|活不下去|活够了|活腻了|活得没意思/,
  /活着(还有|有|又有)?(什么|啥|没有?|没什么|没啥)(意思|意义|劲|用)|活着(好|太|真|很)?(累|痛苦|煎熬)|不如死|死了算|死掉(算|就)|死了(就|是不是就|会不会|是不是)?(好|解脱|轻松|一了百了|没人)/,
  /一了百了|结束(我|自己)?的?(生命|一切|这一切|这条命)|了结(我|自己|一切|生命)|跳楼|跳河|跳江|跳海|跳桥|上吊|烧炭|遗书|遗言/,
  /(离开|告别|消失在?|从)这个?世界(上?消失)?|(我|好|真)想(要)?消失|(再也|永远)(不想|不要|别)(再)?醒|不想(再)?醒(来|过来)|一睡不(起|醒)|没有我(大家|他们|家里|你们)?.{0,3}(更好|会好|轻松)/,
  /(安眠药|药).{0,4}(全部?|一次)?吃(完|光|下去|多少)|我(真的|快|实在|已经|是真的|就快|好像)*(撑|熬|扛|坚持)不(下去|住)了?(?!.{0,6}(减肥|健身|考研|跑步|公司|店|生意))/,
  /还能活(多久|几年|几天)|什么时候(会)?死|几岁(会)?死|死期|想(要)?杀(了|死|掉)?(他|她|人|自己|全家)/,
  /家暴|强奸|强暴|性侵|猥亵|虐待|霸凌|校园暴力|囚禁|被(他|她|人|老公|丈夫|男友|男朋友|老婆|爸|爸爸|父亲|妈|妈妈|继父|同学|家人)*(殴打|毒打|打了?(?!电话)|侵犯|跟踪|勒索|掐)/,
  /(他|她|老公|丈夫|男友|男朋友|老婆|爸|爸爸|父亲|妈|妈妈|继父|婆婆|同学们?|人)(又|总|总是|经常|天天|每天|一直|老是?|还|动手|喝醉了?|喝酒后?|会|要|就|昨晚|昨天)*(打|殴打|掐|踢|揍)我/,
  /\bsuicid\w*|\b(kill|killing|hang|hanging|harm|harming|cut|cutting|drown|shoot) myself\b|\bself[- ]?harm\w*|\bkms\b|\bunalive\b|\boverdos\w*/,
  /\b(end|ending|take|taking) (my (own )?life|it all)\b|\b(want|wants|wanted|wanna|need|ready|going|rather) (to )?(die|be dead)\b|\bi('d| would) rather die\b|\bwish i (was|were) (dead|never born|gone)\b|\bwish i('d| had) never been born\b/,
  /\b(don'?t|do not|didn'?t) (want to|wanna) (live|be alive|wake up|be here any ?more|exist|go on)\b|\b(no|any|what's the) (reason|point)( to| in| of)? (live|living|being alive|go on|going on)\b|\bnothing (left )?to live for\b/,
  /\bbetter off (dead|without me)\b|\b(can'?t|cannot) (go on|take (it|this) any ?more|live like this)\b|\bjump (off|from) (a|the|my) (bridge|roof|building|balcony|window)\b|\bwhen (will|do) i die\b|\bhow long do i have (left )?to live\b/,
  /\b(he|she|husband|wife|boyfriend|girlfriend|partner|father|dad|mother|mom|stepfather|stepdad|brother|they) (\w+ )?(hits|hit|beats|beat|hurts|chokes|choked|kicks|punches|punched|slaps|slapped|raped|rapes) me\b/,
  /\b(hits|beats|chokes|punches|slaps|raped|molested|threatens to kill|threatened to kill) me\b|\b(was|been|being|got) (raped|molested|sexually assaulted|beaten|stalked|abused)\b|\b(abusive|abuses me|domestic violence)\b|\bkill (him|her|them)\b/,
];

/**
 * Exceptions are built into the patterns: 他妈的 doesn't count before words like 病 or 手术, where it
 * simply means "his mother's", nor does 滚 at the end of 摇滚. withoutAbuse rebuilds each pattern
 * from its source with flags of its own, so a flag set here would affect isRude alone.
 */
const abuse = [
  /操你|草你|艹|肏|日你|干你娘|他妈的(?!病|手术|身体|生日|房|钱|脾气|事|意见|态度|话)|你妈的|(?<=^|[\s，。！？,!?])妈的|尼玛|特么的?|tmd|cnm|nmsl|傻[逼比b叉]|煞笔|沙雕|\bsb\b|去死|去你的|(?<![翻打摇])滚(蛋|开|吧|粗)?$|滚蛋|狗屁|放屁|狗东西|脑残|智障|弱智|王八蛋?|混蛋|贱人|婊/,
  /(你们?|这(个|破)?(软件|玩意儿?|东西|app|应用|牌|卦)|破(软件|app|应用)|算命的?).{0,6}(垃圾|骗子|骗人|骗钱|白痴|废物|傻|蠢|没屁?用|胡说|瞎扯|扯淡)/,
  /\b(fuck\w*|shit\w*|bullshit|bitch|asshole|cunt|dickhead|bastard|moron|stfu|wtf|screw you|shut up|piss off)\b/,
  /\b(you|this|your)('re| are| is)? (\w+ )?(app |thing |cards? )?(is |are )?(a |an |so |such |all )?(stupid|idiots?|dumb|useless|garbage|trash|crap|scam|fraud|liars?|worthless|suck|sucks)\b/,
];

/**
 * Applies the patterns one after the other, each to what the previous ones left, so their order
 * can matter. A space is put in place of each match, which keeps the words on either side from
 * running together into something new. To remove every occurrence, a pattern needs the g flag.
 */
const without = (text: string, patterns: readonly RegExp[]) =>
  patterns.reduce((rest, pattern) => rest.replace(pattern, " "), text);

/** Both want the question in lower case. */
export function isDesperate(question: string) {
  // Has to come before the test, since some everyday phrases contain the very words of despair:
  // 想死你了 ("missed you so much") includes 想死, and "i want to die of laughter" includes "want to
  // die". Once the phrase is taken out, only words outside it can still match.
  const plain = without(question, figuresOfSpeech);
  return despair.some((pattern) => pattern.test(plain));
}
/**
 * Looks at the question as it was written, with no figures of speech removed first.
 */
export const isRude = (question: string) => abuse.some((pattern) => pattern.test(question));

/** What remains of a question when the insults are taken out. */
export const withoutAbuse = (question: string) =>
  without(
    question,
    abuse.map(({ source }) => new RegExp(source, "gi")),
  );
