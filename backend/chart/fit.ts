/*
 * Rates a pair for a person by adding up how its stem and branch elements serve them and how its
 * branch meets that of their day pair.
 */
import type { Favor } from "./favor";
import { branchElement, branchOf, stemElement, stemOf } from "./pairs";
import { isClash, isCombination, isHarm, isHarmony, isPunishment } from "./relations";

export const clamp = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));

/**
 * The first relation that holds decides, so a clash outweighs whatever else the two branches
 * share.
 */
function withDayBranch(branch: number, dayBranch: number) {
  if (isClash(branch, dayBranch)) return -8;
  if (isCombination(branch, dayBranch)) return 4;
  if (isHarmony(branch, dayBranch)) return 3;
  return isHarm(branch, dayBranch) || isPunishment(branch, dayBranch) ? -3 : 0;
}

/** How well a pair suits a person, 25 to 95. Luck periods, years, months and days all score by it. */
export function fitOf(person: { day: number; favor: Favor }, pair: number) {
  const { good, bad } = person.favor;
  const worth = (element: number, first: number, other: number, burden: number) => {
    if (good[0] === element) return first;
    if (good.includes(element)) return other;
    return bad.includes(element) ? burden : 0;
  };
  const branch = branchOf(pair);
  // The sum runs from 57 − 9 − 11 − 8 = 29 to 57 + 13 + 17 + 4 = 91; an element in neither list
  // adds nothing.
  const score =
    57 +
    worth(stemElement(stemOf(pair)), 13, 8, -9) +
    worth(branchElement(branch), 17, 11, -11) +
    withDayBranch(branch, branchOf(person.day));
  return clamp(score, 25, 95);
}
