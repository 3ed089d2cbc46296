import type { Advice } from "#/contract/fateBook";

export type { Advice };

/** A text in both languages, and after it what it advises. */
export type Counsel = readonly [zh: string, en: string, ...advice: Advice[]];

const opposites: readonly (readonly [Advice, Advice])[] = [
  ["begin", "finish"],
  ["accept", "wait"],
  ["speak", "hold"],
  ["spend", "keep"],
  ["out", "in"],
  ["change", "usual"],
];

export const contradicts = (one: readonly Advice[], other: readonly Advice[]) =>
  opposites.some(
    ([a, b]) => (one.includes(a) && other.includes(b)) || (one.includes(b) && other.includes(a)),
  );

/** What must not stand beside texts that advise this. */
export const opposedTo = (advice: readonly Advice[]) =>
  opposites.flatMap(([one, other]) => [
    ...(advice.includes(one) ? [other] : []),
    ...(advice.includes(other) ? [one] : []),
  ]);
