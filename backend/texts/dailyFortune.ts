import { dayPair } from "#/backend/chart/birth";
import { calendarDay } from "#/backend/chart/calendar";
import type { NatalChart } from "#/backend/chart/natal";
import { elementKey, stemElement, stemOf, type TenGod, tenGod } from "#/backend/chart/pairs";
import { dayScore, dimensions, elementOfDay, luckyThings } from "#/backend/chart/scores";
import { tieOf } from "#/backend/chart/ties";
import type { Day, Lang } from "#/contract/common";
import type { BlessingLevel, DailySignToday } from "#/contract/dailySign";
import type { DailyFortune } from "#/contract/fortune";
import { blessingLevels } from "#/contract/rewards";
import { julianDay } from "#/lore/days";
import { choose, inLang, inTurn, joined, type Pair } from "./choose";
import { dayTexts } from "./dayTexts";
import { tieTexts } from "./dayTies";
import { airs, dayTips, endings } from "./fateLines";
import { pairWord, stemWord } from "./words";

/** Whose day it is. Without a chart the calendar alone speaks; the id keeps two such people apart. */
export type Person = { id: number; chart?: NatalChart };

export const partsOf = (date: Day) =>
  date.split("-").map(Number) as [year: number, month: number, day: number];

export const blessingOf = (score: number): BlessingLevel => {
  if (score >= blessingLevels.superior_plus) return "superior_plus";
  if (score >= blessingLevels.superior) return "superior";
  return score >= blessingLevels.middle ? "middle" : "inferior";
};

/** Without a chart a day is seen from the stem of its month. */
export const viewpoint = (date: Day, chart?: NatalChart) =>
  stemOf(chart?.day ?? calendarDay(...partsOf(date)).pairs.month);

/** One step a day, and one more when the same stem returns, so that it doesn't meet the same text again. */
export const stepOf = (dayNumber: number) => dayNumber + Math.floor((dayNumber - 1) / 10);

/** One line for the day; guests all read the same one. */
export function fateLine(date: Day, lang: Lang, person?: Person) {
  const [year, month, day] = partsOf(date);
  const number = julianDay(year, month, day);
  const stem = stemOf(dayPair(year, month, day));
  const who = `${person?.id ?? "guest"}`;
  const element = elementKey(stemElement(stem));
  // Each element rules two days in ten.
  const air = inTurn(airs[element], `${who} air`, 2 * Math.floor(number / 10) + (stem % 2));
  const level = blessingOf(dayScore(person?.chart, year, month, day));
  const ending = inTurn(endings[level], `${who} ending`, stepOf(number));
  return joined([inLang(air, lang), inLang(ending, lang)], lang);
}

export function dailyFortune(date: Day, lang: Lang, person?: Person): DailyFortune {
  const [year, month, day] = partsOf(date);
  const chart = person?.chart;
  const pair = dayPair(year, month, day);
  const score = dayScore(chart, year, month, day);
  return {
    description: fateLine(date, lang, person),
    overall_score: score,
    ...dimensions(score, viewpoint(date, chart), pair),
    ...luckyThings(elementOfDay(chart, pair), pair),
  };
}

/** Two texts shown on the same day take different `turn`s, and so never say the same. */
export function tieText(chart: NatalChart, number: number, pair: number, id: number, turn = 0) {
  const tie = tieOf(chart, pair);
  return tie && inTurn(tieTexts[tie], `${id} ${tie}`, Math.floor(number / 12) + turn);
}

export type DailySignText = Pick<DailySignToday, "keyword" | "title" | "interpretation">;

/** What a ten god brings, for readers who would take its English name at its word. */
const tenGodThemes: Record<TenGod, string> = {
  比肩: "company",
  劫财: "sharing",
  食神: "simple pleasure",
  伤官: "expression",
  偏财: "opportunity",
  正财: "steady work",
  偏官: "challenge",
  正官: "good order",
  偏印: "reflection",
  正印: "care",
};
const openings: readonly Pair[] = [
  ["今天是{pair}日，对{own}的你是「{god}」。", "Today is {pair}: for your {own}, a day of {theme}."],
  ["{pair}日遇上{own}，走的是「{god}」这一路。", "{pair} meets your {own}, and {theme} sets the tone."],
  ["以{own}看今天的{pair}，主题是「{god}」。", "Seen from {own}, today's {pair} speaks of {theme}."],
];

/** Keyword, title and text of the day a person checks in on. */
export function dailySign(date: Day, lang: Lang, { id, chart }: Person): DailySignText {
  const [year, month, day] = partsOf(date);
  const pair = dayPair(year, month, day);
  const number = julianDay(year, month, day);
  const own = viewpoint(date, chart);
  const god = tenGod(own, stemOf(pair));
  const tie = chart && tieText(chart, number, pair, id);

  const texts = dayTexts[god];
  // The same ten god returns every ten days.
  const next = (list: readonly Pair[], part: string) =>
    inLang(inTurn(list, `${id} ${god} ${part}`, Math.floor(number / 10)), lang);
  const opening = inLang(choose(openings, `${id} ${date}`), lang)
    .replace("{pair}", pairWord(pair, lang))
    .replace("{own}", stemWord(own, lang))
    .replace("{god}", god)
    .replace("{theme}", tenGodThemes[god]);
  const tips = dayTips[elementKey(elementOfDay(chart, pair))];
  const sentences = [
    chart && opening,
    next(texts.notices, "notice"),
    tie && inLang(tie, lang),
    inLang(inTurn(tips, `${id} tip`, stepOf(number)), lang),
  ];
  return {
    keyword: next(texts.keywords, "keyword"),
    title: next(texts.titles, "title"),
    interpretation: { text: joined(sentences, lang) },
  };
}
