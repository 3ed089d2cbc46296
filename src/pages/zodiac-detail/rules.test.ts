import { expect, test } from "vitest";
import { placesOfDay } from "./rules";

test.each([
  [
    [2025, 3, 7],
    [0, 1, 2, 0],
  ],
  [
    [2025, 12, 31],
    [2, 0, 1, 2],
  ],
  [
    [2026, 1, 1],
    [1, 2, 0, 1],
  ],
] as const)("on %j", ([year, month, day], places) => {
  const date = new Date(year, month - 1, day);
  expect(placesOfDay(3, date)).toEqual(places);
});
