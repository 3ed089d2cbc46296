/*
 * Reads whole editions for a sample of readers in both languages and looks for sentences that
 * break a rule. Each rule returns its faults as strings, and a test passes when the list for all
 * the books is empty. The books are composed once, when the module loads, and the tests share
 * them.
 */
import { expect, test } from "vitest";
import type { Subject } from "#/backend/reports/desk";
import { someReaders, whoIs } from "#/backend/reports/testing";
import { contradicts } from "#/backend/texts/advice";
import { inLang } from "#/backend/texts/choose";
import { chapterAnswer } from "./answers";
import { chaptersFor, type EditionText, editionStages } from "./edition";
import { type ChapterQuestion, chapterQuestions } from "./questions";
import { readerOf } from "./reader";

/**
 * Taken from the clock, so the seed differs between runs, and a fault found with one may not show
 * up with the next.
 */
const seed = Date.now() % 100_000;

/** The lines that the reader sees, without the names of the chapters. */
function read(subject: Subject) {
  // The last stage has all the chapters of the full tier written out.
  const { summary, chapters, practice_overview } = editionStages(subject).at(-1) as EditionText;
  // The summary has to stay first, because the test of seasons takes the first line as the
  // preface. A missing summary or detail becomes an empty line, which the first test reports as a
  // hole.
  return [
    summary,
    ...chapters.flatMap(({ summary = "", detail = "", practice }) => [
      summary,
      ...detail.split("\n"),
      ...practice.map((line) => line[subject.lang]),
    ]),
    ...practice_overview.map((line) => line[subject.lang]),
  ];
}

const books = (["zh", "en"] as const)
  .flatMap((lang) => someReaders({ kind: "edition", year: 0, lang, tier: "full" }, seed))
  .map((subject) => ({ subject, lines: read(subject) }));

/** All that a rule finds wrong in many books. */
const faults = (find: (subject: Subject, lines: readonly string[]) => readonly string[]) =>
  books.flatMap(({ subject, lines }) => find(subject, lines).map((fault) => `${whoIs(subject)}: ${fault}`));

/**
 * Asks each question twice, the second time as a repeated one.
 */
const answersOf = (subject: Subject) =>
  (Object.keys(chapterQuestions) as ChapterQuestion[]).flatMap((question) =>
    [false, true].map((isAgain) => chapterAnswer(subject, question, isAgain)),
  );

test("nobody reads a sentence twice, a hole, or the other language", () => {
  const found = faults((subject, lines) => {
    // English lines may have Chinese characters only inside a title in 《》. Chinese lines fail at
    // three Latin letters in a row, so two still pass.
    const foreign = subject.lang === "en" ? /\p{Script=Han}(?![^《]*》)/u : /[a-z]{3}/i;
    const broken = lines.filter(
      (line) => !line || /[{}]|undefined|null|NaN| {2}|[，。：；]{2}/.test(line) || foreign.test(line),
    );
    // A Western full stop ends a sentence only before a space or the end of the line, so 3.5 stays
    // whole. Sentences of up to 14 characters in English, or 5 in Chinese, may repeat.
    const sentences = lines
      .flatMap((line) => line.split(/[。？！；]|[.?!;](?=\s|$)/))
      .map((sentence) => sentence.replace(/^## |[“”]/g, "").trim())
      .filter(({ length }) => length > (subject.lang === "en" ? 14 : 5));
    // Reports the second and later occurrences, not the first.
    return [...broken, ...sentences.filter((sentence, i) => sentences.indexOf(sentence) !== i)];
  });
  expect(found).toEqual([]);
});

test("every number is one of the chart", () => {
  // The names run up to the next count or the full stop. Counts come in descending order, so with
  // eight characters one that follows a larger count is at most three, as in five and three.
  const counted =
    /\b(one|two|three|four|five|six|seven)(?: each)? of ([\w, ]+?)(?=, (?:and )?(?:one|two|three|none)|\.)/g;
  const found = faults((subject, lines) => {
    const { chart } = subject;
    const [luck] = chart.luck;
    const known = chart.luck.flatMap(({ startAge, startYear }) => [startAge, startYear]);
    // A period begins in the year after the last of the one before.
    const end = luck ? [luck.startAge + 80, luck.startYear + 80] : [];
    // Each number may also be one less, for the last age or year of a period. If the first starts
    // at 4 and the next at 14, then 3, 4, 13 and 14 are allowed, and 83 and 84 for the end.
    const allowed = new Set([...known, ...end].flatMap((number) => [number, number - 1]));
    const text = lines.join("\n");
    const numbers = (text.match(/\d+/g) ?? []).filter((number) => !allowed.has(Number(number)));

    // A word's position is its value, so "three" gives 3; the empty entry fills the place of zero.
    const words = ["", "one", "two", "three", "four", "five", "six", "seven"];
    const elements = ["Wood", "Fire", "Earth", "Metal", "Water"];
    const miscounted = [...text.matchAll(counted)].filter(([, count = "", names = ""]) =>
      elements.some((name, i) => names.includes(name) && chart.counts[i] !== words.indexOf(count)),
    );
    return [...numbers, ...miscounted.map(([claim]) => claim)];
  });
  expect(found).toEqual([]);
});

const seasons = { winter: /[冬腊]|winter/, spring: /春|spring/, summer: /夏|summer/, fall: /秋|fall/ };
/** Those that a month may have; they change in its first days. */
const seasonsOfMonth = [
  ["winter"],
  ["winter", "spring"],
  ["spring"],
  ["spring"],
  ["spring", "summer"],
  ["summer"],
  ["summer"],
  ["summer", "fall"],
  ["fall"],
  ["fall"],
  ["fall", "winter"],
  ["winter"],
];

test("nobody reads of a season or an hour in which they weren't born", () => {
  const found = faults((subject, [preface = "", ...lines]) => {
    const { month, latitude } = subject.birth;
    // A southern birth allows no season at all, while an unknown latitude counts as northern. A
    // missing month is read as the first, which allows only winter.
    const own = latitude !== null && latitude < 0 ? [] : (seasonsOfMonth[(month ?? 1) - 1] ?? []);
    const told = Object.entries(seasons).filter(([, words]) => words.test(preface));
    const text = lines.join("\n");
    const heat =
      /生在热的月份|born in a hot month/.test(text) && !own.some((season) => /summer/.test(season));
    const cold =
      /生在冷的月份|born in a cold month/.test(text) && !own.some((season) => /winter/.test(season));
    const hour =
      /生(在|的|你的?)(那[天个])?(夜|晚|清晨|早|中午|下午)|born (at|in the) (night|morning|noon|evening|afternoon)/;
    // Seasons are looked for in the preface alone, heat, cold and hours in the lines after it. The
    // slice keeps the whole match and drops its groups.
    return [
      ...told.filter(([season]) => !own.includes(season)).map(([season]) => season),
      ...(heat || cold ? ["heat or cold"] : []),
      ...(hour.exec(text) ?? []).slice(0, 1),
    ];
  });
  expect(found).toEqual([]);
});

test("no chapter takes back what it advised", () => {
  const found = faults((subject) =>
    Object.entries(chaptersFor(readerOf(subject))).flatMap(([key, { body }]) => {
      // What the next ten years ask for is said to be for them.
      const ofToday = (key === "luck" ? body.slice(0, 3) : body).flatMap((part) =>
        "text" in part ? [part] : [],
      );
      // Compares each pair once, by setting a part only against those after it. Parts without
      // advice contradict nothing.
      return ofToday.flatMap((one, i) =>
        ofToday
          .slice(i + 1)
          .filter((other) => contradicts(one.advice ?? [], other.advice ?? []))
          .map((other) => `${key}: ${inLang(one.text, subject.lang)} — ${inLang(other.text, subject.lang)}`),
      );
    }),
  );
  expect(found).toEqual([]);
});

test("each question has an answer and a reason, and children hear nothing of jobs, loans or love affairs", () => {
  const grownUp =
    /上班|老板|上司|合同|贷款|工资|辞职|恋|结婚|老公|老婆|约会|\b(boss|salary|contracts?|loans?|romance|dating|payday|invoices?|jobs?)\b/;
  const found = faults((subject, lines) => {
    const answers = answersOf(subject);
    const broken = answers.filter((answer) => answer.length < 5 || /[{}]|undefined/.test(answer));
    const isYoung = ["child", "teen"].includes(readerOf(subject).ageGroup);
    // Only books for children and teens are searched for grown-up words, in their answers as well
    // as their lines.
    const unfit = isYoung ? [...lines, ...answers].filter((line) => grownUp.test(line)) : [];
    return [...broken.map((answer) => `answer “${answer}”`), ...unfit];
  });
  expect(found).toEqual([]);
});
