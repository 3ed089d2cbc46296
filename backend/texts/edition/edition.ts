/*
 * Composes an edition for one subject and returns it as a series of stages, each with one more
 * chapter written out. A reader is derived from the subject, the chapters are made for that
 * reader's age, and their two-language texts are reduced to the subject's language. The tier then
 * decides which chapters open and which stay locked.
 */
import type { Subject } from "#/backend/reports/desk";
import { inLang, type Pair } from "#/backend/texts/choose";
import { isYoung } from "#/backend/texts/readers";
import { elementWord } from "#/backend/texts/words";
import type { ChapterKey, EditionChapter, EditionTier, FateBookX2 } from "#/contract/collectorsEdition";
import type { BilingualText, Lang } from "#/contract/common";
import type { Chapter } from "./chapter";
import { career, family, health, learning, marriage, personality } from "./chapters";
import { lastPage, preface } from "./frame";
import { luck } from "./luck";
import { overview } from "./overview";
import { type Reader, readerOf } from "./reader";
import { youngChapters } from "./young";

export type EditionText = Pick<FateBookX2, "summary" | "chapters" | "practice_overview">;

const names: Record<ChapterKey, Pair> = {
  overview: ["命盘总论", "Natal Overview"],
  personality: ["性格本质", "Core Personality"],
  career: ["事业财富", "Career & Wealth"],
  marriage: ["婚姻感情", "Marriage & Love"],
  family: ["六亲贵人", "Family & Mentors"],
  learning: ["学习成长", "Learning & Growth"],
  health: ["健康养生", "Health & Wellness"],
  luck: ["大运人生", "Life Phases"],
};

/** Young readers' chapters speak of what they know. */
const youngNames: Record<ChapterKey, Pair> = {
  overview: ["你的样子", "What You're Like"],
  personality: ["别人眼里的你", "What Others See"],
  career: ["你爱做的事", "What You Love Doing"],
  marriage: ["你和朋友", "You and Your Friends"],
  family: ["你和家里人", "You and Your Family"],
  learning: ["你怎样学本领", "How You Learn"],
  health: ["你的身体", "Your Body"],
  luck: ["这几年", "These Years"],
};

/** How many chapters each tier holds. */
const sizes: Record<EditionTier, number> = { teaser: 2, standard: 6, full: 8 };
/**
 * An unknown tier opens no chapters beyond the two of the first stage.
 */
const sizeOf = (tier: string) => sizes[tier as EditionTier] ?? 0;

/**
 * The order of the keys matters: editionStages goes by position, so moving a key changes which
 * chapters a smaller tier opens.
 */
export function chaptersFor(reader: Reader): Record<ChapterKey, Chapter> {
  if (isYoung(reader.ageGroup)) return youngChapters(reader);
  return {
    overview: overview(reader),
    personality: personality(reader),
    career: career(reader),
    marriage: marriage(reader),
    family: family(reader),
    learning: learning(reader),
    health: health(reader),
    luck: luck(reader),
  };
}

const bilingual = ([zh, en]: Pair): BilingualText => ({ zh, en });

/** The body as pages read it: a line for each paragraph, and two signs before a heading. */
export const detailOf = ({ body }: Pick<Chapter, "body">, lang: Lang) =>
  body
    .map((part) => ("heading" in part ? `## ${inLang(part.heading, lang)}` : inLang(part.text, lang)))
    .join("\n");

function chapterText(key: ChapterKey, chapter: Chapter, reader: Reader, lang: Lang): EditionChapter {
  const { summary, practice, element } = chapter;
  // Name, summary and detail are in one language, but the practice keeps both. A chapter without
  // an element counts as "xi", as does one whose element the reader wishes for.
  return {
    key,
    name: inLang((isYoung(reader.ageGroup) ? youngNames : names)[key], lang),
    locked: false,
    incomplete: false,
    summary: inLang(summary, lang),
    detail: detailOf(chapter, lang),
    practice: practice ? [bilingual(practice)] : [],
    practice_type: element === undefined || reader.wishes.includes(element) ? "xi" : "ji",
    practice_elem: element === undefined ? "" : elementWord(element, lang),
  };
}

/**
 * Spread over a chapter to take out what isn't ready. The chapters share this one empty array, so
 * it must not be changed in place.
 */
const unwritten = { detail: undefined, practice: [] };

/** Of a larger tier readers see the two chapters that they know, and then one more after the other. */
export function editionStages(subject: Subject): [EditionText, ...EditionText[]] {
  const { lang, tier } = subject;
  const reader = readerOf(subject);
  const chapters = Object.entries(chaptersFor(reader)) as [ChapterKey, Chapter][];
  // Composed once, so a chapter reads the same in each stage.
  const written = chapters.map(([key, chapter]) => chapterText(key, chapter, reader, lang));
  const size = sizeOf(tier);
  const upTo = (ready: number): EditionText => ({
    summary: inLang(preface(reader), lang),
    practice_overview: lastPage(reader).map(bilingual),
    chapters: written.map((chapter, i) => {
      // The order of the checks decides the state. In the first stage of a standard edition,
      // chapters 1 and 2 are written, 3 to 6 are incomplete but keep their summary, and 7 and 8
      // are locked, with the summary moved to the preview.
      if (i < ready) return chapter;
      if (i < size) return { ...chapter, ...unwritten, incomplete: true };
      return { ...chapter, ...unwritten, locked: true, summary: undefined, preview: chapter.summary };
    }),
  });
  // A full edition gets six later stages, with 3 to 8 chapters ready. For a teaser the length is
  // 0, and the first stage is also the last.
  const later = Array.from({ length: size - sizes.teaser }, (_, i) => upTo(sizes.teaser + 1 + i));
  return [upTo(sizes.teaser), ...later];
}
