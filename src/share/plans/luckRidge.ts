/*
 * Draws the scores of a row of steps as a landscape: each step becomes a point whose height is its
 * score, and a smooth curve through the points forms the edge of a filled hill. A second, shifted
 * copy of the points gives the paler hill at the back. Grid lines go down first, then the two
 * hills, the marker of the current step, the curve and at last the labels and dots, so later parts
 * cover earlier ones. The nested helpers share the plot rectangle and the brush of the enclosing
 * call.
 */
import { getCurrentLanguage } from "#/locales";
import { ganzhiAxis } from "#/lore/romanize";
import type { Brush } from "#/share/brush";
import type { PosterColors } from "#/share/colors";
import { type DayunStep, scoreBandKey } from "#/share/luckSteps";
import { monotoneCurve, type Point } from "#/share/monotoneCurve";
import { clamp } from "#/share/plan";

const red = "#C0392B";
/** How far the second ridge stands aside from the first, point by point. */
const behind = [10, -16, 14, 4, -14, 12, 6, 10];

interface Area {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** The scores of all periods as two ridges of a landscape. `unit` is a pixel of the design. */
export function drawLuckRidge(b: Brush, colors: PosterColors, steps: DayunStep[], area: Area, unit: number) {
  if (!steps.length) return;
  const { posterInk } = colors;
  const plot = {
    left: area.left + 52 * unit,
    right: area.right - 30 * unit,
    top: area.top + 40 * unit,
    bottom: area.bottom - 34 * unit,
  };
  // Canvas rows grow downwards, so the score is subtracted from the bottom. With top 100 and
  // bottom 300, a score of 75 gives 300 - 0.75 * 200 = 150. Scores beyond 0 to 100 stay on the
  // edge of the plot.
  const rowOf = (value: number) => plot.bottom - (clamp(value, 0, 100) / 100) * (plot.bottom - plot.top);
  // The first and last steps sit on the edges of the plot. A lone step goes to the middle, as
  // dividing by length - 1 would then divide by zero.
  const nodes = steps.map(
    ({ score }, index): Point => ({
      x:
        steps.length > 1
          ? plot.left + (index * (plot.right - plot.left)) / (steps.length - 1)
          : (plot.left + plot.right) / 2,
      y: rowOf(score),
    }),
  );
  // This is -1 when no step is current. Then `nodes[current]` is undefined, so neither the
  // vertical marker nor the large dot is drawn.
  const current = steps.findIndex((step) => step.is_current);
  const muted = colors.on(posterInk.muted, "rgba(139,115,85,0.95)");

  function dashed(from: Point, to: Point, color: string, dashes: number[], width = 1) {
    b.aside((ctx) => {
      ctx.setLineDash(dashes);
      ctx.strokeStyle = color;
      ctx.lineWidth = width;
      ctx.beginPath();
      ctx.moveTo(from.x, from.y);
      ctx.lineTo(to.x, to.y);
      ctx.stroke();
    });
  }

  // Leaves an open path behind without painting it: `hill` closes and fills it, while the ridge
  // line strokes it as it is.
  function trace(ctx: CanvasRenderingContext2D, points: Point[]) {
    ctx.beginPath();
    ctx.moveTo(points[0]?.x ?? 0, points[0]?.y ?? 0);
    for (const { control1, control2, to } of monotoneCurve(points))
      ctx.bezierCurveTo(control1.x, control1.y, control2.x, control2.y, to.x, to.y);
  }

  function hill(points: Point[], from: string, to: string) {
    b.aside((ctx) => {
      // The gradient spans the whole plot, not the hill's own height, so a low hill shows just the
      // fainter end of the shade.
      const shade = ctx.createLinearGradient(0, plot.top, 0, plot.bottom);
      shade.addColorStop(0, from);
      shade.addColorStop(1, to);
      trace(ctx, points);
      ctx.lineTo(points.at(-1)?.x ?? 0, plot.bottom);
      ctx.lineTo(points[0]?.x ?? 0, plot.bottom);
      ctx.closePath();
      ctx.fillStyle = shade;
      ctx.fill();
    });
  }

  for (const value of [0, 25, 50, 75, 100]) {
    const y = rowOf(value);
    const color = value ? "rgba(196,168,130,0.32)" : "rgba(169,139,95,0.45)";
    dashed({ x: plot.left, y }, { x: plot.right, y }, color, [4, 5]);
    // The first point's own words stand there.
    const isTaken = Math.abs(y - (nodes[0]?.y ?? 0) + 32 * unit) < 34 * unit;
    // A label is left out when its row lies between 66 units above the first point and 2 units
    // below it. The 0 is written in any case.
    if (!isTaken || !value)
      b.write(`${value}`, y, {
        size: 16,
        color: muted,
        x: plot.left - 10 * unit,
        align: "right",
        centered: true,
      });
  }
  // Offsets repeat after eight points and may be negative: 14 + 10 lifts the first point by 24
  // units, while 14 - 16 puts the second 2 units below the front ridge. The minimum keeps the back
  // ridge from sinking under the base line.
  const back = nodes.map(({ x, y }, index) => ({
    x,
    y: Math.min(y - (14 + (behind[index % behind.length] ?? 0)) * unit, plot.bottom),
  }));
  hill(back, "rgba(94,138,147,0.30)", "rgba(94,138,147,0)");
  hill(nodes, "rgba(63,85,110,0.42)", "rgba(63,85,110,0.02)");
  const now = nodes[current];
  if (now)
    dashed({ x: now.x, y: plot.top }, { x: now.x, y: plot.bottom }, "rgba(192,57,43,0.30)", [3, 4], 1.5);
  b.aside((ctx) => {
    trace(ctx, nodes);
    ctx.strokeStyle = colors.on(posterInk.body, colors.brandDeep);
    ctx.lineWidth = 3;
    ctx.lineJoin = "round";
    ctx.stroke();
  });

  const strength = {
    high: colors.on(posterInk.title, red),
    midhigh: colors.on(posterInk.body, colors.brandDeep),
    mid: colors.on(posterInk.deep, colors.brandDark),
    low: colors.on(posterInk.muted, colors.brandLow),
  };
  const outline = colors.dark ? undefined : colors.mat;
  steps.forEach((step, index) => {
    const { x = 0, y = 0 } = nodes[index] ?? {};
    b.write(`${step.start_age}`, plot.bottom + 20 * unit, { size: 16, color: muted, x });
    if (index === current || index === 0 || index === steps.length - 1)
      b.write(ganzhiAxis(step.pillar, getCurrentLanguage()), y - 36 * unit, {
        size: 18 * unit,
        face: "song",
        color: colors.ink,
        x,
        outline,
      });
    b.write(`${step.score}`, y - 14 * unit, {
      size: 17 * unit,
      face: "song",
      color: strength[scoreBandKey(step.score)],
      x,
      outline,
    });
    // A box whose corner radius is half its side comes out as a circle around the point.
    const dot = (radius: number, look: Parameters<Brush["box"]>[4]) =>
      b.box(x - radius, y - radius, 2 * radius, 2 * radius, { radius, ...look });
    if (index === current) {
      // Painted from the largest to the smallest, since the wide halo and the ring would otherwise
      // lie over the core.
      dot(16 * unit, { fill: "rgba(192,57,43,0.16)" });
      dot(9 * unit, { stroke: red, thickness: 1.5 });
      dot(5.5 * unit, { fill: red, stroke: "#FFF9F0", thickness: 2 });
    } else dot(4.5 * unit, { fill: "#FFF9F0", stroke: colors.brand, thickness: 2 });
  });
}
