import type { Form, Meaning } from "#/backend/understanding/meaning";
import { isStill } from "#/backend/understanding/options";
import type { Lang } from "#/contract/common";
import { limits } from "#/contract/limits";
import { askingIn } from "./asking";
import type { Subject } from "./subjects/subject";

/** How something was asked. Of yes or no there are three kinds: may I, will it, and is it so already. */
export type Asked = "should" | "will" | "is" | Exclude<Form, "yes-no">;

const should =
  /要不要(?!紧)|该不该|应不应|[应]?该.{1,12}吗|可不可以|行不行|行吗|好不好|好吗|合适|适合|值不值|值得|可以.{0,12}吗|能(不能)?(推|辞|退|躲|缺席|取消|养|搬|买|换|请|去|说|跟|和(?!好)|住|租|穿|吃|喝|带|借|送|直接)(?!.{0,2}[到成上着回])|\b(should|shall|may) (i|we|my|he|she|they)\b|\bdo i need\b|^do i (?!look|seem|sound|have|still|love)|\bcan (i|we) (?!still |(ever |really )?(pass|win|make it|do it|get (the|into|in|over|.{1,24} back)|trust|find))|\bis it (really |still )?(a |an )?(ok|okay|good|worth|wise|smart|time|right|better)\b|\bgood idea\b|\bworth (it|\w+ing)\b/;
/** What already is, no draw can know. */
const already =
  /是不是|是(要|想|来).{1,12}吗|有没有(?!(机会|希望|可能|戏|结果))|真心|(爱|喜欢|想|在乎|怪)我(吗|么)|命.{0,3}(好不好|苦|旺)|还有[^,。]{1,8}吗|有(鬼|小人)吗|[了着过的](吗|么)[?？!！]*$|正常吗|要紧吗|要不要紧|是我的.{1,4}吗|在[^,。]{1,6}吗|把我当|心里有|被偷|晚不晚|(岁|十)了?.{0,8}(还能|还可以|来得及)|\bcan i still\b.{0,40}\b(at|in my) \d|(?<=^|[.,!?] )(so |and |but )?(is|was|does|did|are) (he|she|it|they|my|we|this|that|some(one|body|thing)|any(one|body|thing)|there|the)\b(?! (\w+ ){0,2}(going to|gonna|coming back|coming home))|(?<=^|[.,!?] )(so |and )?(am|did|was) i (?!going to|gonna)|^(so |and |but )?(does|did|has|have|was) (?!i |we )|听得见|听得到|^你(是|有|会|喜欢|爱).{1,8}[吗么]|^do i (look|seem|sound|still|love|have (?!to\b))|^(do|are) (you|people|they|dogs|cats)\b/;

/** A yes would mean that somebody had better not: no coin says that to anybody. */
const doubting =
  /太(晚|老|早|傻|贵|高|远|大|小|冲动|自私|过分|急|快|笨)了?(吗|吧|么|[?？]|$)|是不是(太|很|有点)|(傻|自私|过分|丢人|奇怪|不孝|有病|矫情)(吗|么)|(生气|难过|介意|计较|委屈|吃醋).{0,2}(对吗|应该吗|有错吗|不对吗)|\btoo (late|old|young|soon|early|much|far|fat|dumb)\b|\b(is|am|would|was) (it|i|that|this)( \w+)? (weird|dumb|stupid|crazy|wrong|selfish|bad|rude|silly|mean|terrible|foolish|a mistake|overreacting)\b/;
/** Somebody wants to know whether it's all right to do so. */
export const asksIfRight = ({ text }: Meaning) =>
  /(自私|过分|奇怪|不孝|丢人|矫情)(吗|么)|(生气|难过|介意|计较|委屈|吃醋).{0,2}(对吗|应该吗|有错吗|不对吗)|是不是(太|很|有点)?(自私|过分|奇怪|不孝|矫情)|\b(is|was) (it|that|this) (\w+ )?(selfish|weird|rude|mean|cruel|unkind|unfair|silly|wrong|bad|terrible|strange)\b/.test(
    text,
  );
/** Weird, in "is it weird to …?" */
export const doubtIn = ({ text }: Meaning) =>
  /\b(?:is|would) it (?:be )?(?:really |too |so )?(weird|rude|dumb|stupid|silly|selfish|mean|wrong|bad|crazy|strange) (?:to|if i)\b/.exec(
    text,
  )?.[1];
/** "Switch to decaf?" */
const briefly =
  /(^|[.!?,] )(switch|quit|go|buy|call|text|move|sell|take|try|get|change|tell|leave|stay|keep|cut|dye|join|start|stop|skip|ask|wait|sign|book|apply|replace|fire|report|confront|invite|let|give|drop|cancel|sell|return|ignore)\b[^.!?,]*(\?+| or (nah|no|not)\??)$/;

/** "Do I do it": many leave out the question mark. */
const asksLeave =
  /(?<!\b(how|what|when|where|who|which|why|much|many) )\b(should (i|we)|do (i|we)(?! (look|seem|sound|still|love|even|really|have (?!to\b)))) (just |really |still )?\w+[^.!?]*\??$/;

/** 要不要问老板什么时候转正: only the boss knows when. */
const asksToAsk = /(要不要|该不该)(再|先|去|主动|直接)*(问|打听|告诉)/;

const feeling =
  /该.{0,3}(介意|在意|生气|担心|难过|放心|高兴|内疚)|\bshould i (be|feel) (\w+ )?(worried|mad|angry|upset|jealous|sad|hurt|ashamed|guilty|concerned|offended|scared)\b|\bshould i (worry|care|mind)\b/;
/** Nobody forgives, leaves or gives up hope because a coin fell so. */
const mostOwn =
  /命.{0,3}(好不好|苦)|[他她](还)?想.{1,8}[吗么]|原谅|听([他她]|我?[爸妈]|父母|爸妈|家里)的|断绝|(会|能)(幸福|快乐|开心|好起来|为我骄傲|认可我)|分手|绝交|离婚|离不离|离开[他她]|出柜|同性恋|(走|放)(得|不)?(出来|下)(吗|么|[?？]|$)|忘(得|不)?(了|掉)(他|她|这)|\b(feel ready|will (my|his|her|their) \w+ (like|love|accept|approve of|get along with) (me|my|him|her|them|us|each)|get over (him|her|it|this|them|my ex)|enjoy|stop (missing|hurting|thinking about)|feel (better|normal|like myself)|listen to (him|her|them|my \w+)|be (truly |really |ever )?(happy|loved|enough|proud of me)|forgive|no[- ]contact|cut off|break up|end (it|things|(my|our) (friendship|relationship|marriage)) with|end (my|our) (friendship|relationship|marriage)|divorce|come out|gay|lesbian|leave (him|her|my (husband|wife|boyfriend|girlfriend|partner)))\b/;
/** 管还是不管, 卖不卖: the last of these words is often taken for a statement. */
const orNot =
  /([^是会能有好对爱想疼算准灵])(还是)?不\1|(同意|答应|接受|参加|原谅)不\3|要还是不要|\byes or no\b/;

export function askedOf({ form, text, options }: Meaning): Asked {
  // "Ask her to prom or nah" offers one thing only.
  if (options && (/^(nah|nope|no|not)\b/i.test(options[1]) || /^(is|am|are|was) /i.test(options[0])))
    return "should";
  if (form === "choice" && !options && isStill.test(text)) return "how";
  if (/^(what|when|how)$/.test(form) && asksToAsk.test(text)) return "should";
  const isOrNot = orNot.test(text);
  if (form === "what" && asksLeave.test(text)) return "should";
  if (/^(statement|choice)$/.test(form) && !options && (briefly.test(text) || asksLeave.test(text)))
    return "should";
  if (form !== "yes-no" && !(isOrNot && (form === "statement" || (form === "choice" && !options))))
    return form;
  if (/([给选理娶帮见])不\1我/.test(text)) return "will";
  const { from, to } = askingIn(text);
  const asking = text.slice(from, to);
  if (mostOwn.test(asking) || doubting.test(asking) || /[能可]不[能可]以?不/.test(text)) return "is";
  if (isOrNot) return "should";
  // Nobody's feelings wait for a yes.
  if (feeling.test(text)) return "how";
  if (/顺利吗|成功吗|能.{0,4}和好|[能会]赢/.test(text)) return "will";
  if (/[\u4e00-\u9fff]得(回来?|到|过|上|成|起来|了|好|完|动|及)(吗|么|嘛|[?？]|$)/.test(text)) return "will";
  if (should.test(text)) return "should";
  if (already.test(text)) return "is";
  return /(?<![聚机社开约宴晚年])会(?![议员计])|(?<!只)能|有.{0,3}(机会|希望|可能|戏|结果)|\b(will|would|going to|gonna|can|could|any chance|coming (back|home))\b/.test(
    text,
  )
    ? "will"
    : "should";
}

const feared =
  /出事|失败|(让人|被).{0,3}笑|笑话|嘲笑|没朋友|挂科|裁(员|掉)?|开除|被(骂|拒|发现|甩|淘汰|欺负|骗)|受(欺负|委屈|苦|伤|骗)|吃亏|离开我|不要我|分手|离婚|变心|生病|死|后悔|搞砸|怪我|可怕|吵(架|起来)|输|赔|亏|破产|倒闭|失业|迟到|延误|晚点|取消|黄(了|掉)|地震|坠|孤独|一个人过|涨价|影响我|难过|伤心|失望|变胖|堵车|出问题|\b(crash\w*|fail|fired?|laid off|leave me|break up|dump\w*|divorce[ds]?|cheat\w*|die|regret|mess (it |this )?up|go wrong|lose (my|him|her|them|the (house|job|game))|delayed|cancell?ed|alone|lonely|hate me|blame me|scary|mad|sad|upset|disappointed|bankrupt|worse|rejected|caught|hurt)\b/;
/** What others may do when they hear it. */
const angers =
  /闹(翻|僵|掰)|翻脸|得罪|生.{0,3}气|发火|不高兴|记仇|撕破脸|嫌我|惹.{0,4}(恼|毛|麻烦)|\b(angry|mad|furious|offend\w*|upset|annoyed|hold it against me)\b/;
export const fearsAnger = ({ text }: Meaning) => angers.test(text);
/** Whoever was left hopes for that. */
const othersRegret = /(前任|对方|他|她|渣男|渣女).{0,4}后悔|\b(he|she|they|my ex) (\w+ )?regret/;
/** To "will the plane crash?" a good draw says no. */
export const isFeared = ({ text }: Meaning) =>
  [feared, angers].some((words) =>
    words.test(text.replace(/不会?(?=后悔|分手|离婚|失败|输|死|生气)/g, "").replace(othersRegret, "")),
  );

const planning =
  /哪天|几号|哪个月|什么时候(?!.{0,3}[能会才]).{0,6}(搬|开业|开店|办|去|出发|结婚|领证|动工|装修|签|提车|说|辞|买|好|合适)|\b(when should|what day|which day|best (time|day))\b/;
/** Here the draw decides the first sentence. */
export const isForDraw = (asked: Asked) => !["is", "what", "statement"].includes(asked);

/** Somebody chooses a time for something, and doesn't wait for it. */
export const asksForDay = ({ form, text }: Meaning) => form === "when" && planning.test(text);

const givingUp =
  /取消|关(店|门|掉)|退(学|出|租)|休学|绝交|续租|放弃|别去|不去了|\b(cancel|close (my|the|our)|drop out|end (the|our|my) friendship|give up on|renew)\b/;
/** Somebody asks whether to give something up: with their yes it stays as it is. */
export const givesUp = ({ name, matter }: Subject, { text }: Meaning) =>
  matter !== "habits" && name !== "quit" && givingUp.test(text);

const toReader: Record<string, string> = {
  i: "you",
  "i'm": "you're",
  "i've": "you've",
  me: "you",
  my: "your",
  mine: "yours",
  myself: "yourself",
  am: "are",
  we: "you",
  us: "you",
  our: "your",
  ours: "yours",
};
/** The writer's own words as they are said to the writer: my job, your job. */
export const toldBack = (words: string) =>
  words
    .replace(/我/g, "你")
    .replace(
      /\b(i'm|i've|i|me|my|mine|myself|am|we|us|our|ours)\b/gi,
      (word) => toReader[word.toLowerCase()] ?? word,
    );

const wishZh =
  /(?:要不要|该不该|应不应该|可不可以|能不能|行不行|适不适合|是不是该|应该|可以|适合|值得|该|要(?![^,。?!;\s]*了[。!~]*$))(?!不|紧|担心|怕|[吗呢嘛么啊呀吧])([^,。?!;\s]{1,14}?)(?:比较好|好不好|了?[吗呢嘛么啊呀吧])?[?!。~]*$/;
/** 买不买, 去不去北京. */
const doubled =
  /((?![是会能有好对爱想疼算准灵行可要该值敢])\p{Script=Han})(?:还是)?不\1([^,。?!;\s]{0,8}?)[啊呀呢]?[?!。~]*$/u;
/** 卖吗, 我该回吗. */
const single =
  /(?:^|[,。?!;\s])(?:那?我)?(?:还|该|就|再)?([去卖买等收签接借回换还退搬报学考租养留送搭])[吗嘛么][?!。~]*$/;
const wishEn =
  /(?<!\b(?:how|what|when|where|who|which|why|much|many) )\b(?:(?:should|shall|can|may) (?:i|we)|do (?:i|we)(?! (?:look|seem|sound|still (?!go\b)|love|even|really|have (?!to\b)))(?: have to| need to)?|am i supposed to|(?:is|would) it (?:be )?(?:really |still |too |so )?(?:ok|okay|fine|all right|alright|wise|smart|time|worth it|a good idea|weird|rude|dumb|stupid|silly|selfish|mean|wrong|bad|crazy|strange) (?:for me |of me )?(?:to|if i)) (?:just |really |still |even |finally |also )*(?!be |worry|care|have to)([a-z][^,.?!;()]*)/gi;
/** "Should I text him he said he misses me": what follows the wish is a sentence of its own. */
const wishEnd =
  / (?:(?:if|because|cause|cuz|bc|when|since|so|or|and(?! \w+$)|but|now|then|while|although|though|even (?:though|if)|before|after|until|instead|anyway|already|lol|pls|please)\b.*|(?:i(?:'?(?:m|ve|ll|d))?|(?:he|she|they|we)(?:'?(?:s|re|ve|ll|d))?) .+|(?:it|there)(?:'?(?:s|ll|d)| is| was| has| will| would) .+|(?:my|our|his|her) \w+ (?:paid|said|says|wants?|thinks|is|was|has|gave|told|made|will|hates|loves) .+)$/i;
const reported = /^(?:tell|say|ask|think|believe|let|admit|pretend|show|find out)\b/i;

/** "Replace her?", "ask him out or nah": the last sentence is the wish itself. */
const shortWish =
  /(?:^|[.,!?;] )(?:so |and |or |just )*((?:ask|buy|call|cancel|change|close|confront|cut|drop|fire|get|give|go|ignore|invite|join|keep|leave|let|move|quit|replace|report|return|sell|sign|skip|start|stay|stop|switch|take|tell|text|try|write)\b(?!(?: \w+)* or (?!no\b|nah|not\b))[^,.?!;]*?)(?: or (?:no|nah|not))?[?! ]*$/i;

function wishInEnglish(question: string) {
  const plain = question
    .normalize("NFKC")
    .replace(/’/g, "'")
    .replace(/(^|\s)'?em\b/g, "$1them")
    .replace(/\b(be the one|go ahead and|have) to (?=\w)/gi, "")
    .replace(/\beven tho\b/gi, "even though")
    .replace(/ (rn|tho|lol|lmao|tbh)\b/gi, "");
  const [last] = [...plain.matchAll(wishEn)].slice(-1);
  const wish =
    last?.[1]?.replace(/^(say|do) anything\b/, "$1 something") ??
    (/\?|\bor (no|nah|not)\b/i.test(plain)
      ? shortWish.exec(plain)?.[1]?.replace(/^./, (letter) => letter.toLowerCase())
      : undefined);
  return wish && reported.test(wish) && wish.split(" ").length < 8
    ? wish
    : wish?.replace(wishEnd, "").replace(/ (where|that|which|who|whom|than|as)$/, "");
}

/** "Let him leave early every Friday" without what it is for. */
function shortened(wish: string) {
  const short =
    /^((?:\S+ ){2,8}?\S+) (?:for|because|with|at|on|every|from|to|that|who|after|before|like) /.exec(
      wish,
    )?.[1];
  return short && toldBack(short);
}

/**
 * What somebody who asks "should I …?" would do, as it can be said back to them: 换工作, quit your job. Nothing
 * when that takes more than a few words.
 */
export function wishIn(question: string, { text }: Meaning, lang: Lang): string | undefined {
  const isCut = question.trim().length === limits.question && !/[.?!。？！]$/.test(question.trim());
  if (isCut) return undefined;
  const [, verb = "", thing = ""] = doubled.exec(text) ?? [];
  const wish =
    lang === "zh" ? verb + thing || (single.exec(text) ?? wishZh.exec(text))?.[1] : wishInEnglish(question);
  // 跳 alone is a change of jobs, and sounds like something else.
  if (!wish || wish === "跳" || /什么|怎么|谁|哪|几|多少|还是|\b(what|which|who|how)\b/.test(wish))
    return undefined;
  return wish.split(" ").length > 9 ? shortened(wish) : toldBack(wish.trim());
}
