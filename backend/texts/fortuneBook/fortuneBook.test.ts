/*
 * Builds fortune books for a batch of sample readers in Chinese and English and checks the
 * finished wording. For each reader, one set of year facts, the book and the yearly detail are
 * made for the same year, then the visible strings are flattened into a single list that the main
 * test searches. Two smaller tests pin the seasons of a southern birthplace and limit how many
 * passages come back the following year.
 */
import { expect, test } from "vitest";
import { chartBirth, needsBirth } from "#/backend/accounts/births";
import { daysBetween } from "#/backend/chart/year";
import { addDays } from "#/backend/days";
import { sentencesIn, someReaders, whoIs } from "#/backend/reports/testing";
import { contradicts } from "#/backend/texts/advice";
import { inLang } from "#/backend/texts/choose";
import type { Passage } from "#/backend/texts/passage";
import { monthNames } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import { atSchoolUntil } from "#/contract/user";
import { bookYear } from "./bookYear";
import { chapterNames, dayName } from "./calendarWords";
import { fortuneBookText } from "./fortuneBook";
import { sides } from "./keys";
import { counselPassages } from "./monthCounsel";
import { sidePassages } from "./monthSides";
import { yearlyDetail } from "./yearlyDetail";

/**
 * Changes from run to run, so the test title prints it; to repeat a failing run, put that number
 * here.
 */
const seed = Date.now() % 100_000;

const books = (lang: Lang) =>
  someReaders({ kind: "fortune", year: 2026, lang, tier: "" }, seed).map((reader, i) => {
    // Spreads the readers over 2026 to 2029: the reader at index 5 gets 2026 + 1 = 2027.
    const subject = { ...reader, year: 2026 + (i % 4) };
    const facts = bookYear(chartBirth(reader.birth) ?? needsBirth(), subject.year);
    return {
      who: `${whoIs(reader)} ${subject.year}`,
      facts,
      book: fortuneBookText(subject),
      detail: yearlyDetail(facts, lang),
    };
  });

/** What the reader sees; names, pairs and keys of a record are in Chinese everywhere. */
function textsIn({ book, detail }: ReturnType<typeof books>[number]) {
  const { yearly_theme, summary, yearly_overview: overview, monthly_data, key_dates, classics } = book;
  // A missing vernacular becomes an empty string, which the check for broken lines then reports.
  // The relation to the current dayun is read only when there is one.
  return [
    detail.keyword,
    yearly_theme,
    detail.description,
    summary,
    overview.advice,
    ...monthly_data.flatMap((month) => [month.theme, ...sides.map((side) => month[side]), month.advice]),
    ...detail.seasons.map(({ desc }) => desc),
    detail.benefactor_direction.desc,
    ...detail.taboos,
    ...key_dates.flatMap(({ title, desc }) => [title, desc]),
    ...classics.map(({ vernacular = "" }) => vernacular),
    ...(overview.dayun_liunian.current_dayun ? [overview.dayun_liunian.liunian_dayun_relation] : []),
  ];
}

/**
 * The English words need \b, or "updating" would count as "dating"; Chinese has no spaces between
 * words, so plain substrings have to do.
 */
const ofGrownUps = {
  zh: /上司|老板|同事|工资|升职|面试|合同|贷款|借钱|担保|恋爱|约会|对象|伴侣|结婚/,
  en: /\b(jobs?|boss|colleagues?|salary|a raise|interview|contracts?|loans?|dating|married|girlfriend|boyfriend)\b/i,
};
const dates = new RegExp(`\\d+月\\d+日|(?:${monthNames.join("|")}) \\d+`, "g");

test.each(["zh", "en"] as const)(`books of many years in %s (seed ${seed})`, (lang) => {
  for (const each of books(lang)) {
    const { who, facts, book } = each;
    const { year, months, opportunities, challenges, best, age } = facts;
    const texts = textsIn(each);
    const text = texts.join("\n");

    // Chinese text may hold two Latin letters in a row, so "OK" passes and "the" doesn't.
    const foreign = lang === "en" ? /\p{Script=Han}/u : /[a-z]{3}/i;
    // Braces catch placeholders left unfilled, such as {when}.
    const broken = texts.filter(
      (line) => !line || /[{}[\]]|undefined|null|NaN| {2}|[，。：；]{2}/.test(line) || foreign.test(line),
    );
    expect(broken, who).toEqual([]);
    // A sentence may occur once in the whole book, not just once a chapter: indexOf finds the
    // first copy, so a, b, a reports the second a.
    const sentences = sentencesIn(texts);
    expect(
      sentences.filter((sentence, at) => sentences.indexOf(sentence) !== at),
      who,
    ).toEqual([]);

    // Nothing but this year, and the next one, in which the last chapter lies.
    const years = text.match(/\d{4}/g) ?? [];
    expect(
      years.filter((named) => ![year, year + 1].includes(Number(named))),
      who,
    ).toEqual([]);
    // Without opportunity months, the summary has to name the best month instead.
    for (const chapters of [opportunities.length ? opportunities : [best.chapter], challenges])
      expect(book.summary, who).toContain(inLang(chapterNames(facts, chapters), lang));
    for (const chapter of book.monthly_data) {
      const named = Object.values(chapter).join("\n").match(dates) ?? [];
      const own = daysBetween(chapter.start_date, addDays(chapter.end_date, 1));
      const known = own.map(({ date }) => inLang(dayName(date), lang));
      expect(
        named.filter((date) => !known.includes(date)),
        who,
      ).toEqual([]);
    }

    // A passage without advice counts as an empty list. The passages are picked again from the
    // facts, not read from the book.
    const marksOf = (passages: Passage[]) => passages.map(({ advice = [] }) => advice);
    for (const month of months) {
      const marks = marksOf([
        ...sides.flatMap((side) => sidePassages(facts, month, side)),
        ...counselPassages(facts, month),
      ]);
      // Compares each passage with the later ones only, so three passages give the pairs 0-1, 0-2
      // and 1-2.
      const quarrel = marks.some((one, at) => marks.slice(at + 1).some((other) => contradicts(one, other)));
      expect(quarrel, `${who}: chapter ${month.chapter}`).toBe(false);
    }
    if (age < atSchoolUntil) expect(text.match(ofGrownUps[lang])?.[0], who).toBeUndefined();
  }
});

test("July is cold in Sydney", () => {
  const [reader] = someReaders({ kind: "fortune", year: 2026, lang: "en", tier: "" }, 1, 1);
  if (!reader) throw new Error("No reader");
  const birth = { ...reader.birth, year: 1980, latitude: -33.9 };
  // Chapters start in early February, so index 5 is the one that begins in July.
  const july = fortuneBookText({ ...reader, birth }).monthly_data[5];
  expect(july?.health).toContain("the coldest weeks");
  const { seasons } = yearlyDetail(bookYear(chartBirth(birth) ?? needsBirth(), 2026), "en");
  expect(seasons.map(({ season }) => season)).toEqual(["autumn", "winter", "spring", "summer"]);
});

test("next year's months are told anew", () => {
  for (const born of [2019, 2014, 1994, 1950]) {
    const told = [2026, 2027].map((year) => {
      const book = bookYear({ year: born, month: 7, day: 18, hour: 9, gender: "female" }, year);
      return book.months.flatMap((month) => sides.flatMap((side) => sidePassages(book, month, side)));
    });
    // includes compares objects by identity, so a passage counts as repeated only if both years
    // return the same object; copies would slip through.
    const again = told[1]?.filter((passage) => told[0]?.includes(passage)) ?? [];
    expect(again.length, `born in ${born}`).toBeLessThan(16);
  }
});
