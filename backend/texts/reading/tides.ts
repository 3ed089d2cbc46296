import type { Pair } from "#/backend/texts/choose";

export type Tide = "high" | "middle" | "low";

/** Days of the middle kind are the most frequent by far, so their lists are the longest. */
export type Lines = Record<Tide, readonly Pair[]>;

/** For worths from 0 to 5. */
export const tideOf = (worth: number): Tide => (worth >= 4 ? "high" : worth >= 3 ? "middle" : "low");
