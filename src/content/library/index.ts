/*
 * Gives the rest of the program its way into the library: a list of chapter cards, a lookup by
 * key, a loader for the full text and totals for display. The cards come from a `virtual:` module
 * and already carry their section, minute and character counts, so lists and totals need no
 * chapter text. The usual path is from a key through `getChapter` to a card, and from that card
 * through `readChapter` to the built chapter. The lookup table and the totals are worked out once,
 * when the module loads.
 */
import chapterCards from "virtual:library/chapters";
import { build } from "./build";
import { chapterTexts } from "./chapters";
import type { ChapterCard } from "./digest";
import { CHAPTER_META } from "./meta";
import type { CultureChapter } from "./records";

export type { ChapterCard } from "./digest";

/** All chapters in order, the guide first. */
export const CHAPTERS: readonly ChapterCard[] = chapterCards;
/** Without the guide. */
export const LIBRARY_CHAPTERS = CHAPTERS.filter(({ no }) => no !== "00");

/**
 * Enters a card under its own key and under its legacy keys, so several keys can lead to the same
 * object. A Map keeps the last value for a repeated key, which means that a legacy key of a later
 * card would displace an equal key of an earlier one. `CHAPTER_META` needs an entry for the `no`
 * of each card, or reading `.legacy` throws while the module loads. The lookup below tries the key
 * as given and then in lower case, so an entry with capitals is found only by its exact spelling.
 */
const index = new Map(
  CHAPTERS.flatMap((card) => [card.key, ...CHAPTER_META[card.no].legacy].map((key) => [key as string, card])),
);
/** Addresses of older versions lead to it too. */
export const getChapter = (key = "") => index.get(key) ?? index.get(key.toLowerCase());

/**
 * Takes a card and not a loose string, so an old address has to pass through `getChapter` first;
 * only the card's current `key` is used to find the text. Nothing is stored here, and a second
 * call for the same card runs `build` again.
 */
export async function readChapter({ key }: ChapterCard): Promise<CultureChapter> {
  // For a key without a loader the optional call yields undefined, and awaiting that is allowed. A
  // loader that fails makes this promise reject with its own error, so the message below is not
  // used in that case.
  const text = await chapterTexts[key]?.();
  // Without this check the next line would fail on reading a property of undefined, and the error
  // wouldn't say which chapter was asked for.
  if (!text) throw new Error(`No chapter ${key}`);
  return build(text.chapter);
}

function statsOf(chapters: readonly ChapterCard[]) {
  // The start value 0 matters for an empty list: the sum is then 0, while `reduce` without a start
  // value would throw.
  const sum = (count: (chapter: ChapterCard) => number) =>
    chapters.reduce((total, chapter) => total + count(chapter), 0);
  // The last two figures are rounded to one decimal by dividing in two steps. With 123,456
  // characters, 123,456 / 1000 rounds to 123, and 123 / 10 gives 12.3 units of ten thousand. With
  // 45,678 words, 45,678 / 100 rounds to 457, which gives 45.7 thousand. The sums are taken first
  // and rounded once, so rounding errors of single chapters don't add up.
  return {
    chapters: chapters.length,
    sections: sum(({ sections }) => sections),
    minutes: sum(({ minutes }) => minutes),
    /** Ten thousands of characters. */
    wanChars: Math.round(sum(({ charCount }) => charCount) / 1000) / 10,
    kWords: Math.round(sum(({ wordCount }) => wordCount) / 100) / 10,
  };
}
/**
 * Counts the chapters without the guide, so `chapters` here is smaller than the length of
 * `CHAPTERS` whenever a card numbered "00" is in the list.
 */
export const LIBRARY_STATS = statsOf(LIBRARY_CHAPTERS);
