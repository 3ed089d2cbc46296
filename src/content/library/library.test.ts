/*
 * Checks the library's chapters on two levels. A small made-up chapter pins down what build
 * derives from a title and a list of blocks. Then the real chapters are loaded once, while the
 * module is evaluated, and the remaining tests share them. Those tests flatten blocks to plain
 * strings through textsOf and look for uneven tables, missing English headings, unpaired
 * asterisks, repeated paragraphs and section pointers without a heading. The checks filter for
 * offenders and expect an empty list, so a failure prints the offending texts themselves.
 */
import { expect, test } from "vitest";
import { build } from "./build";
import { chapterTexts } from "./chapters";
import type { CultureBlock } from "./records";
import { ol, p, pre, quote, table } from "./write";

test("a chapter is built from its texts and its row of the index", () => {
  // The blocks are small but awkward on purpose: bold marks, a dash standing between spaces, a
  // list item with a sub-item inside a quote, table cells, and a diagram with a line break and
  // doubled spaces. Text nested in a quote or a sub-item has to reach the totals too.
  const blocks = [
    p("**日主**", "Day – Master"),
    quote(p("引", "a"), ol(["一", "one", ["二", "two"]])),
    table(["甲 | 乙", "A | B"], ["丙丁 | 戊", "C D | E"]),
    pre("a\n b", "x  y"),
  ];
  // Only Chinese titles go in, and the numbers disagree: no is 07 while the title calls itself the
  // twelfth part. The expectations below therefore show which values build takes from elsewhere
  // than the title.
  const chapter = build({
    no: "07",
    title: "第十二篇：历法：基础",
    subtitle: "",
    sections: [{ no: "", zh: "甲", blocks }],
  });
  // Both totals are exact, so any change to how characters or words are counted, or to which
  // blocks are walked, has to be matched here.
  expect(chapter).toMatchObject({ key: "appendix", charCount: 18, wordCount: 13 });
  // Only the part before the first colon is dropped. The second colon belongs to the title proper
  // and must survive, so splitting on every colon would fail here.
  expect(chapter.titleShort.zh).toBe("历法：基础");
  // The section key is the chapter key plus the section's position, since the section's own no is
  // empty. The English heading was not in the input either: build supplies it.
  expect(chapter.sections[0]).toMatchObject({ key: "appendix.s1", h: { en: "Appendix A: Glossary" } });
});

/**
 * Flattens one block to its strings in both languages, calling itself for blocks nested in a
 * quote. The tests for whole chapters and for pointers see only what this returns, so a text field
 * left out here goes unchecked.
 */
const textsOf = (block: CultureBlock): string[] => {
  switch (block.t) {
    case "quote":
      return block.blocks.flatMap(textsOf);
    case "table":
      return [...block.head, ...block.headEn, ...block.rows.flat(), ...block.rowsEn.flat()];
    // The set matters for the search for repeated paragraphs: a diagram of more than 40 characters
    // that is identical in both languages would otherwise be reported as a copy of itself.
    case "pre":
      // A diagram without words is the same in both languages.
      return [...new Set([block.text, block.textEn])];
    case "ul":
    // Both kinds of list share one shape. Each item is followed by its sub-items, one level down,
    // and an item without any falls back to an empty list.
    case "ol":
      return block.items.flatMap((item) => [item, ...(item.sub ?? [])].flatMap(({ zh, en }) => [zh, en]));
    // Charts contribute no strings, so the text checks pass over them.
    case "chart":
      return [];
    // Whatever is left must carry zh and en directly, as paragraphs and headings do. A heading's
    // number is not returned, which keeps headings from counting as pointers to themselves.
    default:
      return [block.zh, block.en];
  }
};

/**
 * Awaited at the top level because test.each needs the finished array when the tests are
 * registered, not when they run. A chapter that fails to load or build therefore stops the whole
 * file, not just one test.
 */
const chapters = await Promise.all(
  Object.values(chapterTexts).map(async (load) => build((await load()).chapter)),
);

test.each(chapters)("chapter $no is whole in both languages", ({ sections }) => {
  const blocks = sections.flatMap((section) => section.blocks);
  const tables = blocks.filter((block) => block.t === "table");
  // The Chinese head sets the width for the Chinese rows, the English head and the English rows.
  // With the five columns of the coin table, a row that lost one bar would have four cells and be
  // listed.
  for (const { head, rows, headEn, rowsEn } of tables)
    expect([...rows, headEn, ...rowsEn].filter((row) => row.length !== head.length)).toEqual([]);
  // Content files give a section only its Chinese title, so an empty English heading means that
  // nothing was found for that section. The keys are listed to show which one.
  expect(sections.filter(({ h }) => !h.en).map(({ key }) => key)).toEqual([]);

  const texts = blocks.flatMap(textsOf);
  // Paired marks add up to an even number: two for *Text*, four for a bold phrase. A bold phrase
  // that lost one asterisk has three, and the remainder of 1 keeps it in the list. Text without
  // asterisks gives a null match and counts as 0.
  expect(texts.filter((text) => (text.match(/\*/g)?.length ?? 0) % 2)).toEqual([]);
  // Short strings repeat legitimately: table cells such as “Early Qing”, or the lead-in “**What he
  // is credited with:**” with its 29 characters. Only longer texts are held to be unique.
  const paragraphs = texts.filter((text) => text.length > 40);
  // indexOf finds the first occurrence, so only later copies are listed. Both languages sit in the
  // same list, which means a long text pasted unchanged into both slots is caught as well. The
  // comparison stays within one chapter.
  expect(paragraphs.filter((text, index) => paragraphs.indexOf(text) !== index)).toEqual([]);
});

// Gathers headings and pointers from all chapters before comparing, because a text in one chapter
// may point to a heading in another.
test("every pointer lands", () => {
  const blocks = chapters.flatMap(({ sections }) => sections.flatMap((section) => section.blocks));
  // Blocks other than headings add undefined, and unnumbered headings add an empty string. Neither
  // can equal a pointer, which has digits in it, so they need no filtering.
  const numbers = new Set(blocks.map((block) => (block.t === "h" ? block.no : undefined)));
  const pointers = blocks
    .flatMap(textsOf)
    .flatMap((text) => text.match(/(?<![\d.])\d\.\d\.\d{1,2}(?![\d.])/g) ?? []);
  // Without this line the next check would pass on an empty list, for instance after a change to
  // the pattern or to textsOf that finds nothing.
  expect(pointers).not.toEqual([]);
  expect(pointers.filter((no) => !numbers.has(no))).toEqual([]);
});
