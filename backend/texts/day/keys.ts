import type { KinGroup, TenGod } from "#/backend/chart/pairs";
import type { Advice } from "#/backend/texts/advice";
import type { Pair } from "#/backend/texts/choose";
import type { Ease } from "#/backend/texts/fortuneBook/keys";
import type { Passage } from "#/backend/texts/passage";
import type { FortuneStyle } from "#/contract/user";

type Told = {
  /** How the day goes, and what it's good for. */
  line: Pair;
  /** What makes it so. */
  by: Pair;
  /** The one thing to do. */
  deed: Pair;
};
type Advised = { advice?: readonly Advice[] };

/** One thought for a day, in all that is said of it. */
export type Thought = Advised &
  Record<FortuneStyle, Told> & {
    keywords: readonly [Pair, Pair, Pair];
    titles: readonly [Pair, Pair];
    /** A sentence to take along. */
    note: Pair;
  };
/** In turns, each time that such a day comes. */
export type DaysOfGod = Record<Ease, readonly [Thought, Thought]>;

export type ToldDay = Told & Advised;
type YoungDay = Omit<Told, "by"> & Advised;
export type YoungDays = Record<KinGroup, Record<Ease, readonly [YoungDay, YoungDay, YoungDay]>>;

/** The sides of life with the highest and the lowest score, which follow from the day's ten god. */
export type SidesOfDays = Record<TenGod, Record<"best" | "weakest", readonly [Passage, Passage]>>;

export type AnybodysWords = {
  keywords: Record<Ease, readonly [Pair, Pair, Pair, Pair]>;
  titles: readonly [Pair, Pair, Pair, Pair, Pair];
  notes: readonly [Pair, Pair, Pair];
};
