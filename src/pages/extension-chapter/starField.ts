/** The same 42 stars on every phone: the sky of a month without any in the chart. */
export function starField() {
  let state = 20261013;
  const draw = () => {
    state = (9301 * state + 49297) % 233280;
    return state / 233280;
  };
  const round = (value: number, digits: number) => Math.round(value * 10 ** digits) / 10 ** digits;
  return Array.from({ length: 42 }, () => ({
    x: round(8 + 674 * draw(), 1),
    y: round(8 + 304 * draw(), 1),
    radius: round(0.8 + 1.6 * draw(), 1),
    opacity: round(0.25 + 0.6 * draw(), 2),
  }));
}
