import { type CalendarDay, calendarDay } from "#/backend/chart/calendar";
import type { NatalChart } from "#/backend/chart/natal";
import { stemOf } from "#/backend/chart/pairs";
import { dimensions, elementOfDay, scoreOf } from "#/backend/chart/scores";
import type { BlessingLevel } from "#/contract/dailySign";
import type { DimensionScores } from "#/contract/fortune";
import { blessingLevels } from "#/contract/rewards";
import type { FortuneStyle } from "#/contract/user";

/** Who reads, or is read to. Without a birth date there is neither chart nor year, and the calendar alone speaks. */
export type Person = { id: number; chart?: NatalChart; birthYear?: number; style?: FortuneStyle };
export type Charted = Person & { chart: NatalChart };
export const isCharted = (person: Person | undefined): person is Charted => person?.chart !== undefined;

export const blessingOf = (score: number): BlessingLevel => {
  if (score >= blessingLevels.superior_plus) return "superior_plus";
  if (score >= blessingLevels.superior) return "superior";
  return score >= blessingLevels.middle ? "middle" : "inferior";
};

export type DayTheme = {
  calendar: CalendarDay;
  score: number;
  worths: DimensionScores;
  /** The helpful element. */
  element: number;
};

export function dayTheme(chart: NatalChart | undefined, year: number, month: number, day: number): DayTheme {
  const calendar = calendarDay(year, month, day);
  const { pairs, luck } = calendar;
  const score = scoreOf(chart, pairs.day, luck);
  return {
    calendar,
    score,
    // Without a chart the day is seen from its month.
    worths: dimensions(score, stemOf(chart?.day ?? pairs.month), pairs.day),
    element: elementOfDay(chart, pairs.day),
  };
}
