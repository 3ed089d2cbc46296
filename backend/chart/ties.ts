import type { NatalChart } from "./natal";
import { branchOf } from "./pairs";
import { isClash, isCombination, isHarm, isHarmony, isPunishment } from "./relations";

export type DayTie = "clash" | "combination" | "harmony" | "friction" | "same";

/** How the branch of a day meets the branch of a person's own day. */
export function tieOf(chart: NatalChart, pair: number): DayTie | undefined {
  const [day, own] = [branchOf(pair), branchOf(chart.day)];
  if (day === own) return "same";
  if (isClash(day, own)) return "clash";
  if (isCombination(day, own)) return "combination";
  if (isHarmony(day, own)) return "harmony";
  return isHarm(day, own) || isPunishment(day, own) ? "friction" : undefined;
}
