/*
 * Looks up each character of a name in the shared table and gives back its elements and its
 * spelling in Latin letters, for the names and the sentences about them.
 */
import { capital } from "#/backend/texts/words";
import type { ElementKey } from "#/contract/common";
import { elementCnNames } from "#/lore/elements";
import { type Character, characters } from "./characters";
import type { Syllable } from "./surnames";

export type Letter = Character & { letter: string };

/**
 * The characters must be in the table: for any other, the entry holds letter alone, with no sound
 * for inLatin.
 */
export const lettersOf = (name: string): Letter[] =>
  Array.from(name, (letter) => ({ letter, ...(characters.get(letter) as Character) }));

const elementsOf = (letters: readonly Letter[]): ElementKey[] => [
  ...new Set(letters.flatMap(({ element }) => (element ? [element] : []))),
];

export const elementNames = (letters: readonly Letter[]) =>
  elementsOf(letters)
    .map((element) => elementCnNames[element])
    .join("");

/** Zhiting, Xin'an. */
export const inLatin = (syllables: readonly Syllable[]) =>
  capital(syllables.map(({ sound }, i) => (i > 0 && /^[aeo]/.test(sound) ? `'${sound}` : sound)).join(""));
