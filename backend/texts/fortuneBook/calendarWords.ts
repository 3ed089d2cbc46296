/*
 * Writes chapters and dates of the book as Chinese and English pairs, so that callers can pick the
 * language later.
 */
import { gregorianMonth } from "#/backend/chart/year";
import { readDay } from "#/backend/days";
import { inBoth, type Pair, seriesOf } from "#/backend/texts/choose";
import { monthNames, monthWord } from "#/backend/texts/words";
import type { Day } from "#/contract/common";
import type { BookYear } from "./bookYear";

/** 四月, April. The last chapter begins in the year after: 来年一月, January 2028. */
export function chapterName({ year }: Pick<BookYear, "year">, chapter: number): Pair {
  // Chapters count from 1, and only the twelfth falls in the next Gregorian year.
  const [zh, en] = inBoth((lang) => monthWord(gregorianMonth(chapter), lang));
  return chapter < 12 ? [zh, en] : [`来年${zh}`, `${en} ${year + 1}`];
}

export const chapterNames = (book: Pick<BookYear, "year">, chapters: readonly number[]) =>
  seriesOf(chapters.map((chapter) => chapterName(book, chapter)));

/** 8月7日, August 7. */
export function dayName(date: Day): Pair {
  // A date that can't be read becomes January 1 instead of failing.
  const { month = 1, day = 1 } = readDay(date) ?? {};
  // Months count from 1 and the array from 0, so 8 takes index 7, August.
  return [`${month}月${day}日`, `${monthNames[month - 1]} ${day}`];
}
