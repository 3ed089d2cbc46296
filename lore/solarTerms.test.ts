import { afterEach, beforeEach, expect, test, vi } from "vitest";
import {
  getCurrentJieqi,
  getCurrentJieqiName,
  getJieqiLunarDate,
  getNextJieqi,
  getNextJieqiName,
  isTodayJieqi,
  solarTermTable,
} from "./solarTerms";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  // date, current term, the same counted from the evening before, next term to begin, days until then
  ["2025-01-01", "冬至", "冬至", "Xiaohan", 5],
  ["2025-01-05", "冬至", "小寒", "Xiaohan", 1],
  ["2025-01-06", "小寒", "小寒", "Xiaohan", 0],
  ["2025-01-19", "小寒", "大寒", "Dahan", 1],
  ["2024-02-29", "雨水", "雨水", "Jingzhe", 6],
  ["2025-12-21", "大雪", "冬至", "Dongzhi", 1],
  ["2025-12-23", "冬至", "冬至", "Xiaohan", 14],
  ["2025-12-31", "冬至", "冬至", "Xiaohan", 6],
])("%s belongs to %s", (date, current, fromTheEve, next, days) => {
  for (const time of ["00:00", "23:59"]) {
    vi.setSystemTime(new Date(`${date}T${time}`));
    expect(getCurrentJieqi().zh).toBe(current);
    expect(getCurrentJieqiName()).toBe(fromTheEve);
    expect(isTodayJieqi(fromTheEve)).toBe(true);
    expect(getNextJieqi()).toMatchObject({ nameKey: `fortuneBook.jieqi${next}`, days });
  }
});

test("the terms have these dates", () => {
  expect(solarTermTable.map(({ zh, month, day }) => `${zh} ${month}/${day}`).join(" ")).toBe(
    "小寒 1/6 大寒 1/20 立春 2/4 雨水 2/19 惊蛰 3/6 春分 3/21 清明 4/5 谷雨 4/20 立夏 5/6 小满 5/21 芒种 6/6 夏至 6/21 " +
      "小暑 7/7 大暑 7/23 立秋 8/8 处暑 8/23 白露 9/8 秋分 9/23 寒露 10/8 霜降 10/23 立冬 11/7 小雪 11/22 大雪 12/7 冬至 12/22",
  );
});

test("the terms follow each other in a circle", () => {
  vi.setSystemTime(new Date("2025-01-02T12:00"));
  expect(["大寒", "冬至", "", "constructor"].map(getNextJieqiName)).toEqual(["立春", "小寒", "小寒", "小寒"]);
});

test("a term's lunar date is this year's", () => {
  vi.setSystemTime(new Date("2023-08-01T12:00"));
  expect(["春分", "清明", "", "Lichun"].map(getJieqiLunarDate)).toEqual([
    "农历二月三十",
    "农历闰二月十五",
    "",
    "",
  ]);
});
