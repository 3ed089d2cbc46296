import type { Pair } from "#/backend/texts/choose";
import type { Move } from "#/backend/texts/hexagrams/verse";

/** What each kind of advice means in one matter: said outright, as one thing to do and as one to leave. */
export type Counsel = Record<Move, { says: readonly Pair[]; act: readonly Pair[]; leave: readonly Pair[] }>;
