/*
 * Checks natal charts against tables of expected results. `birthOf` turns a date, a double hour
 * and a place into a birth, `natalChart` casts it, and the result is written back in the notation
 * of the table, so that plain strings are compared. Further cases look at the pillars alone,
 * around the turn of the year, in half-hour zones and at midnight. The last test checks the order
 * of the hidden stems.
 */
import { expect, test } from "vitest";
import { branches } from "#/lore/ganzhi";
import { type Birth, castPillars, type Pillars } from "./birth";
import { natalChart } from "./natal";
import { elementKey, hiddenStems, pairName, stemName } from "./pairs";

/**
 * Beijing and Shanghai share a clock, but 5.06 degrees of longitude at four minutes each set their
 * suns about 20 minutes apart. In the 1990 rows this alone moves a 子 birth from 辛亥 戊子 to 庚戌 丁亥.
 */
const places: Record<string, Partial<Birth>> = {
  nowhere: {},
  Beijing: { longitude: 116.41, timeZone: "Asia/Shanghai" },
  Shanghai: { longitude: 121.47, timeZone: "Asia/Shanghai" },
  Chengdu: { longitude: 104.07, timeZone: "Asia/Shanghai" },
  Urumqi: { longitude: 87.62, timeZone: "Asia/Shanghai" },
  Harbin: { longitude: 126.53, timeZone: "Asia/Shanghai" },
  "New York": { longitude: -74.01, timeZone: "America/New_York" },
  Sydney: { longitude: 151.21, timeZone: "Australia/Sydney" },
  "St. John's": { longitude: -52.71, timeZone: "America/St_Johns" },
  Kolkata: { longitude: 88.36, timeZone: "Asia/Kolkata" },
};

function birthOf(date: string, branch: string, place: string, gender: Birth["gender"] = ""): Birth {
  const [year = 0, month = 0, day = 0] = date.split("-").map(Number);
  // The clock hour at which the double hour begins: 子 gives 23, 丑 gives 25 % 24 = 1, 午 gives 35 %
  // 24 = 11. The dash stands for an unknown hour.
  const hour = branch === "–" ? null : (2 * branches.indexOf(branch as "子") + 23) % 24;
  return { year, month, day, hour, gender, ...places[place] };
}

const named = ({ year, month, day, hour }: Pillars) =>
  [year, month, day, hour].map((pair) => (pair === null ? "–" : pairName(pair))).join(" ");

// Birth | minutes the sun is ahead | pillars | metal wood water fire earth | strength with help from month,
// roots and stems | pattern | helpful, burdening elements | first luck period
const charts = `
2000-01-01 午 nowhere male     |    0 | 己卯 丙子 戊午 戊午 | 01133 | 51 strong 012   | 正财格 | 水金 火土 | 8 乙亥 2008
2024-02-04 未 Beijing female   |  -28 | 癸卯 乙丑 戊戌 己未 | 02105 | 53 strong 221   | 正财格 | 火木水 土 | 1 丙寅 2025
2024-02-04 酉 Beijing female   |  -28 | 甲辰 丙寅 戊戌 辛酉 | 22013 | 40 balanced 021 | 偏官格 | 水金 木   | 1 乙丑 2025
1990-06-15 子 Shanghai male    |  -54 | 庚午 壬午 辛亥 戊子 | 20321 | 31 weak 002     | 偏官格 | 土金 火水 | 8 癸未 1998
1990-06-15 子 Beijing male     |  -75 | 庚午 壬午 庚戌 丁亥 | 20231 | 36 balanced 011 | 正官格 | 木水 火   | 8 癸未 1998
1988-07-20 巳 Chengdu female   | -130 | 戊辰 己未 丙子 壬辰 | 00215 | 22 weak 010     | 伤官格 | 木火 土水 | 4 戊午 1992
1975-11-23 子 Urumqi male      | -116 | 乙卯 丁亥 壬申 辛亥 | 22310 | 58 strong 221   | 建禄格 | 火木 水金 | 5 丙戌 1980
1985-03-05 – nowhere female    |    0 | 乙丑 戊寅 癸卯 –    | 03102 | 5 weak 010      | 正官格 | 金水 木土 | 1 己卯 1986
1996-02-29 亥 New York female  |   -8 | 丙子 庚寅 丙申 己亥 | 21221 | 48 balanced 111 | 偏印格 | 土火 木   | 9 己丑 2005
2003-01-15 申 Harbin male      |   17 | 壬午 癸丑 戊子 庚申 | 20312 | 34 balanced 220 | 正财格 | 火木水 土 | 7 甲寅 2010
1964-10-09 申 nowhere male     |    0 | 甲辰 甲戌 辛卯 丙申 | 23012 | 50 balanced 110 | 正印格 | 水金 木   | 10 乙亥 1974`;

const rows = charts
  .trim()
  .split("\n")
  .map((line) => line.split("|").map((cell) => cell.trim()));

const cn = { wood: "木", fire: "火", earth: "土", metal: "金", water: "水" };
const elements = (list: number[]) => list.map((element) => cn[elementKey(element)]).join("");

test.each(rows)("%s", (...[who = "", ...expected]) => {
  // Date and branch come off the front and the gender off the end; what remains is joined again,
  // because a place such as New York holds a space.
  const [date = "", branch = "", ...rest] = who.split(" ");
  const gender = rest.pop() as Birth["gender"];
  const birth = birthOf(date, branch, rest.join(" "), gender);
  const { pillars, counts, strength, pattern, favor, luck } = natalChart(birth);
  // Counts come as wood, fire, earth, metal, water, but the table prints metal first. 己卯 丙子 戊午 戊午
  // has 1 wood, 3 fire, 3 earth, no metal and 1 water, hence 01133.
  const [wood, fire, earth, metal, water] = counts;
  const [first] = luck;
  // The strings must stand in the order of the table's columns. The birth is cast a second time
  // here because the chart does not carry `sunAhead`.
  expect([
    `${Math.round(castPillars(birth).sunAhead)}`,
    named(pillars),
    [metal, wood, water, fire, earth].join(""),
    `${strength.score} ${strength.level} ${strength.season}${strength.roots}${strength.allies}`,
    pattern.name,
    `${elements(favor.good)} ${elements(favor.bad)}`,
    first && `${first.startAge} ${pairName(first.pair)} ${first.startYear}`,
  ]).toEqual(expected);
});

test.each([
  // 立春 2024 falls on 16:27 in China, 03:27 in New York.
  ["just before the year begins", "2024-02-04", "丑", "New York", "癸卯 乙丑 戊戌 癸丑"],
  ["just after it", "2024-02-04", "寅", "New York", "甲辰 丙寅 戊戌 甲寅"],
  ["summer time and a southern January", "1990-01-10", "午", "Sydney", "己巳 丁丑 乙亥 辛巳"],
  ["a half-hour zone in summer time", "1990-07-10", "午", "St. John's", "庚午 癸未 丙子 癸巳"],
  ["a half-hour zone, sun and clock nearly together", "1990-07-10", "午", "Kolkata", "庚午 癸未 丙子 甲午"],
  ["the first day of 1900, before zones", "1900-01-01", "子", "nowhere", "己亥 丙子 甲戌 甲子"],
  ["the last of 2100", "2100-12-31", "亥", "nowhere", "庚申 戊子 丁未 辛亥"],
])("%s", (_, date, branch, place, pillars) => {
  expect(named(natalChart(birthOf(date, branch, place)).pillars)).toBe(pillars);
});

// Hour 23 counts as the start of the stated date, not as its end. `birthOf` depends on this, since
// it writes 子 as 23 without moving the date.
test("both hours around midnight belong to the day that begins with it", () => {
  const at = (hour: number) => natalChart({ year: 2000, month: 1, day: 1, hour }).pillars;
  expect(at(23)).toEqual(at(0));
  expect(named(at(23))).toBe("己卯 丙子 戊午 壬子");
});

// The order matters as much as the stems: `patternOf` compares its choice with the first hidden
// stem to tell whether the month's main one gives the pattern.
test("each branch hides its stems, the main one first", () => {
  const hidden = branches.map((branch, i) => branch + hiddenStems(i).map(stemName).join(""));
  expect(hidden.join(" ")).toBe(
    "子癸 丑己癸辛 寅甲丙戊 卯乙 辰戊乙癸 巳丙庚戊 午丁己 未己丁乙 申庚壬戊 酉辛 戌戊辛丁 亥壬甲",
  );
});
