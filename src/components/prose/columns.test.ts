import { expect, test } from "vitest";
import { colWidths, tableWidth } from "./columns";

test.each([
  [
    [4, 100],
    [17, 83],
  ],
  [
    [2, 2, 400],
    [13, 13, 88],
  ],
])("columns of %j letters", (lengths, widths) => {
  const row = lengths.map((length) => "字".repeat(length));
  expect(
    colWidths(
      row.map(() => ""),
      [row],
    ),
  ).toEqual(widths);
});

test("a table of many short columns is not much wider than the phone", () => {
  const head = Array<string>(13).fill("帝旺");
  expect(tableWidth(head, [head], 26)).toBeLessThan(1200);
  expect(colWidths(head, [head]).reduce((sum, width) => sum + width, 0)).toBeLessThan(110);
  expect(tableWidth(head, [["字".repeat(40)]], 26)).toBe(1560);
});

test("a table whose words all fit the phone needn't be moved", () => {
  const pillars = ["干支", "年柱", "月柱", "日柱", "时柱"];
  expect(tableWidth(pillars, [["天干", "戊", "庚", "庚", "丙"]], 26)).toBeUndefined();
  expect(tableWidth(pillars, [["天干", "戊", "庚", "庚", "字".repeat(12)]], 26)).toBe(1250);
});
