/** One layer of water, in layout pixels. */
export interface Wave {
  /** 0 far to 1 near: near waves lie lower, swing wider and are longer. */
  depth: number;
  /** Where the water rests. */
  y: number;
  swing: number;
  /** Crests from edge to edge. */
  cycles: number;
  seed: number;
}

/** The height of the water at a place. */
export type Surface = (x: number) => number;

/** Of the layers, from the far to the near one. */
export const depths = [0.1, 0.27, 0.47, 0.7, 1];

export function wavesOf(height: number, horizon: number): Wave[] {
  const sea = height - horizon;
  return depths.map((depth, index) => ({
    depth,
    y: horizon + sea * (0.1 + 0.78 * depth ** 1.3),
    swing: sea * (0.01 + 0.075 * depth ** 1.5),
    cycles: 3.4 - 1.7 * depth ** 0.85,
    seed: 1.7 * index,
  }));
}

// Four waves of their own length, speed and weight on top of each other never look the same twice.
const partials = [
  { length: 1, weight: 1, speed: -0.26, from: 0 },
  { length: 1, weight: 0.5, speed: 0.4, from: 0 },
  { length: 1.79, weight: 0.3, speed: -0.3, from: 2.1 },
  { length: 2.61, weight: 0.22, speed: 0.46, from: 4.2 },
];
const weights = partials.reduce((sum, { weight }) => sum + weight, 0);
const turn = 2 * Math.PI;

/** The water line of a layer at a moment, in seconds. */
export function surfaceOf({ y, swing, cycles, seed }: Wave, seconds: number, width: number): Surface {
  const time = 0.55 * seconds;
  const moving = partials.map(({ length, weight, speed, from }) => ({
    pitch: turn * cycles * length,
    weight: weight / weights,
    phase: from + seed + speed * time,
  }));
  const breath = 1 + 0.15 * Math.sin(0.5 * time + 1.7 * seed);
  const tilt = 0.24 * Math.sin(0.42 * time + 1.3 * seed);
  return (x) => {
    const across = width > 0 ? x / width : 0;
    let wave = 0;
    for (const { pitch, weight, phase } of moving) wave += weight * Math.sin(pitch * across + phase);
    const swell = 1 + 0.1 * Math.sin(turn * 0.45 * across - 0.18 * time + seed);
    return y + swing * (breath * swell * wave + tilt * (across - 0.5));
  };
}

export function isCrest(surface: Surface, x: number, width: number) {
  const step = Math.max(2, 0.012 * width);
  return surface(x) <= Math.min(surface(x - step), surface(x + step));
}

/** The layer whose depth comes nearest, the farther one of two. */
export function layerAt(depth: number, depths: number[]) {
  const off = depths.map((other) => Math.abs(other - depth));
  return off.indexOf(Math.min(...off));
}
