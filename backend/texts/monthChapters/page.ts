import type { NatalChart } from "#/backend/chart/natal";
import { monthScore } from "#/backend/chart/scores";
import { monthPair, solarMonth } from "#/backend/chart/sky";
import { monthBounds } from "#/backend/chart/year";
import type { AgeGroup } from "#/backend/texts/readers";
import type { Day, Lang } from "#/contract/common";

/** Everything a chapter is written from: one person, one Gregorian month, one language. */
export type Page = {
  chart: NatalChart;
  /** The age of whoever reads, in that month. */
  ageGroup: AgeGroup;
  year: number;
  month: number;
  pair: number;
  lang: Lang;
  /** What lies before it in this very month is over. */
  today: Day;
};

/** What a chapter holds, and the line on it for whoever hasn't opened it yet. */
export type Written<Content> = { content: Content; summary: string; free: boolean };

/** The pillar that begins in a Gregorian month: 寅 in February. */
export const pairOfMonth = (year: number, month: number) => monthPair(solarMonth(year, month));

/** Easy going or hard, as in the book of the year. */
export const easeOfMonth = (chart: NatalChart, year: number, month: number) =>
  monthScore(chart, solarMonth(year, month)) >= monthBounds.steady ? "easy" : "hard";

export const linesOf = (...texts: (string | undefined)[]) => texts.filter(Boolean).join("\n");
