import type { BranchTie } from "#/backend/chart/match";
import type { Pair } from "#/backend/texts/choose";

/** How two day stems stand to each other, whichever of the two is asked first. */
export type StemBond = "same" | "sibling" | "combining" | "feeding" | "ruling";

/** What two charts mean for people who are related in one way. */
export type Bond = {
  /** What works, by their day stems; {a} feeds or rules {b}. */
  works: Record<StemBond, Pair>;
  /** Where it rubs and what helps, by their day branches. */
  days: Record<BranchTie, { rub: Pair; habit: Pair }>;
};
