/*
 * Holds the tables printed in the library's chapters against the functions by which the backend
 * reckons. All chapters are loaded first, their tables are gathered into one list, and each test
 * picks a table by its headings and rebuilds the expected rows from code. A change on either side
 * alone therefore fails here.
 */
import { expect, test } from "vitest";
import { branchName, hiddenStems, naYin, pairName, stemName, tenGod } from "#/backend/chart/pairs";
import { lifeStage, lifeStages } from "#/backend/chart/stars";
import { hexagrams, patternOf } from "#/backend/texts/hexagrams/hexagrams";
import { chapterTexts } from "#/content/library/chapters";
import type { CultureBlock } from "#/content/library/records";
import { solarTermTable } from "#/lore/solarTerms";

type Table = CultureBlock & { t: "table" };

const chapters = await Promise.all(Object.values(chapterTexts).map(async (load) => (await load()).chapter));
const tables = chapters.flatMap(({ sections }) =>
  sections.flatMap(({ blocks }) => blocks.filter((block): block is Table => block.t === "table")),
);
/** The rows of the table that begins with these headings, without bold type. */
function rowsUnder(...head: string[]) {
  // The headings need only match the first columns, but exactly one table may fit, so a second one
  // with the same beginning calls for more headings.
  const found = tables.filter((table) => head.every((cell, column) => table.head[column] === cell));
  expect(found).toHaveLength(1);
  return (found[0] as Table).rows.map((row) => row.map((cell) => cell.replaceAll("*", "")));
}
const count = (length: number) => Array.from({ length }, (_, index) => index);

/** Each line that turns over makes the next hexagram of a palace. */
function palace(pure: string) {
  const turned = (lines: number[]) =>
    [...pure].map((line, at) => (lines.includes(at) ? String(1 - Number(line)) : line)).join("");
  // Places of the turned lines, counted from 0. With 111111, [0, 1] gives 001111. The last two
  // steps turn back: first the fourth line returns to its old state, then the lowest three, which
  // leaves only the fifth turned.
  const generations = [[], [0], [0, 1], [0, 1, 2], [0, 1, 2, 3], [0, 1, 2, 3, 4], [0, 1, 2, 4], [4]];
  return generations.map(turned).map((lines) => hexagrams.find((it) => patternOf(it) === lines)?.name);
}

test("the library teaches what the charts reckon with", () => {
  // A row holds five entries side by side, each a number and a name. The table counts from 1,
  // pairName from 0.
  const numbered = rowsUnder("序", "干支", "序").flatMap((row) =>
    count(5).map((at) => [Number(row[2 * at]) - 1, row[2 * at + 1]]),
  );
  expect(numbered.sort(([a], [b]) => Number(a) - Number(b))).toEqual(count(60).map((n) => [n, pairName(n)]));

  const melodies = rowsUnder("干支", "纳音", "干支").flatMap((row) => [row.slice(0, 2), row.slice(2)]);
  // Two neighbouring pairs share one melody, so the key is both names joined and n = 1 stands for
  // pairs 2 and 3.
  expect(new Map(melodies as [string, string][])).toEqual(
    new Map(count(30).map((n) => [pairName(2 * n) + pairName(2 * n + 1), naYin(2 * n)])),
  );

  expect(rowsUnder("地支", "阴阳").map((row) => [row[0], row.at(-1)?.match(/\p{Script=Han}/gu)])).toEqual(
    count(12).map((n) => [branchName(n), hiddenStems(n).map(stemName)]),
  );
  // The library calls this god by its other name.
  expect(rowsUnder("日主", "甲")).toEqual(
    count(10).map((day) => [
      stemName(day),
      ...count(10).map((stem) => tenGod(day, stem).replace("偏官", "七杀")),
    ]),
  );
  // The code tells the stage from stem and branch, while the table lists the branch for each
  // stage, so the branch is searched for.
  expect(rowsUnder("天干", ...lifeStages)).toEqual(
    count(10).map((stem) => [
      stemName(stem),
      ...lifeStages.map((stage) => branchName(count(12).find((n) => lifeStage(stem, n) === stage) ?? -1)),
    ]),
  );
});

test("the library's solar terms and palaces are the true ones", () => {
  const longitudes = rowsUnder("节气", "黄经", "节气").flatMap((row) => [row.slice(0, 2), row.slice(2)]);
  // The first term stands at 285°; the sixth reaches 360 and starts again at 0°.
  expect(Object.fromEntries(longitudes)).toEqual(
    Object.fromEntries(solarTermTable.map(({ zh }, at) => [zh, `${(285 + 15 * at) % 360}°`])),
  );
  expect(rowsUnder("卦宫").map(([, ...names]) => names)).toEqual(
    ["111111", "000000", "100100", "011011", "010010", "101101", "001001", "110110"].map(palace),
  );
});
