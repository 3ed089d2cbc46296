/*
 * Checks balanceOf with clear, equal and missing counts, and gradeOf on both sides of its limits.
 */
import { expect, test } from "vitest";
import { balanceOf, gradeOf } from "./rules";

// In the last row metal is the first of four missing counts.
test.each([
  [{ metal: 1, wood: 3, water: 0, fire: 3, earth: 1 }, "wood", "water"],
  [{ metal: 1, wood: 1, water: 1, fire: 1, earth: 1 }, "metal", "metal"],
  [{ fire: 2 }, "fire", "metal"],
])("in %o the strongest is %s and the weakest %s", (counts, strongest, weakest) =>
  expect(balanceOf(counts)).toEqual({ strongest, weakest }),
);

test("scores are graded at 80 and 70", () =>
  expect([80, 79, 70, 69].map(gradeOf)).toEqual(["high", "middle", "middle", "low"]));
