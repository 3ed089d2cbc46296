import { fitOf } from "#/backend/chart/fit";
import { pillarsOf } from "#/backend/chart/forces";
import { type LuckPeriod, periodIn } from "#/backend/chart/luck";
import { fullness, type NatalChart } from "#/backend/chart/natal";
import { branchOf, hiddenStems, kindOf, kinship, stemElement, stemOf, tenGod } from "#/backend/chart/pairs";
import { monthAt, yearOfMonth, yearPair } from "#/backend/chart/sky";
import { lifeStage, starsAt, starsOf } from "#/backend/chart/stars";
import { type DayTie, tieBetween } from "#/backend/chart/ties";
import { dayAt } from "#/backend/days";
import { mostFrequent } from "#/backend/texts/chartPoints";

export function shareOf(chart: NatalChart, kin: number): "light" | "even" | "heavy" {
  const share = (chart.forces.kin[kin] ?? 0) / chart.forces.total;
  // What a chart names most often isn't scarce, however well it hides.
  if (share < 0.1 && kindOf(mostFrequent(chart)) !== kin) return "light";
  return share > 0.25 ? "heavy" : "even";
}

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

const currents = ["same", "feeds", "rules", "ruled", "fed"] as const;

const tieOrder = ["clash", "combination", "harmony", "friction"] as const satisfies readonly DayTie[];

/** The strongest relation of the day branch with another branch of the chart. */
function neighborOf({ pillars, day }: NatalChart) {
  const others = (["month", "hour", "year"] as const).flatMap((pillar) => {
    const pair = pillars[pillar];
    return pair === null ? [] : [{ pillar, branch: branchOf(pair) }];
  });
  for (const tie of tieOrder) {
    const found = others.find(({ branch }) => tieBetween(branch, branchOf(day)) === tie);
    if (found) return { ...found, tie };
  }
  return undefined;
}

const tieOfBranches = (one: number, other: number) => tieBetween(one, other) ?? ("none" as const);

/** The eight periods, seen from the day of writing. */
function roadOf(chart: NatalChart, at: number) {
  const { luck } = chart;
  const year = Number(dayAt(at, 480).slice(0, 4));
  const now = periodIn(luck, year);
  const scoreOf = ({ pair }: LuckPeriod) => fitOf(chart, pair);
  return {
    year,
    first: luck[0],
    past: now && luck[now.order - 2],
    now,
    next: now && luck[now.order],
    best: [...luck].sort((one, other) => scoreOf(other) - scoreOf(one))[0],
  };
}

/** What the chapters go by, all of it from the one chart. */
export function factsOf(chart: NatalChart, at: number) {
  const { pillars, day, favor } = chart;
  const stars = starsOf(pillars);
  const [wish = 0] = favor.good;
  const [peach = 0] = stars.tao_hua;
  const [scholar = 0] = stars.wen_chang;
  const [palaceStem = 0] = hiddenStems(branchOf(day));
  const godOf = (stem: number) => tenGod(stemOf(day), stem);
  const { most, least } = fullness(chart);
  // Half of all people are told by their month how they are alone, the others by their day.
  const stageBranch = branchOf(pillars.year % 2 ? pillars.month : day);
  return {
    chart,
    stem: stemOf(day),
    branch: branchOf(day),
    most,
    least,
    wish,
    wishes: favor.good,
    burdens: favor.bad.length ? favor.bad : [most],
    wealth: (stemElement(stemOf(day)) + 2) % 5,
    palaceStem,
    face: godOf(stemOf(pillars.month)),
    elder: godOf(stemOf(pillars.year)),
    heir: pillars.hour === null ? undefined : godOf(stemOf(pillars.hour)),
    palace: godOf(palaceStem),
    gift: mostFrequent(chart),
    godOf,
    current: currents[kinship(stemOf(pillars.year), stemElement(stemOf(pillars.month)))] ?? "same",
    threshold: tieOfBranches(branchOf(pillars.year), branchOf(pillars.month)),
    starsHere: pillarsOf(pillars).flatMap(([, pair]) => starsAt(pillars, branchOf(pair))),
    purse: purseOf(chart),
    study: studyOf(chart),
    peers: shareOf(chart, 0),
    rule: shareOf(chart, 3),
    neighbor: neighborOf(chart),
    nobles: stars.tian_yi,
    scholar,
    peach,
    stageBranch,
    stage: lifeStage(stemOf(day), stageBranch),
    hasPeach: pillarsOf(pillars).some(([, pair]) => branchOf(pair) === peach),
    solarYear: yearPair(yearOfMonth(monthAt(at))),
    road: roadOf(chart, at),
  };
}
export type Facts = ReturnType<typeof factsOf>;
