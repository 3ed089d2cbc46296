/*
 * Pins down how poster text is measured, cut, shrunk, wrapped and split. The wrapping tests bring
 * a width function of their own and the others pass only text and numbers, so the expected values
 * don't depend on a canvas or on installed fonts.
 */
import { expect, test } from "vitest";
import { layoutCtaLines, splitQuoteLines } from "./accents";
import { fitFontSize, fitToBox, wrapEvenly, wrapMeasured } from "./fitting";
import { estimateTextLines, estimateTextWidth } from "./measure";

test("widths and lines are estimated without a canvas", () => {
  expect(estimateTextWidth("Ab中", 20)).toBeCloseTo(42);
  expect(estimateTextWidth("e\u0301·…☯\uFE0F", 10)).toBeCloseTo(31);
  expect(["", "中", "中文字"].map((text) => estimateTextLines(text, 20, 40))).toEqual([1, 1, 2]);
});

// The cut prefers the end of a sentence, unless that comes as early as in the third row. English
// is cut between words.
test.each([
  ["今天很好。", "今天很好。"],
  ["今天很好。明天也好。后天", "今天很好。…"],
  ["好。今天很好明天也好后天", "好。今天很好明天也…"],
  ["The tide will turn soon", "The tide will…"],
  ["", ""],
])("%j is cut to %j", (text, cut) => expect(fitToBox(text, 180, 20)).toBe(cut));

test("a line shrinks to its width", () => {
  // 21 characters of 30 fill 630 exactly. 50 would need 12.6, but the size stops at 16.
  expect(fitFontSize(["中".repeat(21)], 630, 34)).toBe(30);
  expect(fitFontSize(["中"], 0, 34)).toBe(34);
  expect(fitFontSize(["中".repeat(50)], 630, 34)).toBe(16);
});

test.each([
  ["Slow water carves stone", 1, ["Slow…"]],
  ["Slow water carves stone", 2, ["Slow water", "carves…"]],
  ["Slow water carves stone", 3, ["Slow water", "carves", "stone"]],
  ["Wu-Chen (戊辰)", 2, ["Wu-Chen", "(戊辰)"]],
  ["Unbelievabletide", 2, ["Unbelievab", "letide"]],
  ["水流得慢却能穿石头，再等", 3, ["水流得慢却能穿石", "头，再等"]],
  ["他说「一二三四五「好」", 3, ["他说「一二三四五", "「好」"]],
  ["他说“一二三四五好”", 3, ["他说“一二三四五", "好”"]],
  ["  ", 3, []],
])("%j in %i lines breaks where readers expect it", (text, lines, expected) => {
  // By these widths "Wu-Chen (戊" would fit, at 10.2 of 10.5, yet the bracket moves down with what
  // it encloses.
  const widthOf = (line: string) => [...line].reduce((sum, one) => sum + (one > "\u2e80" ? 1.2 : 1), 0);
  expect(wrapMeasured(text, 10.5, lines, widthOf)).toEqual(expected);
});

test("lines in the middle are about as long as each other", () => {
  const widthOf = (line: string) => line.length;
  // "It carves" would still fit on the first line, at exactly 33; evened out, the lines are 23 and
  // 17 long.
  expect(wrapEvenly("Slow and steady water · It carves a stone", 33, 3, widthOf)).toEqual([
    "Slow and steady water ·",
    "It carves a stone",
  ]);
  expect(wrapEvenly("Slow water carves stone", 10, 2, widthOf)).toEqual(["Slow water", "carves…"]);
});

test("a quotation breaks after the mark that balances it best", () => {
  // The marks allow 4 + 17, 12 + 9 or 16 + 5 characters; the second has the shortest longer half.
  expect(splitQuoteLines("天行健，君子以自强不息；地势坤，厚德载物。", 260, 20)).toEqual([
    "天行健，君子以自强不息；",
    "地势坤，厚德载物。",
  ]);
  expect(splitQuoteLines("天行健，自强不息。", 260, 20)).toBeNull();
  expect(splitQuoteLines("Know yourself, follow your heart", 100, 20)).toBeNull();
});

test("accents are found in their order, each once", () => {
  // The search goes on behind the last accent found, so the second 「码」 stays plain.
  const { lines, fs } = layoutCtaLines(["扫「码」同看「码」", ""], ["「码」", "同看"], 400, 20);
  expect(fs).toBe(20);
  expect(lines.map((line) => line.map(({ text, accent }) => (accent ? `*${text}*` : text)))).toEqual([
    ["扫", "*「码」*", "*同看*", "「码」"],
    [],
  ]);
});
