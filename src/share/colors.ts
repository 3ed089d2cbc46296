import { luminance } from "#/app/theme/color";
import { type PosterPalette, posterPalette } from "#/app/theme/posterPalette";
import type { ElementKey } from "#/contract/common";
import { readStyle } from "#/platform/document";

interface PosterInk {
  title: string;
  num: string;
  body: string;
  deep: string;
  muted: string;
}

const lightInk: PosterInk = {
  title: "#8E2D1F",
  num: "#5A3318",
  body: "#4A3B2A",
  deep: "#3D2417",
  muted: "#6B5A45",
};
const darkInk: PosterInk = {
  title: "#F0A99C",
  num: "#F2E2CE",
  body: "#EFE6DA",
  deep: "#EAE0D2",
  muted: "#C9BCD0",
};

export interface PosterColors extends PosterPalette {
  dark: boolean;
  posterInk: PosterInk;
  /** One color for dark themes, another one for light ones. */
  on(dark: string, light: string): string;
}

export const sealRed = "#C0392B";

export const isDarkPosterBg = (color: string) => /^#[\da-f]{6}$/i.test(color) && luminance(color) < 0.35;

/** Those of the theme that is worn while the poster is drawn. */
export function posterColors(): PosterColors {
  const dark = isDarkPosterBg(readStyle("--bg-color"));
  const ink = dark ? darkInk : lightInk;
  const worn = Object.entries(ink).map(([name, color]) => [name, readStyle(`--poster-ink-${name}`) || color]);
  return {
    ...posterPalette(),
    dark,
    posterInk: Object.fromEntries(worn),
    on: (night, day) => (dark ? night : day),
  };
}

// Those of the app are too pale for a poster.
const posterElementColors: Partial<Record<ElementKey, string>> = { metal: "#D9B44A", earth: "#8C6D46" };

export const posterElementColor = (element: ElementKey, color: string) =>
  posterElementColors[element] ?? color;
