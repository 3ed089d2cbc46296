/*
 * Writes the parts of the yearly overview that look beyond a single month: the last year of the
 * same animal, the shape of the two halves, and the luck period the year falls in. Each text
 * function takes a YearPage, sorts the year into a named case by simple arithmetic, and lets the
 * page's pen choose and fill a line from the tables.
 */
import { periodIn } from "#/backend/chart/luck";
import type { NatalChart } from "#/backend/chart/natal";
import { branchOf, mod, pairName, stemElement, stemOf, tenGod } from "#/backend/chart/pairs";
import { yearPair } from "#/backend/chart/sky";
import { byScore, gregorianMonth, turningMonths, type YearMonth } from "#/backend/chart/year";
import { currentPeriod } from "#/backend/texts/baziChart";
import { joined, listed } from "#/backend/texts/choose";
import type { Pen } from "#/backend/texts/pen";
import { capital, monthWord, numberWord, tenGodWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import type { FortuneBook } from "#/contract/fateBook";
import { animalOfYear } from "#/lore/animals";
import { ganzhiAxis } from "#/lore/romanize";
import { luckMeetings, luckPlaces, memories, shapes } from "./yearLines";

/** One reader's year, and who writes about it in which language. */
export type YearPage = { chart: NatalChart; year: number; months: YearMonth[]; pen: Pen };

/** {year} and {Year}: 丁未, the Year of the Goat. */
export function yearWords(year: number, lang: Lang) {
  const word = lang === "en" ? `the Year of the ${animalOfYear(year).en}` : pairName(yearPair(year));
  return { year: word, Year: capital(word) };
}

/** 四月, April; the last one is 来年一月, January. */
export function chapterMonth(chapter: number, lang: Lang) {
  const name = monthWord(gregorianMonth(chapter), lang);
  return chapter === 12 && lang === "zh" ? `来年${name}` : name;
}

/** When the year's animal came last, and how old the reader turned then. */
export function memoryText({ chart, year, pen }: YearPage, birthYear: number) {
  const then = year - 12;
  const age = then - birthYear;
  const isOwnAnimal = branchOf(chart.pillars.year) === branchOf(yearPair(year));
  // For 2027 the year looked back to is 2015: a birth in 1990 gives age 25 and "grown", one in
  // 2010 gives 5 and "small". At age 0 the year pillar must show the same animal to count as
  // "born"; otherwise, as with negative ages, it is "before".
  const stage = age >= 7 ? "grown" : age >= 1 ? "small" : age === 0 && isOwnAnimal ? "born" : "before";
  const { cn, en } = animalOfYear(year);
  return pen.say(memories[stage], "memory", { then, age, animal: pen.lang === "en" ? en : cn });
}

/** Which half goes easier, and which months to know. */
export function shapeText({ months, pen }: YearPage) {
  const sum = (list: YearMonth[]) => list.reduce((all, { score }) => all + score, 0);
  // The difference between the average scores of the two halves, which relies on twelve months in
  // order. Sums of 360 and then 390 give 5, so the year is rising; a gain of exactly 4 also
  // counts.
  const gain = (sum(months.slice(6)) - sum(months.slice(0, 6))) / 6;
  const { opportunities, challenges } = turningMonths(months);
  // Best first, so that a year without opportunities or challenges can still name its highest or
  // lowest month.
  const order = byScore(months).map(({ chapter }) => chapter);
  const names = (chapters: number[]) =>
    listed(
      chapters.map((chapter) => chapterMonth(chapter, pen.lang)),
      pen.lang,
    );
  return pen.say(shapes[gain >= 4 ? "rising" : gain <= -4 ? "falling" : "even"], "shape", {
    high: names(opportunities.length ? opportunities : order.slice(0, 1)),
    low: names(challenges.length ? challenges : order.slice(-1)),
  });
}

type LuckOfYear = FortuneBook["yearly_overview"]["dayun_liunian"];

export function luckOfYear({ chart, year, pen }: YearPage): LuckOfYear {
  const { lang } = pen;
  const period = periodIn(chart.luck, year);
  const record = currentPeriod(chart, lang, `${year}-07-01`);
  if (!period || !record) return { current_dayun: null, liunian_dayun_relation: "" };
  const elementOf = (pair: number) => stemElement(stemOf(pair));
  // Steps from the period's element to the year's, kept within 0 to 4: year element 1 and period
  // element 4 give -3, which becomes 2.
  const way = mod(elementOf(yearPair(year)) - elementOf(period.pair), 5);
  // Counted from 1: a period that starts in 2020 has 2027 as its eighth year, still "midway", and
  // 2028 as its ninth, "late".
  const nth = year - period.startYear + 1;
  const place = nth <= 2 ? "early" : nth <= 8 ? "midway" : "late";
  const words = {
    ...yearWords(year, lang),
    luck: ganzhiAxis(pairName(period.pair), lang),
    nth: numberWord(nth, lang),
  };
  // ten_god follows the spread, so it replaces any value the record brings along.
  return {
    current_dayun: { ...record, ten_god: tenGodWord(tenGod(stemOf(chart.day), stemOf(period.pair)), lang) },
    liunian_dayun_relation: joined(
      [pen.say(luckMeetings[way] ?? [], "luck", words), pen.say(luckPlaces[place], "luck place", words)],
      lang,
    ),
  };
}
