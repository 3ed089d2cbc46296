import { expect, test } from "vitest";
import { shareElements } from "#/app/share/elements";
import { setCurrentLanguage } from "#/locales";
import { bookTexts } from "./book";

const elements = shareElements({ metal: 3, wood: 3, water: 0, fire: 0, earth: 2 });
const fourPillars = { year: "己卯", month: "甲戌", day: "辛酉", hour: "辛卯" };

test.each([
  [["water", "wood"], "辛日主，金气充足，宜水、木调和"],
  [["earth", "metal"], "辛日主，金气凝聚，宜土生金助"],
  [undefined, "辛日主，金气凝聚，宜土生金助"],
] as const)("a chart that is helped by %j is told so", async (favored, gaze) => {
  await setCurrentLanguage("zh");
  const record = {
    type: "book",
    fourPillars,
    dayMaster: "辛",
    elements,
    favored: favored && [...favored],
  } as const;
  expect(bookTexts(record).gaze).toBe(gaze);
});
