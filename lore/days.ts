const two = (n: number) => String(n).padStart(2, "0");

/** The local date as 2026-03-05. */
export const dayKey = (date = new Date()) =>
  `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;

/** Number of a Gregorian date in an endless count of days; a day past its month's end rolls over. */
export function julianDay(year: number, month: number, day: number) {
  const a = Math.floor((14 - month) / 12);
  const y = year + 4800 - a;
  const m = month + 12 * a - 3;
  const leapDays = Math.floor(y / 4) - Math.floor(y / 100) + Math.floor(y / 400);
  return day + Math.floor((153 * m + 2) / 5) + 365 * y + leapDays - 32045;
}

const numberOf = (date: Date) => julianDay(date.getFullYear(), date.getMonth() + 1, date.getDate());

/** Local calendar days from one moment to the other, whatever the clock does in between. */
export const daysBetween = (from: Date, to: Date) => numberOf(to) - numberOf(from);

/** 1 on 1 January, 365 or 366 on 31 December. */
export const dayOfYear = (date = new Date()) => numberOf(date) - julianDay(date.getFullYear(), 1, 0);

/** Local midnight of the day that many days later. */
export const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

export interface Month {
  year: number;
  month: number;
}

export function addMonths({ year, month }: Month, months: number): Month {
  const count = year * 12 + month - 1 + months;
  return { year: Math.floor(count / 12), month: (count % 12) + 1 };
}

export const daysInMonth = (year: number, month: number) =>
  julianDay(year, month + 1, 1) - julianDay(year, month, 1);
