/*
 * Checks the Chinese sentence that bookTexts gives as gaze, for three strengths of a chart and for
 * a record that names none.
 */
import { expect, test } from "vitest";
import { shareElements } from "#/app/share/elements";
import { setCurrentLanguage } from "#/locales";
import { bookTexts } from "./book";

/**
 * Metal, the element of 辛, is not at zero here, so the record without a strength gets the wording
 * for gathered metal and not the weak one.
 */
const elements = shareElements({ metal: 3, wood: 3, water: 0, fire: 0, earth: 2 });
const fourPillars = { year: "己卯", month: "甲戌", day: "辛酉", hour: "辛卯" };

test.each([
  ["strong", ["water", "wood"], "辛日主，金气充足，宜水、木调和"],
  ["balanced", ["water", "metal"], "辛日主，强弱中和，宜水、金相伴"],
  ["weak", ["earth", "metal"], "辛日主，金气偏弱，宜土生金补"],
  [undefined, undefined, "辛日主，金气凝聚，宜土生金助"],
] as const)("a %s chart that is helped by %j is told so", async (strength, favored, gaze) => {
  // The texts follow the current language, so it has to be set before bookTexts runs.
  await setCurrentLanguage("zh");
  const record = {
    type: "book",
    fourPillars,
    dayMaster: "辛",
    elements,
    favored: favored && [...favored],
    strength,
  } as const;
  expect(bookTexts(record).gaze).toBe(gaze);
});
