/*
 * Checks the numeric rules behind the page: which year opens, how chapters map to Gregorian
 * months, and how scores become bars, hills, grades, colours and warnings. The cases sit on the
 * boundaries, where a changed comparison would show first. Two small fixtures, a chapter maker and
 * a flat trend of twelve months at 50 points, feed most of the tests.
 */
import { afterEach, expect, test, vi } from "vitest";
import type { FortuneBookMonth } from "#/contract/fateBook";
import type { YearlyFortuneDetail } from "#/contract/fortune";
import {
  barHeights,
  gradeOf,
  gregorianMonth,
  hillsOf,
  monthScores,
  partScores,
  scoreColor,
  signsOf,
  yearOf,
} from "./rules";

// Some tests freeze the clock; without this the frozen date would leak into the next ones.
afterEach(() => void vi.useRealTimers());

const chapter = (month: number, score?: number) => ({ month, score }) as FortuneBookMonth;
const trend = Array.from({ length: 12 }, (_, at) => ({
  month: at + 1,
  overall_score: 50,
  score_career: 4.2,
  score_love: 1,
  score_wealth: 0,
  score_health: 5,
})) as YearlyFortuneDetail["monthly_trend"];

test("the page opens in the year of its address, else in the current one", () => {
  vi.useFakeTimers({ now: new Date(2026, 4, 1) });
  // parseInt reads the leading digits, so "2030x" counts as 2030. What is out of range or not a
  // number falls back to the clock's 2026.
  expect(["2000", "2100", "2030x", "1999", "2101", "", undefined].map(yearOf)).toEqual([
    2000, 2100, 2030, 2026, 2026, 2026, 2026,
  ]);
});

test("each bar takes the score of its own chapter, whose months are counted from February", () => {
  expect([1, 2, 11, 12].map(gregorianMonth)).toEqual([2, 3, 12, 1]);
  const bars = monthScores(trend, [chapter(2, 80), chapter(11, 83), chapter(12, 70), chapter(5)]);
  // Chapter 12 is January and puts 70 first, chapter 2 is March with 80, and chapter 11 is
  // December with 83. Chapter 5 has no score, so June keeps the trend's 50.
  expect(bars.map(({ score }) => score)).toEqual([70, 50, 80, 50, 50, 50, 50, 50, 50, 50, 50, 83]);
  expect(monthScores(undefined, [chapter(2, 80)])).toEqual([]);
});

test("bars stand between 30 and 100 percent", () => {
  // The scale starts at zero, so equal scores fill it instead of dividing by nothing.
  expect(barHeights([60, 60])).toEqual([100, 100]);
  expect(barHeights([0, 50, 100])).toEqual([30, 65, 100]);
});

test("the year's animal stands on this month, and in another year on the best one", () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 1) });
  const months = monthScores(trend, [chapter(11, 83)]);
  // March is index 2, hence two steps of 560 / 11 from 70. Chapter 11 is December, the last point,
  // at 630.
  expect([2026, 2027].map((year) => hillsOf(year, months).place?.x)).toEqual([70 + 1120 / 11, 630]);
  expect(hillsOf(2026, []).place).toBeUndefined();
});

// Grades turn at 75 and 55, colours at 80 and 60, so one grade can have two colours. NaN passes no
// bound and lands in the lowest of both.
test.each([
  [80, "Great", "#4CAF50"],
  [75, "Great", "#E8C547"],
  [74.9, "Steady", "#E8C547"],
  [60, "Steady", "#E8C547"],
  [59, "Steady", "#E74C3C"],
  [55, "Steady", "#E74C3C"],
  [54, "Guarded", "#E74C3C"],
  [Number.NaN, "Guarded", "#E74C3C"],
])("a score of %s is %s", (score, grade, color) => {
  expect([gradeOf(score).text, scoreColor(score)]).toEqual([`yearly.grade${grade}`, color]);
});

test("a month asks for care as a challenge or below 65 points", () => {
  const year = { opportunity_months: [1], challenge_months: [1, 2] };
  const care = (month: number, score?: number) => signsOf(chapter(month, score), year).isCaution;
  // A challenge outweighs 90 points, while a missing score is no reason for care.
  expect([care(1, 90), care(2, 70), care(3, 64), care(3, 65), care(3)]).toEqual([
    true,
    true,
    true,
    false,
    false,
  ]);
  expect(signsOf(chapter(1, 64))).toEqual({ isOpportunity: false, isChallenge: false, isCaution: true });
});

test("the four parts of a chapter come from its month in the trend", () => {
  // Chapter 12 reads January, and each part is multiplied by 20: 4.2 becomes 84.
  expect(partScores(trend, 12)).toEqual({ career: 84, love: 20, wealth: 0, health: 100 });
  expect(partScores(undefined, 12)).toBeUndefined();
});
