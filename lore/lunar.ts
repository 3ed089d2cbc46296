/*
 * Converts Gregorian dates to lunar ones and names them in Chinese. On loading, the packed table
 * is unrolled once into a list of months with their first days, which `solarToLunar` searches; the
 * naming functions build on its result. A month of 0 marks a date outside of the table and turns
 * into an empty name or null further on. For birthdays before 1900 only the new year's day is
 * known, which is enough for the animal.
 */
import { animalOfYear } from "./animals";
import { julianDay } from "./days";

/**
 * `month` is 0 outside of the table, and `day` means nothing then; a leap month has the number of
 * the month before it.
 */
export type LunarDate = { year: number; month: number; day: number; isLeap: boolean };
export type LunarPartsCn = { year: string; month: string; day: string };

// One lunar year each, from 1900. Lowest four bits: the month that a leap month follows, 0 for none.
// Bits 15 down to 4: months 1 to 12, set for 30 days, clear for 29. Bit 16: the same for the leap month.
const lunarYearTable = [
  0x04bd8, 0x04ae0, 0x0a570, 0x054d5, 0x0d260, 0x0d950, 0x16554, 0x056a0, 0x09ad0, 0x055d2, 0x04ae0, 0x0a5b6,
  0x0a4d0, 0x0d250, 0x1d255, 0x0b540, 0x0d6a0, 0x0ada2, 0x095b0, 0x14977, 0x04970, 0x0a4b0, 0x0b4b5, 0x06a50,
  0x06d40, 0x1ab54, 0x02b60, 0x09570, 0x052f2, 0x04970, 0x06566, 0x0d4a0, 0x0ea50, 0x16a95, 0x05ad0, 0x02b60,
  0x186e3, 0x092e0, 0x1c8d7, 0x0c950, 0x0d4a0, 0x1d8a6, 0x0b550, 0x056a0, 0x1a5b4, 0x025d0, 0x092d0, 0x0d2b2,
  0x0a950, 0x0b557, 0x06ca0, 0x0b550, 0x15355, 0x04da0, 0x0a5b0, 0x14573, 0x052b0, 0x0a9a8, 0x0e950, 0x06aa0,
  0x0aea6, 0x0ab50, 0x04b60, 0x0aae4, 0x0a570, 0x05260, 0x0f263, 0x0d950, 0x05b57, 0x056a0, 0x096d0, 0x04dd5,
  0x04ad0, 0x0a4d0, 0x0d4d4, 0x0d250, 0x0d558, 0x0b540, 0x0b6a0, 0x195a6, 0x095b0, 0x049b0, 0x0a974, 0x0a4b0,
  0x0b27a, 0x06a50, 0x06d40, 0x0af46, 0x0ab60, 0x09570, 0x04af5, 0x04970, 0x064b0, 0x074a3, 0x0ea50, 0x06b58,
  0x05ac0, 0x0ab60, 0x096d5, 0x092e0, 0x0c960, 0x0d954, 0x0d4a0, 0x0da50, 0x07552, 0x056a0, 0x0abb7, 0x025d0,
  0x092d0, 0x0cab5, 0x0a950, 0x0b4a0, 0x0baa4, 0x0ad50, 0x055d9, 0x04ba0, 0x0a5b0, 0x15176, 0x052b0, 0x0a930,
  0x07954, 0x06aa0, 0x0ad50, 0x05b52, 0x04b60, 0x0a6e6, 0x0a4e0, 0x0d260, 0x0ea65, 0x0d530, 0x05aa0, 0x076a3,
  0x096d0, 0x04afb, 0x04ad0, 0x0a4d0, 0x1d0b6, 0x0d250, 0x0d520, 0x0dd45, 0x0b5a0, 0x056d0, 0x055b2, 0x049b0,
  0x0a577, 0x0a4b0, 0x0aa50, 0x1b255, 0x06d20, 0x0ada0, 0x14b63, 0x09370, 0x049f8, 0x04970, 0x064b0, 0x168a6,
  0x0ea50, 0x06b20, 0x1a6c4, 0x0aae0, 0x092e0, 0x0d2e3, 0x0c960, 0x0d557, 0x0d4a0, 0x0da50, 0x05d55, 0x056a0,
  0x0a6d0, 0x055d4, 0x052d0, 0x0a9b8, 0x0a950, 0x0b4a0, 0x0b6a6, 0x0ad50, 0x055a0, 0x0aba4, 0x0a5b0, 0x052b0,
  0x0b273, 0x06930, 0x07337, 0x06aa0, 0x0ad50, 0x14b55, 0x04b60, 0x0a570, 0x054e4, 0x0d160, 0x0e968, 0x0d520,
  0x0daa0, 0x16aa6, 0x056d0, 0x04ae0, 0x0a9d4, 0x0a2d0, 0x0d150, 0x0f252, 0x0d520,
];

const firstYear = 1900;
/**
 * 31 January 1900 is the first day of the first lunar year in the table; all later starts are
 * summed up from it.
 */
const firstDay = julianDay(firstYear, 1, 31);

/**
 * `start` is the Julian day number of the month's first day.
 */
type LunarMonth = { year: number; month: number; isLeap: boolean; start: number };

function everyMonth() {
  const months: LunarMonth[] = [];
  let start = firstDay;
  lunarYearTable.forEach((row, i) => {
    // Moves `start` on by the length of each month, so months must be added in calendar order.
    const add = (month: number, isLeap: boolean, isBig: boolean) => {
      months.push({ year: firstYear + i, month, isLeap, start });
      start += isBig ? 30 : 29;
    };
    for (let month = 1; month <= 12; month++) {
      // The mask runs from bit 15 for month 1 to bit 4 for month 12. In the first row, 0x04bd8,
      // month 1 is clear with 29 days and month 2 set with 30.
      add(month, false, (row & (0x10000 >> month)) > 0);
      // A leap month directly follows the month whose number it repeats: the 8 at the end of
      // 0x04bd8 puts one after month 8. Only bit 16 lifts a row above 0xffff, which makes it a
      // long one.
      if (month === (row & 0xf)) add(month, true, row > 0xffff);
    }
  });
  // Days beyond the table fall into a month without a number, and so without a name.
  months.push({ year: firstYear + lunarYearTable.length, month: 0, isLeap: false, start });
  return months;
}

const lunarMonths = everyMonth();
/**
 * Stands for the days before the table. Its year, 1899, still gives January birthdays of 1900 the
 * right animal.
 */
const beforeTable: LunarMonth = { year: firstYear - 1, month: 0, isLeap: false, start: firstDay };

/** The lunar date of a Gregorian one, from 1900-01-31 to 2101-01-28; outside of this span the month is 0. */
export function solarToLunar(year: number, month: number, day: number): LunarDate {
  const today = julianDay(year, month, day);
  let begun = 0;
  // Binary search for the number of months that have begun by that day; it needs the starts in
  // ascending order.
  for (let end = lunarMonths.length; begun < end; ) {
    const middle = (begun + end) >> 1;
    if ((lunarMonths[middle]?.start ?? 0) <= today) begun = middle + 1;
    else end = middle;
  }
  // The month before index `begun` is the current one. If none has begun, the index is -1 and
  // `beforeTable` steps in.
  const { start, ...lunar } = lunarMonths[begun - 1] ?? beforeTable;
  return { ...lunar, day: today - start + 1 };
}

// Famous people were born before the table begins: from 1500, each year's days from 20 January to its new year.
const oldNewYears =
  "k9si7pe3mbuj9rg5ocvlasi7pdwmcuj8rf4ndvlath6pewmcuj8qg4ndwkash6pe4mbuj7qf5ndwl9sh6pe4nbti8qg5ocvk9rh6" +
  "qe3mbti8rf5oduk9sh6pf2lbui8rg4ncvj9si6pe3latj8rg5mc1k9sh6od3matj8qf4nc1kash6pd3mbti7qe4nd1k9sg5oe3mb" +
  "uj8rg5oe3lasi6pf4mbuj8rg6od2l9si7pf4nbuj9rg6oc2kasi7qe3mbtj9sg5od1kati7qf3mbuj8rg4nd2kati6pe4mb1k8rg" +
  "5oe3mbti8pf5oc1k9rg6pe3mbti7qf5odvk9sg6pe3lati7qg4ncvj9sh6pe3latj7qg5mbuk9sh6od2latj8qf4nb1kash6od2l";
const firstOldYear = 1500;
/** The fourth of February, about which all others lie. */
const usual = "f";

/** A birthday in January mostly belongs to the animal of the year before. */
export function animalOfBirth(year: number, month: number, day: number) {
  // The lunar year has begun by March, so year and animal agree from then on.
  if (month > 2) return animalOfYear(year);
  if (year >= firstYear) return animalOfYear(solarToLunar(year, month, day).year);
  // One base-36 digit a year, counted from 20 January: "k" for 1500 is 20, so the new year is day
  // 40, 9 February. Years without a digit take "f", day 35.
  const newYear = 20 + Number.parseInt(oldNewYears[year - firstOldYear] ?? usual, 36);
  // Day of the year, which this formula gives only for January and February. In 1500, 8 February
  // is day 39 and still belongs to 1499.
  return animalOfYear(31 * (month - 1) + day < newYear ? year - 1 : year);
}

const monthNames = "正二三四五六七八九十冬腊";
const digits = "〇一二三四五六七八九";

export function lunarMonthCn(month: number, isLeap = false) {
  // Month 0 reads index -1, which is undefined, and so becomes an empty name.
  const name = monthNames[month - 1];
  return name ? (isLeap ? "闰" : "") + name : "";
}

export function lunarDayCn(day: number) {
  if (!Number.isInteger(day) || day < 1 || day > 30) return "";
  // Full tens have names of their own; the rule below would make 廿〇 of 20.
  if (day % 10 === 0) return ["初十", "二十", "三十"][day / 10 - 1] ?? "";
  // The tens digit picks 初, 十 or 廿, and the ones digit follows: 9 is 初九, 21 is 廿一.
  return `${"初十廿"[Math.floor(day / 10)]}${digits[day % 10]}`;
}

export const lunarYearCn = (year: number) =>
  String(year).replace(/\d/g, (digit) => digits[Number(digit)] ?? "");

/** 闰二月初一; empty for a day outside of the table. */
export function getLunarDateCn(year: number, month: number, day: number) {
  const lunar = solarToLunar(year, month, day);
  const name = lunarMonthCn(lunar.month, lunar.isLeap);
  // An empty month name ends it here, so no lone 月 appears for a day outside of the table.
  return name && `${name}月${lunarDayCn(lunar.day)}`;
}

export function getLunarPartsCn(
  year?: number | null,
  month?: number | null,
  day?: number | null,
): LunarPartsCn | null {
  // Also refuses NaN, for which both comparisons are false, and tells the compiler that the value
  // is a number.
  const isWithin = (value: number | null | undefined, from: number, to: number): value is number =>
    typeof value === "number" && value >= from && value <= to;
  // Stops at the Gregorian year 2100, although the table reaches into January 2101.
  if (!isWithin(year, 1900, 2100) || !isWithin(month, 1, 12) || !isWithin(day, 1, 31)) return null;
  const lunar = solarToLunar(year, month, day);
  const parts = { month: lunarMonthCn(lunar.month, lunar.isLeap), day: lunarDayCn(lunar.day) };
  // Days before 31 January 1900 pass the range check but have no month name, hence null. The year
  // is the lunar one: 9 February 2024 gives 二〇二三.
  return parts.month && parts.day ? { year: lunarYearCn(lunar.year), ...parts } : null;
}
