/*
 * Checks that the curve never overshoots: sampled heights must run in one direction from each
 * point to the next.
 */
import { expect, test } from "vitest";
import { monotoneCurve, pointsOn } from "./monotoneCurve";

test.each([[[50, 80, 50]], [[58, 72, 41, 86, 64, 35, 49, 78]], [[0, 100, 100, 0, 1]], [[40, 41, 95, 96]]])(
  "the curve through %j stays between each two neighbors",
  (scores) => {
    const segments = monotoneCurve(scores.map((y, index) => ({ x: 40 * index, y })));
    expect(segments).toHaveLength(scores.length - 1);
    for (const segment of segments) {
      const heights = [segment.from.y, ...pointsOn(segment, 50).map(({ y }) => y)];
      const rises = segment.to.y >= segment.from.y;
      // Sorting in the segment's direction changes nothing if the heights are already monotone, so
      // any bump shows up as a difference. Equal neighbors count as rising and must stay flat.
      const ordered = [...heights].sort((a, b) => (rises ? a - b : b - a));
      for (const [index, y] of heights.entries()) expect(y).toBeCloseTo(ordered[index] ?? Number.NaN, 6);
    }
  },
);

test("a single point has no curve", () => expect(monotoneCurve([{ x: 0, y: 5 }])).toEqual([]));
