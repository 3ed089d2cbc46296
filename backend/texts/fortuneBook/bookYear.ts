import type { Birth } from "#/backend/chart/birth";
import { isPlenty, type NatalChart, natalChart } from "#/backend/chart/natal";
import {
  branchElement,
  branchName,
  branchOf,
  groupOf,
  type KinGroup,
  kinGroups,
  kinship,
  stemElement,
  stemOf,
  type TenGod,
  tenGod,
} from "#/backend/chart/pairs";
import { yearScore } from "#/backend/chart/scores";
import { yearPair } from "#/backend/chart/sky";
import { byScore, monthsOfYear, turningMonths, type YearMonth } from "#/backend/chart/year";
import { isSouthern } from "#/backend/texts/edition/reader";
import { type AgeGroup, bookReaderAt } from "#/backend/texts/readers";
import type { Branch } from "#/lore/ganzhi";
import { type Ease, type Side, sides, type Taste } from "./keys";

export type BookMonth = YearMonth & {
  branch: Branch;
  /** The branch that has this month's weather: in the south, that of half a year later. */
  weather: Branch;
  god: TenGod;
  /** What the month is to the reader. */
  group: KinGroup;
  /** The last two chapters have the stems of the first two, so their branch speaks. */
  isWinter: boolean;
  /** As the page shows them, up to 100. */
  points: Record<Side, number>;
};

/** One reader's year: what all its texts go by. */
export type BookYear = {
  chart: NatalChart;
  birth: Birth;
  year: number;
  /** Reached in this year. */
  age: number;
  reader: AgeGroup;
  pair: number;
  score: number;
  god: TenGod;
  ease: Ease;
  months: BookMonth[];
  best: BookMonth;
  hardest: BookMonth;
  /** Chapters, like `challenges`. */
  opportunities: number[];
  challenges: number[];
};

export const easeFrom = (points: number, from: number): Ease => (points >= from ? "easy" : "hard");
/** From here on a month or a year is easy, and from here on a side of life. */
export const easyScore = 65;
const easyPoints: Record<Side, number> = { career: 65, wealth: 65, love: 55, health: 55 };
export const easeOf = ({ points }: BookMonth, side: Side) => easeFrom(points[side], easyPoints[side]);

/** Of the stem and of the branch of a month or year. */
export const elementsOf = (pair: number) =>
  [stemElement(stemOf(pair)), branchElement(branchOf(pair))] as const;

export function tasteOf(chart: NatalChart, element: number): Taste {
  if (chart.favor.good.includes(element)) return "wanted";
  if (!chart.favor.bad.includes(element)) return "even";
  return isPlenty(chart, element) ? "much" : "load";
}

function bookMonth(own: number, month: YearMonth, isSouth: boolean): BookMonth {
  const { chapter, pair, worths } = month;
  const god = tenGod(own, stemOf(pair));
  const isWinter = chapter > 10;
  const branch = branchOf(pair);
  return {
    ...month,
    branch: branchName(branch) as Branch,
    weather: branchName(isSouth ? (branch + 6) % 12 : branch) as Branch,
    god,
    group: isWinter ? (kinGroups[kinship(own, branchElement(branch))] as KinGroup) : groupOf(god),
    isWinter,
    points: Object.fromEntries(
      sides.map((side) => [side, Math.round(20 * worths[`score_${side}`])]),
    ) as BookMonth["points"],
  };
}

export function bookYear(birth: Birth, year: number): BookYear {
  const chart = natalChart(birth);
  const own = stemOf(chart.day);
  const pair = yearPair(year);
  const score = yearScore(chart, year);
  const months = monthsOfYear(chart, year).map((month) => bookMonth(own, month, isSouthern(birth)));
  const order = byScore(months);
  const age = year - birth.year;
  return {
    chart,
    birth,
    year,
    age,
    reader: bookReaderAt(age),
    pair,
    score,
    god: tenGod(own, stemOf(pair)),
    ease: easeFrom(score, easyScore),
    months,
    best: order[0] as BookMonth,
    hardest: order[11] as BookMonth,
    ...turningMonths(months),
  };
}
