import { isRealDate } from "#/backend/days";
import { HourBranches } from "#/lore/hours";
import { solarToLunar } from "#/lore/lunar";
import { numeral } from "#/lore/numerals";

const months = "jan feb mar apr may jun jul aug sep oct nov dec".split(" ");

const ofDay = (date: Date) => ({
  year: date.getUTCFullYear(),
  month: date.getUTCMonth() + 1,
  day: date.getUTCDate(),
});

/** The Gregorian date of one in the lunar calendar, whose year begins at the end of January or later. */
function solarOf({ year, month, day }: { year: number; month: number; day: number }) {
  const days = Array.from({ length: 400 }, (_, at) => ofDay(new Date(Date.UTC(year, 0, 20 + at))));
  return days.find((date) => {
    const lunar = solarToLunar(date.year, date.month, date.day);
    return lunar.year === year && lunar.month === month && lunar.day === day && !lunar.isLeap;
  });
}

/** 农历八月初五, and not "what's that in the 农历?" */
const isLunar = (text: string) =>
  /(农历|阴历|旧历)(?!.{0,2}(几|多少|哪|什么))|\blunar\b(?! (date|calendar))/.test(text);

/** The first real birth date in a text, however it is written. */
export function birthdayIn(text: string) {
  const date = writtenDate(text);
  return date && isLunar(text) ? solarOf(date) : date;
}

const monthEn = "(jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)[a-z]*\\.?";
const dayEn = "(\\d{1,2})(?:st|nd|rd|th)?";
const yearEn = "((?:19|20)\\d\\d)\\b";
/** A date with its year, and where year, month and day stand in it. */
const dates: readonly (readonly [words: RegExp, year: number, month: number, day: number])[] = [
  [/(?<!\d)((?:19|20)\d\d|\d\d(?=年))\s*[-/.年]\s*(\d{1,2})\s*[-/.月]\s*(\d{1,2})(?!\d)[日号]?/, 1, 2, 3],
  [new RegExp(`\\b${monthEn} ${dayEn},? ${yearEn}`), 3, 1, 2],
  [new RegExp(`\\b${dayEn} (?:of )?${monthEn},? ${yearEn}`), 3, 2, 1],
  [/\b(\d{1,2})\/(\d{1,2})\/((?:19|20)\d\d)\b/, 3, 1, 2],
];

export const dateWords = dates.map(([words]) => words.source.replace(/\((?!\?)/g, "(?:")).join("|");

export function writtenDate(text: string) {
  // Taiwan counts from 1912.
  const full = text.replace(/民国(\d{1,3})年/g, (_, year) => `${1911 + Number(year)}年`);
  for (const [words, ...places] of dates) {
    const found = words.exec(full);
    const [said = 0, month = 0, day = 0] = places.map((place) => {
      const part = found?.[place] ?? "";
      return Number(part) || months.indexOf(part) + 1;
    });
    // "92年" is how most people say it.
    const year = said > 99 ? said : said > 30 ? 1900 + said : 2000 + said;
    const isKnown = isLunar(text)
      ? month > 0 && month < 13 && day > 0 && day < 31
      : isRealDate(year, month, day);
    if (found && isKnown) return { year, month, day };
  }
  return undefined;
}

const hourZh =
  /(凌晨|早上|早晨|清晨|上午|中午|下午|傍晚|晚上|夜里|半夜)?(\d{1,2}|[一二三四五六七八九十两]{1,3})(?:点|时|:\d\d)/;
const hourEn = /\b(\d{1,2})(?::\d\d)? ?(am|pm|a\.m|p\.m)\b/;
const numeralOf = (text = "") =>
  Number(text) || Array.from({ length: 24 }, (_, at) => numeral(at)).indexOf(text.replace("两", "二"));

/** The hour of birth, as people say it; nothing when they don't. */
export function birthHourIn(text: string) {
  const branch = /([子丑寅卯辰巳午未申酉戌亥])时/.exec(text)?.[1];
  if (branch) return HourBranches.find(({ zhi }) => zhi === branch)?.hours[1];
  const zh = hourZh.exec(text);
  const en = hourEn.exec(text);
  const found = en?.[1] ?? zh?.[2];
  if (!found) return undefined;
  const said = numeralOf(found);
  const isLater = /下午|傍晚|晚上|夜里/.test(zh?.[1] ?? "") || en?.[2]?.startsWith("p");
  const isMidnight = said === 12 && (en?.[2]?.startsWith("a") || /半夜|凌晨|晚上|夜里/.test(zh?.[1] ?? ""));
  const hour = isMidnight ? 0 : isLater && said < 12 ? said + 12 : said;
  return hour >= 0 && hour < 24 ? hour : undefined;
}

const aroundDate =
  /(农历|阴历|旧历|民国)|[子丑寅卯辰巳午未申酉戌亥]时|半|\d+分|(是|在)?(出生|生日?)的?|\b(was |is |were )?(born|birthday( is)?)( (on|at|in))?\b|\blunar\b/g;
/** What remains of a question when the birthday is taken out. */
export const withoutBirthday = (text: string) =>
  [...dates.map(([words]) => words), hourEn, new RegExp(`${hourZh.source}(?:[一二三四五六七八九十]+分?)?`)]
    .reduce((rest, words) => rest.replace(words, " "), text)
    .replace(aroundDate, " ")
    .replace(/^[\s,，.。、]+|(?<=\s)[\s,，.。、]+/g, "");
