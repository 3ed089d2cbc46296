/*
 * Checks the romanizing of stems, branches and month names under different language codes. In
 * English a valid text turns into pinyin; in Chinese, or when the text doesn't fit, the input
 * comes back untouched with its blanks, while a month gives an empty string.
 */
import { expect, test } from "vitest";
import { culturalGanzhi, ganzhiAxis, ganzhiSeries, gregorianMonthShort, stemRoman } from "./romanize";

// A pair is a stem, then a branch, then nothing: 子甲, 甲 and 甲子年 each break this and come back as
// they are. In a series every piece is tried alone, so the dash passes through, and a run of
// blanks shrinks to one, though only in English. The code "EN" counts as English because it is put
// in lower case first.
test.each([
  [culturalGanzhi, " 甲子 ", "en", "Jia-Zi (甲子)"],
  [culturalGanzhi, " 甲子 ", "zh-Hant", " 甲子 "],
  [culturalGanzhi, "甲子年", "en", "甲子年"],
  [ganzhiAxis, "庚申", "en-US", "Geng-Shen"],
  [ganzhiAxis, "戊午", "EN", "Wu-Wu"],
  [ganzhiAxis, "子甲", "en", "子甲"],
  [ganzhiAxis, "甲", "en", "甲"],
  [ganzhiAxis, "", "en", ""],
  [stemRoman, "甲", "en", "Jia"],
  [stemRoman, "甲子", "en", "甲子"],
  [ganzhiSeries, " 甲子  乙丑 — 丁卯", "en", "Jia-Zi Yi-Chou — Ding-Mao"],
  [ganzhiSeries, "甲子  乙丑", "zh", "甲子  乙丑"],
])("%o of %o in %s", (romanize, text, language, result) => {
  expect(romanize(text, language)).toBe(result);
});

test("English month names", () => {
  // The month is truncated before the lookup, so 12.7 reads index 11 as 12 does. 0 and 13 give the
  // indexes -1 and 12, which hold nothing, and end as empty strings.
  expect([12, 12.7, 0, 13].map((month) => gregorianMonthShort(month, "en"))).toEqual(["Dec", "Dec", "", ""]);
  expect(gregorianMonthShort(3, "zh")).toBe("");
});
