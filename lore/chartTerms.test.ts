/*
 * Runs the chart term translations through one table of cases, with a translator that hands back
 * the dictionary key, so the expected values show which key was chosen.
 */
import { expect, test } from "vitest";
import {
  localizeBaziNote,
  localizeLuckLevel,
  localizeNaYin,
  localizePattern,
  localizeSealTag,
  localizeTenGod,
  naYinNames,
} from "./chartTerms";

const key = (name: string) => name;

// Rows that expect their own input pin the fallback: lookups are exact, so even a trailing space
// leaves a term untranslated, while seal tags are trimmed first.
test.each([
  [localizeTenGod, "七杀", "terminology.sevenKillings"],
  [localizeTenGod, "偏官", "terminology.sevenKillings"],
  [localizeTenGod, "偏财格", "偏财格"],
  [localizePattern, "阳刃格", "terminology.yangBladePattern"],
  [localizePattern, "从财格", "从财格"],
  [localizeNaYin, "海中金", "Metal in the Sea"],
  [localizeNaYin, "海中金 ", "海中金 "],
  [localizeLuckLevel, "上签", "Good"],
  [localizeLuckLevel, "下下", "Turning"],
  [localizeLuckLevel, "大吉", "大吉"],
  [localizeLuckLevel, "", ""],
  [localizeSealTag, "上签·火命", "Good Sign · Fire Destiny"],
  [localizeSealTag, "上上 · 金命 ", "Blessed Sign · Metal Destiny"],
  [localizeSealTag, "中签", "Steady Sign"],
  [localizeSealTag, "中签·风命", "Steady Sign"],
  [localizeSealTag, "大吉·火命", "大吉·火命"],
  [localizeBaziNote, "生时不详，仅供参考", "me.baziNoteHourUnknown"],
  [localizeBaziNote, "按公历推算", "me.baziNoteSolar"],
  [localizeBaziNote, "已按真太阳时校正", "已按真太阳时校正"],
])("%o of %s in English", (localize, term, english) => {
  expect(localize(term, true, key)).toBe(english);
  expect(localize(term, false, key)).toBe(term);
  expect(localize(null, true, key)).toBe("");
});

// A name entered twice would also lower the size, since a Map keeps one entry a key.
test("thirty melodic elements serve sixty pairs", () => {
  expect(naYinNames.size).toBe(30);
});
