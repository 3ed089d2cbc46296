/*
 * Pins down the pure rules of the mirror: shares of the elements, choice of seasons, head of the
 * year and cutting of sentences. The expected texts are Chinese, so the language is set before any
 * test runs.
 */
import { beforeAll, expect, test } from "vitest";
import type { FortuneBookMonth } from "#/contract/fateBook";
import { setCurrentLanguage } from "#/locales";
import { energyInsight, energyOf, firstSentence, highlightsOf, yearHero } from "./rules";

// The labels come from the global t inside the rules and not from an argument, so the language
// must be set globally.
beforeAll(() => setCurrentLanguage("zh"));

const none = { metal: 0, wood: 0, water: 0, fire: 0, earth: 0 };

// Each row gives counts, percents, scores, then two pieces of the insight. With 8 in total, 1 is
// 12.5 and rounds to 13, and 3 is 37.5 and rounds to 38, so percents can add up to 101. A score is
// the percent over 20, rounded: 38 gives 2, 13 gives 1. The all-zero row would divide by 0 if the
// total did not fall back to 1.
test.each([
  [
    { metal: 2, wood: 2, water: 1, fire: 0, earth: 3 },
    [25, 25, 13, 0, 38],
    [1, 1, 1, 0, 2],
    "土气最旺（3位）",
    "缺火",
  ],
  [
    { metal: 1, wood: 3, water: 1, fire: 2, earth: 1 },
    [13, 38, 13, 25, 13],
    [1, 2, 1, 1, 1],
    "木气最旺",
    "齐备",
  ],
  [none, [0, 0, 0, 0, 0], [0, 0, 0, 0, 0], "", ""],
])("the energy of %j", (counts, percents, scores, strongest, rest) => {
  const energy = energyOf(counts);
  expect(energy.map(({ percent }) => percent)).toEqual(percents);
  expect(energy.map(({ score }) => score)).toEqual(scores);
  const insight = energyInsight(energy, "zh");
  expect(insight).toContain(strongest);
  expect(insight).toContain(rest);
});

test("the year shows the first two seasons that have a theme", () => {
  // Only the two fields that highlightsOf reads are filled in, hence the cast.
  const months = (themes: Record<number, string>) =>
    Object.entries(themes).map(([month, theme]) => ({ month: Number(month), theme }) as FortuneBookMonth);
  const labels = (themes: Record<number, string>) =>
    highlightsOf({ monthly_data: months(themes) }).map(({ label }) => label);
  // Empty themes are passed over before the cut to two, so autumn and winter move up.
  expect(labels({ 2: "", 5: "", 8: "收", 11: "藏" })).toEqual(["秋季", "冬季"]);
  expect(labels({ 2: "生", 5: "长", 8: "收", 11: "藏" })).toEqual(["春季", "夏季"]);
});

// The first row rounds 100.4 to 100 and trims the keyword. In the second -3 is held at 0, and as
// there is no keyword the theme takes its place, which leaves the first sentence of the summary as
// the meaning.
test.each([
  [
    { overall_score: 100.4, keyword: " 盛放 " },
    { yearly_theme: "写成作品" },
    { score: 100, keyword: "盛放", meaning: "写成作品" },
  ],
  [
    { overall_score: -3 },
    { yearly_theme: "盛放", summary: "先走。再看。" },
    { score: 0, keyword: "盛放", meaning: "先走。" },
  ],
  [undefined, undefined, { score: undefined, keyword: "", meaning: "" }],
])("the head of the year from %j and %j", (yearly, annual, hero) => {
  expect(yearHero(yearly, annual)).toEqual(hero);
});

test("texts are cut as they are read", () => {
  expect(["没有句号", " 先走！再看。", ""].map(firstSentence)).toEqual(["没有句号", "先走！", ""]);
});
