/*
 * Checks how articles are cut into short pieces and how a person's daily piece is picked from
 * them. Small made-up chapters go through the real cutting function, and the pieces it returns
 * feed the picking test.
 */
import { expect, test } from "vitest";
import { type Chapter, minutesOf, pickCultureMinute } from "./cultureMinutes";

/**
 * Without en the block has no English text, and the piece then gets no summaryEn.
 */
const p = (zh: string, en?: string) => ({ t: "p", zh, en });
const chapter = (...sections: Chapter["sections"]): Chapter => ({
  key: "bazi",
  titleShort: { zh: "八字**入门**" },
  sections,
});
const titles = (...sections: Chapter["sections"]) =>
  minutesOf([chapter(...sections)]).map(({ sectionTitle }) => sectionTitle.zh);

test("a section gives a piece for itself and for each heading inside", () => {
  // This heading ends the section's own part, so the paragraph after it belongs to the second
  // piece.
  const heading = { t: "h", no: "1.1", zh: "天干的`来历`", en: "The stems" };
  const found = minutesOf([
    chapter({
      no: "1",
      h: { zh: "八字是什么" },
      blocks: [{ t: "table" }, { t: "quote", blocks: [p("引文：", "Quoted")] }, heading, p("字".repeat(73))],
    }),
  ]);
  // The first summary comes from inside the quote, as the table has no words, and its final colon
  // turns into dots. The second is one character too long, so 72 remain.
  expect(found).toEqual([
    {
      chapterKey: "bazi",
      chapterTitle: { zh: "八字入门", en: "八字入门" },
      sectionNo: "1",
      sectionTitle: { zh: "八字是什么" },
      summary: "引文……",
      summaryEn: "Quoted",
    },
    expect.objectContaining({
      sectionNo: "1.1",
      sectionTitle: { zh: "天干的来历", en: "The stems" },
      summary: `${"字".repeat(72)}……`,
    }),
  ]);
});

// Titles of 3 and 21 characters fall just outside the allowed 4 to 20. "* *" is empty once the
// marks are stripped.
test.each([
  ["三个字", "1", [p("有")]],
  ["字".repeat(21), "1", [p("有")]],
  ["没有段落的一节", "1", [{ t: "table" }]],
  ["段落是空的一节", "1", [p("* *")]],
  ["太深的一节", "1.1.1.1", [p("有")]],
])("%s is no piece", (zh, no, blocks) => {
  // The second section is always valid and its number has three levels, the deepest allowed. It
  // shows that only the bad one is dropped.
  expect(
    titles({ no, h: { zh }, blocks }, { no: "1.1.1", h: { zh: "正好的一节" }, blocks: [p("有")] }),
  ).toEqual(["正好的一节"]);
});

// 12 and 30 have many divisors, so a careless step would repeat pieces early there.
test.each([1, 2, 3, 12, 30, 97])("%i pieces all come once before the first returns", (count) => {
  const pieces = minutesOf([
    chapter(...Array.from({ length: count }, (_, i) => ({ h: { zh: `第 ${i} 小节` }, blocks: [p("有")] }))),
  ]);
  // One day more than there are pieces: the last must bring back the first. Days past the end of
  // March roll over into April.
  for (const name of ["", "阿澈", "Mei"]) {
    const days = Array.from({ length: count + 1 }, (_, i) =>
      pickCultureMinute(pieces, name, new Date(2026, 2, 20 + i, 23)),
    );
    // A Set compares objects by identity, which works because the picker returns the very objects
    // in the list.
    expect(new Set(days).size).toBe(count);
    expect(days[count]).toBe(days[0]);
  }
  expect(pickCultureMinute([], "阿澈")).toBeUndefined();
});
