/*
 * Checks the appendix's references against the chapters they name. Both tests read table rows cell
 * by cell, use CHAPTER_META to turn a chapter number into a key, and load that chapter through
 * chapterTexts. Mismatches are gathered in a list that is compared with an empty array at the end,
 * so a failing run shows them together instead of stopping at the first.
 */
import { expect, test } from "vitest";
import { chapterTexts } from "#/content/library/chapters";
import { termIndex } from "#/content/library/guide/termIndex";
import { CHAPTER_META } from "#/content/library/meta";
import type { ChapterNumber, CultureBlock } from "#/content/library/records";
import { glossary } from "./glossary";
import { easternLives, tarotLives } from "./pointers";

/**
 * Blocks that are not tables, such as headings, yield no rows, so a mixed list of blocks can be
 * flat-mapped without filtering.
 */
const rowsOf = (block: CultureBlock) => (block.t === "table" ? block.rows : []);

test("every pointer to a biography lands on that person", async () => {
  const lost: string[] = [];
  for (const [figure = "", place = ""] of [easternLives, tarotLives].flatMap(rowsOf)) {
    // The place cell opens with a two-digit chapter number: a cell that starts "04-" and ends
    // "4.7.1" gives "04" here.
    const load = chapterTexts[CHAPTER_META[place.slice(0, 2) as ChapterNumber].key];
    // A chapter without a loader is passed over, so pointers into it are not compared. The second
    // test differs: there a missing loader counts as a lost term.
    if (!load) continue;
    const { sections } = (await load()).chapter;
    // The section number is whatever follows the last space, so spaces in the chapter's short
    // title do no harm.
    const no = place.split(" ").at(-1);
    const heading = sections
      .flatMap(({ blocks }) => blocks)
      .find((block) => block.t === "h" && block.no === no);
    if (!(heading?.t === "h" && heading.zh.includes(figure))) lost.push(`${figure}: ${place}`);
  }
  expect(lost).toEqual([]);
});

test("every term stands in the chapters that it leads to, and every name of the guide's index is explained", async () => {
  const lost: string[] = [];
  const terms = new Set<string>();
  for (const [term = "", , , numbers = ""] of glossary.blocks.flatMap(rowsOf)) {
    terms.add(term);
    for (const number of numbers.split("、") as ChapterNumber[]) {
      // With no loader the optional call gives undefined, and JSON.stringify then returns
      // undefined rather than a string, hence the optional chaining on the next line.
      const text = JSON.stringify(await chapterTexts[CHAPTER_META[number].key]?.());
      if (!text?.includes(term)) lost.push(`${term}: ${number}`);
    }
  }
  // The greedy pattern drops everything up to the last full-width colon of an item, which leaves
  // the names separated by " · ".
  const names = termIndex.blocks
    .flatMap((block) => (block.t === "ul" ? block.items : []))
    .flatMap(({ zh }) => zh.replace(/^.*：/, "").split(" · "));
  // Guards against an empty pass: if the index changed shape and gave no names, the filter below
  // would find nothing missing.
  expect(names.length).toBeGreaterThan(50);
  expect([...lost, ...names.filter((name) => !terms.has(name))]).toEqual([]);
});
