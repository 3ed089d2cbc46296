/*
 * Luck periods from the chart contract become steps with a default score and label, and a score
 * then picks one of four bands, each with its own color.
 */
import type { DayunStep as RawStep } from "#/contract/chart";

/** A luck period as all pages show it. */
export interface DayunStep {
  order: number;
  pillar: string;
  start_age: number;
  start_year: number;
  ten_god: string;
  /** 0 to 100. */
  score: number;
  theme_label: string;
  is_current: boolean;
  detail?: string;
}

/**
 * A missing score turns into 0 here, so such a period falls into the low band just like one that
 * scored 0.
 */
export const toDayunSteps = (steps: readonly RawStep[]): DayunStep[] =>
  steps.map(({ order, pillar, start_age, start_year, ten_god, score, theme_label, is_current, detail }) => ({
    order,
    pillar,
    start_age,
    start_year,
    ten_god,
    score: score ?? 0,
    theme_label: theme_label ?? "",
    is_current: Boolean(is_current),
    detail,
  }));

export type ScoreBand = "high" | "midhigh" | "mid" | "low";

/**
 * The lower bound belongs to its band: 70 is high, 69 and 55 are midhigh, 54 is mid and 39 is low.
 */
export const scoreBandKey = (score: number): ScoreBand =>
  score >= 70 ? "high" : score >= 55 ? "midhigh" : score >= 40 ? "mid" : "low";

export const bandColors: Record<ScoreBand, string> = {
  high: "#B8860B",
  midhigh: "#A48862",
  mid: "#8B7355",
  low: "#8B8B8B",
};

export const scoreBandColor = (score: number) => bandColors[scoreBandKey(score)];
