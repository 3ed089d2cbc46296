/*
 * Checks how free height is shared out, that cards of various lengths fit their box, and which
 * colors count as dark.
 */
import { expect, test } from "vitest";
import { isDarkPosterBg } from "./colors";
import { type PosterPlan, placesOf, resolveCardFill, scaleFor } from "./plan";

// The inputs are slack, gaps, paddings, lines. In the second case lines stop at 1.5 and use 50 of
// the 100, the gaps take the other 50, and nothing remains for paddings.
test.each([
  [[100, 100, 36, 400], { lineF: 1.25, gapF: 1, padF: 1 }],
  [[100, 100, 36, 100], { lineF: 1.5, gapF: 1.5, padF: 1 }],
  [[-5, 100, 36, 100], { lineF: 1, gapF: 1, padF: 1 }],
  [[1000, 100, 50, 100], { lineF: 1.5, gapF: 2, padF: 2.4 }],
] as const)("free height %j is spent in order", ([slack, gaps, pads, lines], fill) => {
  const spent = resolveCardFill(slack, gaps, pads, lines);
  for (const [name, value] of Object.entries(fill)) expect(spent[name as "lineF"], name).toBeCloseTo(value);
});

const planOf = (lines: number, height = 30): PosterPlan => ({
  padding: [18, 18],
  blocks: Array.from({ length: lines }, () => ({ gap: 4, height: (scale) => scale.line(height) })),
});

test.each([4, 12, 20, 26])("a card of %i lines fills its box and stays in it", (lines) => {
  const plan = planOf(lines);
  const scale = scaleFor(plan, 900);
  const { end } = placesOf(plan, 0, scale);
  expect(end).toBeLessThanOrEqual(900 - 12);
  expect(scale.geo).toBeGreaterThanOrEqual(0.85);
  // A short card can't fill the box because each factor is capped, so 4 lines need only pass 192,
  // while 20 or 26 must pass 800.
  expect(end).toBeGreaterThan(Math.min(800, 48 * lines));
});

test.each([
  ["#9F9F9F", true],
  ["#A0A0A0", false],
  ["#808080", true],
  ["#FFF", false],
  ["rgb(0,0,0)", false],
])("%s is dark: %s", (color, dark) => expect(isDarkPosterBg(color)).toBe(dark));
