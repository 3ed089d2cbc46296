import type { Pair } from "#/backend/texts/choose";

/** Of these any may be said: all of them have to fit a child and a trucker, in any talk. */
export type Lines = {
  says: readonly Pair[];
  /** Said instead where something hard is talked about. */
  heavy?: readonly Pair[];
  /** What stands for `{who}` and the like. Lines with a word that is missing aren't said. */
  values?: Readonly<Record<string, string>>;
};
