/*
 * Turns a chart made of numbers into the names that are stored and shown. `chartSnapshot` reads
 * the pillars through `four`, which also fills the place of an unknown hour; nothing about the
 * chart is judged anew here.
 */
import type { ChartSnapshot, HiddenStem } from "#/contract/chart";
import type { ElementCounts, Four } from "#/contract/common";
import { elementOrder } from "#/lore/elements";
import type { NatalChart } from "./natal";
import { branchOf, cycle, elementKey, hiddenStems, naYin, pairName, stemName, stemOf, tenGod } from "./pairs";

/** What counts by element leaves in the order that pages read. */
export const elementCounts = (counts: readonly number[]) =>
  Object.fromEntries(elementOrder.map((key) => [key, counts[cycle.indexOf(key)] ?? 0])) as ElementCounts;

/**
 * Keeps the main stem first. For a 戊 day, 子 hides 癸, which is 正财.
 */
export const hiddenIn = (dayStem: number, pair: number): HiddenStem[] =>
  hiddenStems(branchOf(pair)).map((stem) => ({ gan: stemName(stem), ten_god: tenGod(dayStem, stem) }));

/**
 * The hour is compared with null because pair 0, 甲子, is a valid hour. An unknown one gets the
 * given filler: empty text, or an empty list for hidden stems.
 */
function four<T>({ pillars }: NatalChart, read: (pair: number, name: keyof Four) => T, unknown: T): Four<T> {
  const { year, month, day, hour } = pillars;
  return {
    year: read(year, "year"),
    month: read(month, "month"),
    day: read(day, "day"),
    hour: hour === null ? unknown : read(hour, "hour"),
  };
}

/** The chart as books, matches and archives keep it. */
export function chartSnapshot(chart: NatalChart): ChartSnapshot {
  // Ten gods are read from this stem. Measured against itself it would be 比肩, so the day's place
  // says 日主 instead.
  const dayStem = stemOf(chart.day);
  return {
    four_pillars: four(chart, pairName, ""),
    ten_gods: four(chart, (pair, name) => (name === "day" ? "日主" : tenGod(dayStem, stemOf(pair))), ""),
    na_yin: four(chart, naYin, ""),
    hidden_gans: four(chart, (pair) => hiddenIn(dayStem, pair), []),
    day_master: stemName(dayStem),
    five_elements: elementCounts(chart.counts),
    favored: chart.favor.good.map(elementKey),
    strength: chart.strength.level,
    pattern: chart.pattern.name,
  };
}
