/*
 * Turns a written chapter into the full record, joining it with the metadata and English titles
 * kept in a separate module. Control starts in build, which finds the metadata by chapter number,
 * has mergeSection give each section its key and English title, and then measures the merged
 * sections. The measuring walks the blocks twice, once for Chinese characters and once for English
 * words, with the same walker and a different counter. No state is kept between calls, and the
 * blocks are passed on as they came, not copied.
 */
import { CHAPTER_META, SECTION_TITLES_EN } from "./meta";
import type { ChapterContent, CultureBlock, CultureChapter, CultureSection, SectionContent } from "./records";

/**
 * Splitting an empty string, or one with spaces at its ends, yields empty pieces, and the filter
 * drops them, so "" counts 0. The default lets an undefined text count 0 as well. Only white space
 * parts words: "Wu-Zi, Geng-Shen, Geng-Chen, Bing-Xu" makes 4.
 */
const words = (text = "") => text.split(/\s+/).filter(Boolean).length;
/**
 * The starting 0 matters: without it, reduce would throw on an empty list, such as a section with
 * no blocks.
 */
const total = (numbers: readonly number[]) => numbers.reduce((sum, number) => sum + number, 0);

/** The sum of what `count` makes of every text of one language. */
function measure(
  blocks: readonly CultureBlock[],
  language: "zh" | "en",
  count: (text: string) => number,
): number {
  // map also hands over the index and the array, so a counter must look at its first argument
  // alone, as both counters below do.
  const all = (texts: readonly string[]) => total(texts.map(count));
  return total(
    blocks.map((block) => {
      // Paragraphs and headings carry their two texts under the language code itself, while tables
      // and preformatted blocks keep the English in separate fields. That is why the cases differ
      // in how they choose a language.
      switch (block.t) {
        case "p":
        case "h":
          return count(block[language]);
        case "ul":
        case "ol":
          // An item is followed by its sub-items, one level deep; an item without any adds just
          // itself. Anything nested deeper would not be counted.
          return all(
            block.items.flatMap((item) => [item, ...(item.sub ?? [])]).map((text) => text[language]),
          );
        case "table":
          // Heading cells count along with the body. The rows are lists of cells, so flat() brings
          // them level with the heading before they are counted.
          return language === "zh"
            ? all([...block.head, ...block.rows.flat()])
            : all([...block.headEn, ...block.rowsEn.flat()]);
        case "pre":
          return count(language === "zh" ? block.text : block.textEn);
        case "quote":
          // A quote holds blocks of its own, so the walk starts again inside it with the same
          // language and counter, however deep quotes are nested.
          return measure(block.blocks, language, count);
        // Block kinds not named above add nothing to the sum. A new kind that carries text needs
        // its own case, or it will be left out of the counts without any error.
        default:
          return 0;
      }
    }),
  );
}

/**
 * The length is in UTF-16 units and takes in punctuation, spaces and emphasis marks: "**八字**"
 * counts 6, not 2.
 */
const countChars = (blocks: readonly CultureBlock[]) => measure(blocks, "zh", ({ length }) => length);
/**
 * Marks attached to a word don't add to the count, since words splits at white space alone:
 * "**four pillars**" is 2.
 */
const countEnWords = (blocks: readonly CultureBlock[]) => measure(blocks, "en", words);

function mergeSection(chapter: string, { no, zh, blocks }: SectionContent, index: number): CultureSection {
  // A section without a number, or with an empty one, is named by its place, counted from 1: the
  // third becomes "s3" after the chapter key. Moving such a section changes its key, and with it
  // the English title it finds.
  const key = `${chapter}.${no || `s${index + 1}`}`;
  const en = SECTION_TITLES_EN[key];
  // Without an English title the en field is left out altogether, rather than set to undefined,
  // because spreading undefined adds no property.
  return { key, no, h: { zh, ...(en && { en }) }, blocks };
}

/**
 * Matches the chapter ordinal at the very start of a title, with the dot or colon after it and the
 * spaces around that. From "第一篇 · 历法基础：阴阳合历" it takes "第一篇 · " and leaves the later colon alone.
 * The numerals go up to 十 and its compounds, such as 十二.
 */
const ordinal = /^第[一二三四五六七八九十]+篇\s*[·:：]\s*/;

export function build({ no, title, subtitle, sections: written }: ChapterContent): CultureChapter {
  const meta = CHAPTER_META[no];
  // Stops at once when a chapter number has no metadata, since the key, the icon and the English
  // titles below all come from there. The number is compared as text, so "01" and "1" are
  // different chapters.
  if (!meta) throw new Error(`culture: 缺少 CHAPTER_META['${no}']`);
  // Merging comes before counting. The index is passed along because a section without a number
  // takes its key from its position.
  const sections = written.map((section, index) => mergeSection(meta.key, section, index));
  const { en } = meta.short;
  // Both English titles are the short one from the metadata; only the Chinese title has a long and
  // a short form. If removing the ordinal leaves nothing, the short form falls back to the whole
  // title. The two counts cover the blocks of the sections, so chapter title, subtitle, summary
  // and section titles are not in them.
  return {
    key: meta.key,
    legacy: meta.legacy,
    family: meta.family,
    icon: meta.icon,
    no,
    title: { zh: title, en },
    titleShort: { zh: title.replace(ordinal, "").trim() || title, en },
    subtitle: { zh: subtitle, en: meta.subtitleEn },
    summary: meta.summary,
    minutes: meta.minutes,
    charCount: total(sections.map(({ blocks }) => countChars(blocks))),
    wordCount: total(sections.map(({ blocks }) => countEnWords(blocks))),
    source: meta.source,
    chart: meta.chart,
    sections,
  };
}
