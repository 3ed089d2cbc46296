import type { StarKey } from "#/contract/extension";
import type { Pillars } from "./birth";
import { branchOf, mod, stemOf } from "./pairs";
import { salaryBranches } from "./pattern";

// By the remainder of the day branch by four: the harmonies 申子辰, 巳酉丑, 寅午戌, 亥卯未.
const byHarmony = [
  { tao_hua: 9, yi_ma: 2, hua_gai: 4, jiang_xing: 0 },
  { tao_hua: 6, yi_ma: 11, hua_gai: 1, jiang_xing: 9 },
  { tao_hua: 3, yi_ma: 8, hua_gai: 10, jiang_xing: 6 },
  { tao_hua: 0, yi_ma: 5, hua_gai: 7, jiang_xing: 3 },
] as const;
const nobles = [
  [1, 7],
  [0, 8],
  [11, 9],
  [11, 9],
  [1, 7],
  [0, 8],
  [1, 7],
  [6, 2],
  [3, 5],
  [3, 5],
];
const scholars = [5, 6, 8, 9, 8, 9, 11, 0, 2, 3];

/** The branches at which each star of a person stands. */
export function starsOf(pillars: Pillars): Record<StarKey, number[]> {
  const stem = stemOf(pillars.day);
  const harmony = byHarmony[branchOf(pillars.day) % 4] as (typeof byHarmony)[number];
  const phoenix = mod(3 - branchOf(pillars.year), 12);
  return {
    tao_hua: [harmony.tao_hua],
    yi_ma: [harmony.yi_ma],
    hua_gai: [harmony.hua_gai],
    jiang_xing: [harmony.jiang_xing],
    tian_yi: nobles[stem] ?? [],
    wen_chang: [scholars[stem] as number],
    lu_shen: [salaryBranches[stem] as number],
    hong_luan: [phoenix],
    tian_xi: [(phoenix + 6) % 12],
  };
}

/** The stars that enter a month or a day of that branch. */
export const starsAt = (pillars: Pillars, branch: number) =>
  (Object.entries(starsOf(pillars)) as [StarKey, number[]][])
    .filter(([, branches]) => branches.includes(branch))
    .map(([key]) => key);

export const lifeStages = [
  "长生",
  "沐浴",
  "冠带",
  "临官",
  "帝旺",
  "衰",
  "病",
  "死",
  "墓",
  "绝",
  "胎",
  "养",
] as const;
const births = [11, 6, 2, 9, 2, 9, 5, 0, 8, 3];

/** Yang stems walk the branches forward, yin stems backward. */
export function lifeStage(stem: number, branch: number) {
  const steps = branch - (births[stem] as number);
  return lifeStages[mod(stem % 2 === 0 ? steps : -steps, 12)] as (typeof lifeStages)[number];
}

const seasonStates = ["旺", "相", "死", "囚", "休"] as const;

/** How an element fares in the month of another one. */
export const seasonState = (element: number, monthElement: number) =>
  seasonStates[mod(element - monthElement, 5)] as (typeof seasonStates)[number];
