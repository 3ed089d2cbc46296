/*
 * Checks the lunar calendar against known dates and against astronomy. New moons and solar terms
 * computed by `astronomy-engine` are turned into dates in China and compared with what the tables
 * say, over their whole span. The astronomical tests gather their faults in a list, so a failure
 * shows each wrong year or moment at once.
 */
import { SearchMoonPhase, SearchSunLongitude } from "astronomy-engine";
import { expect, test } from "vitest";
import { animalOfYear } from "./animals";
import {
  animalOfBirth,
  getLunarDateCn,
  getLunarPartsCn,
  lunarDayCn,
  lunarMonthCn,
  lunarYearCn,
  solarToLunar,
} from "./lunar";

// Includes both sides of leap months and of the table's ends. 2023-02-31 rolls over to 3 March,
// and dates outside of the table have month 0.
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

test("the animals change with a new moon in every year before the table, too", () => {
  const faults: string[] = [];
  for (let year = 1500; year < 1900; year++) {
    // Sixty days from 1 January cover the span in which the animal can change.
    const days = Array.from({ length: 60 }, (_, n) => new Date(Date.UTC(year, 0, 1 + n)));
    const first = days.find((day) => {
      const animal = animalOfBirth(year, day.getUTCMonth() + 1, day.getUTCDate());
      return animal === animalOfYear(year);
    });
    // That day began in Beijing 466 minutes before it did in Greenwich.
    const begin = new Date((first?.getTime() ?? 0) - 466 * 60_000);
    // The search starts an hour early and the limit below is 25 hours, which leaves an hour of
    // tolerance on either side of the day.
    const moon = SearchMoonPhase(0, new Date(begin.getTime() - 3_600_000), 2);
    if (!first || !moon || moon.date.getTime() - begin.getTime() > 25 * 3_600_000) faults.push(String(year));
  }
  expect(faults).toEqual([]);
});

/** The lunar date in China at a moment. */
function lunarDateAt(time: Date, minutesLater = 0) {
  // Shifts the moment by eight hours, so that the UTC getters read the date in China whatever the
  // zone of the machine.
  const china = new Date(time.getTime() + (8 * 60 + minutesLater) * 60_000);
  return solarToLunar(china.getUTCFullYear(), china.getUTCMonth() + 1, china.getUTCDate());
}

test("every month begins with the new moon", () => {
  const faults: Date[] = [];
  let moon = SearchMoonPhase(0, new Date("1900-01-30"), 3);
  // A lunar month lasts about 29.5 days, so a jump of 25 days can't pass the next new moon, and 10
  // more are enough to find it.
  for (; moon && moon.date < new Date("2101-01-28"); moon = SearchMoonPhase(0, moon.AddDays(25), 10)) {
    // Until 1929 the calendar followed Beijing's own clock, 14 minutes behind today's.
    if (lunarDateAt(moon.date).day !== 1 && lunarDateAt(moon.date, -15).day !== 1) faults.push(moon.date);
  }
  // The year proves that the loop ran to the end of the table and didn't stop early on a search
  // without result.
  expect([moon?.date.getUTCFullYear(), faults]).toEqual([2101, []]);
});

test("the winter solstice falls into month 11, and no major solar term into a leap month", () => {
  const faults: Date[] = [];
  for (let year = 1900; year <= 2100; year++) {
    for (let month = 1; month < 12; month++) {
      // The month counts from 0, so 1 is February with longitude 330 and 11 is December with 630 %
      // 360 = 270, the winter solstice. Each search begins on the 10th.
      const term = SearchSunLongitude((month * 30 + 300) % 360, new Date(Date.UTC(year, month, 10)), 20);
      const lunar = term && lunarDateAt(term.date);
      if (!lunar || lunar.isLeap || (month === 11 && lunar.month !== 11)) faults.push(new Date(year, month));
    }
  }
  expect(faults).toEqual([]);
});

test("names of lunar dates", () => {
  expect(getLunarDateCn(2023, 3, 22)).toBe("闰二月初一");
  expect(getLunarDateCn(1900, 1, 30)).toBe("");
  expect(getLunarPartsCn(2023, 3, 22)).toEqual({ year: "二〇二三", month: "闰二", day: "初一" });
  // Only month 1 is passed as a leap month here; 0 and 13 have no name.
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

// Covers the day before the table, a year past the limit, a month and a day out of range, a
// missing value and NaN.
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
