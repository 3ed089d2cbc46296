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

interface GuardedMonth {
  userId?: number;
  year: number;
  /** Of the chapter. */
  month: number;
  score?: number;
  isChallenge: boolean;
  isOpportunity: boolean;
}

/** What to mind in a month: the same lines for the same person at every visit. */
export function guardAdvice({ userId, year, month, score, isChallenge, isOpportunity }: GuardedMonth) {
  const random = seededRandom(`${userId ?? "anon"}${year}${month}`);
  const points = Number.isFinite(score) ? Number(score) : 0;
  // Drawn in every month, so that the later draws stay the same.
  const count = random() < 0.5 ? 3 : 2;
  const caution =
    isChallenge || points < 65 ? pickDeterministic(points < 60 ? hard : uneven, random, count) : [];
  return [...caution, ...(isOpportunity ? [lucky[Math.floor(random() * lucky.length)] ?? lucky[0]] : [])];
}
