import type { Pair } from "#/backend/texts/choose";

/**
 * What somebody is told whose question chance must not decide: the plain part said plainly, who knows, and what
 * to ask them. Slots are those of `nouns.ts`, the numbers of the reader's place, and `{cope}` where somebody
 * has to wait for a result.
 */
export type PlainText = {
  /** Found in the question, in Chinese and in English. The last text of a kind is for all other questions. */
  cues?: readonly [zh: RegExp, en: RegExp];
  /** Said in a conversation though nobody asked. */
  cantWait?: true;
  /** The answer itself. */
  first: Pair;
  rest: readonly Pair[];
};
