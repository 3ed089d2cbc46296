/*
 * Checks the calendar arithmetic at its edges: midnight, turns of the year, leap years and known
 * day numbers.
 */
import { expect, test } from "vitest";
import { addDays, addMonths, dayKey, dayOfYear, daysBetween, daysInMonth, julianDay } from "./days";

test("local days are counted by the calendar, not by the clock", () => {
  // One minute before midnight, so that the two minutes to the next date must count as a whole
  // day.
  const lateInMarch = new Date(2026, 2, 5, 23, 59);
  expect(dayKey(lateInMarch)).toBe("2026-03-05");
  expect(daysBetween(lateInMarch, new Date(2026, 2, 6, 0, 1))).toBe(1);
  expect(daysBetween(new Date(2026, 6, 1), new Date(2026, 0, 1))).toBe(-181);
  // 5 March plus 27 is 32 March, which the Date constructor carries over to 1 April.
  expect(dayKey(addDays(lateInMarch, 27))).toBe("2026-04-01");
});

test("day of the year", () => {
  const days = [
    new Date(2024, 0, 1),
    new Date(2025, 4, 10),
    new Date(2024, 6, 1, 0, 30),
    new Date(2024, 11, 31, 23),
  ];
  expect(days.map((day) => dayOfYear(day))).toEqual([1, 130, 183, 366]);
});

test.each([
  [{ year: 2026, month: 12 }, 1, { year: 2027, month: 1 }],
  [{ year: 2026, month: 1 }, -1, { year: 2025, month: 12 }],
  [{ year: 2026, month: 6 }, -1, { year: 2026, month: 5 }],
])("from %o by %i months", (from, months, to) => expect(addMonths(from, months)).toEqual(to));

test("days of a month", () => {
  // 1900 is no leap year but 2000 is, by the century rule; December makes `daysInMonth` ask for
  // the first day of month 13.
  const months = [
    [2023, 2],
    [2024, 2],
    [1900, 2],
    [2000, 2],
    [2026, 12],
    [2026, 4],
  ] as const;
  expect(months.map(([year, month]) => daysInMonth(year, month))).toEqual([28, 29, 28, 29, 31, 30]);
});

test("Julian day numbers", () => {
  expect([julianDay(2000, 1, 1), julianDay(1990, 6, 15), julianDay(2024, 2, 10)]).toEqual([
    2451545, 2448058, 2460351,
  ]);
});
