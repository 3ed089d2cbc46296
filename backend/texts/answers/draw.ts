import type { Move } from "./moves";

/** What came up by chance, in the language of the answer. */
export type Draw = {
  tool: "lines" | "cards";
  /** What it advises. */
  move: Move;
  /** Whether it bodes well: −1, 0 or 1. */
  outlook: number;
  /** How it came up and what it says, in a sentence. Where the draw decides nothing, it belongs to the closer look. */
  says: string;
  /** Its name and all that it says, for when nothing else can be said. */
  whole: string;
  /** What else came up. */
  closer: () => string;
  /** Where there's a card for each of two ways: the better one, if there is one. */
  roads?: { better?: 0 | 1 };
};
