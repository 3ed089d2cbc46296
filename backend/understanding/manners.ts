const abuse = [
  /操你|草你|[你真]他妈(?![妈的])|算(个|什么)?屁|艹|肏|日你|干你娘|(?<![是给用戴])他妈的(?!旧|老|病|手术|身体|生日|房|钱|脾气|事|意见|态度|话)|你妈的|(?<=^|[\s，。！？,!?])妈的|尼玛|特么的?|tmd|cnm|nmsl|傻[逼比b叉]|煞笔|沙雕|\bsb\b|(?<!(我|他|她|就|想|要|敢).{0,2})去死(?!亡)|去你的|(?<![翻打摇])滚(蛋|开|吧|粗)?$|滚蛋|狗屁|放屁|狗东西|脑残|智障|弱智|王八蛋?|混蛋|贱人|婊/,
  /(你们?|这(个|破)?(软件|玩意儿?|东西|app|应用|牌|卦)|破(软件|app|应用)|算命的?).{0,6}(垃圾|骗子|(?<!会不会|会)骗人|骗钱|白痴|废物|傻|蠢|没屁?用|胡说|瞎扯|扯淡)/,
  /\b(fuck\w*|shit\w*|bullshit|bitch|asshole|cunt|dickhead|bastard|moron|stfu|wtf|screw you|(?<!(won't|wont|not|never|to|brain|mind|head|him|her) )shut up|piss off)\b/,
  /\b(you|this|your)('re| are| is)? (\w+ )?(app |thing |cards? )?(is |are )?(a |an |so |such |all )?(stupid|idiots?|dumb|useless|garbage|trash|crap|scam|fraud|liars?|worthless|suck|sucks)\b/,
];

/** Insults, and curses at the app. Wants a text in plain letters. */
export const isRude = (text: string) => abuse.some((pattern) => pattern.test(text));

/** A greeting, a laugh, an "ok" or a "never mind" beside something else. */
const laughs = /\b(lol|lmao|haha\w*|xd)\b|哈哈+|hh+(?![a-z])|笑死|[😂🤣]+/gu;
const inPassing =
  /^((哈|呵|嘿|嘻)+|你好(呀|啊)?|嗨|唉|哎呀?|诶|哦+|嗯+|好吧|行吧|算了|没事[的了]?|(师兄)?我?又?(回来|来)了|i'm back( again)?|me again|hi+|hey+|hello|good (?:morning|afternoon|evening)|omg|ok(ay)?|k|oh|ah|um+|well|so|and|thanks?|thx|ty|ooh?|wow|man|dude|bro|never ?mind|anyways?)[\s,，.。!！~]+/u;
/** What is left of a text without what is only said in passing, if anything is. */
export function withoutManners(text: string): string {
  const rest = text.replace(laughs, " ").trim().replace(inPassing, "").trim();
  const isEnough = rest.length >= (/\p{Script=Han}/u.test(rest) ? 4 : 9);
  return isEnough && rest !== text ? withoutManners(rest) : text;
}

const hesitation = /^(h+m+|u+[hm]+|e+r+m*|[嗯呃额啊哦]+)$/;
/** Blanks, marks and a hum ask nothing. */
export const hasWords = (text: string) =>
  (text.match(/[\p{L}\p{N}]/gu)?.length ?? 0) > 1 && !hesitation.test(text);
