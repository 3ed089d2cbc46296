export const ink = "#38323D";
export const paper = "#FBF5E8";
export const umber = "#2A2320";
export const gold = "#D9B45E";
export const darkGold = "#A97F2F";

const channels = (hex) => {
  const digits = hex.length === 4 ? [...hex.slice(1)].map((d) => d + d).join("") : hex.slice(1);
  return [0, 2, 4].map((at) => Number.parseInt(digits.slice(at, at + 2), 16));
};
const hexOf = (values) =>
  `#${values
    .map((v) =>
      Math.round(Math.min(255, Math.max(0, v)))
        .toString(16)
        .padStart(2, "0"),
    )
    .join("")}`;

export function mix(a, b, k) {
  const to = channels(b);
  return hexOf(channels(a).map((v, i) => v + (to[i] - v) * k));
}

const toLinear = (v) => (v <= 0.04045 ? v / 12.92 : ((v + 0.055) / 1.055) ** 2.4);
const fromLinear = (v) => (v <= 0.0031308 ? 12.92 * v : 1.055 * Math.max(0, v) ** (1 / 2.4) - 0.055);

function toOklab(hex) {
  const [r, g, b] = channels(hex).map((v) => toLinear(v / 255));
  const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b);
  const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b);
  const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b);
  return [
    0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s,
    1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s,
    0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s,
  ];
}

function fromOklab([L, a, b]) {
  const l = (L + 0.3963377774 * a + 0.2158037573 * b) ** 3;
  const m = (L - 0.1055613458 * a - 0.0638541728 * b) ** 3;
  const s = (L - 0.0894841775 * a - 1.291485548 * b) ** 3;
  return hexOf(
    [
      4.0767416621 * l - 3.3077115913 * m + 0.2309699292 * s,
      -1.2684380046 * l + 2.6097574011 * m - 0.3413193965 * s,
      -0.0041960863 * l - 0.7034186147 * m + 1.707614701 * s,
    ].map((v) => 255 * fromLinear(v)),
  );
}

/** Takes any color into the palette of ground minerals, so that foreign icons join the family. */
export function mineral(hex) {
  const [L, a, b] = toOklab(hex);
  const chroma = Math.hypot(a, b);
  if (chroma < 0.03 && L < 0.35) return ink;
  if (chroma < 0.03 && L > 0.93) return paper;
  const k = chroma ? Math.min(0.66 * chroma, 0.125) / chroma : 0;
  return fromOklab([0.2 + 0.765 * L, a * k + 0.004, b * k + 0.016]);
}
