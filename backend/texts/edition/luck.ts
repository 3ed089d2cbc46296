/*
 * Builds the chapter about a reader's ten-year luck periods as paired Chinese and English text.
 * `luck` first rules out readers with no present period, then scores every period with `fitOf`,
 * reduces the scores to a curve shape, and picks passages from the tables by that shape, the
 * present period and the reader's age group. The word builders supply the ages, years and sign
 * names that `told` and `withWords` combine with those passages. Old readers leave by an earlier
 * return, with no passage on the next period.
 */
import { fitOf } from "#/backend/chart/fit";
import type { LuckPeriod } from "#/backend/chart/luck";
import { isPlenty } from "#/backend/chart/natal";
import {
  branchElement,
  branchName,
  branchOf,
  groupOf,
  pairName,
  stemElement,
  stemName,
  stemOf,
} from "#/backend/chart/pairs";
import { inOne, type Pair } from "#/backend/texts/choose";
import { told, type Words, withWords } from "#/backend/texts/passage";
import { numeral } from "#/lore/numerals";
import { branchRomanTable, ganzhiAxis, stemRomanTable } from "#/lore/romanize";
import { answerIn, type Chapter, chapterOf } from "./chapter";
import { elementPair, type Reader } from "./reader";
import { easyFrom, roadShape } from "./road";
import { nextPeriods, noPeriod, periods, shapes, turns } from "./tables/luck";
import { lateCurve, latePeriods } from "./tables/old";

const periodLength = 10;
/**
 * The last year is inclusive: a period starting in 2020 ends in 2029, and the next begins in 2030.
 */
const lastYearOf = ({ startYear }: LuckPeriod) => startYear + periodLength - 1;

const pairNames = ({ pair }: LuckPeriod): Pair => [pairName(pair), ganzhiAxis(pairName(pair), "en")];

/** Why somebody reads of no luck period. */
export function lacksPeriod({ chart, road }: Reader) {
  // A present period settles it, so the reasons below apply only when `road.now` is missing.
  if (road.now) return undefined;
  const [first] = chart.luck;
  if (!first) return "noGender";
  return road.year < first.startYear ? "before" : "after";
}

/**
 * The threshold is inclusive: a fit equal to `easyFrom` already counts as easy.
 */
export const easeOf = ({ chart }: Reader, { pair }: LuckPeriod) =>
  fitOf(chart, pair) >= easyFrom ? "easy" : "hard";

/** The ages of the curve: when it turns, and when it is best and worst. */
function roadWords({ chart }: Reader, [first, last]: readonly [number, number]): Words {
  const scores = chart.luck.map(({ pair }) => fitOf(chart, pair));
  // Holds period indices, not scores, from best to worst. The sort is stable, so among equal
  // scores the earlier period comes first: a tie for best goes to the earliest, a tie for worst to
  // the latest.
  const order = [...scores.keys()].sort((one, other) => (scores[other] ?? 0) - (scores[one] ?? 0));
  // Takes a zero-based index: with a `startAge` of 4, period 2 begins at 24. An index one past the
  // last period still works, which `easyTo` and `hardFrom` may need.
  const beginOf = (period: number) => (chart.luck[0]?.startAge ?? 0) + periodLength * period;
  const age = (years: number): Pair => [numeral(years), String(years)];
  const span = (period = 0): Pair => {
    // Both ends are inclusive, so the range stops a year before the next period begins: 24 to 33
    // in the same example.
    const [from, to] = [beginOf(period), beginOf(period + 1) - 1];
    return [`${numeral(from)}到${numeral(to)}`, `${from} to ${to}`];
  };
  const [best, second] = order;
  // True when the earlier of the two best periods has index 6, so both lie late in life. The text
  // then names one open-ended age, 64 for a `startAge` of 4, instead of a single decade.
  const endsBest = Math.min(best ?? 0, second ?? 0) === 6;
  return {
    hardTo: age(beginOf(first) - 1),
    easyFrom: age(beginOf(first)),
    easyTo: age(beginOf(last + 1) - 1),
    hardFrom: age(beginOf(last + 1)),
    best: endsBest
      ? [`两步在${numeral(beginOf(6))}岁以后`, `after ${beginOf(6)}`]
      : [`一步在${span(best)[0]}岁`, `from ${span(best)[1]}`],
    worst: span(order.at(-1)),
  };
}

/** What the present ten years are called, and what they add to the chart. */
function periodWords({ chart, road }: Reader, now: LuckPeriod): Words {
  const element = stemElement(stemOf(now.pair));
  const [zh, en] = elementPair(element);
  // Stem and branch share one element, so the wording speaks of both signs, and of two added
  // layers rather than one.
  const isPure = branchElement(branchOf(now.pair)) === element;
  const year = lastYearOf(now);
  return {
    luck: pairNames(now),
    luckTo: year,
    nextFrom: year + 1,
    signs: isPure
      ? [`两个字都是${zh}，`, `both signs are ${en}, which`]
      : [`打头的字是${zh}，`, `its first sign, ${en},`],
    // Of what burdens a chart, it may still hold little.
    full:
      chart.favor.bad.includes(element) && isPlenty(chart, element)
        ? [
            `你的盘里${zh}本来就多，再加${isPure ? "两" : "一"}层，`,
            `Your chart had plenty of ${en} already, so it's`,
          ]
        : ["这十年", "It's"],
    last: endsSoon(road.year, now) ? [`${year}年是最后一年，`, `${year} is the last year. `] : "",
  };
}

function nextWords(reader: Reader, next: LuckPeriod): Words {
  const { stem, wishes } = reader;
  const [name, nameEn] = pairNames(next);
  const [sign, ground] = [stemName(stemOf(next.pair)), branchOf(next.pair)];
  const own = stemElement(stem);
  const [zh, en] = elementPair(own);
  // Needs both conditions: the branch matches the reader's own element, and that element is among
  // the wishes. Otherwise `ground` is empty and the sentence drops out.
  const isFirmer = branchElement(ground) === own && wishes.includes(own);
  return {
    // However well its texts mean it, a hard stretch is called one.
    period:
      easeOf(reader, next) === "easy"
        ? [`${name}运里，`, `In ${nameEn}, the next period, `]
        : [`${name}运是一段上坡路，`, `The next period, ${nameEn}, goes uphill, and `],
    nextStem: [sign, stemRomanTable[sign] ?? sign],
    ground: isFirmer
      ? [
          `${branchName(ground)}是${zh}，和你同类，脚下会稳一些；`,
          `${branchRomanTable[branchName(ground)]} is ${en} like you, which gives you firmer ground, and `,
        ]
      : "",
  };
}

/**
 * True in a period's final two years: for one ending in 2029, from 2028 on.
 */
const endsSoon = (year: number, period: LuckPeriod) => lastYearOf(period) - year <= 1;

const years = (zh: string, en: string, period: LuckPeriod) => ({
  heading: [
    `${zh}：${period.startYear}到${lastYearOf(period)}年`,
    `${en}: ${period.startYear} to ${lastYearOf(period)}`,
  ] as Pair,
});

export function luck(reader: Reader): Chapter {
  const { chart, road, godOf, ageGroup } = reader;
  const { now, next } = road;
  const lack = lacksPeriod(reader);
  // `lack` is already set whenever `now` is missing; testing `now` as well lets the compiler treat
  // it as defined below.
  if (!now || lack) return chapterOf(noPeriod[lack === "after" ? lack : "noGender"]);

  const scores = chart.luck.map(({ pair }) => fitOf(chart, pair));
  // Of the next period, the summary tells only when it's near.
  const toldPeriods = next && endsSoon(road.year, now) ? [now.order - 1, now.order] : [now.order - 1];
  const { shape, easy } = roadShape(scores, toldPeriods);
  // Only the up-and-down shape has a separate curve for old readers; their other shapes use the
  // common table.
  const isLate = ageGroup === "old" && shape === "upAndDown";
  const curve = told(isLate ? lateCurve : shapes[shape], roadWords(reader, easy));
  const words = periodWords(reader, now);
  const god = godOf(stemOf(now.pair));
  const element = stemElement(stemOf(now.pair));
  if (ageGroup === "old") {
    const late = latePeriods[groupOf(god)];
    return {
      summary: late.summary,
      body: [curve, years("现在", "Now", now), { ...late, text: inOne(late.text, late.wish) }],
      practice: late.practice,
      element,
      answers: [answerIn(curve), answerIn(late), { first: late.wish, rest: late.text }],
    };
  }

  const present = told(periods[god][easeOf(reader, now)], words);
  // Stays undefined without a next period, which drops its heading and passage from the body and
  // makes the last answer fall back to `present`.
  const coming =
    next && told(nextPeriods[godOf(stemOf(next.pair))], { ...words, ...nextWords(reader, next) });
  // Chosen by the ease of both periods, say easy then hard. It replaces only the summary and
  // practice; the body still tells the present period in full.
  const turn =
    next && endsSoon(road.year, now) ? turns[easeOf(reader, now)][easeOf(reader, next)] : undefined;
  const { summary, practice } = turn ?? periods[god][easeOf(reader, now)];
  return {
    summary: withWords(summary, words),
    body: [
      curve,
      years("现在", "Now", now),
      present,
      ...(next && coming ? [years("接下来", "Next", next), coming] : []),
    ],
    practice: withWords(practice, words),
    element,
    answers: [answerIn(curve), answerIn(present), answerIn(coming ?? present)],
  };
}
