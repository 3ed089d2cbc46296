import { contrast, mix } from "#/app/theme/color";

interface Tones {
  /** Five, from the far water to the near. */
  sea: string;
  /** What the sky is tinted with. Without one of its own, the night takes that of the day, dimmed. */
  day?: string;
  night?: string;
  tint?: number;
  /** Strength of the glow at dawn and dusk. */
  warm?: number;
  /** How much of its light the sky keeps. */
  light?: number;
}

const blue: Tones = { sea: "#4aa8d8 #3b95cc #2f82bd #2370ab #1a5d96" };

const themes: Record<string, Tones> = {
  default: {
    sea: "#f5a05a #e88d55 #da7a50 #ce684b #c25b4a",
    day: "#ffd5aa",
    night: "#966450",
    tint: 0.2,
    warm: 0.85,
  },
  fendai: { sea: "#f5c3d5 #eeafc7 #e79bb9 #e083ab #d96a9c", day: "#f7d6e0" },
  liehuo: { sea: "#f5b041 #e9913a #dc7334 #ce562f #c0392b", day: "#ffc496", tint: 0.25, warm: 0.9 },
  mochou: { sea: "#9faeb0 #87979c #6f8088 #576874 #3e4c55", day: "#bac4c2", tint: 0.28 },
  moyun: { sea: "#969ea2 #7e868d #666e78 #525a66 #3e4655", day: "#b0b0b4", tint: 0.25 },
  xuanye: {
    sea: "#6c5ce7 #5c4cc4 #4c3ca1 #3c2d7e #2c1e4a",
    day: "#9684e2",
    night: "#4a388c",
    tint: 0.35,
    light: 0.72,
  },
  spring: { sea: "#f2b8c6 #e49eb0 #d6849a #c7687c #b84a5e", day: "#fad0d6", warm: 0.75 },
  dragon: { sea: "#a8c8a0 #91b68e #7aa37c #628e6a #3f6b4f", day: "#cedec6", tint: 0.28 },
  qixi: { sea: "#b8a0e8 #a48ad4 #8f74c0 #7a5eac #5a3e8c", day: "#dbccf4", night: "#6852aa", tint: 0.32 },
  midautumn: { sea: "#f5c56a #e6b05f #d79b54 #c88644 #b8742e", day: "#ffdeaa", tint: 0.25, warm: 0.8 },
  christmas: { sea: "#8fa8c0 #7a94ae #647f9c #4e698a #2e4a66", day: "#ced8e5", night: "#2e4266" },
  valentine: { sea: "#f5b8c8 #e7a0b4 #d988a0 #cc668a #c2446e", day: "#f9d2db", tint: 0.32 },
  harvest: { sea: "#d9b878 #c6a168 #b38a58 #9f7248 #8c5a2e", day: "#f0d8ac", tint: 0.28, warm: 0.75 },
  halloween: {
    sea: "#7a5e9e #664e86 #523e6e #3e2e56 #2a1e3c",
    day: "#9884b6",
    night: "#402e62",
    tint: 0.35,
    light: 0.8,
  },
  newyear: { sea: "#96a8b6 #788c9e #5c7084 #42556a #28384e", day: "#c4d2e0", night: "#2c3e62", light: 0.88 },
};

type Three = [string, string, string];
const daySky = ["#4a96de", "#80b6ea", "#d6ebfa"];
const nightSky = ["#081026", "#12244a", "#28487a"];

type Stop = [at: number, color: string];

export interface Colors {
  /** From the top, at 0, down to the horizon, at 1. */
  sky: [top: Stop, middle: Stop, ...Stop[]];
  /** From the far water to the near. */
  sea: string[];
  /** How much dawn or dusk colors what is in the sky, 0 to 1. */
  warmth: number;
}

/** Without a sky above it, the sea keeps its colors of the day. */
export function colorsOf(themeId = "", { dayness } = { dayness: 1 }): Colors {
  const dim = (color: string, share: number) => mix("#000000", color, share);
  const tones = (Object.hasOwn(themes, themeId) && themes[themeId]) || blue;
  const { day, tint = 0.3, warm = 0.6, light = 1 } = tones;
  const night = tones.night ?? (day && dim(day, 0.5));
  const warmth = 4 * dayness * (1 - dayness) * warm;

  const tinted = (color: string) =>
    dim(day && night ? mix(color, mix(night, day, dayness), tint) : color, light);
  const [top, middle, low] = nightSky.map((dark, i) => mix(dark, daySky[i] ?? dark, dayness)) as Three;
  const horizon = mix(low, "#f09464", warmth);
  const rose = mix(mix(middle, horizon, 0.5), "#f7b3b0", 0.4 * warmth);
  return {
    sky: [
      [0, tinted(top)],
      [0.55, tinted(middle)],
      [0.82, tinted(rose)],
      [1, tinted(horizon)],
    ],
    // Only dimmed, a warm sea would turn to mud at night.
    sea: tones.sea
      .split(" ")
      .map((tone) => mix(dim(tone, 0.62 + 0.38 * dayness), "#241a5c", 0.4 * (1 - dayness))),
    warmth,
  };
}

/** Whether words high in the sky are read more easily in light letters. */
export function isSkyDark(themeId: string, moment: { dayness: number }) {
  const [[, top], [, middle]] = colorsOf(themeId, moment).sky;
  const air = mix(top, middle, 0.5);
  return contrast(air, "#ffffff") > contrast(air, "#22303f");
}
