/*
 * Puts together one reader's book for a year, with its prose in the language asked for. The birth
 * becomes a chart, the chart and year become one BookYear, and that same object goes to the
 * builder of each section, so they all rest on the same facts. Quotations and star days are
 * assembled here; the other sections come from their own modules.
 */
import { chartBirth, needsBirth } from "#/backend/accounts/births";
import { pairName, stemName, stemOf } from "#/backend/chart/pairs";
import { daysBetween, starDays, type YearDay } from "#/backend/chart/year";
import type { Subject } from "#/backend/reports/desk";
import { inLang, inOne, type Pair } from "#/backend/texts/choose";
import { withWords } from "#/backend/texts/passage";
import type { Lang } from "#/contract/common";
import type { DayMark, FortuneBook } from "#/contract/fateBook";
import type { Stem } from "#/lore/ganzhi";
import { type BookYear, bookYear } from "./bookYear";
import { chapterName } from "./calendarWords";
import { keyDatesOf } from "./keyDates";
import { luckOfYear } from "./luckOfYear";
import { monthChapter } from "./monthChapter";
import {
  lastWords,
  monthQuotations,
  type Quotation,
  stemQuotations,
  yearQuotations,
} from "./tables/classics";
import { counselOf, summaryOf, textsOf } from "./yearTexts";

/**
 * The five fields left out are for the caller to add.
 */
export type FortuneBookText = Omit<
  FortuneBook,
  "created_at" | "stale" | "lang_mismatch" | "bazi_snapshot" | "same_born_celebs"
>;

/** On the reader, on the year, and last on its best month, with which the book ends. */
function classics(book: BookYear, lang: Lang): FortuneBook["classics"] {
  // With five quotations in a list, 2026 takes index 1 and 2027 index 2. An empty list would make
  // the index NaN and quote would throw on undefined, so each list needs an entry.
  const { chart, year, god, ease, best } = book;
  // Another one every year.
  const next = (list: readonly Quotation[]) => list[year % list.length] as Quotation;
  // The original stays as it is in both languages; only the meaning, with any last word joined to
  // it, is translated.
  const quote = ({ book, section, original, meaning }: Quotation, ...lastWord: Pair[]) => ({
    book: inLang(book, lang),
    source_section: inLang(section, lang),
    original,
    vernacular: inLang(inOne(meaning, ...lastWord), lang),
  });
  // Chapters count from 1 and the lists from 0, hence best.chapter - 1.
  return [
    quote(next(stemQuotations[stemName(stemOf(chart.day)) as Stem])),
    quote(yearQuotations[god][ease]),
    quote(
      next(monthQuotations[best.chapter - 1] ?? []),
      withWords(lastWords, { good: chapterName(book, best.chapter) }),
    ),
  ];
}

const marks = (days: YearDay[]): DayMark[] =>
  days.map(({ date, calendar }) => ({ date, ganzhi: pairName(calendar.pairs.day) }));

/** The whole book of a year, which begins with 立春. */
export function fortuneBookText({ birth, year, lang }: Subject): FortuneBookText {
  const book = bookYear(chartBirth(birth) ?? needsBirth(), year);
  const { chart, months, pair, opportunities, challenges } = book;
  // Runs from the first chapter's start to the twelfth's end, so it reaches into the next calendar
  // year; all three star lists share it.
  const days = daysBetween(months[0]?.first ?? "", months[11]?.last ?? "");
  return {
    year_ganzhi: pairName(pair),
    yearly_theme: inLang(textsOf(book).theme, lang),
    summary: inLang(summaryOf(book), lang),
    yearly_overview: {
      opportunity_months: opportunities,
      challenge_months: challenges,
      advice: inLang(counselOf(book), lang),
      dayun_liunian: luckOfYear(book, lang),
      lunar_calendar: {
        taohua_days: marks(starDays(chart, days, "tao_hua")),
        tianyi_days: marks(starDays(chart, days, "tian_yi")),
        yima_days: marks(starDays(chart, days, "yi_ma")),
      },
    },
    monthly_data: months.map((month) => monthChapter(book, month, lang)),
    key_dates: keyDatesOf(book, lang),
    classics: classics(book, lang),
  };
}
