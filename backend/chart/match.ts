import type { SunSign } from "#/contract/common";
import { westernSignOrder } from "#/lore/signs";
import type { NatalChart } from "./natal";
import { branchOf, mod, stemElement, stemOf } from "./pairs";
import { doStemsCombine, isClash, isCombination, isHarm, isHarmony, isPunishment } from "./relations";

/** How the day stem of one person stands to that of another, seen from the first. */
export type StemTie = "same" | "sibling" | "combining" | "giving" | "taking" | "leading" | "led";
/** How their day branches meet. */
export type BranchTie = "same" | "joined" | "allied" | "facing" | "rubbing" | "apart";
/** Fire and air, or earth and water, are friends. */
type SunTie = "same" | "friends" | "strangers";

export type Match = {
  /** 40 to 98. */
  score: number;
  stems: StemTie;
  branches: BranchTie;
  /** The element that the first one needs and the other has in plenty, and the other way round. */
  gets?: number;
  gives?: number;
};

const stemPoints: Record<StemTie, number> = {
  combining: 18,
  taking: 13,
  giving: 13,
  same: 10,
  sibling: 9,
  leading: 0,
  led: 0,
};
const branchPoints: Record<BranchTie, number> = {
  joined: 14,
  allied: 12,
  same: 9,
  apart: 5,
  rubbing: 0,
  facing: -10,
};
const sunPoints: Record<SunTie, number> = { same: 4, friends: 2, strangers: 0 };

/** By the elements of two signs, which follow each other as fire, earth, air and water. */
export function sunTie(one: SunSign, other: SunSign): SunTie {
  const apart = mod(westernSignOrder.indexOf(one) - westernSignOrder.indexOf(other), 4);
  if (apart === 0) return "same";
  return apart === 2 ? "friends" : "strangers";
}

function stemTie(one: number, other: number): StemTie {
  if (one === other) return "same";
  if (doStemsCombine(one, other)) return "combining";
  // 0 the same element, 1 mine feeds theirs, 2 mine rules theirs, 3 theirs rules mine, 4 theirs feeds mine.
  const ties = ["sibling", "giving", "leading", "led", "taking"] as const;
  return ties[mod(stemElement(other) - stemElement(one), 5)] as StemTie;
}

export function branchTie(one: number, other: number): BranchTie {
  if (one === other) return "same";
  if (isCombination(one, other)) return "joined";
  if (isHarmony(one, other)) return "allied";
  if (isClash(one, other)) return "facing";
  return isHarm(one, other) || isPunishment(one, other) ? "rubbing" : "apart";
}

/** What one wishes for and the other holds at least three times among the visible characters. */
const filled = (one: NatalChart, other: NatalChart) =>
  one.favor.good.find((element) => (other.counts[element] ?? 0) >= 3);

/** Two charts side by side; both ways the score is the same. */
export function matchOf(one: NatalChart, other: NatalChart, sun: SunTie): Match {
  const stems = stemTie(stemOf(one.day), stemOf(other.day));
  const branches = branchTie(branchOf(one.day), branchOf(other.day));
  const [gets, gives] = [filled(one, other), filled(other, one)];
  const score =
    50 +
    stemPoints[stems] +
    branchPoints[branches] +
    (gets === undefined ? 0 : 6) +
    (gives === undefined ? 0 : 6) +
    sunPoints[sun];
  return { score, stems, branches, gets, gives };
}
