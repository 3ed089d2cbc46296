export interface Point {
  x: number;
  y: number;
}

export interface Segment {
  from: Point;
  control1: Point;
  control2: Point;
  to: Point;
}

/**
 * A smooth curve through all points that never leaves the range between two neighbors: a monotone cubic
 * Hermite spline with the weighted harmonic means of Fritsch and Carlson, as Bézier segments.
 */
export function monotoneCurve(points: readonly Point[]): Segment[] {
  const pairs = points.slice(1).map((to, index) => {
    const from = points[index] as Point;
    const width = to.x - from.x;
    return { from, to, width, slope: (to.y - from.y) / width };
  });
  const tangents = points.map((_, index) => {
    const before = pairs[index - 1];
    const after = pairs[index];
    if (!before || !after) return (before ?? after)?.slope ?? 0;
    const flat = Math.min(Math.abs(before.slope), Math.abs(after.slope)) < 1e-9;
    if (flat || before.slope * after.slope <= 0) return 0;
    const [w1, w2] = [2 * after.width + before.width, after.width + 2 * before.width];
    return (w1 + w2) / (w1 / before.slope + w2 / after.slope);
  });
  return pairs.map(({ from, to, width }, index) => ({
    from,
    control1: { x: from.x + width / 3, y: from.y + ((tangents[index] ?? 0) * width) / 3 },
    control2: { x: to.x - width / 3, y: to.y - ((tangents[index + 1] ?? 0) * width) / 3 },
    to,
  }));
}

/** Points along a segment, its end included. */
export function pointsOn({ from, control1, control2, to }: Segment, count = 10): Point[] {
  const at = (t: number, axis: "x" | "y") =>
    (1 - t) ** 3 * from[axis] +
    3 * (1 - t) ** 2 * t * control1[axis] +
    3 * (1 - t) * t ** 2 * control2[axis] +
    t ** 3 * to[axis];
  return Array.from({ length: count }, (_, index) => {
    const t = (index + 1) / count;
    return { x: at(t, "x"), y: at(t, "y") };
  });
}
