/*
 * Guards the limits that the fixed texts must keep: how many a table holds, how long each may be
 * in either language, and that none repeats. Further tests pin the lookups by solar term and the
 * quote chosen for a date. The date test swaps the time zone and the clock, so a hook puts both
 * back after each test.
 */
import { afterEach, expect, test, vi } from "vitest";
import type { BilingualText } from "#/contract/common";
import {
  getJieqiCulture,
  getJieqiShortTip,
  solarTermCultureLines,
  solarTermHealthTips,
} from "#/lore/solarTermTips";
import { dailyQuotes, getDailyQuote } from "./dailyQuotes";
import { elementHealthAdvice, elementTraits } from "./elementTexts";
import { zodiacActivityAdvice, zodiacArchetypes, zodiacLuckyTips } from "./signTexts";

type Range = [shortest: number, longest: number];
/**
 * Both ends count as inside, so [9, 9] accepts exactly nine UTF-16 units, as in “刚毅果决，重情重义”.
 */
const outside = ([shortest, longest]: Range) => {
  return (text: string) => text.length < shortest || text.length > longest;
};

const tables: [string, BilingualText[], number, Range, Range][] = [
  ["element traits", Object.values(elementTraits), 5, [9, 9], [35, 42]],
  ["element health", Object.values(elementHealthAdvice), 5, [28, 29], [103, 116]],
  ["archetypes", Object.values(zodiacArchetypes), 12, [8, 8], [23, 36]],
  ["activities", Object.values(zodiacActivityAdvice).flat(), 48, [15, 20], [33, 63]],
  ["lucky tips", Object.values(zodiacLuckyTips).flat(), 36, [12, 22], [38, 58]],
  ["term tips", Object.values(solarTermHealthTips), 24, [19, 26], [67, 116]],
  ["term lines", Object.values(solarTermCultureLines), 24, [7, 16], [30, 68]],
  ["quotes", dailyQuotes.slice(), 130, [6, 29], [24, 127]],
];

test.each(tables)("%s fit their place and never repeat", (_, entries, count, zhRange, enRange) => {
  const zh = entries.map((entry) => entry.zh);
  const en = entries.map((entry) => entry.en);
  // A set drops repeats, so a doubled or a missing text leaves fewer than count.
  expect([new Set(zh).size, new Set(en).size]).toEqual([count, count]);
  expect([...zh.filter(outside(zhRange)), ...en.filter(outside(enRange))]).toEqual([]);
});

test("the short tip is the first clause", () => {
  expect(getJieqiShortTip("立春", "zh-Hant")).toBe("春阳初生");
  expect(getJieqiShortTip("立春", "en-GB")).toBe("Spring is just waking");
  // Plain objects inherit “constructor”, so a bare lookup by key would find a function there
  // instead of giving an empty string.
  for (const unknown of ["", "驚蟄", "constructor"]) {
    expect([getJieqiShortTip(unknown, "en"), getJieqiCulture(unknown, "en")]).toEqual(["", ""]);
  }
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

// The expected numbers equal the day of the year modulo 130: 9 May 2025 is day 129, 10 May gives
// 130 % 130 = 0, and 31 December 2024 gives 366 % 130 = 106.
test.each([
  ["2025-01-01T00:00", 1],
  ["2025-05-09T23:59", 129],
  ["2025-05-10T00:00", 0],
  ["2024-12-31T23:59", 106],
])("at %s the quote is number %i, also where summer time holds", (moment, index) => {
  // In New York the clocks go forward in March, so 10 May 00:00 lies 129 days less one hour after
  // 1 January 00:00. Flooring the elapsed milliseconds would lose a day.
  for (const zone of ["Asia/Shanghai", "America/New_York"]) {
    // Set before new Date(moment), which reads a string without an offset as local time.
    vi.stubEnv("TZ", zone);
    vi.useFakeTimers({ now: new Date(moment) });
    expect(getDailyQuote("zh")).toBe(dailyQuotes[index]?.zh);
  }
});
