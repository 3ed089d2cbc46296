import { clamp } from "./fit";
import type { NatalChart } from "./natal";
import { branchOf, mod, stemElement, stemOf } from "./pairs";
import { doStemsCombine, isClash, isCombination, isHarm, isHarmony, isPunishment } from "./relations";

/** How the day stem of one person stands to that of another, seen from the first. */
export type StemTie = "same" | "sibling" | "combining" | "giving" | "taking" | "leading" | "led";
/** How their day branches meet. */
export type BranchTie = "same" | "joined" | "allied" | "facing" | "rubbing" | "apart";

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
  taking: 14,
  giving: 12,
  same: 10,
  sibling: 9,
  leading: 5,
  led: 4,
};
const branchPoints: Record<BranchTie, number> = {
  joined: 14,
  allied: 12,
  same: 9,
  apart: 5,
  rubbing: 0,
  facing: -3,
};

function stemTie(one: number, other: number): StemTie {
  if (one === other) return "same";
  if (doStemsCombine(one, other)) return "combining";
  // 0 the same element, 1 mine feeds theirs, 2 mine rules theirs, 3 theirs rules mine, 4 theirs feeds mine.
  const ties = ["sibling", "giving", "leading", "led", "taking"] as const;
  return ties[mod(stemElement(other) - stemElement(one), 5)] as StemTie;
}

function branchTie(one: number, other: number): BranchTie {
  if (one === other) return "same";
  if (isCombination(one, other)) return "joined";
  if (isHarmony(one, other)) return "allied";
  if (isClash(one, other)) return "facing";
  return isHarm(one, other) || isPunishment(one, other) ? "rubbing" : "apart";
}

/** What one wishes for and the other holds at least three times among the visible characters. */
const filled = (one: NatalChart, other: NatalChart) =>
  one.favour.good.find((element) => (other.counts[element] ?? 0) >= 3);

/** Two charts side by side: the same both ways but for who gives and who takes. */
export function matchOf(one: NatalChart, other: NatalChart, sameSunElement: boolean): Match {
  const stems = stemTie(stemOf(one.day), stemOf(other.day));
  const branches = branchTie(branchOf(one.day), branchOf(other.day));
  const [gets, gives] = [filled(one, other), filled(other, one)];
  const score =
    46 +
    stemPoints[stems] +
    branchPoints[branches] +
    (gets === undefined ? 0 : 7) +
    (gives === undefined ? 0 : 5) +
    (sameSunElement ? 4 : 0);
  return { score: clamp(score, 40, 98), stems, branches, gets, gives };
}
