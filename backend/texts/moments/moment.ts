import type { Pair } from "#/backend/texts/choose";
import type { FortuneStyle } from "#/contract/user";

/** A plain sentence has the same words in every voice. */
export type Saying = Pair | Record<FortuneStyle, Pair>;

/**
 * Something that people tell or ask in a conversation. It's known by the sentences under the same name in
 * `scripts/questions/moments/`, and every line fits each of them.
 */
export type Moment = {
  name: string;
  sound: "hard" | "bright" | "even";
  /** As the conversation speaks of it later; only what one can go on talking about has one. */
  noun?: Pair;
  /** To whoever brings it up, the best first; the others for when it comes up again. */
  says: readonly Saying[];
  /** After the answer to a question of `says` that can be answered so. */
  onYes?: Pair;
  onNo?: Pair;
  /** To whoever has done what `says` asked for. */
  onDone?: Saying;
  /** To whatever else they tell next about it, one after the other. */
  after?: readonly Pair[];
  /** To "what should I do?", the most useful first. */
  advice?: readonly Pair[];
};
