import { mix } from "#/app/theme/color";
import type { ChangshengContent } from "#/contract/extension";

export type Cell = ChangshengContent["sequence"][number];

export const phaseTiers = {
  prime: { color: "#C9A24B", text: "extChapter.phasePrime" },
  active: { color: "#7BA968", text: "extChapter.phaseActive" },
  resting: { color: "#C8A882", text: "extChapter.phaseResting" },
  dormant: { color: "#B0A99C", text: "extChapter.phaseDormant" },
} as const;
export type PhaseTier = keyof typeof phaseTiers;

export function phaseTier(phase: string): PhaseTier {
  if (phase === "peak") return "prime";
  if (phase === "rising") return "active";
  return phase === "low" ? "dormant" : "resting";
}

export const phaseColor = (phase: string) => phaseTiers[phaseTier(phase)].color;

/** The wheel is drawn in a square of this size, its angles in degrees, clockwise from the top. */
export const side = 360;
const center = side / 2;
const outer = 171;
const inner = 105;
const gap = 1.2;

function point(radius: number, angle: number) {
  const turn = ((angle - 90) * Math.PI) / 180;
  return [center + radius * Math.cos(turn), center + radius * Math.sin(turn)] as const;
}

/** The same for a drawing. */
export const polar = (radius: number, angle: number) =>
  point(radius, angle)
    .map((part) => Math.round(part * 100) / 100)
    .join(" ");

/** Where words stand on the wheel, in percent. */
export function placeOf(radius: number, angle: number) {
  const [x, y] = point(radius, angle);
  return { left: `${(100 * x) / side}%`, top: `${(100 * y) / side}%` };
}

export const angleOf = (index: number, cells: number) => ((index + 0.5) * 360) / Math.max(cells, 1);

/** One field of the ring, open or closed. */
export function segment(index: number, cells: number) {
  const step = 360 / Math.max(cells, 1);
  const from = index * step + gap;
  const to = (index + 1) * step - gap;
  const large = to - from > 180 ? 1 : 0;
  return [
    `M${polar(outer, from)}`,
    `A${outer} ${outer} 0 ${large} 1 ${polar(outer, to)}`,
    `L${polar(inner, to)}`,
    `A${inner} ${inner} 0 ${large} 0 ${polar(inner, from)}Z`,
  ].join("");
}

/** For light words on it. */
export const darkened = (color: string) => mix(color, "#000000", 0.28);
