/*
 * Checks the poster heights by type and the anchor that moves a cover picture's row into place.
 */
import { expect, test } from "vitest";
import { resolveCoverAnchorY } from "./paint";
import { posterCanvasH } from "./size";

// Unknown types get the usual height, even `constructor`, a name that every plain object inherits.
test("posters of long lists are taller", () => {
  expect(["dayun", "talisman", "kin", "", "constructor"].map(posterCanvasH)).toEqual([
    1600, 1600, 1333, 1333, 1333,
  ]);
});

// In the last case the scale is 1 and 2000 - 1333 = 667 hangs over, so row 300 reaches row 100 at
// an anchor of 200 / 667.
test.each([
  ["the same shape", [750, 1333, 750, 1333, 10, 400], 0.5],
  ["no size", [0, 0, 750, 1333, 10, 400], 0.5],
  ["already low enough", [750, 2000, 750, 1333, 900, 40], 0.5],
  ["moved down as far as it reaches", [750, 2000, 750, 1333, 100, 400], 0],
  ["moved down in part", [750, 2000, 750, 1333, 300, 100], 200 / 667],
] as [string, [number, number, number, number, number, number], number][])(
  "a picture's row comes to its place: %s",
  (_, values, anchor) => expect(resolveCoverAnchorY(...values)).toBeCloseTo(anchor),
);
