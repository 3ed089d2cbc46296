import type { ElementKey } from "#/contract/common";
import { naYinNames } from "#/lore/chartTerms";
import { branches, ganzhiElementTable, type Stem, stems } from "#/lore/ganzhi";

// Stems 0–9, branches 0–11 and pairs 0–59 are numbers here, elements 0–4 in the order in which each one
// feeds the next. Names appear only in what leaves the engine.

/** The remainder that is never negative. */
export const mod = (n: number, by: number) => ((n % by) + by) % by;

export const pairOf = (stem: number, branch: number) => mod(6 * stem - 5 * branch, 60);
export const stemOf = (pair: number) => pair % 10;
export const branchOf = (pair: number) => pair % 12;

export const stemName = (stem: number) => stems[stem] as Stem;
export const branchName = (branch: number) => branches[branch] as string;
export const pairName = (pair: number) => stemName(stemOf(pair)) + branchName(branchOf(pair));
export const pairNamed = (name: string) =>
  pairOf(
    stems.indexOf(name[0] as (typeof stems)[number]),
    branches.indexOf(name[1] as (typeof branches)[number]),
  );

/** The elements in the order in which each one feeds the next. */
export const cycle: readonly ElementKey[] = ["wood", "fire", "earth", "metal", "water"];
export const elementKey = (element: number) => cycle[element] as ElementKey;
export const stemElement = (stem: number) => stem >> 1;
const branchElements = branches.map((name) => cycle.indexOf(ganzhiElementTable[name] as ElementKey));
export const branchElement = (branch: number) => branchElements[branch] as number;

/** The hidden stems of each branch, the main one first. */
const hidden = [
  "癸",
  "己癸辛",
  "甲丙戊",
  "乙",
  "戊乙癸",
  "丙庚戊",
  "丁己",
  "己丁乙",
  "庚壬戊",
  "辛",
  "戊辛丁",
  "壬甲",
].map((names) => [...names].map((name) => stems.indexOf(name as (typeof stems)[number])));
export const hiddenStems = (branch: number) => hidden[branch] as number[];
/** What each hidden stem holds of its branch, in tenths. */
export const hiddenShares = [[], [10], [7, 3], [6, 3, 1]] as const;

export const tenGods = [
  "比肩",
  "劫财",
  "食神",
  "伤官",
  "偏财",
  "正财",
  "偏官",
  "正官",
  "偏印",
  "正印",
] as const;
export type TenGod = (typeof tenGods)[number];

/** How far the element lies from the day stem's: 0 peer, 1 output, 2 wealth, 3 officer, 4 resource. */
export const kinship = (dayStem: number, element: number) => mod(element - stemElement(dayStem), 5);

/** What the elements are to the day stem, in the order of `kinship`; each holds two of the ten gods. */
export const kinGroups = ["peers", "output", "wealth", "officer", "resource"] as const;
export type KinGroup = (typeof kinGroups)[number];

/** 0 peers, 1 output, 2 wealth, 3 officers, 4 resource. */
export const kindOf = (god: TenGod) => tenGods.indexOf(god) >> 1;
export const groupOf = (god: TenGod) => kinGroups[kindOf(god)] as KinGroup;

export const tenGod = (dayStem: number, stem: number) =>
  tenGods[2 * kinship(dayStem, stemElement(stem)) + ((dayStem + stem) % 2)] as TenGod;

const melodies = [...naYinNames.keys()];
export const naYin = (pair: number) => melodies[pair >> 1] as string;
