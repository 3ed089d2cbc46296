import type { Pair } from "#/backend/texts/choose";
import type { Theme, Tone } from "#/backend/texts/tarot/themes";

/** Keywords, the first of which stands for the card, and what it means for a person. */
export type SideText = readonly [
  keywordsZh: string,
  keywordsEn: string,
  senseZh: string,
  senseEn: string,
  /** What it has to say on any matter; the second theme is for when the first has been used. */
  themes: `${Theme} ${Theme}`,
  /** Where the card feels brighter or heavier than its first theme. */
  tone?: Tone,
];

export type CardText = {
  /** Holds upright and reversed. */
  image: Pair;
  upright: SideText;
  reversed: SideText;
};
