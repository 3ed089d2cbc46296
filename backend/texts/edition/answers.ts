import { elementKey } from "#/backend/chart/pairs";
import { byScore, gregorianMonth, monthBounds, monthsOfYear } from "#/backend/chart/year";
import { dayAt } from "#/backend/days";
import type { Subject } from "#/backend/reports/desk";
import { elementHabits } from "#/backend/texts/chart/favorTexts";
import { inBoth, inLang, inOne, joined, type Pair, seriesOf } from "#/backend/texts/choose";
import { withWords } from "#/backend/texts/passage";
import { isYoung } from "#/backend/texts/readers";
import { monthWord } from "#/backend/texts/words";
import type { ChapterKey } from "#/contract/collectorsEdition";
import type { Answer, Chapter } from "./chapter";
import { countsOf } from "./counts";
import { chaptersFor, detailOf } from "./edition";
import { lacksPeriod } from "./luck";
import { type ChapterQuestion, chapterQuestions } from "./questions";
import { type Reader, readerOf } from "./reader";

/** Whose chart it is, when they ask, and in which language they are answered. */
export type Asker = Pick<Subject, "birth" | "chart" | "at" | "lang">;

type Chapters = Record<ChapterKey, Chapter>;

/** sCareer2 is the second question under the chapter on career. */
function placeOf(question: ChapterQuestion) {
  return [
    question.slice(1, -1).toLowerCase() as ChapterKey,
    (Number(question.at(-1)) - 1) as 0 | 1 | 2,
  ] as const;
}

/** The questions are made for grown-ups, and a young reader's chapters speak of other things. */
const youngOpenings: Partial<Record<ChapterQuestion, Pair>> = {
  sCareer1: ["工作还早，先看你爱做什么。", "There's plenty of time for that. Here's what you like doing."],
  sCareer2: [
    "这本书现在还不讲钱，先讲你爱做什么。",
    "This book has nothing about money yet. It begins with what you like.",
  ],
  sMarriage1: ["这一章现在讲的是朋友。", "For now, this chapter is about friends."],
};

function answerFor(reader: Reader, chapters: Chapters, question: ChapterQuestion): Answer {
  const [chapter, place] = placeOf(question);
  const answer = chapters[chapter].answers[place];
  if (!isYoung(reader.ageGroup)) return answer;
  if (question === "sOverview2") return { first: countsOf(reader), rest: chapters.overview.answers[0].rest };
  if (question === "sLearning2") return chapters.career.answers[0];
  const opening = youngOpenings[question];
  return opening ? { ...answer, first: inOne(opening, answer.first) } : answer;
}

/** The easiest of the months that begin within a year. */
function bestMonths({ chart }: Reader, at: number): Pair {
  const today = dayAt(at, 480);
  const year = Number(today.slice(0, 4));
  const coming = [year - 1, year, year + 1]
    .flatMap((of) => monthsOfYear(chart, of))
    .filter(({ first }) => first > today)
    .slice(0, 12);
  const best = byScore(coming).filter(
    ({ score }, place) => place < 2 || (place < 3 && score >= monthBounds.good),
  );
  const names = best
    .sort((one, other) => (one.first < other.first ? -1 : 1))
    .map(({ chapter }) => inBoth((lang) => monthWord(gregorianMonth(chapter), lang)));
  return seriesOf(names);
}

/** One thing to do about it. */
function nextStep(
  reader: Reader,
  chapters: Chapters,
  question: ChapterQuestion,
  at: number,
): Pair | undefined {
  const [chapter, place] = placeOf(question);
  const { practice } = chapters[chapter];
  // The other answers of a young reader's chapter end with what to do.
  if (isYoung(reader.ageGroup)) return place === 0 || question === "sOverview2" ? practice : undefined;
  const isOutOfWork = question === "sCareer1" && reader.ageGroup === "old";
  if (isOutOfWork || (question === "sLuck1" && lacksPeriod(reader))) return practice;
  const { next } = chapterQuestions[question];
  if (next[0].includes("{best}")) return withWords(next, { best: bestMonths(reader, at) });
  const [habit = next] = elementHabits[elementKey(reader.wish)];
  return withWords(next, { habit });
}

/**
 * What the book says to a question: the sentence that answers it and one next step. Whoever asks again, or
 * asks why, gets the rest of the paragraph.
 */
export function chapterAnswer(asker: Asker, question: ChapterQuestion, isAskedAgain: boolean): string {
  const { lang, at } = asker;
  const reader = readerOf(asker);
  const chapters = chaptersFor(reader);
  const { first, rest } = answerFor(reader, chapters, question);
  if (isAskedAgain) return inLang(rest, lang);
  const next = nextStep(reader, chapters, question, at);
  return joined(
    [first, ...(next ? [next] : [])].map((text) => inLang(text, lang)),
    lang,
  );
}

const chapterRules = `How to answer questions about this chapter:
- Answer from its text alone. The first sentence of your answer settles the question; then comes one next step.
- If the person asks again, or asks why, go on with what the same paragraph says, and repeat nothing.
- Where the chapter doesn't say, tell them so. Add nothing to what it says about the chart.`;

const readersInShort: Record<Reader["ageGroup"], string> = {
  child: "a child under 10, to whom a grown-up reads. Speak of no jobs, money, partners or love.",
  teen: "10 to 17 years old. Speak of school and friends, and of no jobs, loans or romance.",
  grown: "a grown-up, with or without a partner.",
  old: "over 65. Speak of no career, and don't take a partner for granted.",
};

/** A chapter, how its questions are answered, and for whom: for the instructions of a language model. */
export function chapterLesson(asker: Asker, key: ChapterKey): string {
  const { lang } = asker;
  const reader = readerOf(asker);
  const chapters = chaptersFor(reader);
  const chapter = chapters[key];
  const questions = (Object.keys(chapterQuestions) as ChapterQuestion[]).filter(
    (of) => placeOf(of)[0] === key,
  );
  return [
    chapterRules,
    `The reader is ${readersInShort[reader.ageGroup]}`,
    `The chapter:\n${inLang(chapter.summary, lang)}\n${detailOf(chapter, lang)}`,
    ...questions.map(
      (question) =>
        `Asked “${inLang(chapterQuestions[question].asked, lang)}”, begin like this: ${chapterAnswer(asker, question, false)}`,
    ),
  ].join("\n\n");
}
