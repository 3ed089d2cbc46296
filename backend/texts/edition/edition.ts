import type { Subject } from "#/backend/reports/desk";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import type { ChapterKey, EditionChapter, EditionTier, FateBookX2 } from "#/contract/collectorsEdition";
import type { Lang } from "#/contract/common";
import { elementCnNames, elementEnNames } from "#/lore/elements";
import { career } from "./career";
import { compendiumOf } from "./compendium";
import { family } from "./family";
import { health } from "./health";
import { learning } from "./learning";
import { luck } from "./luck";
import { marriage } from "./marriage";
import { overview } from "./overview";
import { personality } from "./personality";
import { practices } from "./practices";
import { preface } from "./preface";
import { type Chapter, type Reader, readerOf } from "./reader";

export type EditionText = Pick<FateBookX2, "summary" | "chapters" | "practice_overview">;

const chapters: readonly { key: ChapterKey; name: Pair; write: (reader: Reader) => Chapter }[] = [
  { key: "overview", name: ["命盘总论", "Natal Overview"], write: overview },
  { key: "personality", name: ["性格本质", "Core Personality"], write: personality },
  { key: "career", name: ["事业财富", "Career & Wealth"], write: career },
  { key: "marriage", name: ["婚姻感情", "Marriage & Love"], write: marriage },
  { key: "family", name: ["六亲贵人", "Family & Mentors"], write: family },
  { key: "learning", name: ["学习成长", "Learning & Growth"], write: learning },
  { key: "health", name: ["健康养生", "Health & Wellness"], write: health },
  { key: "luck", name: ["大运人生", "Life Phases"], write: luck },
];

/** How many chapters each tier holds. */
const sizes: Record<EditionTier, number> = { teaser: 2, standard: 6, full: 8 };
const sizeOf = (tier: string) => sizes[tier as EditionTier] ?? 0;

function chapterText(
  reader: Reader,
  { key, name, write }: (typeof chapters)[number],
  lang: Lang,
): EditionChapter {
  const { summary, detail } = write(reader);
  const { type, when, lines } = practices[key];
  const element = reader.elementFor(type, key);
  return {
    key,
    name: inLang(name, lang),
    locked: false,
    incomplete: false,
    summary,
    detail: detail
      .map((sentences) => joined(sentences, lang))
      .filter(Boolean)
      .join("\n"),
    practice: [reader.sayInBoth(lines[element], `${key} practice`, when)],
    practice_type: type,
    practice_elem: (lang === "en" ? elementEnNames : elementCnNames)[element],
  };
}

const unwritten = { detail: undefined, practice: [] };

/** Of a larger tier readers see the two chapters that they know, and then one more after the other. */
export function editionStages(subject: Subject): [EditionText, ...EditionText[]] {
  const { lang, tier } = subject;
  const reader = readerOf(subject);
  const summary = joined(preface(reader), lang);
  const written = chapters.map((chapter) => chapterText(reader, chapter, lang));
  const practice_overview = compendiumOf(reader).map((lines, i) =>
    reader.sayInBoth(lines, `compendium ${i}`),
  );

  const size = sizeOf(tier);
  const upTo = (ready: number): EditionText => ({
    summary,
    practice_overview,
    chapters: written.map((chapter, i) => {
      if (i < ready) return chapter;
      if (i < size) return { ...chapter, ...unwritten, incomplete: true };
      return { ...chapter, ...unwritten, locked: true, summary: undefined, preview: chapter.summary };
    }),
  });
  const later = Array.from({ length: size - sizes.teaser }, (_, i) => upTo(sizes.teaser + 1 + i));
  return [upTo(sizes.teaser), ...later];
}
