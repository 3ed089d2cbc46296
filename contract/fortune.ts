/*
 * The four scores of DimensionScores run through every answer here, daily, yearly and monthly, and
 * FortuneApi ties those answers to three GET requests that send no body.
 */
import type { Day, ElementCounts, GZ } from "./common";

/** 0 to 5 with one decimal; pages multiply by 20. */
export type DimensionScores = {
  /**
   * A score of 3.5 is shown as 70.
   */
  score_career: number;
  score_wealth: number;
  score_love: number;
  score_health: number;
};

/** `overall_score` goes from 0 to 100. */
export type DailyFortune = DimensionScores & {
  description: string;
  /**
   * Already out of 100, so it must not be multiplied by 20 like the four scores it comes with.
   */
  overall_score: number;
  lucky_color: string;
  lucky_number: number;
};

export type AiDailyFortune = DimensionScores & {
  content: string;
  assertion: string;
  overall_score: number;
  astro_context: {
    day_master: string;
    day_master_element_cn: string;
    ganzhi_day: GZ;
    five_elements: ElementCounts;
  };
};

export type Season = "spring" | "summer" | "autumn" | "winter";
export type YearlyFortuneDetail = DimensionScores & {
  year: number;
  overall_score: number;
  keyword: string;
  description: string;
  lucky_number: number;
  /** One of `luckyColors`. */
  lucky_color: string;
  /** The twelve Gregorian months. */
  monthly_trend: (DimensionScores & { month: number; overall_score: number })[];
  /**
   * A list, not a record by season: the type promises neither four entries nor an order, so find
   * one by its `season`.
   */
  seasons: { season: Season; season_cn: string; score: number; desc: string }[];
  benefactor_direction: { dir: string; desc: string };
  taboos: string[];
};

export type FortuneApi = {
  "GET /fortunes/daily": { answer: DailyFortune };
  "GET /fortunes/yearly/detail": { query: { year?: number }; answer: YearlyFortuneDetail };
  "GET /daily-fortune": { query: { date?: Day; focus_area?: string }; answer: AiDailyFortune };
};
