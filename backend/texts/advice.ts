/** What a paragraph tells its reader to do, so that no two of them contradict each other on one page. */
export type Advice =
  | "begin"
  | "finish"
  | "accept"
  | "wait"
  | "speak"
  | "hold"
  | "spend"
  | "keep"
  | "out"
  | "in"
  | "ask"
  | "rest";

/** A text in both languages, and after it what it advises. */
export type Counsel = readonly [zh: string, en: string, ...advice: Advice[]];

const opposites: readonly (readonly [Advice, Advice])[] = [
  ["begin", "finish"],
  ["accept", "wait"],
  ["speak", "hold"],
  ["spend", "keep"],
  ["out", "in"],
];

export const contradicts = (one: readonly Advice[], other: readonly Advice[]) =>
  opposites.some(
    ([a, b]) => (one.includes(a) && other.includes(b)) || (one.includes(b) && other.includes(a)),
  );
