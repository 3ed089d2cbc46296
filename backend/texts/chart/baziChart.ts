/*
 * Turns a natal chart into the records that the chart pages read: baziChart for the whole chart,
 * dayunCurve for the luck periods with the favorable elements, and currentPeriod for the present
 * period alone. Both larger records answer has_birth false when the person has no chart. All three
 * take their periods from luckSteps, so pillar, score and current flag agree between them.
 * Elements and stems travel as numbers and become names only in the records. The chart's own
 * pillars serve as the seed for the texts that vary, and nothing here keeps state between calls.
 */
import { fitOf } from "#/backend/chart/fit";
import { pillarsOf } from "#/backend/chart/forces";
import { type LuckPeriod, periodIn } from "#/backend/chart/luck";
import type { NatalChart } from "#/backend/chart/natal";
import {
  branchElement,
  branchName,
  branchOf,
  cycle,
  elementKey,
  naYin,
  pairName,
  stemElement,
  stemName,
  stemOf,
  tenGod,
} from "#/backend/chart/pairs";
import { elementCounts, hiddenIn } from "#/backend/chart/snapshot";
import { seasonState } from "#/backend/chart/stars";
import { inLang } from "#/backend/texts/choose";
import type { Person } from "#/backend/texts/day/dayTheme";
import { ageGroupOn } from "#/backend/texts/readers";
import { seasonWord } from "#/backend/texts/words";
import type { BaziChart, ChartPillar, CurrentDayun, DayunCurve, DayunStep } from "#/contract/chart";
import type { Day, ElementKey, Lang, Pillar } from "#/contract/common";
import { elementCnNames, elementEnNames, elementOrder } from "#/lore/elements";
import { stemRomanTable } from "#/lore/romanize";
import { favorDesc } from "./favorTexts";
import { luckTheme } from "./luckThemes";
import { patternBasis } from "./patternTexts";
import { periodText } from "./periodTexts";
import { strengthTexts } from "./strengthTexts";

/** People with the same chart read the same about it. */
export const chartSeed = (chart: NatalChart) => Object.values(chart.pillars).join(".");

/**
 * The record is partial because it holds just the pillars that pillarsOf yields for this chart.
 */
function pillarRecords(chart: NatalChart) {
  const dayStem = stemOf(chart.day);
  const records: Partial<Record<Pillar, ChartPillar>> = {};
  for (const [name, pair] of pillarsOf(chart.pillars)) {
    // The day stem is what the ten gods are measured from. Measured against itself it would come
    // out as 比肩, so the day pillar gets 日主 instead.
    records[name] = {
      ganzhi: pairName(pair),
      gan: stemName(stemOf(pair)),
      zhi: branchName(branchOf(pair)),
      ten_god: name === "day" ? "日主" : tenGod(dayStem, stemOf(pair)),
      na_yin: naYin(pair),
      cang_gan: hiddenIn(dayStem, pair),
    };
  }
  return records;
}

/**
 * Each element owns two neighboring stems, so element 1 gives stems 2 and 3, and element 4 gives 8
 * and 9.
 */
const stemsOf = (elements: number[]) =>
  elements.flatMap((element) => [2 * element, 2 * element + 1].map(stemName));

function elementRecord(chart: NatalChart, lang: Lang): BaziChart["five_elements"] {
  const counts = elementCounts(chart.counts);
  // The sum has no starting value, so chart.counts must not be empty.
  const characters = chart.counts.reduce((sum, count) => sum + count);
  const monthElement = branchElement(branchOf(chart.pillars.month));
  // Season states are worked out on element numbers, and cycle.indexOf turns the key back into its
  // number. The month branch stands for the season, so every element is held against the same
  // monthElement.
  const status = (key: ElementKey) => ({
    count: counts[key],
    season_state: seasonWord(seasonState(cycle.indexOf(key), monthElement), lang),
  });
  const { good, bad } = chart.favor;
  // The helpful elements are needed as keys here, because the filter for excess compares them with
  // the keys of elementOrder.
  const helps = good.map(elementKey);
  // An element is in excess from half of the characters on: with counts that sum to 8 it takes 4,
  // with 6 it takes 3. Two elements can reach that at once, at 4 and 4.
  return {
    counts,
    status: {
      metal: status("metal"),
      wood: status("wood"),
      water: status("water"),
      fire: status("fire"),
      earth: status("earth"),
    },
    missing: elementOrder.filter((key) => counts[key] === 0),
    // What helps a chart is not too much of it, however much there is.
    excess: elementOrder.filter((key) => 2 * counts[key] >= characters && !helps.includes(key)),
    yong_shen: {
      xi: helps,
      ji: bad.map(elementKey),
      xi_gan: stemsOf(good),
      ji_gan: stemsOf(bad),
      desc: favorDesc(chart, lang, chartSeed(chart)),
    },
  };
}

/** One period as every page and book shows it. */
function luckStep(chart: NatalChart, period: LuckPeriod, lang: Lang, year: number) {
  // The ten god looks at the period's stem alone, while fitOf below gets the whole pair, so two
  // periods with the same god can differ in score and therefore in theme.
  const god = tenGod(stemOf(chart.day), stemOf(period.pair));
  const score = fitOf(chart, period.pair);
  // The check with satisfies leaves the inferred type as it is, and Step below is built from that.
  // Whether the period is current is asked of periodIn with a list of one, so its rule for the
  // limits of a period isn't repeated here.
  return {
    order: period.order,
    pillar: pairName(period.pair),
    start_age: period.startAge,
    start_year: period.startYear,
    ten_god: god,
    score,
    theme_label: luckTheme(god, score, lang),
    detail: inLang(periodText(chart, period, year), lang),
    is_current: periodIn([period], year) !== undefined,
  } satisfies DayunStep;
}

/**
 * Only the year of the day counts, read from its first four characters, so a period changes with
 * the calendar year and not on a birthday. A chart without luck periods gives an empty list.
 */
export const luckSteps = (chart: NatalChart, lang: Lang, today: Day) =>
  chart.luck.map((period) => luckStep(chart, period, lang, Number(today.slice(0, 4))));

type Step = ReturnType<typeof luckStep>;
/**
 * Both ends are inclusive, which is why 9 is added and not 10: a period that starts in 2020 at age
 * 7 ends in 2029 at age 16.
 */
const currentOf = ({ pillar, start_year, start_age, ten_god }: Step): CurrentDayun => ({
  pillar,
  start_year,
  end_year: start_year + 9,
  start_age,
  end_age: start_age + 9,
  ten_god,
});

/** The period that a day lies in; none without a gender, or before the first one. */
export function currentPeriod(chart: NatalChart, lang: Lang, today: Day) {
  const current = luckSteps(chart, lang, today).find((step) => step.is_current);
  return current ? currentOf(current) : null;
}

function luckRecord(chart: NatalChart, lang: Lang, today: Day): BaziChart["da_yun"] {
  const steps = luckSteps(chart, lang, today);
  // An empty list means that no periods could be laid out, and the note tells the page why. It
  // differs from having periods of which none is current yet.
  if (!steps.length) return { da_yun_note: "missing_gender", steps: [] };
  const current = steps.find((step) => step.is_current);
  // The list is cut down to what the overview of periods needs, and the theme goes with the
  // current one only. Before the first period the key current is left out, where currentPeriod and
  // dayunCurve give null.
  return {
    steps: steps.map(({ order, pillar, start_age, score, is_current }) => ({
      order,
      pillar,
      start_age,
      score,
      is_current,
    })),
    ...(current && {
      current: { ...currentOf(current), score: current.score, theme_label: current.theme_label },
    }),
  };
}

export function baziChart(person: Person | undefined, lang: Lang, today: Day): BaziChart {
  const chart = person?.chart;
  // A missing person and a person without a chart end up here alike, and the rest can rely on the
  // chart.
  if (!chart) return { has_birth: false };
  const dayStem = stemOf(chart.day);
  return {
    has_birth: true,
    day_master: { gan: stemName(dayStem), element: elementKey(stemElement(dayStem)) },
    four_pillars: pillarRecords(chart),
    strength: strengthTexts(chart, lang, chartSeed(chart)),
    pattern: {
      name: chart.pattern.name,
      basis: patternBasis(chart, lang, ageGroupOn(today, person)),
      ten_god_counts: chart.tenGods,
    },
    five_elements: elementRecord(chart, lang),
    da_yun: luckRecord(chart, lang, today),
  };
}

/** 甲木, 甲 (Jia Wood): the stem's character always comes first. */
export function dayMasterText(stem: number, lang: Lang) {
  const name = stemName(stem);
  const element = elementKey(stemElement(stem));
  return lang === "en"
    ? `${name} (${stemRomanTable[name]} ${elementEnNames[element]})`
    : name + elementCnNames[element];
}

export function dayunCurve(person: Person | undefined, lang: Lang, today: Day): DayunCurve {
  const chart = person?.chart;
  if (!chart) {
    const unknown = {
      tiao_hou: "",
      fu_yi: "",
      main_yong_shen: "",
      main_yong_shen_gan: "",
      main_yong_shen_cn: "",
    };
    // The shape is the same as for a charted person, with empty texts and lists, so a reader of
    // the record finds every field in both cases.
    return {
      has_birth: false,
      current_dayun: null,
      da_yun: [],
      five_elements: elementCounts([]),
      day_master: "",
      yong_shen: { ...unknown, xi: [] },
    };
  }
  const steps = luckSteps(chart, lang, today);
  const current = steps.find((step) => step.is_current);
  const { good, balance, climate } = chart.favor;
  // The first favorable element is the main one. If the list is empty, the balancing element takes
  // its place, so main is set either way.
  const [main = balance] = good;
  const character = (element: number) => elementCnNames[elementKey(element)];
  // The climate is compared with null because 0 is a valid element number and a plain truth test
  // would drop it. The main element's stem is the first of its two, so element 3 gives stem 6.
  return {
    has_birth: true,
    current_dayun: current ? currentOf(current) : null,
    da_yun: steps,
    five_elements: elementCounts(chart.counts),
    day_master: dayMasterText(stemOf(chart.day), lang),
    yong_shen: {
      tiao_hou: climate === null ? "" : character(climate),
      fu_yi: character(balance),
      main_yong_shen: character(main),
      main_yong_shen_gan: stemName(2 * main),
      main_yong_shen_cn: character(main),
      xi: good.map(character),
    },
  };
}
