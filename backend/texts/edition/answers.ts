import type { Subject } from "#/backend/reports/desk";
import type { ChapterKey } from "#/contract/collectorsEdition";
import type { ChapterQuestion } from "./questions";

/** Whose chart it is, when they ask, and in which language they are answered. */
export type Asker = Pick<Subject, "birth" | "chart" | "at" | "lang">;

/**
 * What the book says to a question: the sentence that answers it and one next step. Whoever asks again, or
 * asks why, gets the rest of the paragraph.
 */
export function chapterAnswer(_asker: Asker, question: ChapterQuestion, _isAskedAgain: boolean): string {
  throw new Error(`Nothing is written yet for ${question}`);
}

/** A chapter and the answers to its three questions, for the instructions of a language model. */
export function chapterLesson(_asker: Asker, chapter: ChapterKey): string {
  throw new Error(`Nothing is written yet for ${chapter}`);
}
