import { isRealDate } from "#/backend/days";
import { HourBranches } from "#/lore/hours";
import { solarToLunar } from "#/lore/lunar";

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

const isLunar = (text: string) => /农历|阴历|旧历|\blunar\b/.test(text);

/** The first real birth date in a text, however it is written. */
export function birthdayIn(text: string) {
  const date = writtenDate(text);
  return date && isLunar(text) ? solarOf(date) : date;
}

export function writtenDate(text: string) {
  // "92年" is how most people say it, and Taiwan counts from 1912.
  const years = text.replace(/民国(\d{1,3})年/g, (_, year) => `${1911 + Number(year)}年`);
  const full = years.replace(/(?<!\d)(\d\d)(?=年\d)/g, (_, year) =>
    Number(year) > 30 ? `19${year}` : `20${year}`,
  );
  const numbers = /((?:19|20)\d\d)\s*[-/.年]\s*(\d{1,2})\s*[-/.月]\s*(\d{1,2})/.exec(full);
  const named =
    /\b(jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)[a-z]*\.? (\d{1,2})(?:st|nd|rd|th)?,? ((?:19|20)\d\d)\b/.exec(
      text,
    );
  const british =
    /\b(\d{1,2})(?:st|nd|rd|th)? (?:of )?(jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)[a-z]*\.?,? ((?:19|20)\d\d)\b/.exec(
      text,
    );
  const month = (name = "") => months.indexOf(name) + 1;
  const found = numbers
    ? [numbers[1], numbers[2], numbers[3]]
    : named
      ? [named[3], month(named[1]), named[2]]
      : british
        ? [british[3], month(british[2]), british[1]]
        : [];
  const [year = 0, mon = 0, day = 0] = found.map(Number);
  const isKnown = isLunar(text) ? mon > 0 && mon < 13 && day > 0 && day < 31 : isRealDate(year, mon, day);
  return isKnown ? { year, month: mon, day } : undefined;
}

/** The hour of birth, as people say it; nothing when they don't. */
export function birthHourIn(text: string) {
  const branch = /([子丑寅卯辰巳午未申酉戌亥])时/.exec(text)?.[1];
  if (branch) return HourBranches.find(({ zhi }) => zhi === branch)?.hours[1];
  const zh = /(凌晨|早上|早晨|上午|中午|下午|傍晚|晚上|半夜)?(\d{1,2})(点|时|:\d\d)/.exec(text);
  const en = /\b(\d{1,2})(?::\d\d)? ?(am|pm|a\.m|p\.m)\b/.exec(text);
  const said = Number(zh?.[2] ?? en?.[1]);
  const isLater = /下午|傍晚|晚上/.test(zh?.[1] ?? "") || en?.[2]?.startsWith("p");
  const isMidnight = said === 12 && (en?.[2]?.startsWith("a") || /半夜|凌晨|晚上/.test(zh?.[1] ?? ""));
  const hour = isMidnight ? 0 : isLater && said < 12 ? said + 12 : said;
  return hour < 24 ? hour : undefined;
}
