import type { Pillars } from "./birth";
import type { Forces, Strength } from "./forces";
import { branchOf, mod, stemElement, stemOf } from "./pairs";

export type Favor = {
  /** The most helpful element first. */
  good: number[];
  /** The most burdening one first. */
  bad: number[];
  /** What balances strength alone, before the season had its say. */
  balance: number;
  /** The element that a cold or hot birth season asks for, when the chart holds too little of it. */
  climate: number | null;
};

const [peer, output, wealth, officer, resource] = [0, 1, 2, 3, 4];

/** Both lists count from the day stem's element. */
function byStrength({ kin, total }: Forces, level: "strong" | "weak") {
  const weight = (group: number) => kin[group] ?? 0;
  if (level === "weak") {
    const burdens = [output, wealth, officer].sort((a, b) => weight(b) - weight(a));
    return { good: burdens[0] === wealth ? [peer, resource] : [resource, peer], bad: burdens.slice(0, 2) };
  }
  if (weight(resource) > weight(peer)) return { good: [wealth, output], bad: [resource, peer] };
  const isOfficerFit = 100 * weight(officer) >= 8 * total;
  return { good: isOfficerFit ? [officer, wealth] : [output, wealth], bad: [peer, resource] };
}

function byBalance({ elements }: Forces) {
  const lightestFirst = [0, 1, 2, 3, 4].sort((a, b) => (elements[a] ?? 0) - (elements[b] ?? 0) || a - b);
  const lightest = lightestFirst[0] as number;
  const good = [lightest, mod(lightest - 1, 5)];
  return { good, bad: lightestFirst.filter((element) => !good.includes(element)).slice(-1) };
}

/** Fire for the winter months, water for the summer ones. */
function seasonsWish(monthBranch: number) {
  if ([11, 0, 1].includes(monthBranch)) return 1;
  return [5, 6, 7].includes(monthBranch) ? 4 : null;
}

export function favorOf(pillars: Pillars, forces: Forces, { level }: Strength): Favor {
  const day = stemElement(stemOf(pillars.day));
  const fromDay = (groups: number[]) => groups.map((group) => (day + group) % 5);
  let { good, bad } = level === "balanced" ? byBalance(forces) : byStrength(forces, level);
  if (level !== "balanced") [good, bad] = [fromDay(good), fromDay(bad)];

  const balance = good[0] as number;
  const wish = seasonsWish(branchOf(pillars.month));
  if (wish === null || 10 * (forces.elements[wish] ?? 0) >= forces.total) {
    return { good, bad, balance, climate: null };
  }
  const others = (elements: number[]) => elements.filter((element) => element !== wish);
  return { good: [wish, ...others(good)], bad: others(bad), balance, climate: wish };
}
