import type { Pair } from "#/backend/texts/choose";
import type { Matter } from "#/backend/understanding/meaning";

/** What a draw leans to: do it; speak, ask or check first; stay, stop or give way. */
export type Lean = "go" | "speak" | "stay";

/** What a subject asks of people. Each day stem has a habit for it. */
export type Side = "rest" | "people" | "doing";

/** Matters for which there is advice. With the others only the card or the hexagram speaks. */
export type KnownMatter = Exclude<Matter, "health" | "care" | "law" | "craft" | "other">;

/** "Do this today", or a label of its own. In English the text begins small, after the colon. */
export type Step = { text: Pair } & ({ when: "today" | "tonight" | "week" | "first" } | { label: Pair });

/**
 * Something that people really ask about. The texts are true for whoever asks, whatever was drawn, and take up
 * nouns of the question as `nouns.ts` tells.
 */
export type Subject = {
  name: string;
  matter: Matter;
  side: Side;
  /** A draw can't know this or mustn't decide it: the answer begins with `how`, whatever was asked. */
  howFirst?: true;
  /** About the living, even where somebody who has died is named. */
  isAfterLoss?: true;
  /** About people, though somebody's illness or a danger is told along: no expert is needed. */
  isOfPeople?: true;
  /** Written for children as well, who otherwise have lines of their own. */
  isForAll?: true;
  /** What people speak of who ask about this, by the names of `backend/texts/moments/`. */
  moments?: readonly string[];
  /** Found in the question, in Chinese and in English. The first subject that fits counts. */
  cues: readonly [zh: RegExp, en: RegExp];
  /** A matter of waiting, or of other people: it doesn't depend on whoever asks. */
  isUpToOthers?: true;
  /** The answer to "how". */
  how: Pair;
  /** After "yes, but", where `how` would take the yes back: what comes before the thing itself. */
  first?: Pair;
  means: Pair;
  /** In English it begins small, after a colon. */
  watch: Pair;
  yes: Step;
  no: Step;
  /** Where a day stem has a sentence of its own for this. */
  stems?: Readonly<Record<string, Pair>>;
};

/** For a matter whose subject isn't known. */
export type Advice = {
  side: Side;
  /** Stands first, whatever was asked. */
  how?: Pair;
  means: Pair;
  step: Step;
};
