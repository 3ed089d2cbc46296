import type { Point } from "#/share/monotoneCurve";
import { ridgeThrough } from "#/share/ridge";
import { InkHills } from "./InkHills";

interface InkRidgeProps {
  /** From the farthest to the nearest: values as heights from left to right, and how dark the hill's top is. */
  rows: { points: Point[]; ink: number }[];
  height: number;
  className?: string;
}

const width = 750;

/** Lines of values as rows of hills, in a box of design pixels. */
export function InkRidge({ rows, height, className }: InkRidgeProps) {
  const lines = rows.map(({ points, ink }) => {
    const ridge = ridgeThrough(points, width, height);
    const [first, last] = [ridge[0], ridge.at(-1)];
    if (!first || !last) return { ink, line: "" };
    const curves = ridge.map(({ control1, control2, to }) =>
      [control1, control2, to].map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`).join(" "),
    );
    const start = `${first.from.x.toFixed(1)} ${height}V${first.from.y.toFixed(1)}`;
    return { ink, line: `M${start}C${curves.join(" ")}V${height}Z` };
  });
  return <InkHills rows={lines} width={width} height={height} className={className} />;
}
