import type { StrengthLevel } from "#/contract/chart";
import type { Pillars } from "./birth";
import {
  branchElement,
  branchOf,
  hiddenShares,
  hiddenStems,
  kinship,
  mod,
  stemElement,
  stemOf,
} from "./pairs";

// How much each pillar weighs; the day stem, from which all is seen, weighs nothing.
const branchWeights = { year: 9, month: 40, day: 15, hour: 12 };
const stemWeights = { year: 8, month: 8, day: 0, hour: 8 };

/** Weights by element, and by kinship with the day stem; whole numbers, so that ties are ties everywhere. */
export type Forces = { elements: number[]; kin: number[]; total: number };

type Row = readonly [keyof Pillars, number];
export const pillarsOf = (pillars: Pillars) =>
  (Object.entries(pillars) as [keyof Pillars, number | null][]).filter(
    (row): row is [keyof Pillars, number] => row[1] !== null,
  ) as readonly Row[];

export function weigh(pillars: Pillars): Forces {
  const elements = [0, 0, 0, 0, 0];
  const add = (element: number, weight: number) => {
    elements[element] = (elements[element] ?? 0) + weight;
  };
  for (const [name, pair] of pillarsOf(pillars)) {
    add(stemElement(stemOf(pair)), 10 * stemWeights[name]);
    const inside = hiddenStems(branchOf(pair));
    const shares = hiddenShares[inside.length] ?? [];
    inside.forEach((stem, i) => {
      add(stemElement(stem), branchWeights[name] * (shares[i] ?? 0));
    });
  }
  const day = stemElement(stemOf(pillars.day));
  const kin = elements.map((_, distance) => elements[(day + distance) % 5] as number);
  return { elements, kin, total: elements.reduce((sum, weight) => sum + weight) };
}

export type Strength = {
  score: number;
  level: StrengthLevel;
  /** Help from the month, from roots in the branches, and from the other stems: 0 to 2 each. */
  season: 0 | 1 | 2;
  roots: 0 | 1 | 2;
  allies: 0 | 1 | 2;
};

export function strengthOf(pillars: Pillars, { kin, total }: Forces): Strength {
  const [peer = 0, , , , resource = 0] = kin;
  const score = Math.floor((200 * (peer + resource) + total) / (2 * total));
  const dayStem = stemOf(pillars.day);
  const isHelp = (element: number) => mod(kinship(dayStem, element) + 1, 5) <= 1;

  const month = kinship(dayStem, branchElement(branchOf(pillars.month)));
  let rooted = 0;
  let allies = 0;
  for (const [name, pair] of pillarsOf(pillars)) {
    const inside = hiddenStems(branchOf(pair));
    const shares = hiddenShares[inside.length] ?? [];
    inside.forEach((stem, i) => {
      if (stemElement(stem) === stemElement(dayStem)) rooted += shares[i] ?? 0;
    });
    if (name !== "day" && isHelp(stemElement(stemOf(pair)))) allies++;
  }
  const help = {
    season: month === 0 ? 2 : month === 4 ? 1 : 0,
    roots: rooted >= 10 ? 2 : rooted >= 3 ? 1 : 0,
    allies: allies >= 2 ? 2 : allies === 1 ? 1 : 0,
  } as const;
  return { score, level: levelOf(score, help.season + help.roots + help.allies), ...help };
}

/** People see the score beside the six points of help: where the two disagree, neither wins. */
function levelOf(score: number, help: number): StrengthLevel {
  if (score >= 50 && help > 2) return "strong";
  return score < 35 && help < 4 ? "weak" : "balanced";
}
