/*
 * Names years and days by the sixty pairs of stem and branch, and reads elements back out of such
 * names. `getKinRelation` goes through `dayMasterElement` for both people and compares the results
 * by the cycles in the elements module.
 */
import type { ElementKey } from "#/contract/common";
import { julianDay } from "./days";
import { elementControls, elementGenerates } from "./elements";

/**
 * The positions are counted on: `pairAt` picks stem and branch by remainders of 10 and 12, so the
 * order of both lists must stay.
 */
export const stems = ["甲", "乙", "丙", "丁", "戊", "己", "庚", "辛", "壬", "癸"] as const;
export const branches = ["子", "丑", "寅", "卯", "辰", "巳", "午", "未", "申", "酉", "戌", "亥"] as const;
export type Stem = (typeof stems)[number];
export type Branch = (typeof branches)[number];

/** Sixty pairs take turns in naming the years and the days. */
const pairAt = (place: number) => `${stems[place % 10]}${branches[place % 12]}`;

/**
 * The 49 aligns the day count with the cycle: 1 January 2000 is day 2451545, the sum 2451594
 * leaves 4 and 6, hence 戊午.
 */
export const pairOfDay = (date: Date) =>
  pairAt(julianDay(date.getFullYear(), date.getMonth() + 1, date.getDate()) + 49);

/**
 * Lunar 2024 gives place 2020, with remainders 0 and 4, hence 甲辰.
 */
export const pairOfYear = (lunarYear: number) => pairAt(lunarYear - 4);

export const stemElementTable: Readonly<Record<string, ElementKey>> = {
  甲: "wood",
  乙: "wood",
  丙: "fire",
  丁: "fire",
  戊: "earth",
  己: "earth",
  庚: "metal",
  辛: "metal",
  壬: "water",
  癸: "water",
};

/**
 * Stems and branches share one table, so `parsePillar` can look up either character without
 * knowing its kind.
 */
export const ganzhiElementTable: Readonly<Record<string, ElementKey>> = {
  ...stemElementTable,
  子: "water",
  丑: "earth",
  寅: "wood",
  卯: "wood",
  辰: "earth",
  巳: "fire",
  午: "fire",
  未: "earth",
  申: "metal",
  酉: "metal",
  戌: "earth",
  亥: "water",
};

export type ParsedPillar = { chars: [string, string]; elements: ElementKey[] };

/** Characters that are neither stem nor branch have no entry in `elements`. */
export function parsePillar(pillar: string | null | undefined): ParsedPillar | null {
  // Destructuring takes the first two characters; null becomes an empty text, which leaves both
  // undefined.
  const [first, second] = pillar ?? "";
  if (!first || !second) return null;
  const elements = [ganzhiElementTable[first], ganzhiElementTable[second]];
  return { chars: [first, second], elements: elements.filter((element) => element !== undefined) };
}

/** The element of the stem that a day master or pillar text begins with. */
export const dayMasterElement = (text: string | null | undefined): ElementKey | null =>
  stemElementTable[text?.trim()[0] ?? ""] ?? null;

export type KinRelation =
  | { kind: "same"; sameEl: ElementKey }
  /** The giver or controller comes first, whosever element it is. */
  | { kind: "generate" | "restrain"; pair: [ElementKey, ElementKey] };

export function getKinRelation(
  one: string | null | undefined,
  other: string | null | undefined,
): KinRelation | null {
  const a = dayMasterElement(one);
  const b = dayMasterElement(other);
  // Without a stem at the start of both texts there is nothing to compare.
  if (!a || !b) return null;
  if (a === b) return { kind: "same", sameEl: a };
  if (elementGenerates[a] === b) return { kind: "generate", pair: [a, b] };
  if (elementGenerates[b] === a) return { kind: "generate", pair: [b, a] };
  // Same and generating pairs are gone by now, so one element must control the other, and only the
  // direction is open: 壬 and 戊 give earth before water.
  return { kind: "restrain", pair: elementControls[a] === b ? [a, b] : [b, a] };
}
