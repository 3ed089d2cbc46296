import type { Move } from "#/backend/texts/answers/moves";
import type { Pair } from "#/backend/texts/choose";

/** A verse of the old book as it has come down to us, and what it says in plain words. */
export type Verse = readonly [received: string, move: Move, zh: string, en: string];

export type HexagramText = {
  /** The upper and the lower trigram, then its own name: 水雷屯. */
  name: string;
  en: string;
  /** The situation as something from life. */
  picture: Pair;
  judgement: Verse;
  /** From the lowest to the top one. The first two hexagrams have a seventh, for when all six move. */
  lines: readonly Verse[];
};
