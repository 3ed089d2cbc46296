import type { BranchRelation } from "#/contract/extension";
import { mod } from "./pairs";

// Branches are numbers from 0, 子, to 11, 亥.

export const isClash = (a: number, b: number) => mod(a - b, 12) === 6;
export const isCombination = (a: number, b: number) => mod(a + b, 12) === 1;
export const isHarm = (a: number, b: number) => mod(a + b, 12) === 7;
/** Two different branches of one harmony, such as 申子辰. */
export const isHarmony = (a: number, b: number) => a !== b && a % 4 === b % 4;

const punishments = [
  [2, 5, 8],
  [1, 10, 7],
  [0, 3],
];
const selfPunishing = [4, 6, 9, 11];
export const isPunishment = (a: number, b: number) =>
  a === b ? selfPunishing.includes(a) : punishments.some((group) => group.includes(a) && group.includes(b));

/** Two branches can stand in several relations at once. */
export function relationsOf(a: number, b: number): BranchRelation[] {
  // The middle branch of a harmony, 子 卯 午 酉, holds the other two.
  const hasMiddle = a % 3 === 0 || b % 3 === 0;
  const holds: [BranchRelation, boolean][] = [
    ["liu_he", isCombination(a, b)],
    ["ban_he", isHarmony(a, b) && hasMiddle],
    ["gong_he", isHarmony(a, b) && !hasMiddle],
    ["chong", isClash(a, b)],
    ["xing", isPunishment(a, b)],
    ["hai", isHarm(a, b)],
  ];
  return holds.filter(([, isTrue]) => isTrue).map(([kind]) => kind);
}

/** 甲己 乙庚 丙辛 丁壬 戊癸. */
export const doStemsCombine = (a: number, b: number) => mod(a - b, 10) === 5;
