// @vitest-environment happy-dom
import { beforeAll, expect, test } from "vitest";
import type { CompendiumSummary } from "#/contract/celebrity";
import { setCurrentLanguage } from "#/locales";
import { button, draw, find, tap } from "#/platform/testing";
import { Groups } from "./Groups";
import { percentOf } from "./rules";

const person = {
  id: 1,
  name: "洛伦兹",
  tier: "master",
  occupation: "物理学家",
  tagline: "洛伦兹变换",
} as const;
const group = { collected: 0, available: 1, items: [{ ...person, is_collected: false }] };
/**
 * The eras cover three kinds of name: a Chinese one that has a code, one that is a code already,
 * and one in neither form, which is its own code. The last has counts but no items, so it draws
 * the progress card in place of a list.
 */
const summary: CompendiumSummary = {
  collected_count: 1,
  total_available: 4,
  progress_badges: [],
  by_era: [
    { ...group, era: "先秦两汉" },
    { ...group, era: "modern", collected: 1, items: [{ ...person, is_collected: true }] },
    { collected: 1, available: 4, items: [], era: "星历" },
  ],
  by_domain: [
    { ...group, domain: "science" },
    { ...group, domain: "art" },
  ],
};
beforeAll(() => setCurrentLanguage("zh"));
/**
 * Matches the list of people or, for a group without items, the card that replaces it.
 */
const shown = () => find("ul, section").textContent;
/**
 * Narrowed to the row of groups, so that a pressed button elsewhere on the page is not taken for
 * the chosen group.
 */
const chosen = () => find("[class*=groups] [aria-pressed=true]").textContent;

// The first group's person is not collected, so the name must not show. The collected one in 近现代
// has no birth year and shows a dash for it. 星历 is the third group; changing the view from there
// must lead back to the first group and not to the third place of the other row.
test("one group at a time, the first one after each change of view", async () => {
  await draw(<Groups summary={summary} />);
  expect(chosen()).toBe("秦汉0/1");
  expect(shown()).not.toContain("洛伦兹");
  await tap("近现代");
  expect(shown()).toContain("洛伦兹");
  expect(shown()).toContain("—");
  await tap("星历");
  expect(shown()).toContain("已收 1 / 4");
  await tap(button("领域"));
  expect(chosen()).toBe("科学0/1");
  await tap("时代");
  expect(chosen()).toBe("秦汉0/1");
});

// Nothing out of nothing is 0 and not NaN, thirds are rounded to the nearest whole number, and 5
// of 4, which would be 125, stops at 100.
test.each([
  [0, 0, 0],
  [1, 3, 33],
  [2, 3, 67],
  [5, 4, 100],
])("%d of %d are %d per cent", (collected, total, percent) => {
  expect(percentOf(collected, total)).toBe(percent);
});
