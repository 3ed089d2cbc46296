/*
 * Checks titles, fonts and layout shifts on what a few walks over the app's pages have collected.
 * Each walk gathers all three findings at once and is kept by language, so a page need not be
 * opened again for another check. The slow walk in zh starts as soon as the file loads and serves
 * the checks of that language as well as the one for shifts.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { startApp } from "./app";
import { type Language, onEveryPage } from "./everyPage";

const app = await startApp();

/** What is drawn in Song with characters that the app's own font lacks: on many phones they'd be in another face. */
const mixedTitles = (page: Page) =>
  page.evaluate(() => {
    // Turns the ranges of the font faces into pairs of numbers: “U+4E00-4E05” gives 4E00 and 4E05,
    // while a single “U+4E10” gives one number that then serves as both ends.
    const ranges = [...document.fonts]
      .filter(({ family }) => family.includes("LV Song"))
      .flatMap(({ unicodeRange }) => unicodeRange.split(","))
      .map((range) => range.match(/[\da-f]+/gi)?.map((code) => Number.parseInt(code, 16)) ?? []);
    const isCut = (char: string) => {
      const code = char.codePointAt(0) ?? 0;
      return ranges.some(([from = 0, to = from]) => from <= code && code <= to);
    };
    const found: string[] = [];
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { data, parentElement } = texts.currentNode as Text;
      // The u flag keeps characters beyond U+FFFF whole, where they would else be split into two
      // halves.
      const missing = data.match(/\p{Script=Han}/gu)?.filter((char) => !isCut(char));
      // Pages below the open one stay alive.
      if (!missing?.length || !parentElement?.checkVisibility()) continue;
      if (getComputedStyle(parentElement).fontFamily.includes("LV Song"))
        found.push(`${missing.join("")} in “${data}”`);
    }
    return found;
  });

/** How far the page has moved under the reader's eyes, and what did, since it was last asked. */
const moves = (page: Page) =>
  page.evaluate(() => {
    interface Shift extends PerformanceEntry {
      value: number;
      sources: { node: Node | null; previousRect: DOMRect; currentRect: DOMRect }[];
    }
    // The time of the last question is kept on the body, which stays while the app changes pages
    // without loading a new document. The first question counts from zero.
    const last = Number(document.body.dataset.asked ?? 0);
    document.body.dataset.asked = String(performance.now());
    return new Promise<{ far: number; what: string[] }>((done) => {
      const observer = new PerformanceObserver((list) => {
        // A buffered observer also reports old shifts again, so those up to the last question are
        // dropped.
        const shifts = (list.getEntries() as Shift[]).filter(({ startTime }) => startTime > last);
        observer.disconnect();
        done({
          far: shifts.reduce((sum, { value }) => sum + value, 0),
          what: shifts.flatMap(({ sources }) =>
            sources.map(
              ({ node, previousRect, currentRect }) =>
                `“${node?.textContent?.slice(0, 20)}” from ${previousRect.y} to ${currentRect.y}`,
            ),
          ),
        });
      });
      observer.observe({ type: "layout-shift", buffered: true });
      // Without any shift the observer is never called, and this answers instead. After a report
      // it does nothing, as a promise settles only once.
      setTimeout(() => done({ far: 0, what: [] }), 60);
    });
  });

/** Name and bytes of each font file that was loaded for this page and the ones before it. */
const fontFiles = (page: Page) =>
  page.evaluate(() =>
    (performance.getEntriesByType("resource") as PerformanceResourceTiming[])
      .filter(({ name }) => name.endsWith(".woff2"))
      .map(({ name, encodedBodySize }) => [name, encodedBodySize] as const),
  );

const walk = (language: Language, slow = false) =>
  onEveryPage(app, { language, slow }, async (page) => ({
    mixed: await mixedTitles(page),
    fonts: await fontFiles(page),
    ...(await moves(page)),
  }));
const slowPages = walk("zh", true);

/**
 * Holds promises and not results, so that a test which asks while a walk is still going on joins
 * it.
 */
const walks = new Map([["zh", slowPages]]);
function pagesIn(language: Language) {
  const pages = walks.get(language) ?? walk(language);
  walks.set(language, pages);
  return pages;
}

// On a busy machine all of them together take a while.
const timeout = 240_000;

test.each(["zh", "zh-Hant", "en"] as const)(
  "no title of any page in %s is written in two typefaces",
  async (language) => {
    const pages = await pagesIn(language);
    const wrong = pages.filter(({ found }) => found.mixed.length);
    expect(wrong.map(({ address, found }) => [address, ...found.mixed])).toEqual([]);
  },
  timeout,
);

test.each(["zh", "zh-Hant"] as const)(
  "all pages in %s together load few fonts",
  async (language) => {
    // Each phone of a walk loads the fonts for itself, and each page lists those of the pages
    // before it. Keyed by address, a file counts once.
    const files = new Map((await pagesIn(language)).flatMap(({ found }) => found.fonts));
    const bytes = [...files.values()].reduce((sum, size) => sum + size, 0);
    // If no font had been seen at all, the upper limit alone would pass.
    expect(bytes, [...files.keys()].join("\n")).toBeGreaterThan(0);
    expect(bytes, [...files.keys()].join("\n")).toBeLessThan(200_000);
  },
  timeout,
);

test(
  "no page moves once it can be read, however late its parts come",
  async () => {
    // The score of the layout shifts, added up since the question before; a hundredth is let
    // through.
    const wrong = (await slowPages).filter(({ found }) => found.far > 0.01);
    expect(wrong.map(({ address, found }) => [address, found.far, ...found.what])).toEqual([]);
  },
  timeout,
);
