/*
 * Flattens the last stage of an edition into one string in the subject's language: the summary,
 * each chapter under its own heading, then the numbered practice list. Two blank lines part these
 * blocks.
 */
import type { Subject } from "#/backend/reports/desk";
import { type EditionText, editionStages } from "./edition";

/** The whole book as it is read, without the page around it. */
export function editionOnPaper(subject: Subject) {
  const { lang } = subject;
  // The cast hides the undefined that `at(-1)` gives for an empty array, so at least one stage
  // must exist.
  const { summary, chapters, practice_overview } = editionStages(subject).at(-1) as EditionText;
  const chapterTexts = chapters.map(
    ({ name, summary, detail = "", practice, practice_elem, practice_type }) =>
      [
        `# ${name}`,
        `*${summary}*`,
        ...detail.split("\n"),
        ...practice.map(
          (line) => `◇ ${practice_elem && `(${practice_elem}, ${practice_type}) `}${line[lang]}`,
        ),
      ].join("\n\n"),
  );
  const last = practice_overview.map((line, i) => `${i + 1} ${line[lang]}`).join("\n");
  return [summary, ...chapterTexts, `# ·\n\n${last}`].join("\n\n\n");
}
