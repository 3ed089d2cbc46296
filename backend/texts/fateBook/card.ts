import type { KinGroup, TenGod } from "#/backend/chart/pairs";
import type { Counsel } from "#/backend/texts/advice";
import type { Pair } from "#/backend/texts/choose";
import type { Purse } from "#/backend/texts/edition/facts";

/** A strength or a weak spot and what it costs, two marks, and something to do about it. */
export type Card = {
  text: Pair;
  marks: readonly [Pair, Pair];
  note: Counsel;
};

// Each card goes by one fact: the month's ten god, that of the day's branch, that of the work, and the purse.

export type GrownCards = {
  hidden_talent: Record<TenGod, Card>;
  minefield: Record<TenGod, Card>;
  career_runway: Record<TenGod, Card>;
  wealth_code: Record<Purse, Record<"weak" | "firm", Card>>;
};

export type OldCards = {
  hidden_talent: Partial<Record<TenGod, Card>>;
  minefield: Partial<Record<TenGod, Card>>;
  career_runway: Record<KinGroup, Card>;
  wealth_code: Record<Purse, Card>;
};

export type YoungCards = {
  hidden_talent: Record<KinGroup, Card>;
  minefield: Record<KinGroup, Card>;
  career_runway: Record<KinGroup, Card>;
  wealth_code: Record<Purse, Card>;
};
