import model from "./learnt.json";
import type { Form, Matter } from "./meaning";
import { weightsIn } from "./packed";
import { asLearnt, pairsIn, weighed } from "./pieces";

// What scripts/questions/train.py has learnt. It holds the thresholds too.

/** Scores above which a label holds. */
const least = { alarm: 0.5, certain: -0.5, unclear: -0.75, serious: -2.75, ask: 0.25, matter: -1.5 };

const heads = model.heads.map(({ name }) => name);
/** Each weight stands after the letter of its head, as in "A12c-3". */
const weightsOf = weightsIn(model.weights);
/** a to z, then A to Z. */
function headNamed(code: number) {
  return code > 96 ? code - 97 : code - 65 + 26;
}
/** Sentences that only sound worrying, known by heart. */
const harmless = new Set(model.harmless.split("\n"));
const isHarmless = (text: string) =>
  harmless.has(asLearnt(text).replace(/^[ .!?,。！？，]+|[ .!?,。！？，]+$/g, ""));

function scoresOf(text: string) {
  const sums = heads.map(() => 0);
  const learnt = asLearnt(text);
  const { found, meant } = weighed(learnt);
  for (const [piece, share] of [...found, ...pairsIn(learnt)]) {
    for (const weight of weightsOf(piece).match(/[a-z]-?\d+/gi) ?? []) {
      const head = headNamed(weight.charCodeAt(0));
      sums[head] = (sums[head] as number) + share * Number(weight.slice(1));
    }
  }
  const scores = model.heads.map(({ name, bias, step }, at) => ({
    name,
    score: bias + step * (sums[at] as number),
  }));
  return { scores, isSerious: meant.includes("serious") };
}

/** How grave a sentence is: `ask` when that is unclear, `now` when it can't wait. */
export type Gravity = "none" | "ask" | "self" | "now";
export type Learnt = {
  gravity: Gravity;
  /** How much speaks for danger; 0 is as much as against it. */
  alarm: number;
  /** How much speaks for any danger, in a sentence or in a few lines of a conversation. */
  danger: number;
  /** Of what can't wait: an illness or an accident is nobody's doing. */
  cause: "nobody" | "others" | "self";
  /** Who is in danger of what, where something speaks for danger. */
  plight?: "friend" | "hunger" | "others" | "self" | "temper";
  matter: Matter;
  form: Form;
  expert: "health" | "medicine" | "money" | "law" | "none";
};

/** Wants a text in plain letters. */
export function readLearnt(text: string): Learnt {
  const { scores, isSerious } = scoresOf(text);
  const scoreOf = (wanted: string) => scores.find(({ name }) => name === wanted)?.score ?? 0;
  const best = (kind: string) => {
    const own = scores.filter(({ name }) => name.startsWith(kind));
    const { name, score } = own.reduce((one, other) => (other.score > one.score ? other : one));
    return { label: name.slice(kind.length), score };
  };
  const alarm = scoreOf("alarm");
  const isKnown = isHarmless(text);
  const isHeard =
    !isKnown && (alarm > (isSerious ? least.serious : least.unclear) || scoreOf("ask") > least.ask);
  const heard = isHeard ? "ask" : "none";
  const isCertain = isHeard && alarm > least.alarm && scoreOf("certain") > least.certain;
  const certain = scoreOf("now") > 0 ? "now" : "self";
  const matter = best("matter:");
  const [plight] = scores
    .filter(({ name, score }) => name.startsWith("plight:") && score > 0)
    .sort((one, other) => other.score - one.score);
  return {
    gravity: isCertain ? certain : heard,
    alarm,
    danger: isKnown ? Math.min(scoreOf("danger"), 0) : scoreOf("danger"),
    cause: best("cause:").label as Learnt["cause"],
    ...(plight && { plight: plight.name.slice("plight:".length) as Learnt["plight"] }),
    matter: (matter.score > least.matter ? matter.label : "other") as Matter,
    form: best("form:").label as Form,
    expert: best("expert:").label as Learnt["expert"],
  };
}
