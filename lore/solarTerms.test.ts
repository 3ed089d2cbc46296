/*
 * Checks the solar term lookups on chosen dates. They read the clock themselves, so each test sets
 * a fake one, which the hooks install before and remove after it.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { getCurrentJieqi, getJieqiLunarDate, getNextJieqi, getNextJieqiName } from "./solarTerms";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  // date, current term, next term to begin, days until then
  ["2027-01-01", "冬至", "Xiaohan", 4],
  ["2027-01-04", "冬至", "Xiaohan", 1],
  ["2027-01-05", "小寒", "Xiaohan", 0],
  ["2027-01-06", "小寒", "Dahan", 14],
  ["2024-02-29", "雨水", "Jingzhe", 5],
  ["2026-12-31", "冬至", "Xiaohan", 5],
])("%s belongs to %s", (date, current, next, days) => {
  // Days are counted by date, so the first and last minute must agree.
  for (const time of ["00:00", "23:59"]) {
    vi.setSystemTime(new Date(`${date}T${time}`));
    expect(getCurrentJieqi().zh).toBe(current);
    expect(getNextJieqi()).toMatchObject({ nameKey: `fortuneBook.jieqi${next}`, days });
  }
});

test("the terms follow each other in a circle", () => {
  // 冬至 still rules on this day, so both unknown names lead to 小寒.
  vi.setSystemTime(new Date("2025-01-02T12:00"));
  expect(["大寒", "冬至", "", "constructor"].map(getNextJieqiName)).toEqual(["立春", "小寒", "小寒", "小寒"]);
});

test.each([
  ["2023-04-06", "农历闰二月十五"],
  ["2027-01-02", "农历冬月十四"],
])("the term of %s has begun on %s", (date, lunar) => {
  // In the second case 冬至 began in December 2026, the year before.
  vi.setSystemTime(new Date(`${date}T12:00`));
  expect(getJieqiLunarDate()).toBe(lunar);
});
