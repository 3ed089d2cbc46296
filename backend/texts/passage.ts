import type { Advice } from "./advice";
import type { Pair } from "./choose";

/** A paragraph of a table. `{name}` stands for a word that the chart gives. */
export type Passage = { text: Pair; advice?: readonly Advice[] };
/** The one line above a chapter. */
export type Summary = { summary: Pair };
/** Something small to do. */
export type Practice = { practice: Pair };

/** The same in both languages, or a pair. */
export type Words = Readonly<Record<string, Pair | string | number>>;

/** Fills the words in. Nobody should read a sentence with a hole in it, so a missing word is an error. */
export function withWords(text: string, words: Readonly<Record<string, string | number>>): string;
export function withWords(text: Pair, words: Words): Pair;
export function withWords(written: Pair | string, words: Words): Pair | string {
  const fill = (text: string, language: 0 | 1) =>
    text.replace(/\{(\w+)\}/g, (_, name: string) => {
      const word = words[name];
      if (word === undefined) throw new Error(`No word for {${name}} in: ${text}`);
      return String(typeof word === "object" ? word[language] : word);
    });
  return typeof written === "string" ? fill(written, 0) : [fill(written[0], 0), fill(written[1], 1)];
}

export const told = <Told extends Passage>(passage: Told, words: Words): Told => ({
  ...passage,
  text: withWords(passage.text, words),
});
