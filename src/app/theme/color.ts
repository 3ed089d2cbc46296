type Rgb = [number, number, number];

const channels = (hex: string) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16)) as Rgb;

export const triplet = (hex: string) => channels(hex).join(",");

export const rgba = (hex: string, alpha: number) => `rgba(${triplet(hex)},${alpha.toFixed(2)})`;

/** `share` of the way from one color to the other. */
export function mix(from: string, to: string, share: number) {
  const end = channels(to);
  const mixed = channels(from).map((value, i) => Math.round(value + ((end[i] ?? 0) - value) * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, "0")).join("")}`;
}

export function luminance(hex: string) {
  const [r, g, b] = channels(hex).map((value) => {
    const part = value / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  }) as Rgb;
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
}

/** Contrast ratio of two colors, 1 to 21. */
export function contrast(one: string, other: string) {
  const [dark = 0, light = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

/** Moves a color towards another one until it can be read with all the given ones. */
export function readable(color: string, towards: string, others: string[]) {
  for (let share = 0; share < 1; share += 0.02) {
    const moved = mix(color, towards, share);
    if (others.every((other) => contrast(moved, other) >= 4.5)) return moved;
  }
  return towards;
}
