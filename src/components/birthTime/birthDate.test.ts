/*
 * Checks that a day is cut to the length of its month, and where the future begins.
 */
import { expect, test } from "vitest";
import { clampDay, isFuture } from "./birthDate";

test.each([
  [2023, 2, 31, 28],
  [2024, 2, 31, 29],
  [2024, 4, 31, 30],
  [2024, 3, 29, 29],
])("in %i-%i day %i becomes %i", (year, month, day, kept) => {
  expect(clampDay({ year, month, day }).day).toBe(kept);
});

test("today is no future date, tomorrow is", () => {
  // Half past midnight on 5 March, as `Date` counts months from 0: the 5th began before it, the
  // 6th has not.
  const now = new Date(2026, 2, 5, 0, 30);
  expect([5, 6].map((day) => isFuture({ year: 2026, month: 3, day }, now))).toEqual([false, true]);
});
