import { pillarsOf } from "#/backend/chart/forces";
import { periodIn } from "#/backend/chart/luck";
import { fullness, type NatalChart } from "#/backend/chart/natal";
import { branchOf, hiddenStems, kinship, stemElement, stemOf, tenGod } from "#/backend/chart/pairs";
import { starsOf } from "#/backend/chart/stars";
import { tieBetween } from "#/backend/chart/ties";
import { dayAt } from "#/backend/days";
import { mostFrequent } from "#/backend/texts/chart/chartPoints";

export type Purse = "open" | "kept" | "none";

/** Where the element that the day stem rules is to be found. */
function purseOf({ pillars, day }: NatalChart): Purse {
  const isWealth = (stem: number) => kinship(stemOf(day), stemElement(stem)) === 2;
  const pairs = pillarsOf(pillars).map(([, pair]) => pair);
  if (pairs.some((pair) => isWealth(stemOf(pair)))) return "open";
  return pairs.some((pair) => hiddenStems(branchOf(pair)).some(isWealth)) ? "kept" : "none";
}

export type Study = "in" | "out" | "even";

/** Whether the chart takes in more than it gives out. */
function studyOf({ forces }: NatalChart): Study {
  const [, output = 0, , , resource = 0] = forces.kin;
  if (resource > 1.5 * output) return "in";
  return output > 1.5 * resource ? "out" : "even";
}

/** The present period and the next one, seen from the day of writing. */
function roadOf({ luck }: NatalChart, at: number) {
  const year = Number(dayAt(at, 480).slice(0, 4));
  const now = periodIn(luck, year);
  return { year, now, next: now && luck[now.order] };
}

/** What the chapters go by, all of it from the one chart. */
export function factsOf(chart: NatalChart, at: number) {
  const { pillars, day, favor } = chart;
  const [wish = 0] = favor.good;
  const [palaceStem = 0] = hiddenStems(branchOf(day));
  const godOf = (stem: number) => tenGod(stemOf(day), stem);
  const { most, least } = fullness(chart);
  return {
    chart,
    stem: stemOf(day),
    branch: branchOf(day),
    most,
    least,
    wish,
    wishes: favor.good,
    face: godOf(stemOf(pillars.month)),
    elder: godOf(stemOf(pillars.year)),
    palace: godOf(palaceStem),
    gift: mostFrequent(chart),
    godOf,
    threshold: tieBetween(branchOf(pillars.year), branchOf(pillars.month)) ?? ("none" as const),
    purse: purseOf(chart),
    study: studyOf(chart),
    nobles: starsOf(pillars).tian_yi,
    road: roadOf(chart, at),
  };
}
export type Facts = ReturnType<typeof factsOf>;
