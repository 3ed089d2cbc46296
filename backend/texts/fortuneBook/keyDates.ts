/*
 * Turns a year's key days into dated entries with a title and text in the asked language.
 * keyDatesOf splits the days by isGood, finds a text for each, and returns them in the order
 * keyDays gave. For a child or teen, good days take texts by position; for other readers,
 * goodTexts takes the first candidate from textsFor that no earlier pick has used.
 */
import { branchOf, groupOf, stemOf, tenGod } from "#/backend/chart/pairs";
import { starsAt } from "#/backend/chart/stars";
import { tieOf } from "#/backend/chart/ties";
import { type KeyDay, keyDays } from "#/backend/chart/year";
import { inLang } from "#/backend/texts/choose";
import type { Lang } from "#/contract/common";
import type { FortuneBook } from "#/contract/fateBook";
import type { BookYear } from "./bookYear";
import type { DayTexts, GoodOfficer, GoodTie } from "./keys";
import {
  breakDays,
  daysOfGroups,
  daysOfOfficers,
  daysOfStars,
  daysOfTheYoung,
  daysOfTies,
  otherDays,
} from "./tables/days";

/** All that is true of a good day, the most telling first. */
function textsFor({ chart }: BookYear, { calendar }: KeyDay): (DayTexts | undefined)[] {
  const { day } = calendar.pairs;
  const here: readonly string[] = starsAt(chart.pillars, branchOf(day));
  // Taken out so that it can stand ahead of the ties, while the other stars come after them.
  const { tian_yi: noble, ...others } = daysOfStars;
  return [
    here.includes("tian_yi") ? noble : undefined,
    daysOfTies[tieOf(chart, day) as GoodTie],
    ...Object.entries(others).flatMap(([star, texts]) => (here.includes(star) ? [texts] : [])),
    daysOfOfficers[calendar.officer as GoodOfficer],
    daysOfGroups[groupOf(tenGod(stemOf(chart.day), stemOf(day)))],
    ...otherDays,
  ];
}

/** No two days of a year say the same; those of the better months choose first. */
function goodTexts(book: BookYear, days: KeyDay[]): Map<KeyDay, DayTexts> {
  const told = new Map<KeyDay, DayTexts>();
  // Compares by reference, so equal wording in two separate objects counts as new.
  const isNew = (texts?: DayTexts) => texts && ![...told.values()].includes(texts);
  // Sorts a copy, since keyDatesOf still needs the original order. Scores 3, 5, 5 are served
  // second, third, first.
  for (const day of [...days].sort((one, other) => other.month.score - one.month.score))
    told.set(day, textsFor(book, day).find(isNew) ?? (otherDays[0] as DayTexts));
  return told;
}

export function keyDatesOf(book: BookYear, lang: Lang): FortuneBook["key_dates"] {
  const { chart, months, reader } = book;
  const days = keyDays(chart, months);
  const good = days.filter(({ isGood }) => isGood);
  const hard = days.filter(({ isGood }) => !isGood);
  const young = reader === "child" || reader === "teen" ? daysOfTheYoung[reader] : undefined;
  const chosen = young ? new Map(good.map((day, at) => [day, young.good[at]])) : goodTexts(book, good);
  return days.map((day) => {
    // Counts among hard days only: in good, hard, good, hard, the last takes index 1. The list
    // must cover every hard day, or the destructuring below throws.
    const texts = day.isGood ? chosen.get(day) : (young?.hard ?? breakDays)[hard.indexOf(day)];
    const { title, text } = texts as DayTexts;
    return {
      date: day.date,
      type: day.isGood ? "opportunity" : "challenge",
      title: inLang(title, lang),
      desc: inLang(text, lang),
    };
  });
}
