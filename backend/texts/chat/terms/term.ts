import type { Pair } from "#/backend/texts/choose";

/** The names of a term as alternatives of a pattern, in small letters, and what it means. */
export type TermRow = readonly [zhNames: string, enNames: string, ...meaning: Pair];
