import type { FortuneBookMonth } from "#/contract/fateBook";
import type { DimensionScores, YearlyFortuneDetail } from "#/contract/fortune";
import type { TextKey } from "#/locales";

/** The year in the page's address, unless it lies too far off. */
export function yearOf(value: string | undefined) {
  const year = Number.parseInt(value ?? "", 10);
  return year >= 2000 && year <= 2100 ? year : new Date().getFullYear();
}

/** Chapters follow the solar year: the first begins in February, the twelfth in January. */
export const gregorianMonth = (chapter: number) => (chapter < 12 ? chapter + 1 : 1);

const isNumber = (value: unknown): value is number => typeof value === "number" && !Number.isNaN(value);

export type MonthScore = { month: number; score: number };

/** What each Gregorian month scores: in its chapter, or while there is none, in the year's trend. */
export function monthScores(
  trend: YearlyFortuneDetail["monthly_trend"] = [],
  chapters: FortuneBookMonth[] = [],
): MonthScore[] {
  const own = new Map<number, unknown>(chapters.map(({ month, score }) => [gregorianMonth(month), score]));
  return trend.map(({ month, overall_score }) => {
    const score = own.get(month);
    return { month, score: isNumber(score) ? score : overall_score };
  });
}

/** How high the bars of these scores are, in percent. */
export function barHeights(scores: readonly number[]) {
  const high = Math.max(1, ...scores);
  const low = Math.min(0, ...scores);
  const span = Math.max(10, high - low);
  return scores.map((score) => 30 + ((score - low) / span) * 70);
}

/** Near and far hills through the scores of the year, in design pixels, and where its animal stands. */
export function hillsOf(year: number, months: readonly MonthScore[]) {
  const scores = months.map(({ score }) => Math.min(90, Math.max(45, score)));
  const x = (at: number) => 70 + (at * 560) / 11;
  const near = scores.map((score, at) => ({ x: x(at), y: 96 + (84 - score) * 3.1 }));
  const far = scores.map((_, at) => {
    const score = scores[(at + 4) % scores.length] ?? 0;
    return { x: x(at), y: 52 + (70 - 0.8 * score) * 3.4 };
  });
  const today = new Date();
  const best = scores.indexOf(Math.max(...scores));
  return { near, far, place: near[year === today.getFullYear() ? today.getMonth() : best] };
}

interface Grade {
  from: number;
  text: TextKey;
  color: string;
  /** Words on it are light. */
  isDark?: boolean;
}
const guarded: Grade = { from: 0, text: "yearly.gradeGuarded", color: "#C0392B", isDark: true };
export const grades: Grade[] = [
  { from: 75, text: "yearly.gradeGreat", color: "#85A77D" },
  { from: 55, text: "yearly.gradeSteady", color: "#C4A882" },
  guarded,
];

export const gradeOf = (score: number) => grades.find(({ from }) => score >= from) ?? guarded;

export const scoreColor = (score: number | undefined) => {
  if (!isNumber(score) || score < 60) return "#E74C3C";
  return score < 80 ? "#E8C547" : "#4CAF50";
};

interface YearMonths {
  opportunity_months?: number[];
  challenge_months?: number[];
}

/** What the year has in store for a chapter. */
export function signsOf({ month, score }: FortuneBookMonth, year: YearMonths = {}) {
  const isChallenge = year.challenge_months?.includes(month) ?? false;
  return {
    isOpportunity: year.opportunity_months?.includes(month) ?? false,
    isChallenge,
    isCaution: isChallenge || (isNumber(score) && score < 65),
  };
}

const parts = ["career", "wealth", "love", "health"] as const;

/** The four parts of life in a chapter's month, from 0 to 100. */
export function partScores(trend: YearlyFortuneDetail["monthly_trend"] = [], chapter: number) {
  const scores: DimensionScores | undefined = trend.find(({ month }) => month === gregorianMonth(chapter));
  return (
    scores &&
    (Object.fromEntries(parts.map((part) => [part, 20 * scores[`score_${part}`]])) as Record<
      (typeof parts)[number],
      number
    >)
  );
}

/** In the page, for the way there from the contents. */
export const chapterId = (chapter: number) => `month-chapter-${chapter}`;
