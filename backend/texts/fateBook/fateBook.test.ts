/*
 * Builds finished fate books for generated readers in Chinese and English and checks the words a
 * reader would see, then checks the career tables of grown.ts directly. The first test gathers the
 * summary and the text, marks and note of each card into one list; titles and icons stay out of
 * it. The later checks use either that list or the single string joined from it, and pass who
 * along, so that a failure tells which reader it was. The second test builds no book, because it
 * must cover pairings that a random draw could miss.
 */
import { expect, test } from "vitest";
import { sentencesIn, someReaders, whoIs } from "#/backend/reports/testing";
import { contradicts } from "#/backend/texts/advice";
import { bookReaderAt } from "#/backend/texts/readers";
import { fateBookText } from "./fateBook";
import { grownCards, workPeriods } from "./grown";

/**
 * Somewhere from 0 to 99999 and different from run to run, so that other readers get their turn.
 * The seed stands in the test's title: to repeat a failed run, put that number here.
 */
const seed = Date.now() % 100_000;
/**
 * Words that belong to grown working life. The English ones need word boundaries, so that a longer
 * word with “job” or “loan” inside it doesn't count; Chinese has no spaces, so there a plain
 * substring has to do. Neither pattern has the g flag, so each match starts from the beginning of
 * the text.
 */
const ofWork = {
  zh: /工作|上司|老板|工资|面试|合同|贷款|顾客|恋爱|对象|结婚/,
  en: /\b(jobs?|boss|salary|raise|interview|contract|loan|customers?|payday|dating|married)\b/i,
};

test.each(["zh", "en"] as const)(`a hundred fate books in %s (seed ${seed})`, (lang) => {
  for (const reader of someReaders({ kind: "fate", year: 0, lang, tier: "" }, seed)) {
    const { birth, chart } = reader;
    const who = whoIs(reader);
    const { summary, report_data } = fateBookText(reader, lang);
    const cards = report_data.cards.map(({ summary, highlights, insight }) => [summary, highlights, insight]);
    const texts = [summary, ...cards.flat(2)];
    const text = texts.join("\n");

    // An empty field fails at texts.every. A brace means that a placeholder such as {to} was never
    // filled, “undefined” that a failed lookup was glued into a string, and NaN that a year was
    // reckoned from something that isn't a number.
    expect(texts.every(Boolean) && !/[{}]|undefined|NaN/.test(text), who).toBe(true);
    // The tables are written apart from each other but read together, so a sentence may stand only
    // once in the whole book, summary included. With a, b, a the third has index 2 while indexOf
    // gives 0, so “a” is listed. Comparing the list with an empty one makes the failure show the
    // repeated sentence itself.
    const sentences = sentencesIn(texts);
    expect(
      sentences.filter((sentence, at) => sentences.indexOf(sentence) !== at),
      who,
    ).toEqual([]);

    // The years a book may name: the first year of a luck period, or the year before it, which is
    // the last of the period that came earlier. For a period that starts in 2031, these are 2030
    // and 2031, just what workCard fills in as {to} and {next} when the current period began in
    // 2021. Any other four digits in the text fail, so the tables can't hold a fixed year.
    const bounds = chart.luck.flatMap(({ startYear }) => [startYear - 1, startYear]);
    expect(
      (text.match(/\d{4}/g) ?? []).filter((year) => !bounds.includes(Number(year))),
      who,
    ).toEqual([]);
    // Holds both ways: the phrase must be there when the hour is known and must be missing when it
    // isn't. It comes from the withHour opening, so no card may use these words, or a book without
    // an hour would fail.
    expect(/那一刻|the moment you were born/.test(text), who).toBe(birth.hour !== null);
    // Covers children, teenagers and the old alike. The age is reckoned as in fateBookText, with
    // 2026 standing where that takes facts.road.year; the two have to agree, or a reader close to
    // an age limit is held to the wrong rule.
    if (bookReaderAt(2026 - (birth.year ?? 0)) !== "grown") expect(text, who).not.toMatch(ofWork[lang]);
  }
});

// workCard puts the line for the current period into the text of the same card that carries the
// note, so one reader gets both pieces of advice at once. All 50 pairings are tried, ten kinds of
// work by five groups. The two skipped places in each pattern are the Chinese and English wording;
// what follows them are the plain words, such as “wait” or “finish”, that contradicts compares.
// The next lines are left out, since they carry no such words.
test("no kind of work is told one thing by its note and the opposite by the years", () => {
  const quarrels = Object.entries(grownCards.career_runway).flatMap(
    ([
      god,
      {
        note: [, , ...own],
      },
    ]) =>
      Object.entries(workPeriods)
        .filter(
          ([
            ,
            {
              now: [, , ...ofYears],
            },
          ]) => contradicts(own, ofYears),
        )
        .map(([group]) => `${god} ${group}`),
  );
  // Each entry names the two table keys that clash, such as “食神 wealth”, so a failure says which
  // note or which period line to reword.
  expect(quarrels).toEqual([]);
});
