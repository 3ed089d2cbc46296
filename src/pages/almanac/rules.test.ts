import { expect, test } from "vitest";
import { searchWindow } from "./rules";

test.each([
  [new Date(2026, 0, 31, 23), "2026-01-31", "2026-04-01"],
  [new Date(2028, 0, 31, 1), "2028-01-31", "2028-03-31"],
])("good days are searched for sixty days from %s on", (today, start, end) =>
  expect(searchWindow(today)).toEqual({ start, end, limit: 10 }),
);
