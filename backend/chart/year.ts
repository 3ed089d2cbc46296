import { addDays, dayText } from "#/backend/days";
import type { Day } from "#/contract/common";
import type { StarKey } from "#/contract/extension";
import type { DimensionScores } from "#/contract/fortune";
import { type CalendarDay, calendarDay, firstDayOf } from "./calendar";
import type { NatalChart } from "./natal";
import { branchOf, stemOf } from "./pairs";
import { dimensions, monthScore, scoreOf } from "./scores";
import { monthPair, solarMonth } from "./sky";
import { starsOf } from "./stars";

/** A year of the pillars runs from 立春 to the eve of the next. */
export type YearMonth = {
  /** 1 is 寅, which begins in February; 12 is 丑, in the January after. */
  chapter: number;
  pair: number;
  score: number;
  worths: DimensionScores;
  first: Day;
  last: Day;
};

const firstDay = (month: number) => {
  const { year, month: ofYear, day } = firstDayOf(month);
  return dayText(year, ofYear, day);
};

export function monthsOfYear(chart: NatalChart, year: number): YearMonth[] {
  return Array.from({ length: 12 }, (_, i) => {
    const month = solarMonth(year, 2) + i;
    const pair = monthPair(month);
    const score = monthScore(chart, month);
    return {
      chapter: i + 1,
      pair,
      score,
      worths: dimensions(score, stemOf(chart.day), pair),
      first: firstDay(month),
      last: addDays(firstDay(month + 1), -1),
    };
  });
}

/** The Gregorian month in which a chapter begins. */
export const gregorianMonth = (chapter: number) => (chapter % 12) + 1;

/** From here on a month is an opportunity; below the second one the pages warn. */
export const monthBounds = { good: 75, steady: 65 };

export const byScore = <Month extends YearMonth>(months: readonly Month[]) =>
  [...months].sort((one, other) => other.score - one.score || one.chapter - other.chapter);

/** Up to three chapters of each kind, in the order of the year. */
export function turningMonths(months: readonly YearMonth[]) {
  const chapters = (list: YearMonth[]) =>
    list
      .slice(0, 3)
      .map(({ chapter }) => chapter)
      .sort((one, other) => one - other);
  const order = byScore(months);
  return {
    opportunities: chapters(order.filter(({ score }) => score >= monthBounds.good)),
    challenges: chapters(order.filter(({ score }) => score < monthBounds.steady).reverse()),
  };
}

export type YearDay = { date: Day; calendar: CalendarDay };

export function daysBetween(first: Day, last: Day): YearDay[] {
  const days: YearDay[] = [];
  for (let date = first; date <= last; date = addDays(date, 1)) {
    const [year = 0, month = 0, day = 0] = date.split("-").map(Number);
    days.push({ date, calendar: calendarDay(year, month, day) });
  }
  return days;
}

/** The days on which a star of this person stands. */
export function starDays({ pillars }: NatalChart, days: readonly YearDay[], star: StarKey) {
  const branches = starsOf(pillars)[star];
  return days.filter(({ calendar }) => branches.includes(branchOf(calendar.pairs.day)));
}

export type KeyDay = YearDay & { month: YearMonth; isGood: boolean };

/**
 * The brightest day of the five best months, and in the three weakest the heaviest of those that break their
 * month: pages call a difficult key date a month-break day.
 */
export function keyDays(chart: NatalChart, months: readonly YearMonth[]): KeyDay[] {
  const order = byScore(months);
  const extreme = (month: YearMonth, isGood: boolean): KeyDay => {
    const worth = ({ calendar }: YearDay) =>
      (isGood ? 1 : -1) * scoreOf(chart, calendar.pairs.day, calendar.luck);
    const [first, ...others] = daysBetween(month.first, month.last).filter(
      ({ calendar }) => calendar.isMonthBreak !== isGood,
    );
    const found = others.reduce((best, day) => (worth(day) > worth(best) ? day : best), first as YearDay);
    return { ...found, month, isGood };
  };
  return [
    ...order.slice(0, 5).map((month) => extreme(month, true)),
    ...order.slice(-3).map((month) => extreme(month, false)),
  ].sort((one, other) => (one.date < other.date ? -1 : 1));
}
