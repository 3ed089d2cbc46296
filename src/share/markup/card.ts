import { type PosterColors, sealRed } from "#/share/colors";
import type { PosterUserInfo } from "#/share/infoCard";
import { posterContentW } from "#/share/size";
import { column, type Piece, type Pieces } from "./pieces";
import type { Sizes } from "./sizes";

/** Sources of what is drawn beforehand. What is missing is left out. */
interface MarkupPictures {
  ground?: string;
  code?: string;
  /** Of the luck periods, 640 × 440. */
  curve?: string;
  logo?: string;
}

export interface MarkupContext {
  colors: PosterColors;
  info: PosterUserInfo;
  pictures: MarkupPictures;
}

/** A card as it looks at these sizes. */
export type CardAt = (s: Sizes) => Piece;

/** Colors that can be read on a card, whether it is light or dark. */
export const inksOf = ({ on, posterInk, brandDark, brandDeep }: PosterColors) => ({
  ...posterInk,
  named: on(posterInk.title, "#8B5E1F"),
  heading: on(posterInk.title, brandDeep),
  red: on(posterInk.title, sealRed),
  quiet: on(posterInk.muted, brandDark),
});

export const card = (
  name: string,
  { infoBoxBg, infoBoxBorder }: PosterColors,
  [paddingTop, paddingBottom]: [number, number],
  pieces: Pieces,
) =>
  column(
    name,
    {
      width: posterContentW,
      paddingTop,
      paddingBottom,
      borderWidth: 1,
      borderRadius: 12,
      backgroundColor: infoBoxBg,
      borderColor: infoBoxBorder,
    },
    pieces,
  );
