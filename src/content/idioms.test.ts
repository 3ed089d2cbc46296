/*
 * Pins the daily pick to a known entry and checks that the list is free of repeats and fits its
 * card.
 */
import { expect, test } from "vitest";
import { fortuneIdioms, pickFortuneIdiom } from "./idioms";

test("the idiom stays the same all day and follows the language", () => {
  const morning = new Date(2025, 0, 1, 0, 5);
  const idiom = pickFortuneIdiom("a", morning, false);
  // Fixes the result for one seed and day: a reordered list or a changed seed calculation shows up
  // here.
  expect(idiom).toBe(fortuneIdioms[38]);
  expect(pickFortuneIdiom("a", new Date(2025, 0, 1, 23, 55), false)).toBe(idiom);
  expect(pickFortuneIdiom("a", morning, true)).toMatchObject({
    word: idiom.wordEn,
    meaning: idiom.meaningEn,
  });
});

test("48 different idioms, each a line that fits its card", () => {
  expect(new Set(fortuneIdioms.map(({ word }) => word)).size).toBe(48);
  expect(new Set(fortuneIdioms.map(({ wordEn }) => wordEn)).size).toBe(48);
  // Collects the misfits, so a failure prints them.
  const misfits = fortuneIdioms.filter(
    ({ word, meaning, wordEn, meaningEn }) =>
      word.length !== 4 ||
      meaning.length < 13 ||
      meaning.length > 18 ||
      wordEn.split(" ").length > 4 ||
      meaningEn.length > 60,
  );
  expect(misfits).toEqual([]);
});
