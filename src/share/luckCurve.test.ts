/*
 * Runs the luck curve against a fake canvas that records words and curve points, then checks the
 * layout by geometry instead of pixels. The charts are small, where room is scarcest. Three rules
 * are tested: words stay within the canvas, ages, scores and pillars keep off the line, and no two
 * words overlap, even with a theme at every step.
 */
import { expect, test } from "vitest";
import { boxAround, collides } from "./boxes";
import { drawDayunCurveCanvas } from "./luckCurve";
import { toDayunSteps } from "./luckSteps";
import { type Point, pointsOn } from "./monotoneCurve";

/** Notes where words are written and where the line runs; takes everything else silently. */
function paper() {
  const words: { text: string; x: number; y: number }[] = [];
  const line: Point[] = [];
  let pen: Point = { x: 0, y: 0 };
  const known: Record<string, unknown> = {
    moveTo: (x: number, y: number) => {
      pen = { x, y };
    },
    bezierCurveTo: (...[x1, y1, x2, y2, x, y]: [number, number, number, number, number, number]) => {
      const to = { x, y };
      // Curves arrive only as control points, so each is sampled into points that words can be
      // compared with. It starts at the pen, which `moveTo` or the curve before has set.
      line.push(...pointsOn({ from: pen, control1: { x: x1, y: y1 }, control2: { x: x2, y: y2 }, to }, 40));
      pen = to;
    },
    measureText: (text: string) => ({ width: 11 * text.length }),
    fillText: (text: string, x: number, y: number) => words.push({ text, x, y }),
    createLinearGradient: () => ({ addColorStop() {} }),
    createRadialGradient: () => ({ addColorStop() {} }),
  };
  // Methods not listed above become functions that do nothing; properties such as `font` can still
  // be set, as they land on `known`.
  const ctx = new Proxy(known, { get: (target, name: string) => target[name] ?? (() => {}) });
  return { ctx: ctx as unknown as CanvasRenderingContext2D, words, line };
}

const steps = (scores: (number | null)[]) =>
  toDayunSteps(
    scores.map((score, order) => ({
      order,
      pillar: "甲子",
      start_age: 3 + 10 * order,
      start_year: 1990 + 10 * order,
      ten_god: "正官",
      score,
      theme_label: null,
      is_current: order === 1,
    })),
  );

test.each([[[50, 80, 50]], [[0, 100, 0]], [[null, 60]], [[100]], [[60, 60, 60, 60, 60, 60, 60, 60]]])(
  "all words about the scores %j stay on a small chart",
  (scores) => {
    const { ctx, words } = paper();
    drawDayunCurveCanvas(ctx, 343, 220, steps(scores));
    // Every step must show its score, a missing one too, so a layout can't pass by leaving words
    // out.
    expect(words.filter(({ text }) => text.endsWith("分"))).toHaveLength(scores.length);
    for (const { text, x, y } of words) {
      expect(y, text).toBeLessThan(220);
      expect(y, text).toBeGreaterThan(10);
      expect(x, text).toBeGreaterThan(5);
      expect(x, text).toBeLessThan(338);
    }
  },
);

test.each([[[58, 72, 41, 86, 64, 35, 49, 78]], [[46, 37, 37, 59, 56, 57, 82, 79]], [[20, 90, 20, 90]]])(
  "no word about the scores %j lies on the line",
  (scores) => {
    const { ctx, words, line } = paper();
    drawDayunCurveCanvas(ctx, 343, 235, steps(scores));
    // Picks ages, scores and pillars by their characters and leaves out the grid's numbers. The
    // centered text counts as 5 per character to either side and 8 above its baseline: "58分"
    // covers 15 each way.
    for (const { text, x, y } of words.filter(({ text }) => /[岁分子]/.test(text)))
      for (const point of line)
        expect(Math.abs(point.x - x) < 5 * text.length && point.y < y && point.y > y - 8, text).toBe(false);
  },
);

test.each([
  [[51, 76, 57, 84, 87, 41, 37, 46], 3],
  [[48, 48, 41, 74, 71, 62, 81, 68], 3],
  [[68, 65, 68, 65, 34, 59, 87, 69], 2],
])("no two words about the scores %j overlap", (scores, current) => {
  const { ctx, words } = paper();
  const periods = steps(scores).map((step, order) => ({
    ...step,
    theme_label: "良师益友",
    is_current: order === current,
  }));
  drawDayunCurveCanvas(ctx, 311, 200, periods);
  // One narrower than the measured width, and centered 5 above the baseline, since `y` is where
  // the text stands.
  const boxes = words.map(({ text, x, y }) => boxAround(x, y - 5, 11 * text.length - 1, 10));
  // `then > at` takes each pair once and never a word with itself; the words are returned so that
  // a failure names them.
  const pairs = boxes.flatMap((one, at) =>
    boxes.flatMap((other, then) => (then > at && collides(one, other) ? [[words[at], words[then]]] : [])),
  );
  expect(pairs).toEqual([]);
});
