import type { Advice } from "#/contract/fateBook";
import { pickDeterministic, seededRandom } from "#/lore/seeds";

const hard = [
  "fortuneBook.guardA1",
  "fortuneBook.guardA2",
  "fortuneBook.guardA3",
  "fortuneBook.guardA4",
  "fortuneBook.guardA5",
  "fortuneBook.guardA6",
  "fortuneBook.guardA7",
  "fortuneBook.guardA8",
] as const;
const uneven = [
  "fortuneBook.guardB1",
  "fortuneBook.guardB2",
  "fortuneBook.guardB3",
  "fortuneBook.guardB4",
  "fortuneBook.guardB5",
  "fortuneBook.guardB6",
  "fortuneBook.guardB7",
  "fortuneBook.guardB8",
] as const;
const lucky = [
  "fortuneBook.guardOpp1",
  "fortuneBook.guardOpp2",
  "fortuneBook.guardOpp3",
  "fortuneBook.guardOpp4",
] as const;

type Guard = (typeof hard | typeof uneven | typeof lucky)[number];

/** What a month's own texts may contradict. */
const advised: Partial<Record<Guard, Advice>> = {
  "fortuneBook.guardA2": "keep",
  "fortuneBook.guardA4": "hold",
  "fortuneBook.guardA5": "wait",
  "fortuneBook.guardA8": "keep",
  "fortuneBook.guardB3": "finish",
  "fortuneBook.guardB4": "out",
  "fortuneBook.guardOpp1": "wait",
  "fortuneBook.guardOpp2": "keep",
  "fortuneBook.guardOpp3": "out",
};

interface GuardedMonth {
  userId?: number;
  year: number;
  /** Of the chapter. */
  month: number;
  score?: number;
  isChallenge: boolean;
  isOpportunity: boolean;
  /** What the chapter's texts contradict. */
  ruledOut?: readonly Advice[];
}

/** What to mind in a month: the same lines for the same person at every visit. */
export function guardAdvice(guarded: GuardedMonth): Guard[] {
  const { userId, year, month, score, isChallenge, isOpportunity, ruledOut = [] } = guarded;
  const fits = (guard: Guard) => !ruledOut.some((advice) => advice === advised[guard]);
  const random = seededRandom(`${userId ?? "anon"}${year}${month}`);
  const points = Number.isFinite(score) ? Number(score) : 0;
  // Drawn in every month, so that the later draws stay the same.
  const count = random() < 0.5 ? 3 : 2;
  const guards: readonly Guard[] = points < 60 ? hard : uneven;
  const caution =
    isChallenge || points < 65
      ? pickDeterministic(guards, random, guards.length).filter(fits).slice(0, count)
      : [];
  if (!isOpportunity) return caution;
  const first = Math.floor(random() * lucky.length);
  return [...caution, ...[...lucky.slice(first), ...lucky].filter(fits).slice(0, 1)];
}
