import type { Pair } from "#/backend/texts/choose";

/** What fits whatever somebody says who does this: all of it has to fit a child and a trucker, in any talk. */
export type ActLines = {
  says: readonly Pair[];
  /** Said instead where something hard is talked about. */
  heavy?: readonly Pair[];
};
