/*
 * Finds the sun sign of a birthday by turning month and day into one number and comparing it with
 * the range of each sign. The ranges don't overlap and together fill the year, so one sign at most
 * can match and the order of the search doesn't matter. The order of the bare keys does matter:
 * skySigns.ts cuts the circle into twelve parts of 30° and uses the number of the part as an index
 * into them.
 */
import type { SunSign } from "#/contract/common";

/**
 * Starts with Aries at 0° and goes on by 30° a sign: 45° gives index 1, Taurus. Moving a key would
 * change moon and rising signs without any error from the compiler.
 */
export const westernSignOrder = [
  "Aries",
  "Taurus",
  "Gemini",
  "Cancer",
  "Leo",
  "Virgo",
  "Libra",
  "Scorpio",
  "Sagittarius",
  "Capricorn",
  "Aquarius",
  "Pisces",
] as const;

export type WesternSign = {
  key: SunSign;
  cn: string;
  en: SunSign;
  symbol: string;
  /** First and last day as month and day: 0321-0419. */
  dateRange: string;
};

/**
 * Fills en from key, so the two can't differ. The range is plain text to the compiler, and its
 * form is up to the rows below.
 */
const sign = (key: SunSign, cn: string, symbol: string, dateRange: string): WesternSign => ({
  key,
  cn,
  en: key,
  symbol,
  dateRange,
});

/**
 * Each range begins on the day after the one before it ends. Keep it so when a border moves: a day
 * left out would quietly become Capricorn through the fallback of getZodiac, and a day held twice
 * would go to the earlier row.
 */
export const westernSigns = [
  sign("Aries", "白羊座", "♈", "0321-0419"),
  sign("Taurus", "金牛座", "♉", "0420-0520"),
  sign("Gemini", "双子座", "♊", "0521-0621"),
  sign("Cancer", "巨蟹座", "♋", "0622-0722"),
  sign("Leo", "狮子座", "♌", "0723-0822"),
  sign("Virgo", "处女座", "♍", "0823-0922"),
  sign("Libra", "天秤座", "♎", "0923-1022"),
  sign("Scorpio", "天蝎座", "♏", "1023-1121"),
  sign("Sagittarius", "射手座", "♐", "1122-1221"),
  sign("Capricorn", "摩羯座", "♑", "1222-0119"),
  sign("Aquarius", "水瓶座", "♒", "0120-0218"),
  sign("Pisces", "双鱼座", "♓", "0219-0320"),
];

/** The sign of a birthday. */
export function getZodiac(month: number, day: number): SunSign {
  // March 21 becomes 321. As a day stays below 100, these numbers sort like the calendar.
  const date = 100 * month + day;
  const holds = ({ dateRange }: WesternSign) => {
    // "0321-0419" becomes 321 and 419; the leading zeros vanish, which puts the ends on the same
    // scale as the date.
    const [start = 0, end = 0] = dateRange.split("-").map(Number);
    // Capricorn's start, 1222, is greater than its end, 119, so no date could lie between them.
    // There one side is enough: 1225 passes as late in the year, 105 as early, and 321 fails both.
    return start <= end ? start <= date && date <= end : date >= start || date <= end;
  };
  // The ranges leave out no whole number, so the fallback is for input such as NaN, which fails
  // every comparison. The caller must pass a real date: 4/32 would count as 432 and give Taurus.
  return westernSigns.find(holds)?.key ?? "Capricorn";
}
