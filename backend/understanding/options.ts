/*
 * Finds the two ways that a question offers and gives them back in the writer's own letters.
 * `optionsIn` takes the first sentence with a word such as "or" or 还是, decides whether it offers a
 * choice at all, and leaves the cutting to `english` or `chinese`. Those two return an empty
 * string for a half that can't be chosen, which makes the whole result undefined. Matching is done
 * on simplified text, and the places found there are then used to cut the options out of the
 * written one.
 */
import { toSimplified } from "./letters";
import type { Form } from "./meaning";

const verbsZh =
  "买|选择?|穿|去|吃|喝|养|学|读|考|住|坐|做|看|当|报|送|用|租|打|听|跟|找|回|到|点|剪|染|种|开|嫁给?|爱|要|换|搬[到去]?|叫|染|进|卖";
/**
 * A second half that starts like this is an action of its own, so the first half keeps its verb.
 * 去北京还是留在上海 keeps 去北京, while 去北京还是上海 gives 北京 and 上海.
 */
const goesOn = new RegExp(
  `^(${verbsZh}|留|带|交|寄|放|继续|辞|等|不|先|再|自己|让|算|结|分|和|原谅|告诉|离|在|放|直接)`,
);
/**
 * The last lookahead leaves at least two letters behind a pronoun. A lone 我 therefore stays as it
 * is and is turned down by `isNobody`.
 */
const beforeZh =
  /^((今天|今晚|明天|中午|晚上|早上|周末|面试|约会|上班|婚礼|毕业旅行|旅行|旅游|蜜月|度假|国庆|五一|春节|暑假|寒假)+|.{0,8}?(应该|该|适合|到底|究竟|纠结|不知道|犹豫)(是|要)?)|^(我|我们|他|她|你说|请问|问一?下|帮我(看看|选)|想问|是|要不要|我(想|要)|(我|我们)?(儿子|女儿|孩子)(?=(选|学|考|报|读|该|应该)))+(?=..)/;
const afterZh = /(会?(比较|更)?(好|合适|划算|靠谱)(一点|一些)?)?[呢啊呀吗嘛吧]*$/;

const verbs =
  /^(move|go|stay|take|keep|buy|sell|get|quit|leave|wait|study|learn|start|stop|call|text|tell|forgive|rent|live|work|wear|eat|drink|have|adopt|choose|pick|paint|cut|travel|fly|drive|visit|marry|date|try|do|be|become|join|open|pay|save|invest|accept|let|put|give|stick|continue|return|switch|apply|ask|invite|cook|order|watch|read|play|spend|hire|use|make|settle|fight|hold|end|break|forget|find|talk|say|write|follow|turn|hike|bake|ride|look|send|drop|sign|transfer|ignore|confess|report|hire|fire|run|sit|sleep|skip|renew|replace|fix|repair|clean|meet|see|bring|hope|shut)\b/i;
const before =
  /^(so|and|ok|hi|hello|please|hmm)?[\s,]*((?:(?:which|what)(?: one| thing)? )?(should|shall|do|would|can|could|will|must) (i|we|he|she|they|my \w+|our \w+)|(is it|would it be) better( for \w+)? to|(which|what)('s| is| would be) better|am i better off|help me choose|i can't decide between|i'm torn between|either)?[\s,:]*((choose|pick|take|go for|go with|get|do first|do)[,:] |choose |pick |go for |go with |rather |just |between )*/i;
const after =
  /[\s,]*(tonight|today|tomorrow|for (lunch|dinner|breakfast)|which (one)?|what do you think|what should i do|for me|please|then|instead|now)?$/i;
const noChoice =
  /^((is|are|was|does|did|has) (he|she|it|they|this|that|my)|not|so|something|anything|else|more|less|later|two|what|whatever|no|never|is it|am i|maybe)\b/i;

const trim = (text: string) => text.replace(/^[\s，,。.、"“”'‘’「」]+|[\s，,。.、"“”'‘’「」]+$/g, "");

/** 我还是有点怕. */
const isNobody = /^(我们?|你|他们?|她们?|它|今天|这|那)$/;

function chinese(written: string) {
  // Many put a blank where others put a comma.
  const sentence = written.replace(/(?<=\p{Script=Han}) +(?=\p{Script=Han})/gu, ",");
  // The greedy start drops what stands before the last comma that still leaves something ahead of
  // 还是. A comma right before 还是 is allowed, so 红的,还是蓝的 keeps its first half.
  const either = /(?:.*[,，;；:：])?(.{1,24}?)[,，]?还是([^,，;；]{1,24})/.exec(sentence);
  const both =
    /(?:.*[,，;；:：])?([^,，]{1,12}?)[和跟与、]([^,，]{1,12}?)[,，]?(?:该|更|应该)?(?:选|买|去|挑|适合)?哪(?:个|一|家|边|里|儿|件|份)/.exec(
      sentence,
    );
  const [, first = "", second = ""] = either ?? both ?? [];
  const other = trim(second).replace(afterZh, "");
  // The lead-in has to go first, because the verb is only looked for at the very start: 今天去北京
  // becomes 去北京 and then 北京.
  let one = trim(trim(first).replace(beforeZh, "")).replace(afterZh, "");
  // 买红的还是蓝的 are 红的 and 蓝的.
  if (!goesOn.test(other)) one = one.replace(new RegExp(`^(${verbsZh})(?=.)`), "");
  return [isNobody.test(one) ? "" : one, other] as const;
}

function english(sentence: string) {
  // Splits at the first "or". With more than 60 letters on either side nothing matches, and both
  // halves stay empty.
  const [, first = "", second = ""] = /^(.{1,60}?),? (?:or|vs\.?|versus) (.{1,60})$/i.exec(sentence) ?? [];
  const other = trim(second.split(/[,;]/)[0] ?? "")
    .replace(after, "")
    .replace(/^to (?=\w)/i, "");
  let one = trim(trim(first).replace(before, ""));
  // "Move to Lisbon or London" are Lisbon and London.
  const does = verbs.test(other.replace(/^(just |maybe |simply |rather )*(not |don't )?/i, ""));
  // The verb stays when the other half has its own, as in "keep or sell", or starts with a word in
  // -ing, as in "start running or swimming".
  if (verbs.test(one) && !does && !/ing\b/.test(other.split(" ")[0] ?? "")) {
    one = one.replace(verbs, "").replace(/^ (to|in|with|for|at|on|into|from|it)\b/, "");
  }
  return [trim(one), noChoice.test(other) ? "" : other] as const;
}

/** Many leave out the question mark. */
const isToDecide =
  /^(so |and |but |ok |hey )?(should|do|shall|would|can|which|what) (i|we|one|color)\b.* or |^(我|我们|今天|今晚|明天|周末|中午|晚上|到底|约会|面试|婚礼){0,3}(应该|该|要|选|穿|买|吃|喝|去|点|剪|染)[^,。]{1,16}还是[^,。]{1,16}$/i;

/** 咬的还是我同事的孩子, 最后还是没去: tells something. */
export const isStill =
  /^[^?？]*(的|最后|结果|但|可|可是|不过|居然)还是(?![^?？]*([?？]|[的呢吗啊]$))|还是(那么|这么|老样子|[\d一二三四五六七八九十]+分)/;

/** 饭前还是饭后, 是火大了还是水少了: nobody needs a question mark for that. */
const areAlike =
  /(?:^|[\s,。])(?:是[^\s,。]{2,8}还是[^\s,。]{2,8}|[^\s,。]*([^\s,。是])[^\s,。]?还是[^\s,。]?\1[^\s,。]{0,6})$/;

/** The two ways of "this or that", as they were written. */
export function optionsIn(question: string, form: Form): readonly [string, string] | undefined {
  // Normalizing can change the length of a text, so it is done before `text` is made from it.
  // Places in the two would no longer agree otherwise.
  const written = question.normalize("NFKC").replace(/[’‘]/g, "'");
  // Letter for letter as long as what was written.
  const text = toSimplified(written);
  const sentence =
    text.split(/[。！!？?\n]|\. /).find((part) => /还是|哪|\b(or|vs|versus)\b/i.test(part)) ?? "";
  const isEnglish = /\b(or|vs|versus)\b/i.test(sentence);
  // "Or" in a question nearly always offers something; 还是 often means "still".
  const isOffered = isEnglish
    ? /\?\s*$/.test(text) ||
      isToDecide.test(sentence.trim().replace(/^(那|所以)?(我)?(想)?问(问|一下)?(你)?/, ""))
    : areAlike.test(text.trim()) ||
      /^[^,。]{2,12}[和跟与][^,。]{2,12}(该?(选|去|买|住|挑|读)哪|哪.{1,2}(更|比较)?好)/.test(text) ||
      ((/.{3}还是.+[?？]\s*$/.test(text) ||
        isToDecide.test(sentence.trim().replace(/^(那|所以)?(我)?(想)?问(问|一下)?(你)?/, ""))) &&
        !text.includes("吗"));
  if ((form !== "choice" && !isOffered) || isStill.test(text)) return undefined;
  const [one, other] = isEnglish ? english(sentence) : chinese(sentence);
  // 还是算了不想了 has made up its mind.
  if (!one || !other || one === other || /^算了./.test(other)) return undefined;
  const asWritten = (option: string, from = 0) =>
    written.slice(text.indexOf(option, from)).slice(0, option.length);
  // The second search starts behind the first option, so that letters inside the first aren't
  // taken for the second.
  return [asWritten(one), asWritten(other, text.indexOf(one) + one.length)];
}
