import type { CurrentDayun } from "#/contract/chart";
import type { TextKey } from "#/locales";
import { type DayunStep, type ScoreBand, scoreBandKey } from "#/share/luckSteps";

const trends: Record<ScoreBand, TextKey> = {
  high: "dayunDetail.trendHigh",
  midhigh: "dayunDetail.trendMidhigh",
  mid: "dayunDetail.trendMid",
  low: "dayunDetail.trendLow",
};

export const trendKey = (score: number) => trends[scoreBandKey(score)];

/** "1990-1999 · 5-14岁", and the ages alone while the years aren't known. */
export const rangeText = ({ start_age }: DayunStep, current: CurrentDayun | null, unit: string) =>
  current
    ? `${current.start_year}-${current.end_year} · ${current.start_age}-${current.end_age}${unit}`
    : `${start_age}-${start_age + 9}${unit}`;
