import { type Act, acts } from "#/backend/texts/chat/acts/acts";
import type { Meeting } from "./meet";
import { asks, asksForWords, asksIfOdd, deniesDoing, objects, retells, saysAgain } from "./questions";
import type { Talk } from "./talk";

// What somebody does with a message: tells good news, asks for leave, puts the mascot right.

const asking: readonly Act[] = [
  "may",
  "choose",
  "how",
  "why",
  "will",
  "know",
  "you",
  "request",
  "say",
  "odd",
];
const aboutAnswer: readonly Act[] = ["lost", "scold"];
export const isAsking = (act: Act) => asking.includes(act);
export const isAboutAnswer = (act: Act) => aboutAnswer.includes(act);
const isAct = (name: string): name is Act => name in acts;

/** How much a question mark counts, and the missing of one. */
const marked = 0.3;
/** How sure it must be: a joke on top of bad news hurts more than a plain answer. */
const least = { lost: -0.1, unlikelyLost: 0.25, funny: 0.2, telling: -0.5 };
/** From here on an act is beyond doubt. */
export const clear = 0;
/** Hardly anybody puts somebody right without one of these. */
const contradicts =
  /[?？]|不|没|什么|谁|哪|又|问你|\b(no|not|nope|what|wait|huh|who|never|nothing|didn't|don't|isn't|wasn't|aren't|mean|meant|wrong)\b/;
const laughs = /哈哈|笑死|hhh|[😂🤣]|\b(ha(ha)+|lol|lmao|lmfao|rofl)\b/u;

/** "Whose reaction? The sharks?": a short question about what the mascot has just said. */
function isPuzzled({ text, lang, turns }: Talk) {
  const last = turns.at(-1)?.answered.toLowerCase() ?? "";
  if (lang === "zh")
    return (
      text.length < 14 &&
      !text.includes("你") &&
      /什么|哪|谁|\?/.test(text) &&
      [...text.matchAll(/\p{Script=Han}(?=(\p{Script=Han}))/gu)].some(
        ([one, two]) => last.includes(one + two) && !/什么|怎么|你|我|的|了|是/.test(one + two),
      )
    );
  const words = text.match(/[a-z']{4,}/g) ?? [];
  const isShort =
    text.split(" ").length < 7 &&
    !/^(am|is|are|do|does|did|can|could|will|would|should|have|has)\b/.test(text) &&
    /\b(what|who|whose|which|where)\b|\?/.test(text);
  return isShort && words.some((word) => !common.test(word) && new RegExp(`\\b${word}\\b`).test(last));
}
const common =
  /^(what|whose|which|where|that|this|your|with|have|does|like|they|them|there|about|just|know|when|then|really)$/;

/** "I still have to write a card" asks nobody to. */
const isDuty =
  /^(?!.*(\?|\b(how|what|why|should|can|could|you)\b)).*\bi (still |also |just )?(have|need|had|got) to (?!know|hear)/;
/** "Is the moon full?" asks nobody's leave. */
const asksLeave =
  /\b(should|shall|can|could|may|maybe|might|ought|would|do (i|we)|am i|what if|let|allowed|ok|okay|mind|think|too|weird|wrong|bad|rude)\b/;

/** Some news are good in any talk, and no objection. */
const isRelief =
  /\bnot on the list\b|\bkeep(s|ing)? (my|his|her|the) job\b|\b(it's|is|such|great|with) good news\b|名单(上|里)?没有?[我他她]|没裁|(是|有)(个|件)?好(消息|事)/;

export function actOf({ heard, talk, isInDoubt, isLoud }: Meeting): Act {
  const { text, lang } = talk;
  const isLast = talk.turns.length > 0;
  if (isRelief.test(talk.text)) return "glad";
  const before = talk.turns.at(-1)?.asked;
  if (before !== undefined && (objects(talk.text) || isPuzzled(talk) || saysAgain(talk.written, before)))
    return "lost";
  if (asksForWords(talk.text)) return "say";
  if (asksIfOdd(talk.text)) return "odd";
  const isRetold = retells(talk.text);
  const leastLost = contradicts.test(talk.text) ? least.lost : least.unlikelyLost;
  const sign = asks(talk.text) ? marked : -marked;
  const all = heard.acts.flatMap(({ name, score }) =>
    isAct(name)
      ? [{ name, score: score + (asking.includes(name) ? sign : name === "glad" && isLoud ? marked : 0) }]
      : [],
  );
  const fitting = all.filter(
    ({ name, score }) =>
      (!aboutAnswer.includes(name) ||
        (isLast && !isRetold && !deniesDoing(talk.text) && score > leastLost)) &&
      !(isRetold && asking.includes(name)) &&
      !(asking.includes(name) && isDuty.test(text)) &&
      (name !== "choose" || asks(talk.text) || talk.meaning.options !== undefined),
  );
  const { name, score } = fitting.reduce((one, other) => (other.score > one.score ? other : one));
  if (name === "may" && lang === "en" && !asksLeave.test(text)) return /\byou\b/.test(text) ? "you" : "know";
  if (asking.includes(name) || aboutAnswer.includes(name)) return name;
  const needed = name === "funny" && !laughs.test(talk.text) ? least.funny : least.telling;
  const isClearHere = !isInDoubt || score >= clear || (name === "glad" && isLoud);
  return score > needed && isClearHere ? name : "either";
}
