/*
 * Holds the calendar against known dates, against the app's own table of solar terms and against
 * rules that show only over many days. Some tests walk whole years and gather what they meet, so
 * that gaps and repeats come to light. Others pin single dates around 立春.
 */
import { expect, test } from "vitest";
import { daysInMonth, julianDay } from "#/lore/days";
import { beginOf, solarTermTable } from "#/lore/solarTerms";
import { dayPair } from "./birth";
import { calendarDay, firstDayOf, termOn } from "./calendar";
import { pairName, pairNamed } from "./pairs";
import { solarMonth, termBegins } from "./sky";

const daysOf = (year: number) =>
  Array.from({ length: 12 }, (_, month) =>
    Array.from({ length: daysInMonth(year, month + 1) }, (_, day) => [year, month + 1, day + 1] as const),
  ).flat();

test.each([
  [2024, "2024-02-04T16:27"],
  [2025, "2025-02-03T22:10"],
  [2026, "2026-02-04T04:02"],
])("立春 %i begins on the minute", (year, chinaTime) => {
  // The offset in the text fixes the instant, whatever zone the tests run in. Terms count from 0,
  // two to a month, so 2 is the first of February.
  const minutes = (Date.parse(`${chinaTime}:00+08:00`) - termBegins(year, 2)) / 60_000;
  expect(Math.abs(minutes)).toBeLessThan(1);
});

test("app and almanac let a term begin on the same day", () => {
  for (let year = 2020; year <= 2050; year++)
    for (const [month, day] of solarTermTable.map((term) => {
      const begin = beginOf(term, year);
      return [begin.getMonth() + 1, begin.getDate()] as const;
    }))
      expect(termOn(year, month, day), `${year}-${month}-${day}`).not.toBe("");
});

test("the day pair moves on by one through two centuries, and meets the known days", () => {
  // The eve of 1900 gives the very first date a neighbor to follow; after pair 59 the row goes
  // back to 0.
  let last = dayPair(1899, 12, 31);
  for (let year = 1900; year <= 2100; year++) {
    for (const date of daysOf(year)) {
      const pair = dayPair(...date);
      if (pair !== (last + 1) % 60) throw new Error(`${date.join("-")} breaks the row`);
      last = pair;
    }
  }
  expect([dayPair(1949, 10, 1), dayPair(1970, 1, 1), dayPair(2000, 1, 1)].map(pairName)).toEqual([
    "甲子",
    "辛巳",
    "戊午",
  ]);
});

test("a year's good, plain and bad days, its terms and mansions", () => {
  const lucks = { auspicious: 0, neutral: 0, inauspicious: 0 };
  const sundays = new Set<string>();
  const jiaziMansions = new Set<string>();
  const terms: string[] = [];
  const avoided = new Set<string>();
  for (const date of daysOf(2026)) {
    const { luck, mansion, term, pairs, good, bad } = calendarDay(...date);
    lucks[luck]++;
    // Remainder 6 is a Sunday. The 28 mansions fill exactly four weeks, so each weekday meets just
    // four of them.
    if (julianDay(...date) % 7 === 6) sundays.add(mansion);
    if (pairs.day === pairNamed("甲子")) jiaziMansions.add(mansion);
    if (term) terms.push(term);
    for (const doing of bad) avoided.add(doing);
    expect(good.length).toBeGreaterThan(0);
    if (luck === "inauspicious") expect(good).not.toContain("出行");
    expect(good.filter((doing) => bad.includes(doing))).toEqual([]);
  }
  expect(lucks).toEqual({ auspicious: 151, neutral: 109, inauspicious: 105 });
  expect([...sundays].sort()).toEqual([..."房虚昴星"].sort());
  // 甲子 returns after 60 days, four mansions further on, so only these seven can meet it; one year
  // need not show them all, hence the one-sided check.
  expect([..."虚奎毕鬼翼氐箕"]).toEqual(expect.arrayContaining([...jiaziMansions]));
  expect(terms).toHaveLength(24);
  // Nobody is told to stay away from doctors or friends.
  expect(["求医", "会友"].filter((doing) => avoided.has(doing))).toEqual([]);
});

test("the day on which a month begins belongs wholly to it, and repeats the officer", () => {
  // 立春 2025 begins at 22:10.
  expect(firstDayOf(solarMonth(2025, 2))).toEqual({ year: 2025, month: 2, day: 3 });
  const [before, begin] = [calendarDay(2025, 2, 2), calendarDay(2025, 2, 3)];
  expect(begin.term).toBe("立春");
  expect([before, begin].map(({ pairs }) => `${pairName(pairs.year)} ${pairName(pairs.month)}`)).toEqual([
    "甲辰 丁丑",
    "乙巳 戊寅",
  ]);
  // The officer is the day branch less the month branch, and here both move on by one: 2 − 1
  // before, 3 − 2 now.
  expect(begin.officer).toBe(before.officer);
});
