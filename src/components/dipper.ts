type Tier = "big" | "mid" | "small" | "comp";

const stars: [x: number, y: number, tier: Tier][] = [
  [-12.381, -6.751, "big"],
  [-12.643, -1.383, "mid"],
  [-5.186, 1.305, "mid"],
  [-2.09, -2.033, "small"],
  [3.446, -0.96, "big"],
  [7.732, 0.075, "mid"],
  [11.119, 5.687, "mid"],
  [-6.583, 0.525, "comp"],
  [-0.286, -3.02, "comp"],
];

const sizes: Record<Tier, number> = { big: 22, mid: 16, small: 11, comp: 7 };

/** Where the dipper lies in headers of these heights: clear of their words. */
const boxes: Record<number, [width: number, left: number, top: number]> = {
  221: [228, 14, 76],
  260: [356, 318, 40],
  289: [440, 258, 80],
  305: [440, 294, 40],
  313: [228, 506, 40],
};

/** 天枢 to 摇光 falls by 12° from left to right. */
function tilted() {
  const [first, last] = [stars[0], stars[6]] as [(typeof stars)[0], (typeof stars)[0]];
  const turn = (12 * Math.PI) / 180 - Math.atan2(last[1] - first[1], last[0] - first[0]);
  const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
  return stars.map(([x, y, tier]) => ({ x: x * cos - y * sin, y: x * sin + y * cos, tier }));
}

/** The squares of the nine stars in design pixels, and how far into its breath each one is. */
export function buildDipper(height: number) {
  const turned = tilted();
  const [xs, ys] = [turned.map(({ x }) => x), turned.map(({ y }) => y)];
  const [minX, minY] = [Math.min(...xs), Math.min(...ys)];
  const [spanX, spanY] = [Math.max(...xs) - minX, Math.max(...ys) - minY];

  const free = Math.min(440, Math.max(200, Math.round((spanX / spanY) * (0.8 * height - 14))));
  const [width, left, top] = boxes[Math.round(height)] ?? [free, Math.max(14, 750 - 14 - free), 14];
  const scale = width / spanX;
  return turned.map(({ x, y, tier }, index) => ({
    tier,
    size: sizes[tier],
    left: left + (x - minX) * scale - sizes[tier] / 2,
    top: top + (y - minY) * scale - sizes[tier] / 2,
    delay: -((((5 * index) % 9) / 9) * 6),
  }));
}
