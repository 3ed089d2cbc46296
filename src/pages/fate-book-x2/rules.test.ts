/*
 * Pins the pure rules of the book page with small literal inputs: when a chapter body counts as
 * empty, how lines are numbered, and which job or countdown text is shown.
 */
import { expect, test } from "vitest";
import { bodyOf, compendiumNum, isChapterHealing, prewarmStage, splitCountdown } from "./rules";

test.each([
  ["说的是一回事", "藤。", "藤。"],
  ["后面只有套话", "藤。", "藤。\u3000\n本解读仅供参考"],
  ["", "藤。", "藤。、This reading is for you"],
])("a chapter that only repeats its summary has no body: %s", (_, summary, detail) =>
  expect(bodyOf({ summary, detail })).toBe(""),
);

// The full-width comma isn't among the marks stripped after a summary, so "，本解读" doesn't begin
// with a remark and the whole text stays.
test.each([
  ["藤", "藤，本解读"],
  ["藤", "藤。它往上长"],
  ["", "它往上长"],
  ["树", "藤"],
])("after %s the body is %s", (summary, detail) => expect(bodyOf({ summary, detail })).toBe(detail));

test("lines are counted in the book's language", () => {
  // Index 4 is the last stroke numeral; index 5 runs past it and falls back to 5 + 1.
  expect([compendiumNum(4), compendiumNum(5), compendiumNum(0, "en")]).toEqual(["伍", "6", "1"]);
});

test.each([
  [{ gen_status: "pending", report_complete: false, tier: "full" }, true],
  [{ gen_status: "pending", report_complete: false, tier: "teaser" }, false],
  [{ gen_status: "pending", report_complete: true, tier: "full" }, false],
  [{ gen_status: "done", report_complete: false, tier: "full" }, false],
] as const)("%o still gets chapters: %s", (book, heals) => expect(isChapterHealing(book)).toBe(heals));

test("of two editions on their way the standard one is told of", () => {
  // Standard wins although it is listed second.
  const generating = ["x2_full", "x2_standard"];
  expect(prewarmStage({ generating, states: { x2_standard: "queued" } })).toBe("queued");
  expect(prewarmStage({ generating: ["x2_full"], states: {} })).toBe("running");
  expect(prewarmStage({ generating: [], states: { x2_full: "queued" } })).toBeUndefined();
});

test("a countdown parts at its number", () => {
  // "12" is found at 3, so the rest starts at 5.
  expect(splitCountdown("还有 12 天", 12)).toEqual(["还有 ", " 天"]);
  expect(splitCountdown("就快到了", 12)).toEqual(["就快到了", ""]);
});
