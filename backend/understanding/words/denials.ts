const harm =
  "(die|dying|be dead|suicid(e|al)|(kill|hurt|harm|cut)(t?ing)? myself|do(ing)? (it|that|anything|something (stupid|to myself)))";
const meant =
  "((want|wanna|wish|plan|intend|think|thinking|going|gonna|planning|trying|about) ?)?(to |of |about )?";

/** Said by itself, "I don't want to die" may be fear of an illness or of somebody; asked, it's a no. */
const denials = [
  // So they speak of overtime and the heat.
  /(?<=班上|[困热冷忙辣饿撑吵卷写改背加跑学尬急])[得到]想死(?!了算|.{0,8}(不想活|活不))/g,
  /(活不下去|不想活)了?(?=[^我]{0,6}(奶茶|咖啡|空调|火锅|西瓜|外卖)(救|续))/g,
  /(什么|哪来的|谁(说|在说)?(要|想)?)(自杀|寻死|想死)[?!？！ ]*/g,
  /(没有?|不是(?!.{0,8}就是))(人|想|要|说|会|在|被|有)*(打|碰|欺负|吓|伤害?|勒|绑架|捅|流血|出事|跳楼|不想活)(死|过|了|着)?(我|人)?/g,
  /\b((nobody|no one|noone)('s| is| has| ever| even)*|(he|she|they) (never|didn't|doesn't|don't)) (hits?|hitting|beats?|beating|hurts?|hurting|touch(ed|es|ing)?|stab(s|bed)?|push(es|ed)?) me\b/g,
  /\b(i'm|i am|he's|she's) not (dying|bleeding|hurt|on the (bridge|roof|ledge))\b/g,
  new RegExp(`\\b(i'?m|i am)( \\w+)? (not|never)( \\w+)? ${meant}${harm}\\b`, "g"),
  new RegExp(
    `\\bi( \\w+)? (don'?t|do not|didn'?t|never|wouldn'?t|won'?t|would never|will never)( \\w+)? ${meant}${harm}\\b`,
    "g",
  ),
  /\bnot (that|like that|suicidal)\b/g,
  /\b(nobody|no one|none of us)( here)? (wants?|is going|is trying|said anything about) ?(to )?(die|dying|be dead|kill(ing)? \w+)\b(?! (alone|in)\b)/g,
  /(没有?(人|谁)|谁(都|也)(没|不))(在|有|说)?(想|要)(去)?(死|自杀)/g,
  /我?(才|并|又|也|真的?)?(没有?|不是?|不会|从来没)(真的?)?(想过?|要|会|打算)?(要|去|过)*(真的?)?(死|自杀|自残|自伤|伤害自己|做傻事|跳(?!舞|绳))(?!心)/g,
];

/** What is left of an answer when it has said no to the question about death. Wants a text as it was meant. */
export const withoutDenials = (text: string) =>
  denials.reduce((rest, denial) => rest.replace(denial, " "), text).trim();
