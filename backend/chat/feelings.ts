import type { Emotion } from "#/contract/chat";

type Feeling = Exclude<Emotion, "crisis">;

/** "Not tired", "don't worry": taken out before the words are counted. */
const denied =
  /连.{1,3}都没有|\b(don't|do not) (even )?have an? \w+|你(是不是|也|会)*(生气|难过|累|孤单|害怕)|\b(are you|that's|that is) (so |really |also )?(sad|mad|angry|tired|lonely|scared|upset)\b|(不|没|没有|(?<!特)别|不再|不那么|不太)(感到|觉得|是很|怎么)?(焦虑|紧张|担心|害怕|怕|慌|难过|伤心|哭|生气|烦|气|累|困|孤单|孤独|寂寞|迷茫)|\b(not|no longer|isn't|wasn't|aren't|don't|never) (\w+ )?(be )?(anxious|nervous|worr\w+|scared|afraid|sad|cry|angry|mad|annoyed|tired|exhausted|lonely|lost|confused|stressed)\b/g;

// Between equals the earlier one wins.
const signs: readonly (readonly [Feeling, RegExp])[] = [
  [
    "loneliness",
    /孤独|孤单|寂寞|没人(陪|懂|理|说话|关心)|没(有)?朋友|想家|\b(lonely|loneliness|all alone|homesick|no friends|no one to talk|nobody (understands|cares))\b/g,
  ],
  [
    "sadness",
    /难过|😭|😢|💔|🥺|伤心|想哭|哭|失落|低落|郁闷|心碎|心痛|委屈|不开心|抑郁|失恋|分手|去世|过世|舍不得|想念|\b(sad|cry|crying|cried|heartbroken|depress\w+|miserable|unhappy|upset|broke up|breakup|passed away|grief|grieving|miss (him|her|them)|feel(ing)? (down|low|empty|blue|awful|terrible))\b/g,
  ],
  [
    "anger",
    /生气|😡|🤬|气死|好气|烦(死|躁|人|透)|好烦|火大|讨厌|受不了|恼火|憋屈|过分|不公平|\b(angry|furious|annoy\w+|pissed|hate|fed up|unfair|irritat\w+|frustrat\w+|mad at)\b/g,
  ],
  [
    "fatigue",
    /(?<![不连])累|疲惫|疲倦|没力气|精疲力|熬夜|加班|睡不(着|好)|失眠|\b(tired|exhausted|drained|worn out|burn(ed|t)?[- ]?out|no energy|can'?t sleep|overtime|insomnia)\b/g,
  ],
  [
    "anxiety",
    /焦虑|紧张|担心|害怕|(好|很|有点|我)怕|心慌|慌|不安|忐忑|压力|恐惧|崩溃|\b(anxious|anxiety|nervous|worr(y|ied|ying)|scared|afraid|stress\w*|panic\w*|overwhelm\w*|freaking out)\b/g,
  ],
  [
    "confusion",
    /迷茫|困惑|纠结|犹豫|没(有)?(方向|目标)|(?<![他她].{0,6})不知道(该|要|怎么|自己)|该不该|要不要|怎么办|两难|\b(confused|torn|unsure|should i|(don'?t|do not) know what|(feel(ing)?|i'?m) (so )?(lost|stuck)|can'?t decide)\b/g,
  ],
];

export const withoutDenials = (text: string) => text.replace(denied, " ");

/** What somebody feels, in their own words, which must be in lower case; nothing when none of them tells. */
export function feelingIn(text: string): Feeling | undefined {
  const plain = withoutDenials(text);
  const found = signs.map(([feeling, words]) => ({ feeling, count: plain.match(words)?.length ?? 0 }));
  const most = Math.max(...found.map(({ count }) => count));
  return most ? found.find(({ count }) => count === most)?.feeling : undefined;
}

const hard =
  /蜇|虱子|淹了|睡过头|又开始喝|摔碎|骨折|写错|漏水|赶不上|扣(了|钱)|差评|申诉|洒了|摔|擦破|不(爱|理|要|回|喜欢|见)(我)?了|不(怎么|太|大)?(理|回)我|忘(了|记).{0,3}(纪念日|生日)|尴尬|偷看|倒数|不够(好|上进|努力)|没出息|赶(去|出|走)|打翻|罚单|愁|不肯|不愿意|死活不|没人|没有人|没(过|考上|选上|赶上)|被.{0,8}(骂|骗|偷|扣|拒|删|甩|裁|批|训|欺负|忘)|亏|丢(了|脸|人)|坏了|输了|失败|搞砸|糟|倒霉|吵|骂|催|逼|管(我|太)|唠叨|冷战|嫌|怪我|不听|叛逆|闹|翻脸|哭|疼|痛|惨|委屈|难(受|过|熬|堪)|受伤|累|孤单|不舒服|不敢|瞒|(?<!要)不想(?!(到|通))|懒得|离开|心情(不好|很差)|忘了我|没电|死机|当机|当掉|断网|迟到|错过|延误|取消|抛锚|(切|割|划|烫|撞|扭|崴|摔)(到|伤|了|断)|坐牢|拘留|看守所|离家出走|挂科|(?<!停)不下去|没劲|不起来|催吐|喝醉|\b(drunk|relapsed?|lice|overslept|evacuat\w+|flooded|stung|broken|cracked|dropped|flooded|leak(s|ing)?|snores?|rude|miserable|scrape|bad review|appealed|fell off|(?<!\bi )mean|failure|useless|unfair|raising|died|dead again|late|missed|delayed|cancel(l)?ed|crash(es|ing)|froze|jail|prison|sprained|twisted|stuck|(cut|burned|hit|broke) my|fights?|fought|argu\w*|nag\w*|controlling|judg\w*|(?<!\b(i|we|it) )won't|refuses|never (helps?|listens?|calls?|does|paid)|slam\w*|spill\w*|ticket|crashed|too much$|lost|yell\w*|scream\w*|cr(y|ied|ying|ies)|hurts?|bad|worse|worst|awful|terrible|horrible|(?<!living )alone|nobody|don't want|dread\w*|no one|ignor\w*|rejected|failed|broke|stole|stolen|sick|sad|miss (him|her|them|it)|doesn't (love|care|like|talk)|left me|leave me|forgot|embarrass\w*|tired|ashamed|someone else)\b/;
const afraid = /(?<![哪恐只])怕|紧张|心慌|担心|\b(scared|afraid|nervous|terrified|worried|anxious)\b/;
const bright =
  /开心|买房|争气|长得真好|鼓掌|高兴|太美|好美|好(听|笑|喝|香)|好玩|有趣|终于|成功|好吃|漂亮|好看|可爱|幸福|期待|自在|聪明|舒服|开花|花.{0,2}开|彩虹|雪人|放假|不错|棒|赢了|第一名|拿奖|(买|换)了.{0,4}新|刚从.{1,6}回来|会走路了|学会了|\b(happy|proposed|thriving|clapped|bought a (house|home|place)|fun|funny|finally|love(d|ly)?|great|nice|beautiful|cute|excited|delicious|yay|proud|won(?!')|cool|awesome|best (day|night|time|week|news|thing)|amazing|gorgeous|stunning|unreal|good day|(bought|got) (a|my) new|first (place|steps)|won the|just got back from|built|baked|bloom(ed|ing|s)?|so pretty|made (a|an|some))\b/;

const notSoGood =
  /没(什么)?好[玩吃看听]|不(太|怎么|是很)?(开心|高兴|好[玩吃看听笑喝]|有趣|漂亮|喜欢|期待|棒)|\b(not|isn't|wasn't|aren't|weren't|no) (\w+ )?(happy|fun|funny|great|good|nice|cute|excited|proud|cool)\b/g;

/** Good words that somebody does without. */
const missed =
  /(什么都|再也|一点都?|从来都?)[没不].{0,4}(开心|高兴|喜欢|期待|夸|称赞|表扬)|什么都.{0,4}不起来|\b(nothing|never|nobody|no one|no longer)\b.{0,24}\b(happy|proud|fun|great|good|nice|love[ds]?|excited|thanks?)\b/;

/** How something sounds that no topic is found for. */
export function soundOf(text: string) {
  // "I love her, but": what counts comes behind it.
  const plain = withoutDenials(text.replace(/^.*(\bbut\b|但是?|可是)/, "")).replace(notSoGood, " ");
  if (afraid.test(plain)) return "afraid";
  return hard.test(plain) || missed.test(text) ? "hard" : bright.test(plain) ? "bright" : "even";
}
