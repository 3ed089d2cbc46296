/*
 * Pins down the scoring by examples that reach every relation and tier, then by a census over all
 * pairs. Each example runs both ways round, since the order of the two signs must not matter.
 */
import { expect, test } from "vitest";
import { matchSigns } from "./rules";

const [aries, taurus, gemini, cancer] = [0, 1, 2, 3];

test.each([
  [aries, aries, 96, "same", "perfect"],
  [taurus, taurus, 98, "same", "perfect"],
  [taurus, gemini, 55, "clash", "challenge"],
  [aries, cancer, 57, "clash", "challenge"],
  [aries, taurus, 68, "neutral", "adjust"],
  [gemini, cancer, 80, "mix", "partner"],
  [aries, gemini, 89, "ally", "perfect"],
])("the signs %i and %i reach %i", (yours, theirs, score, relation, tier) => {
  expect(matchSigns(yours, theirs)).toEqual({ score, relation, tier });
  expect(matchSigns(theirs, yours)).toEqual({ score, relation, tier });
});

test("among all pairs every tier has its share", () => {
  const signs = Array.from({ length: 12 }, (_, place) => place);
  const all = signs.flatMap((yours) => signs.map((theirs) => matchSigns(yours, theirs)));
  const count = (wanted: string) => all.filter(({ tier }) => tier === wanted).length;
  // These are ordered pairs, 12 × 12 = 144 in all. All 18 of adjust come from neutral, and all 36
  // of challenge from clash.
  expect(["perfect", "partner", "adjust", "challenge"].map(count)).toEqual([52, 38, 18, 36]);
  const scores = all.map(({ score }) => score);
  expect([Math.min(...scores), Math.max(...scores)]).toEqual([55, 98]);
});
