import type { Day, Time } from "#/contract/common";
import { daysInMonth } from "#/lore/days";

const minute = 60_000;
export const dayLength = 24 * 60 * minute;

const two = (n: number) => String(n).padStart(2, "0");

/** The calendar day at an offset in minutes east of UTC. */
export const dayAt = (instant: number, offset: number): Day =>
  new Date(instant + offset * minute).toISOString().slice(0, 10);

export function timeAt(instant: number, offset: number): Time {
  const size = Math.abs(offset);
  const zone = `${offset < 0 ? "-" : "+"}${two(Math.floor(size / 60))}:${two(size % 60)}`;
  return new Date(instant + offset * minute).toISOString().slice(0, 19) + zone;
}

export const dayText = (year: number, month: number, day: number): Day =>
  `${String(year).padStart(4, "0")}-${two(month)}-${two(day)}`;

export const partsOf = (date: Day) =>
  date.split("-").map(Number) as [year: number, month: number, day: number];

/** The instant at which a local day begins. */
export const startOfDay = (day: Day, offset: number) => Date.parse(`${day}T00:00:00Z`) - offset * minute;

export const addDays = (day: Day, count: number): Day =>
  new Date(Date.parse(`${day}T00:00:00Z`) + count * dayLength).toISOString().slice(0, 10);

export const isRealDate = (year: number, month: number, day: number) =>
  Number.isInteger(year) && month >= 1 && month <= 12 && day >= 1 && day <= daysInMonth(year, month);

/** 0 for Sunday. */
export const weekdayOf = (date: Day) => new Date(`${date}T00:00:00Z`).getUTCDay();

/** Born on 29 February, one celebrates on the 28th in other years. */
export const birthdayIn = (year: number, month: number, day: number): Day =>
  `${year}-${two(month)}-${two(isRealDate(year, month, day) ? day : 28)}`;

/** Year, month and day of a text like 2026-03-05, or nothing when there is no such day. */
export function readDay(text: string) {
  const match = /^(\d{4})-(\d\d)-(\d\d)$/.exec(text);
  if (!match) return undefined;
  const [year, month, day] = match.slice(1).map(Number) as [number, number, number];
  return isRealDate(year, month, day) ? { year, month, day } : undefined;
}
