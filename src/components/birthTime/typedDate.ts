import type { BirthDate } from "./birthDate";

/** As somebody types it, with whatever that may be. */
export interface TypedDate {
  year: string;
  month: string;
  day: string;
}
export const noDate: TypedDate = { year: "", month: "", day: "" };

export const isBetween = (value: number, first: number, last: number) => value >= first && value <= last;

/** Nothing when it can't be a date. The backend knows how long each month is. */
export function readTypedDate(typed: TypedDate, now = new Date()): BirthDate | undefined {
  const year = Number.parseInt(typed.year, 10);
  const month = Number.parseInt(typed.month, 10);
  const day = Number.parseInt(typed.day, 10);
  const isDate = isBetween(year, 1900, now.getFullYear()) && isBetween(month, 1, 12) && isBetween(day, 1, 31);
  return isDate ? { year, month, day } : undefined;
}
