import { monotoneCurve, type Point, type Segment } from "./monotoneCurve";

/** The curve through the points as the top of a hill: beyond its ends it falls, past both edges of the picture. */
export function ridgeThrough(points: readonly Point[], width: number, base: number): Segment[] {
  const [first, last] = [points[0], points.at(-1)];
  if (!first || !last) return [];
  const step = (last.x - first.x) / Math.max(points.length - 1, 1);
  const beyond = ({ x, y }: Point, distance: number) => ({ x: x + distance, y: y + 0.22 * (base - y) });
  return monotoneCurve([
    beyond(first, -Math.max(step, first.x)),
    ...points,
    beyond(last, Math.max(step, width - last.x)),
  ]);
}
