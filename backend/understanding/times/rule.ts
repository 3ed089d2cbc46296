import { festivals } from "#/backend/texts/goodDays/holidays";
import type { Ahead, Part, Time } from "./ahead";

type Groups = Record<string, string | undefined>;
/** What the words say; where two rules would read the same letters, the one that stands first counts. */
export type TimeRule = readonly [words: RegExp, read: (ahead: Ahead, groups: Groups) => Time | undefined];

/** 0 for this week or month, 1 for the next. */
export const weeksOff = (which = "") => (which.startsWith("下下") ? 2 : /^(下|next)/.test(which) ? 1 : 0);

export function partOf(word = ""): Part {
  if (word === "中下旬") return "second";
  if (/[初上]|early|beginning|start/.test(word)) return "early";
  if (/中|mid/.test(word)) return "middle";
  return word ? "late" : undefined;
}

export const festivalRules: readonly TimeRule[] = festivals.map(({ named, words, days }) => [
  named,
  (ahead) => {
    const [first, last] = ahead.next(days);
    return first === last ? { days: [first] } : [first, last, words];
  },
]);
