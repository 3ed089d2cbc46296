/*
 * Finds the extremes of element counts and grades scores.
 */
import type { ElementCounts } from "#/contract/common";
import { elementOrder } from "#/lore/elements";

/** Of equal ones the first counts. */
export function balanceOf(counts: Partial<ElementCounts>) {
  // A missing count is 0, so it can be the weakest.
  const has = (key: (typeof elementOrder)[number]) => counts[key] ?? 0;
  return {
    strongest: elementOrder.reduce((best, key) => (has(key) > has(best) ? key : best)),
    weakest: elementOrder.reduce((least, key) => (has(key) < has(least) ? key : least)),
  };
}

/**
 * Limits belong to the upper grade: 80 is high.
 */
export const gradeOf = (score: number) => (score >= 80 ? "high" : score >= 70 ? "middle" : "low");
