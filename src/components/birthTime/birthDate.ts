import { daysInMonth } from "#/lore/days";

export interface BirthDate {
  year: number;
  month: number;
  day: number;
}
/** As far as it is chosen yet. */
export type DateChoice = Partial<BirthDate>;

export const isChosen = (date: DateChoice): date is BirthDate => Boolean(date.year && date.month && date.day);

/** 1 to `last`. */
export const upTo = (last: number) => Array.from({ length: last }, (_, index) => index + 1);

/** The longest month and a leap year, until they are known. */
export const lastDay = ({ year = 2024, month = 1 }: DateChoice) => daysInMonth(year, month);

/** 31 March becomes 28 or 29 February. */
export const clampDay = <Choice extends DateChoice>(date: Choice): Choice =>
  date.day ? { ...date, day: Math.min(date.day, lastDay(date)) } : date;

/** Nobody is born after today. */
export const isFuture = ({ year, month, day }: BirthDate, now = new Date()) =>
  new Date(year, month - 1, day) > now;
