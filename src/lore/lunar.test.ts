import { expect, test } from "vitest";
import { addDays } from "./days";
import {
  getLunarDateCn,
  getLunarPartsCn,
  lunarDayCn,
  lunarMonthCn,
  lunarYearCn,
  solarToLunar,
} from "./lunar";

test.each([
  ["1900-01-31", 1900, 1, 1, false],
  ["1916-02-03", 1916, 1, 1, false],
  ["1933-07-22", 1933, 5, 30, true],
  ["1996-07-15", 1996, 5, 30, false],
  ["2017-08-21", 2017, 6, 30, true],
  ["2020-05-23", 2020, 4, 1, true],
  ["2023-03-22", 2023, 2, 1, true],
  ["2023-04-19", 2023, 2, 29, true],
  ["2023-04-20", 2023, 3, 1, false],
  ["2024-02-09", 2023, 12, 30, false],
  ["2024-02-10", 2024, 1, 1, false],
  ["2033-12-22", 2033, 11, 1, true],
  ["2100-12-31", 2100, 12, 1, false],
  ["2101-01-28", 2100, 12, 29, false],
  ["2023-02-31", 2023, 2, 12, false],
  ["1900-01-30", 1899, 0, 0, false],
  ["2101-01-29", 2101, 0, 1, false],
])("%s is a day of the lunar year %i", (date, year, month, day, isLeap) => {
  const [y = 0, m = 0, d = 0] = date.split("-").map(Number);
  expect(solarToLunar(y, m, d)).toEqual({ year, month, day, isLeap });
});

test("every day from 1900 to 2101 follows the one before", () => {
  const gaps: Date[] = [];
  let leapMonths = 0;
  let days = 1;
  let yesterday = solarToLunar(1900, 1, 31);
  for (let date = new Date(1900, 1, 1); ; date = addDays(date, 1)) {
    const today = solarToLunar(date.getFullYear(), date.getMonth() + 1, date.getDate());
    if (!today.month) break;
    days++;
    if (today.day === 1 && today.isLeap) leapMonths++;
    const follows =
      today.day === 1 ? yesterday.day === 29 || yesterday.day === 30 : today.day === yesterday.day + 1;
    if (!follows) gaps.push(date);
    yesterday = today;
  }
  expect({ days, leapMonths, gaps }).toEqual({ days: 73412, leapMonths: 74, gaps: [] });
});

test("names of lunar dates", () => {
  expect(getLunarDateCn(2023, 3, 22)).toBe("闰二月初一");
  expect(getLunarDateCn(1900, 1, 30)).toBe("");
  expect(getLunarPartsCn(2023, 3, 22)).toEqual({ year: "二〇二三", month: "闰二", day: "初一" });
  expect([0, 1, 11, 12, 13].map((month) => lunarMonthCn(month, month === 1))).toEqual([
    "",
    "闰正",
    "冬",
    "腊",
    "",
  ]);
  expect([9, 10, 15, 20, 21, 30].map(lunarDayCn)).toEqual(["初九", "初十", "十五", "二十", "廿一", "三十"]);
  expect(lunarYearCn(1990)).toBe("一九九〇");
});

test.each([
  [1900, 1, 30],
  [2101, 1, 1],
  [2023, 13, 1],
  [2023, 1, 0],
  [2023, undefined, 1],
  [Number.NaN, 1, 1],
])("%s-%s-%s has no lunar parts", (year, month, day) => {
  expect(getLunarPartsCn(year, month, day)).toBeNull();
});
