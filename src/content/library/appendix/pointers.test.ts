import { expect, test } from "vitest";
import { chapterTexts } from "#/content/library/chapters";
import { CHAPTER_META } from "#/content/library/meta";
import type { ChapterNumber, CultureBlock } from "#/content/library/records";
import { easternLives, tarotLives } from "./pointers";

const rowsOf = (block: CultureBlock) => (block.t === "table" ? block.rows : []);

test("every pointer to a biography lands on that person", async () => {
  const lost: string[] = [];
  for (const [figure = "", place = ""] of [easternLives, tarotLives].flatMap(rowsOf)) {
    const load = chapterTexts[CHAPTER_META[place.slice(0, 2) as ChapterNumber].key];
    if (!load) continue;
    const { sections } = (await load()).chapter;
    const no = place.split(" ").at(-1);
    const heading = sections
      .flatMap(({ blocks }) => blocks)
      .find((block) => block.t === "h" && block.no === no);
    if (!(heading?.t === "h" && heading.zh.includes(figure))) lost.push(`${figure}: ${place}`);
  }
  expect(lost).toEqual([]);
});
