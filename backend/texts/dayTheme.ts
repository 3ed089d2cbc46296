import { type CalendarDay, calendarDay } from "#/backend/chart/calendar";
import type { Doing } from "#/backend/chart/doings";
import type { NatalChart } from "#/backend/chart/natal";
import { stemOf } from "#/backend/chart/pairs";
import { dimensions, elementOfDay, scoreOf } from "#/backend/chart/scores";
import type { Day } from "#/contract/common";
import type { BlessingLevel } from "#/contract/dailySign";
import type { DimensionScores } from "#/contract/fortune";
import { blessingLevels } from "#/contract/rewards";
import { daysInMonth, julianDay } from "#/lore/days";
import { doingLines } from "./reading/almanacLines";
import { type Tide, tideOf } from "./reading/tides";

/** Who reads, or is read to. Without a birth date there is neither chart nor year, and the calendar alone speaks. */
export type Person = { id: number; chart?: NatalChart; birthYear?: number };
export type Charted = Person & { chart: NatalChart };
export const isCharted = (person: Person | undefined): person is Charted => person?.chart !== undefined;

export const partsOf = (date: Day) =>
  date.split("-").map(Number) as [year: number, month: number, day: number];

export const blessingOf = (score: number): BlessingLevel => {
  if (score >= blessingLevels.superior_plus) return "superior_plus";
  if (score >= blessingLevels.superior) return "superior";
  return score >= blessingLevels.middle ? "middle" : "inferior";
};

/** What the lines of a day are chosen by. */
type Marks = {
  officer: string;
  doing: Doing | undefined;
  work: Tide;
  money: Tide;
  love: Tide;
  health: Tide;
  mood: Tide;
  blessing: BlessingLevel;
  /** The helpful element. */
  element: number;
};

export type DayTheme = {
  calendar: CalendarDay;
  /** The stem from which the day is seen: without a chart that of its month. */
  own: number;
  score: number;
  worths: DimensionScores;
  marks: Marks;
};

/** One of the day's favored doings; another one tomorrow, and when the officer comes back after twelve days. */
function doingOf({ good }: CalendarDay, number: number) {
  const told = good.filter((doing) => doing in doingLines);
  return told[(number + Math.floor(number / 12)) % told.length];
}

export function dayTheme(chart: NatalChart | undefined, year: number, month: number, day: number): DayTheme {
  const calendar = calendarDay(year, month, day);
  const { pairs, luck, officer } = calendar;
  const own = stemOf(chart?.day ?? pairs.month);
  const score = scoreOf(chart, pairs.day, luck);
  const worths = dimensions(score, own, pairs.day);
  const marks = {
    officer,
    doing: doingOf(calendar, julianDay(year, month, day)),
    work: tideOf(worths.score_career),
    money: tideOf(worths.score_wealth),
    love: tideOf(worths.score_love),
    health: tideOf(worths.score_health),
    mood: tideOf(score / 20),
    blessing: blessingOf(score),
    element: elementOfDay(chart, pairs.day),
  };
  return { calendar, own, score, worths, marks };
}

/**
 * How many days before this one bore the same mark. Lines taken in this turn stay away as long as their list
 * allows. To keep it short, counting begins anew every five years; only then may a line come back early.
 */
export function turnsOn(date: Day, chart: NatalChart | undefined) {
  const [lastYear, lastMonth, lastDay] = partsOf(date);
  const today = dayTheme(chart, lastYear, lastMonth, lastDay).marks;
  const names = Object.keys(today) as (keyof Marks)[];
  const turns = Object.fromEntries(names.map((name) => [name, 0])) as Record<keyof Marks, number>;
  for (let year = lastYear - (lastYear % 5); year <= lastYear; year++) {
    for (let month = 1; month <= 12; month++) {
      for (let day = 1; day <= daysInMonth(year, month); day++) {
        if (year === lastYear && month === lastMonth && day === lastDay) return turns;
        const { marks } = dayTheme(chart, year, month, day);
        for (const name of names) if (marks[name] === today[name]) turns[name]++;
      }
    }
  }
  return turns;
}
