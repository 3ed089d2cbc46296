/*
 * Turns a date and a person's chart into the short texts of a day: the fortune with its scores,
 * and the sign with keyword, title and interpretation. Both start from dayTheme, which gives the
 * day's pairs, its score and the marks that decide which list a text comes from. The text within a
 * list is mostly picked by inTurn, from a key that holds the person's id and a counter that grows
 * with the date. The full sign takes its keyword, title and notice from the same function that
 * serves the lists, so the two agree for one date and person.
 */
import type { NatalChart } from "#/backend/chart/natal";
import { elementKey, stemElement, stemOf, type TenGod, tenGod } from "#/backend/chart/pairs";
import { luckyThings } from "#/backend/chart/scores";
import { tieOf } from "#/backend/chart/ties";
import type { Day, Lang } from "#/contract/common";
import type { DailySignToday } from "#/contract/dailySign";
import type { DailyFortune } from "#/contract/fortune";
import { julianDay } from "#/lore/days";
import { choose, inLang, inTurn, joined, type Pair } from "./choose";
import { dayTexts } from "./dayTexts";
import { dayTheme, type Person, partsOf, turnsOn } from "./dayTheme";
import { tieTexts } from "./dayTies";
import { airs, dayTips, endings } from "./fateLines";
import { elementWord, pairWord, stemWord } from "./words";

/** One line for the day; guests all read the same one. */
function fateLine(date: Day, lang: Lang, person?: Person) {
  // The Julian day number runs on without a break over months and years, so counters divided from
  // it move in even steps.
  const number = julianDay(...partsOf(date));
  const { calendar, marks } = dayTheme(person?.chart, ...partsOf(date));
  const stem = stemOf(calendar.pairs.day);
  // Without a person the id is replaced by one fixed word, so the keys below depend on nothing
  // personal. The word added after it keeps the key for the air apart from the key for the ending.
  const who = `${person?.id ?? "guest"}`;
  // Each element rules two days in ten.
  const turn = 2 * Math.floor(number / 10) + (stem % 2);
  // The parity of the stem tells apart the two days that one element rules, and the doubled
  // quotient leaves room for both. Day numbers 2460000 to 2460009 have the quotient 246000, so
  // their turn is 492000 for an even stem and 492001 for an odd one; the next ten days go on with
  // 492002 and 492003.
  const air = inTurn(airs[elementKey(stemElement(stem))], `${who} air`, turn);
  const { blessing } = turnsOn(date, person?.chart);
  const ending = inTurn(endings[marks.blessing], `${who} ending`, blessing);
  return joined([inLang(air, lang), inLang(ending, lang)], lang);
}

/**
 * The description works out the day's theme again from the same date and chart, so it fits the
 * scores beside it. Without a person the theme is made from the date alone.
 */
export function dailyFortune(date: Day, lang: Lang, person?: Person): DailyFortune {
  const { calendar, score, worths, marks } = dayTheme(person?.chart, ...partsOf(date));
  return {
    description: fateLine(date, lang, person),
    overall_score: score,
    ...worths,
    ...luckyThings(marks.element, calendar.pairs.day),
  };
}

/** Two texts shown on the same day take different `turn`s, and so never say the same. */
export function tieText(chart: NatalChart, number: number, pair: number, id: number, turn = 0) {
  // Gives nothing when the day's pair has no tie to the chart, so callers must test the result.
  // Otherwise twelve day numbers in a row share a counter: 2460000 to 2460011 give 205000, and
  // 2460012 gives 205001. A caller's turn is added to that, so turn 1 today is the counter that
  // turn 0 reaches twelve days later.
  const tie = tieOf(chart, pair);
  return tie && inTurn(tieTexts[tie], `${id} ${tie}`, Math.floor(number / 12) + turn);
}

export type DailySignText = Pick<DailySignToday, "keyword" | "title" | "interpretation">;

/** What a ten god brings, in everyday words. */
const tenGodThemes: Record<TenGod, Pair> = {
  比肩: ["同伴", "company"],
  劫财: ["分享", "sharing"],
  食神: ["享受", "simple pleasure"],
  伤官: ["表达", "expression"],
  偏财: ["机会", "opportunity"],
  正财: ["踏实做事", "steady work"],
  偏官: ["挑战", "challenge"],
  正官: ["守信用", "good order"],
  偏印: ["独自琢磨", "reflection"],
  正印: ["被照顾", "care"],
};
/**
 * Each marker may stand only once in a template, because a replace with a plain string changes
 * just the first match. The English versions leave out {god}, and replacing it there does nothing.
 */
const openings: readonly Pair[] = [
  [
    "今天是{pair}日，对{own}的你来说是「{god}」，主题是{theme}。",
    "Today is {pair}: for a {own} person like you, a day of {theme}.",
  ],
  [
    "{pair}日遇上你的{own}，是「{god}」，和{theme}有关。",
    "{pair} meets your {own}, and {theme} sets the tone.",
  ],
  [
    "从你的{own}看，今天的{pair}是「{god}」，讲的是{theme}。",
    "Seen from your {own}, today's {pair} is about {theme}.",
  ],
];

/** What the sign of a day says in short, for every list that holds it. */
export function signWords(date: Day, lang: Lang, { id, chart }: Person) {
  // The person's own stem is taken from the theme and not from the chart, since a person may have
  // no chart.
  const { calendar, own, marks } = dayTheme(chart, ...partsOf(date));
  const god = tenGod(own, stemOf(calendar.pairs.day));
  // The same ten god returns every ten days.
  const turn = Math.floor(julianDay(...partsOf(date)) / 10);
  // The three lists share one turn but have their own keys. The god is part of the key too, and
  // because it comes back after ten days, the turn has then moved on by exactly one: day 2460007
  // has 246000, day 2460017 has 246001.
  const next = (list: readonly Pair[], part: string) =>
    inLang(inTurn(list, `${id} ${god} ${part}`, turn), lang);
  const { keywords, titles, notices } = dayTexts[god];
  return {
    keyword: next(keywords, "keyword"),
    title: next(titles, "title"),
    notice: next(notices, "notice"),
    element: elementWord(marks.element, lang),
  };
}

/** Keyword, title and text of the day a person checks in on. */
export function dailySign(date: Day, lang: Lang, person: Person): DailySignText {
  const { id, chart } = person;
  const { calendar, own, marks } = dayTheme(chart, ...partsOf(date));
  const pair = calendar.pairs.day;
  const god = tenGod(own, stemOf(pair));
  // Stays empty without a chart, and also when the chart has no tie to this day.
  const tie = chart && tieText(chart, julianDay(...partsOf(date)), pair, id);
  const { keyword, title, notice, element } = signWords(date, lang, person);
  // This choice is keyed by the date itself and has no counter. The language is settled before the
  // markers are filled, so that sentence and inserted words match.
  const opening = inLang(choose(openings, `${id} ${date}`), lang)
    .replace("{pair}", pairWord(pair, lang))
    .replace("{own}", stemWord(own, lang))
    .replace("{god}", god)
    .replace("{theme}", inLang(tenGodThemes[god], lang));
  // The tip comes from the list of the same element that signWords puts into words, so the closing
  // sentence names the element its tip belongs to.
  const tip = inLang(
    inTurn(dayTips[elementKey(marks.element)], `${id} tip`, turnsOn(date, chart).element),
    lang,
  );
  // The order is the reading order. The opening speaks of the person's own stem, so it is left out
  // without a chart; the notice and the tip are there for everybody.
  const sentences = [
    chart && opening,
    notice,
    tie && inLang(tie, lang),
    lang === "en" ? `For a touch of ${element}, ${tip}.` : `想添一点${element}：${tip}。`,
  ];
  return { keyword, title, interpretation: { text: joined(sentences, lang) } };
}
