import { type Birth, castPillars, type Pillars } from "./birth";
import { type Favor, favorOf } from "./favor";
import { type Forces, pillarsOf, type Strength, strengthOf, weigh } from "./forces";
import { type LuckPeriod, luckPeriods } from "./luck";
import { branchElement, branchOf, hiddenStems, stemElement, stemOf, type TenGod, tenGod } from "./pairs";
import { type Pattern, patternOf } from "./pattern";

/** Everything that follows from a birth; all readings, books and fortunes take it from here. */
export type NatalChart = {
  pillars: Pillars;
  /** The day pair. */
  day: number;
  /** Visible characters of each element. */
  counts: number[];
  tenGods: Partial<Record<TenGod, number>>;
  forces: Forces;
  strength: Strength;
  pattern: Pattern;
  favor: Favor;
  luck: LuckPeriod[];
};

export function countElements(pillars: Pillars) {
  const counts = [0, 0, 0, 0, 0];
  for (const [, pair] of pillarsOf(pillars)) {
    for (const element of [stemElement(stemOf(pair)), branchElement(branchOf(pair))]) {
      counts[element] = (counts[element] ?? 0) + 1;
    }
  }
  return counts;
}

function countTenGods(pillars: Pillars) {
  const counts: Partial<Record<TenGod, number>> = {};
  for (const [name, pair] of pillarsOf(pillars)) {
    const shown = name === "day" ? [] : [stemOf(pair)];
    for (const stem of [...shown, ...hiddenStems(branchOf(pair))]) {
      const god = tenGod(stemOf(pillars.day), stem);
      counts[god] = (counts[god] ?? 0) + 1;
    }
  }
  return counts;
}

export function natalChart(birth: Birth): NatalChart {
  const { pillars, instant } = castPillars(birth);
  const forces = weigh(pillars);
  const strength = strengthOf(pillars, forces);
  return {
    pillars,
    day: pillars.day,
    counts: countElements(pillars),
    tenGods: countTenGods(pillars),
    forces,
    strength,
    pattern: patternOf(pillars),
    favor: favorOf(pillars, forces, strength),
    luck: luckPeriods(birth, pillars, instant),
  };
}

/** Two characters of an element are plenty, and so is whatever outweighs all others. */
export const isPlenty = ({ counts, forces }: NatalChart, element: number) =>
  (counts[element] ?? 0) > 1 || forces.elements[element] === Math.max(...forces.elements);

/** The element that shows most and the one that shows least; the hidden stems decide between equals. */
export function fullness({ counts, forces }: NatalChart) {
  const difference = (list: number[], a: number, b: number) => (list[b] ?? 0) - (list[a] ?? 0);
  const order = [0, 1, 2, 3, 4].sort((a, b) => difference(counts, a, b) || difference(forces.elements, a, b));
  return { most: order[0] as number, least: order[4] as number };
}
