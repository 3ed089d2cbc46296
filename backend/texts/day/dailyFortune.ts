/*
 * Produces the day's fortune and sign by letting dayThought choose the words and dayTheme the
 * numbers and the element. The functions here only pick fields and put them in the reader's
 * language. Keyword and title come from the same call in the list and in the full sign, so both
 * show the same ones for a date and person.
 */
import { luckyThings } from "#/backend/chart/scores";
import { partsOf } from "#/backend/days";
import { inLang } from "#/backend/texts/choose";
import { elementWord } from "#/backend/texts/words";
import type { Day, Lang } from "#/contract/common";
import type { DailySignToday } from "#/contract/dailySign";
import type { DailyFortune } from "#/contract/fortune";
import { dayTheme, type Person } from "./dayTheme";
import { dayThought } from "./thought";

export function dailyFortune(date: Day, lang: Lang, person?: Person): DailyFortune {
  const { calendar, score, worths, element } = dayTheme(person?.chart, ...partsOf(date));
  // The later spreads win if a key ever occurs twice, so the order of these lines matters.
  return {
    description: inLang(dayThought(date, person).line, lang),
    overall_score: score,
    ...worths,
    ...luckyThings(element, calendar.pairs.day),
  };
}

/** What the sign of a day says in short, for every list that holds it. */
export function signWords(date: Day, lang: Lang, person: Person) {
  const { keyword, title } = dayThought(date, person);
  // The element comes from the theme, as it does for the lucky things in the fortune.
  const { element } = dayTheme(person.chart, ...partsOf(date));
  return { keyword: inLang(keyword, lang), title: inLang(title, lang), element: elementWord(element, lang) };
}

type DailySignText = Pick<DailySignToday, "keyword" | "title" | "interpretation">;

/** Keyword, title and text of the day a person checks in on. */
export function dailySign(date: Day, lang: Lang, person: Person): DailySignText {
  // The interpretation is the deed alone, one text that needs no joining.
  const { keyword, title, deed } = dayThought(date, person);
  return {
    keyword: inLang(keyword, lang),
    title: inLang(title, lang),
    interpretation: { text: inLang(deed, lang) },
  };
}
