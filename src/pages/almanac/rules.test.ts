import { expect, test } from "vitest";
import { searchWindow, turned } from "./rules";

test.each([
  [{ year: 2026, month: 12 }, 1, { year: 2027, month: 1 }],
  [{ year: 2026, month: 1 }, -1, { year: 2025, month: 12 }],
  [{ year: 2026, month: 6 }, -1, { year: 2026, month: 5 }],
])("from %o by %i", (from, step, to) => expect(turned(from, step)).toEqual(to));

test.each([
  [new Date(2026, 0, 31, 23), "2026-01-31", "2026-04-01"],
  [new Date(2028, 0, 31, 1), "2028-01-31", "2028-03-31"],
])("good days are searched for sixty days from %s on", (today, start, end) =>
  expect(searchWindow(today)).toEqual({ start, end, limit: 10 }),
);
