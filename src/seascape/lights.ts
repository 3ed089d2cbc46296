import { mix } from "#/app/theme/color";
import type { SkyState } from "./skyState";

/** Sun or moon, in layout pixels. */
export interface Light {
  x: number;
  y: number;
  radius: number;
  color: string;
  /** 0 at the horizon, 1 at the top of its way. */
  high: number;
  /** How brightly it lies on the water. */
  shine: number;
}

/** What stands in the sky, or has only just set. */
export function lightsOf(
  { sun, moon, phase, dayness }: SkyState,
  width: number,
  horizon: number,
  east = 0.12,
  peak = 0.78,
) {
  const place = (way: number, size: number, swelling: number) => {
    const arc = Math.sin(Math.PI * way);
    const high = Math.max(0, arc);
    return {
      x: width * (east + (0.88 - east) * way),
      y: horizon * (1 - peak * arc),
      high,
      radius: Math.max(5, size * horizon) * (1 + swelling * (1 - high)),
    };
  };
  const isUp = (way: number) => way > -0.1 && way < 1.1;
  const lights: { sun?: Light; moon?: Light } = {};
  if (isUp(sun)) {
    const at = place(sun, 0.125, 0.3);
    const color = mix("#ffeeb4", "#ffa460", 0.7 * (1 - at.high));
    lights.sun = { ...at, color, shine: 0.9 - 0.5 * at.high };
  }
  if (isUp(moon)) {
    const lit = (1 - Math.cos(2 * Math.PI * phase)) / 2;
    lights.moon = { ...place(moon, 0.115, 0.12), color: "#f8f6e8", shine: 0.7 * lit * (1 - dayness) };
  }
  return lights;
}
