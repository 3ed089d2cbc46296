import type { Pair } from "#/backend/texts/choose";
import type { FortuneStyle } from "#/contract/user";

/** Something people come to talk about. */
export type Topic = {
  /** Stands in the middle of a sentence. */
  name: Pair;
  /** Found in lower case, with simplified characters. */
  words: RegExp;
  /** Words that may as well belong to something else: they count only when nothing else is being talked about. */
  hints?: RegExp;
  /** Which side of a person's nature has a say in it. */
  side: "rest" | "people" | "doing";
  /** The first thing said about it, in each voice. */
  takes: Record<FortuneStyle, Pair>;
  /** One useful thing each. */
  steps: readonly Pair[];
  /** Questions that lead on. */
  asks: readonly Pair[];
  /** Lies ahead on a certain day, and can be wished luck for. */
  isEvent?: true;
  /** For a doctor or a sober head, not for cards and coins. */
  isForExperts?: true;
  /** People who may also be spoken of in peace. */
  isPeople?: true;
  /** A feeling that belongs to whatever is being talked about. */
  isPassing?: true;
  /** Light ones are no burden; tender ones want no cards, no coins and no good advice about one's nature. */
  mood?: "light" | "tender";
};
