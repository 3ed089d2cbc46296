import { lightsOf } from "./lights";
import { skyState } from "./skyState";
import { colorsOf } from "./tones";
import { wavesOf } from "./waves";

export interface SeaLook {
  /** Of foam and glints. */
  color: string;
  sky: boolean;
  /** As a share of the height. */
  horizon: number;
  themeId?: string;
  /** Where sun and moon rise, as a share of the width: words may stand to the left of it. */
  east?: number;
  /** How high they climb, as a share of the sky: something may hang above. */
  peak?: number;
  /** Instead of the present. */
  moment?: Date;
  /** How many may float on it. */
  bottles?: { fewest: number; most: number };
}

export type Scene = ReturnType<typeof sceneOf>;

/** All that stays the same for some seconds. Lengths are layout pixels. */
export function sceneOf(look: SeaLook, width: number, height: number) {
  const { color, themeId } = look;
  const horizon = Math.max(1, Math.round(height * look.horizon));
  const state = look.sky ? skyState(look.moment) : undefined;
  return {
    width,
    height,
    horizon,
    color,
    hasSky: look.sky,
    dayness: state?.dayness ?? 1,
    phase: state?.phase ?? 0,
    lights: state ? lightsOf(state, width, horizon, look.east, look.peak) : {},
    colors: colorsOf(themeId, state),
    waves: wavesOf(height, horizon),
  };
}
