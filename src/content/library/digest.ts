// Runs while the app is built: what pages need to know of the chapters before one is opened.
import { minutesOf } from "#/content/cultureMinutes";
import { build } from "./build";
import { chapterTexts } from "./chapters";
import type { CultureChapter } from "./records";

const written = await Promise.all(Object.values(chapterTexts).map((load) => load()));
const chapters = written
  .map(({ chapter }) => build(chapter))
  .sort((one, other) => one.no.localeCompare(other.no));

const cardOf = ({ sections, subtitle, title, legacy, source, ...card }: CultureChapter) => ({
  ...card,
  sections: sections.length,
});
/** A chapter as it stands on the shelf. */
export type ChapterCard = ReturnType<typeof cardOf>;

export const chapterCards = chapters.map(cardOf);
export const cultureMinutes = minutesOf(chapters.filter(({ no }) => no !== "00"));
