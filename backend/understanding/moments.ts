import { isChinese } from "./letters";
import learnt from "./moments.json";
import { weightsIn } from "./packed";
import { asLearnt, weighed } from "./pieces";

// What scripts/questions/moments.py has learnt.

const { digits } = learnt;
const middle = Math.floor(digits.length / 2);

/** Each weight takes three letters: two for its head, one for how much it counts. */
const models = {
  zh: { ...learnt.zh, weightsOf: weightsIn(learnt.zh.weights) },
  en: { ...learnt.en, weightsOf: weightsIn(learnt.en.weights) },
};

export type Sound = "hard" | "bright" | "even";
export type Heard = {
  /** What somebody speaks of, the likeliest first. */
  moments: readonly { name: string; score: number }[];
  sound: Sound;
  /** Hardly anything in it sounds sad. */
  isLight: boolean;
  /** Wants to be helped. */
  asks: boolean;
  /** What they do with it: tell good news, ask for leave, put us right. The likeliest first. */
  acts: readonly { name: string; score: number }[];
};

const most = 3;
const byScore = (one: { score: number }, other: { score: number }) => other.score - one.score;
/** Above these somebody sounds sad or glad, or asks. Joy about bad news hurts more than a plain answer. */
const least = { light: -0.2, hard: 0.35, bright: 0.65, asks: 0 };

/** Wants a text in plain letters. `fits` leaves out what this person can't mean. */
export function hear(
  text: string,
  fits: (name: string) => boolean = (name) => !name.startsWith("care-"),
): Heard {
  const { heads, bias, step, weightsOf } = models[isChinese(text) ? "zh" : "en"];
  const sums = new Float64Array(heads.length);
  for (const [piece, share] of weighed(asLearnt(text)).found) {
    const own = weightsOf(piece);
    for (let at = 0; at < own.length; at += 3) {
      const head = digits.indexOf(own[at] as string) * digits.length + digits.indexOf(own[at + 1] as string);
      sums[head] = (sums[head] as number) + share * (digits.indexOf(own[at + 2] as string) - middle);
    }
  }
  const scores = heads.map((name, at) => ({
    name,
    score: (bias[at] as number) + (step[at] as number) * (sums[at] as number),
  }));
  const scoreOf = (wanted: string) => scores.find(({ name }) => name === wanted)?.score ?? 0;
  const [hard, bright] = [scoreOf("=hard"), scoreOf("=bright")];
  return {
    moments: scores
      .filter(({ name }) => !/^[=~]/.test(name) && fits(name))
      .sort(byScore)
      .slice(0, most),
    sound: hard > Math.max(bright, least.hard) ? "hard" : bright > least.bright ? "bright" : "even",
    isLight: hard < least.light,
    asks: scoreOf("=asks") > least.asks,
    acts: scores
      .filter(({ name }) => name.startsWith("~"))
      .map(({ name, score }) => ({ name: name.slice(1), score }))
      .sort(byScore),
  };
}
