/*
 * Covers the element lookups, the reading of pillars, the relation of two day masters and the
 * branch of an hour, with odd input beside the regular cases.
 */
import { expect, test } from "vitest";
import { elementKeyByCn, findMissingKeys, findStrongestKey } from "./elements";
import { dayMasterElement, getKinRelation, parsePillar } from "./ganzhi";
import { hourToZhi } from "./hours";

// A third character is ignored, and an unknown one stays in `chars` but adds no element.
test.each([
  ["甲子", ["甲", "子"], ["wood", "water"]],
  ["丁丑年", ["丁", "丑"], ["fire", "earth"]],
  ["X子", ["X", "子"], ["water"]],
  ["??", ["?", "?"], []],
])("pillar %s", (pillar, chars, elements) => {
  expect(parsePillar(pillar)).toEqual({ chars, elements });
});

test("a text that is too short is no pillar", () => {
  expect([parsePillar("甲"), parsePillar(""), parsePillar(null)]).toEqual([null, null, null]);
});

// Swapped arguments give the same pair, because the giver or controller leads. 子 is a branch, not
// a stem, so it makes no day master.
test.each([
  ["甲子", "丙寅", { kind: "generate", pair: ["wood", "fire"] }],
  ["丙寅", " 甲子", { kind: "generate", pair: ["wood", "fire"] }],
  ["庚", "甲", { kind: "restrain", pair: ["metal", "wood"] }],
  ["壬", "戊", { kind: "restrain", pair: ["earth", "water"] }],
  ["甲", "乙", { kind: "same", sameEl: "wood" }],
  ["甲", "子", null],
  ["", "甲", null],
])("day masters %s and %s", (one, other, relation) => {
  expect(getKinRelation(one, other)).toEqual(relation);
});

const counts = (...rows: [string, number][]) => rows.map(([cn, count]) => ({ cn, count }));

test("missing and strongest elements of a count", () => {
  // The result follows the order of the rows, accepts English names and drops 其他, which is no
  // element.
  expect(findMissingKeys(counts(["金", 0], ["木", 2], ["Water", 0], ["其他", 0]))).toEqual([
    "metal",
    "water",
  ]);
  // 其他 is skipped despite its 9, and of the two rows with 3 the first wins.
  expect(findStrongestKey(counts(["其他", 9], ["金", 2], ["木", 3], ["水", 3], ["火", 0]))).toBe("wood");
  expect(findStrongestKey(counts(["金", 0], ["木", 0]))).toBeNull();
  expect(["金", "Metal", "metal", "METAL"].map(elementKeyByCn)).toEqual(["metal", "metal", null, null]);
  expect(dayMasterElement("丙火")).toBe("fire");
});

test("every hour has its branch", () => {
  // Branch 子 spans midnight, so 23 and 0 share it; 24 is no hour.
  expect([0, 1, 2, 12, 22, 23, 24, null].map(hourToZhi)).toEqual([
    "子",
    "丑",
    "丑",
    "午",
    "亥",
    "子",
    null,
    null,
  ]);
});
