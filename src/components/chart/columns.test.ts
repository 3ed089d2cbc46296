import { expect, test } from "vitest";
import { elementPalette } from "#/lore/elements";
import { lunarCellsOf, solarCellsOf } from "./birthRows";
import { charColor, chartColumns, reportPillars, tenGodColor } from "./columns";

test.each([
  ["七杀", "wood", "metal"],
  ["偏官", "wood", "metal"],
  ["食神", "water", "wood"],
  ["正财", "fire", "metal"],
  ["偏印", "earth", "fire"],
  ["劫财", "metal", "metal"],
] as const)("%s of a %s day master stands for %s", (tenGod, dayMaster, element) => {
  expect(tenGodColor(tenGod, dayMaster)).toBe(elementPalette[element].color);
});

test("what isn't a ten god or character of the chart has no element's color", () => {
  for (const name of ["日主", "Seven Killings", "constructor", ""])
    expect(tenGodColor(name, "wood")).toBeUndefined();
  expect([charColor("亥"), charColor("—")]).toEqual([elementPalette.water.color, "#4A3B2A"]);
});

test.each([
  [{ year: 1990, month: 5, day: 12, hour: 8 }, "1990 5 12 08", "一九九〇 四 十八 辰"],
  [{ year: 1990, month: 5, day: 12, hour: 0 }, "1990 5 12 00", "一九九〇 四 十八 子"],
  [{ year: 1990, month: 5, day: 12, hour: null }, "1990 5 12 —", "一九九〇 四 十八 —"],
  [{ year: 1850, month: 5, day: 12, hour: 23 }, "1850 5 12 23", undefined],
  [{ year: 1990, month: 5 }, undefined, undefined],
])("the birth %j", (birth, solar, lunar) => {
  expect([solarCellsOf(birth)?.join(" "), lunarCellsOf(birth)?.join(" ")]).toEqual([solar, lunar]);
});

test("a chart without an hour still has four columns", () => {
  const columns = chartColumns(
    reportPillars({ four_pillars: { year: "甲戌", day: "乙巳", hour: "" } }),
    false,
  );
  expect(columns.map(({ gan, zhi, zhiColor }) => gan + zhi + (zhiColor ?? ""))).toEqual([
    "甲戌#C4A882",
    "——",
    "乙巳#D4614E",
    "——",
  ]);
});
