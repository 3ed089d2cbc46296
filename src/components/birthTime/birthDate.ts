import { daysInMonth } from "#/lore/days";

export interface BirthDate {
  year: number;
  month: number;
  day: number;
}

/** 1 to `last`. */
export const upTo = (last: number) => Array.from({ length: last }, (_, index) => index + 1);

/** 31 March becomes 28 or 29 February. */
export const clampDay = (date: BirthDate): BirthDate => ({
  ...date,
  day: Math.min(date.day, daysInMonth(date.year, date.month)),
});

/** Nobody is born after today. */
export const isFuture = ({ year, month, day }: BirthDate, now = new Date()) =>
  new Date(year, month - 1, day) > now;
