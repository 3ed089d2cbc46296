import { afterEach, beforeEach, expect, test, vi } from "vitest";
import {
  getCurrentJieqi,
  getCurrentJieqiName,
  getJieqiLunarDate,
  getNextJieqi,
  getNextJieqiName,
  isTodayJieqi,
} from "./solar-terms";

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
