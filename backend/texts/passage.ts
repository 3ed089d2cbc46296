import type { Advice } from "./advice";
import type { Pair } from "./choose";

/** A paragraph of a table. `{name}` stands for a word that the chart gives. */
export type Passage = { text: Pair; advice?: readonly Advice[] };

/** The first or strongest paragraph of a chapter, with the chapter's one line and something to do. */
export type Lead = Passage & { summary: Pair; practice: Pair };

export type Words = Readonly<Record<string, string | number>>;

/** Fills the words in. Nobody should read a sentence with a hole in it, so a missing word is an error. */
export const withWords = (text: string, words: Words) =>
  text.replace(/\{(\w+)\}/g, (_, name: string) => {
    const word = words[name];
    if (word === undefined) throw new Error(`No word for {${name}} in: ${text}`);
    return String(word);
  });
