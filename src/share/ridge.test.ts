/*
 * Checks the hill over rows of one, two and twelve heights, set 50 apart.
 */
import { expect, test } from "vitest";
import { ridgeThrough } from "./ridge";

test.each([[[90]], [[20, 140]], [[139, 115, 108, 127, 152, 176, 167, 158, 179, 195, 121, 99]]])(
  "the hill over %j reaches from edge to edge and never sinks below its foot",
  (heights) => {
    const points = heights.map((y, index) => ({ x: 70 + 50 * index, y }));
    const ridge = ridgeThrough(points, 750, 236);
    // One point is added at each end, so n heights give n + 2 points and n + 1 segments: a single
    // height gives 2.
    expect(ridge).toHaveLength(heights.length + 1);
    expect(ridge[0]?.from.x).toBeLessThanOrEqual(0);
    expect(ridge.at(-1)?.to.x).toBeGreaterThanOrEqual(750);
    for (const { control1, control2, to } of ridge)
      for (const { y } of [control1, control2, to]) expect(y).toBeLessThan(236);
  },
);
