import type { NatalChart } from "./natal";
import { branchOf } from "./pairs";
import { isClash, isCombination, isHarm, isHarmony, isPunishment } from "./relations";

export type DayTie = "clash" | "combination" | "harmony" | "friction" | "same";

export function tieBetween(one: number, other: number): DayTie | undefined {
  if (one === other) return "same";
  if (isClash(one, other)) return "clash";
  if (isCombination(one, other)) return "combination";
  if (isHarmony(one, other)) return "harmony";
  return isHarm(one, other) || isPunishment(one, other) ? "friction" : undefined;
}

/** How the branch of a day meets the branch of a person's own day. */
export const tieOf = (chart: NatalChart, pair: number) => tieBetween(branchOf(pair), branchOf(chart.day));
