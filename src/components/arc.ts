/** 0 for whatever isn't a number. */
export const clampPercent = (percent: unknown) =>
  typeof percent === "number" && percent > 0 ? Math.min(percent, 100) : 0;

/** From twelve o'clock clockwise along a circle of radius 42 around (50, 50). */
export function arcTo(percent: number) {
  // An arc that ends where it begins would not be drawn at all.
  if (percent >= 99.5) return "M50 8A42 42 0 1 1 50 92A42 42 0 1 1 50 8";
  const angle = ((3.6 * percent - 90) * Math.PI) / 180;
  const along = (turn: number) => Math.round((50 + 42 * turn) * 100) / 100;
  return `M50 8A42 42 0 ${percent > 50 ? 1 : 0} 1 ${along(Math.cos(angle))} ${along(Math.sin(angle))}`;
}
