/*
 * Checks the reader's texts in two ways. A sweep builds them for each animal, day stem, language
 * and voice and looks for broken punctuation and unwanted repeats; the other tests pin single
 * cases of tags, cards and the two derive functions. The helper narrative feeds one fixed chart to
 * the builder, and said turns the result into plain strings.
 */
import { expect, test } from "vitest";
import type { Animal } from "#/contract/common";
import { guardianByZodiac } from "#/lore/guardians";
import { dayMasterProfiles } from "./dayMasters";
import type { GuardianKey } from "./deities";
import { guardianDeityLore } from "./lore";
import {
  buildGuardianNarrative,
  deriveBalance,
  deriveYongElement,
  type GuardianNarrative,
} from "./narrative";

const labels = {
  benming: "本命",
  labelDayMaster: "",
  labelYongShen: "",
  labelFate: "",
  labelZodiac: "",
  pointLabel: "守护点：",
};
/**
 * The chart leans on wood and lacks water, and needs fire unless `needed` says otherwise.
 */
const narrative = (
  zodiacKey: Animal,
  dayMaster: string,
  isEn: boolean,
  isBenming: boolean,
  needed = "丁火",
) => {
  const deity = guardianByZodiac[zodiacKey];
  // The cast hides a failed search, but destructuring undefined throws, so a name that differs
  // between the two lists fails the tests.
  const { key, buddhaZh, buddhaEn } = guardianDeityLore.find(
    (row) => row.buddhaZh === deity?.buddhaZh,
  ) as (typeof guardianDeityLore)[number];
  return buildGuardianNarrative({
    ...{ zodiacKey, guardianKey: key as GuardianKey, buddhaZh, buddhaEn, dayMaster, isEn, isBenming },
    ...labels,
    fiveElements: { metal: 2, wood: 3, water: 0, fire: 3, earth: 0 },
    yongShen: { tiao_hou: "", fu_yi: needed },
  });
};
/**
 * Joins the runs without a space, so that marks that clash where two runs meet become visible.
 */
const said = ({ p1, p2, p3, affinity, precept, pointSegments }: GuardianNarrative) =>
  [p1, p2, p3, ...affinity.map(({ desc }) => desc), precept.text, pointSegments].map((runs) =>
    runs.map(({ text }) => text).join(""),
  );

const animals = Object.keys(guardianByZodiac) as Animal[];
const all = animals.flatMap((animal) =>
  dayMasterProfiles.flatMap(({ stem }) =>
    [true, false].flatMap((isEn) => [true, false].map((own) => ({ animal, stem, isEn, own }))),
  ),
);

test("every text is whole, and no two readers of one deity get the same", () => {
  const texts = all.map(({ animal, stem, isEn, own }) => ({
    own,
    text: said(narrative(animal, stem, isEn, own) as GuardianNarrative).join("\n"),
  }));
  // Finds unfilled braces, “undefined”, doubled marks and spaces, also across a line break. The
  // Chinese dash —— is taken out before the search, as it would count as two dashes.
  const broken = /[{}]|undefined|，，|。。|；。|\.\.|\s{2}|,\s*,|—\s*—(?!—)|[。；]\n?[，。；]/;
  expect(texts.filter(({ text }) => broken.test(text.replaceAll("——", "")))).toEqual([]);
  // The animal shows only in the tags, which said leaves out. So 12 × 10 × 2 own texts come down
  // to 8 deities × 10 stems × 2 languages = 160.
  const own = texts.filter((text) => text.own).map(({ text }) => text);
  // Two animals may share their deity.
  expect(new Set(own).size).toBe(8 * 10 * 2);
});

test("in one's own voice it speaks of the chart, else of the animal", () => {
  const mine = narrative("Rat", " 甲木", true, true);
  expect(mine?.tags.map(({ text }) => text)).toEqual([
    "Jia Wood day",
    "Rat · 本命",
    "Wood strong / Water weak",
    "yong shen favors Fire",
  ]);
  const theirs = narrative("Tiger", "甲", false, false);
  expect([theirs?.tags.map(({ text }) => text), theirs?.affinity.map(({ badge }) => badge)]).toEqual([
    ["属虎"],
    ["🐯", "土"],
  ]);
  // Only a Chinese stem is understood: “J” matches no profile.
  expect(narrative("Rat", "Jia", false, true)).toBeUndefined();
});

test("an element isn't balanced by itself", () => {
  // 乙木 needs wood, and wood is also the fullest, so the text mustn't say that wood balances wood.
  const { affinity, precept } = narrative("Rat", "甲", false, true, "乙木") as GuardianNarrative;
  expect(affinity[1]?.desc[0]?.text).toMatch(/^宜以木调候/);
  expect(precept.text[0]?.text).toMatch(/五行.*向木靠一靠/);
});

// Wood ties with fire and water with earth; the earlier in elementOrder wins.
test.each([
  [
    { metal: 2, wood: 3, water: 0, fire: 3, earth: 0 },
    { strong: "wood", weak: "water" },
  ],
  [{ metal: 1, wood: 1, water: 1, fire: 1, earth: 1 }, undefined],
  [undefined, undefined],
])("%o leans like %o", (counts, balance) => expect(deriveBalance(counts)).toEqual(balance));

// Covers the last character winning (火土), unreadable names being passed over, and English names
// not being read.
test.each([
  [{ fu_yi: "丁火" }, "fire"],
  [{ tiao_hou: "火土" }, "earth"],
  [{ tiao_hou: "子丑", main_yong_shen: "Water", xi: ["", "癸"] }, "water"],
  [{ tiao_hou: " ", xi: ["Water"] }, undefined],
])("%o favors %s", (yongShen, element) => expect(deriveYongElement(yongShen)).toBe(element));
