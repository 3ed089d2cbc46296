import type { ElementKey, Luck } from "#/contract/common";
import type { DimensionScores } from "#/contract/fortune";
import { luckyColors } from "#/contract/rewards";
import { calendarDay } from "./calendar";
import { clamp, fitOf } from "./fit";
import type { NatalChart } from "./natal";
import { branchElement, branchOf, elementKey, kinship, stemElement, stemOf } from "./pairs";
import { monthPair, solarMonth, yearOfMonth, yearPair } from "./sky";

const held = (score: number) => clamp(Math.round(score), 35, 98);

/** `month` is a solar month, as `solarMonth` counts them. */
export function monthScore(chart: NatalChart, month: number) {
  const year = fitOf(chart, yearPair(yearOfMonth(month)));
  return held((4 * fitOf(chart, monthPair(month)) + year + 50) / 5);
}

/** Half the year's own fit, half the mean of its months: pages show them side by side. */
export function yearScore(chart: NatalChart, year: number) {
  const own = held(fitOf(chart, yearPair(year)) + 10);
  const months = Array.from({ length: 12 }, (_, i) => monthScore(chart, solarMonth(year, 2) + i));
  return Math.round((own + months.reduce((sum, score) => sum + score) / 12) / 2);
}

const luckBonus: Record<Luck, number> = { auspicious: 6, neutral: 0, inauspicious: -6 };
const withoutChart: Record<Luck, number> = { auspicious: 76, neutral: 68, inauspicious: 60 };

/** Without a chart the calendar's luck alone decides. */
export const scoreOf = (chart: NatalChart | undefined, pair: number, luck: Luck) =>
  chart ? held((4 * fitOf(chart, pair) + 110) / 5 + luckBonus[luck]) : withoutChart[luck];

export function dayScore(chart: NatalChart | undefined, year: number, month: number, day: number) {
  const { pairs, luck } = calendarDay(year, month, day);
  return scoreOf(chart, pairs.day, luck);
}

type Dimension = keyof DimensionScores;
const lifts: Dimension[] = ["score_love", "score_love", "score_wealth", "score_career", "score_health"];
const presses: Dimension[] = ["score_wealth", "score_career", "score_health", "score_love", "score_love"];

/** The stem of a day, month or year lifts one side of life and presses on another. */
export function dimensions(score: number, dayStem: number, pair: number): DimensionScores {
  const group = kinship(dayStem, stemElement(stemOf(pair)));
  const worth = (dimension: Dimension) => {
    const change = (lifts[group] === dimension ? 6 : 0) - (presses[group] === dimension ? 4 : 0);
    return clamp(Math.round(score / 2 + change), 5, 50) / 10;
  };
  return {
    score_career: worth("score_career"),
    score_wealth: worth("score_wealth"),
    score_love: worth("score_love"),
    score_health: worth("score_health"),
  };
}

const [sandalwood, pine, gold, sky, orange] = luckyColors;
const colors: Record<ElementKey, string> = {
  earth: sandalwood,
  wood: pine,
  metal: gold,
  water: sky,
  fire: orange,
};
const numbers: Record<ElementKey, [number, number]> = {
  water: [1, 6],
  fire: [2, 7],
  wood: [3, 8],
  metal: [4, 9],
  earth: [5, 0],
};

/** Color and number of an element; the stem of the period chooses one of its two numbers. */
export const luckyThings = (element: number, pair: number) => ({
  lucky_color: colors[elementKey(element)],
  lucky_number: numbers[elementKey(element)][stemOf(pair) % 2] as number,
});

/** The helpful element that the day brings along, else the one that helps most. */
export function elementOfDay(chart: NatalChart | undefined, pair: number) {
  const brought = [stemElement(stemOf(pair)), branchElement(branchOf(pair))];
  if (!chart) return brought[0] as number;
  return brought.find((element) => chart.favor.good.includes(element)) ?? (chart.favor.good[0] as number);
}
