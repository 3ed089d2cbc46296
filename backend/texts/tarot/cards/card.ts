import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "#/backend/texts/tarot/themes";

/** Keywords, the first of which stands for the card, and what it means for a person. */
export type SideText = readonly [
  keywordsZh: string,
  keywordsEn: string,
  senseZh: string,
  senseEn: string,
  /** What it has to say on any matter; the second theme is for when the first has been used. */
  themes: `${Theme} ${Theme}`,
];

export type CardText = {
  /** Holds upright and reversed. */
  image: Pair;
  upright: SideText;
  reversed: SideText;
};
