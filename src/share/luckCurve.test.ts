import { expect, test } from "vitest";
import { drawDayunCurveCanvas } from "./luckCurve";
import { toDayunSteps } from "./luckSteps";

/** Notes where words are written; takes everything else silently. */
function paper() {
  const words: { text: string; x: number; y: number }[] = [];
  const known: Record<string, unknown> = {
    measureText: (text: string) => ({ width: 11 * text.length }),
    fillText: (text: string, x: number, y: number) => words.push({ text, x, y }),
    createLinearGradient: () => ({ addColorStop() {} }),
    createRadialGradient: () => ({ addColorStop() {} }),
  };
  const ctx = new Proxy(known, { get: (target, name: string) => target[name] ?? (() => {}) });
  return { ctx: ctx as unknown as CanvasRenderingContext2D, words };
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
    expect(words.filter(({ text }) => text.endsWith("分"))).toHaveLength(scores.length);
    for (const { text, x, y } of words) {
      expect(y, text).toBeLessThan(220);
      expect(y, text).toBeGreaterThan(10);
      expect(x, text).toBeGreaterThan(5);
      expect(x, text).toBeLessThan(338);
    }
  },
);
