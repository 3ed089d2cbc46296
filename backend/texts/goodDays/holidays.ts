import { termOn } from "#/backend/chart/calendar";
import { addDays, dayText, partsOf, weekdayOf } from "#/backend/days";
import type { Pair } from "#/backend/texts/choose";
import type { Day } from "#/contract/common";
import { solarToLunar } from "#/lore/lunar";

export type Place = "china" | "elsewhere";

type Festival = {
  /** How people write it, and how an answer repeats it. */
  named: RegExp;
  words: Pair;
  /** First and last day. */
  days(year: number): readonly [Day, Day];
  /** Where offices are closed on all of its days. */
  closed?: readonly Place[];
  /** Only banks and public offices are closed. */
  isOfBanks?: true;
  /** The days of it, counted from 0, on which people surely have time for a party. */
  free?: readonly [first: number, last: number];
};

const fixed =
  (month: number, day: number, length = 1) =>
  (year: number) => {
    const first = dayText(year, month, day);
    return [first, addDays(first, length - 1)] as const;
  };

/** The Gregorian date of a lunar one, never that of a leap month. */
export function dayOfLunar(year: number, month: number, day: number): Day {
  let date = addDays(dayText(year, 1, 20), 29 * (month - 1));
  for (let count = 0; count < 70; count++, date = addDays(date, 1)) {
    const lunar = solarToLunar(...partsOf(date));
    if (lunar.month === month && lunar.day === day && !lunar.isLeap) return date;
  }
  return date;
}

const lunar =
  (month: number, day: number, [before, after] = [0, 0]) =>
  (year: number) => {
    const date = dayOfLunar(year, month, day);
    return [addDays(date, -before), addDays(date, after)] as const;
  };

function qingming(year: number) {
  const day = [4, 5, 6].find((day) => termOn(year, 4, day) === "清明") ?? 5;
  return fixed(4, day)(year);
}

/** The day on which a solar term begins, which moves by a day or two. */
const termDay = (name: string, month: number, from: number) => (year: number) => {
  const day = [0, 1, 2, 3].map((later) => from + later).find((day) => termOn(year, month, day) === name);
  return fixed(month, day ?? from)(year);
};

/** The first such weekday from a date on: the fourth Thursday of November is the first from the 22nd on. */
const weekdayFrom = (month: number, day: number, weekday: number) => (year: number) =>
  fixed(month, day + ((weekday + 7 - weekdayOf(dayText(year, month, day))) % 7))(year);

/** The first Sunday after the first full moon of spring, as the churches of the West reckon it. */
function easter(year: number) {
  const century = Math.floor(year / 100);
  const moon =
    (19 * (year % 19) + century - Math.floor(century / 4) - Math.floor((8 * century + 13) / 25) + 15) % 30;
  const full =
    moon - Math.floor(moon / 28) * (1 - Math.floor(29 / (moon + 1)) * Math.floor((21 - (year % 19)) / 11));
  const weekday = (year + Math.floor(year / 4) + full + 2 - century + Math.floor(century / 4)) % 7;
  const date = addDays(dayText(year, 3, 28), full - weekday);
  return [date, date] as const;
}

const everywhere = ["china", "elsewhere"] as const;
const china = ["china"] as const;

/** Which working days are moved for them is decided anew each year, so only what never changes stands here. */
export const festivals: readonly Festival[] = [
  {
    named: /元旦(节)?(这|那|的)?(三天|小?长假|假期|放假)/,
    words: ["元旦", "over New Year"],
    days: fixed(1, 1, 3),
    closed: china,
    free: [0, 2],
  },
  {
    named: /元旦(?!(节)?(这|那|的)?(三天|小?长假|假期|放假))|\bnew year's day\b/,
    words: ["元旦", "on New Year's Day"],
    days: fixed(1, 1),
    closed: everywhere,
    free: [0, 0],
  },
  {
    named: /春节|过年|\b(chinese|lunar) new year\b|\bspring festival\b/,
    words: ["春节", "over Chinese New Year"],
    days: lunar(1, 1, [1, 6]),
    closed: china,
    free: [3, 7],
  },
  { named: /立春/, words: ["立春", "at the Start of Spring"], days: termDay("立春", 2, 3) },
  { named: /立夏/, words: ["立夏", "at the Start of Summer"], days: termDay("立夏", 5, 4) },
  { named: /立秋/, words: ["立秋", "at the Start of Autumn"], days: termDay("立秋", 8, 6) },
  { named: /立冬/, words: ["立冬", "at the Start of Winter"], days: termDay("立冬", 11, 6) },
  {
    named: /冬至|\bwinter solstice\b/,
    words: ["冬至", "at the winter solstice"],
    days: termDay("冬至", 12, 20),
  },
  { named: /元宵/, words: ["元宵节", "at the Lantern Festival"], days: lunar(1, 15) },
  {
    named: /清明|\bqingming\b/,
    words: ["清明", "at Qingming"],
    days: qingming,
    closed: china,
  },
  {
    named: /五一|劳动节/,
    words: ["五一", "over the May holiday"],
    days: fixed(5, 1, 5),
    closed: china,
    free: [0, 2],
  },
  {
    named: /端午|\bdragon boat\b/,
    words: ["端午", "at the Dragon Boat Festival"],
    days: lunar(5, 5),
    closed: china,
    free: [0, 0],
  },
  { named: /六一|儿童节/, words: ["六一", "on Children's Day"], days: fixed(6, 1) },
  { named: /七夕/, words: ["七夕", "at Qixi"], days: lunar(7, 7) },
  {
    named: /中秋|\bmid-?autumn\b/,
    words: ["中秋", "at the Mid-Autumn Festival"],
    days: lunar(8, 15),
    closed: china,
    free: [0, 0],
  },
  { named: /重阳/, words: ["重阳", "at the Double Ninth Festival"], days: lunar(9, 9) },
  {
    named: /国庆|(?<![二三四五六七八九]?)十一(?=假|长假|期间|放假|$|结婚|办)|\bnational day\b/,
    words: ["国庆", "over the October holiday"],
    days: fixed(10, 1, 7),
    closed: china,
    free: [0, 6],
  },
  { named: /(?<!\d)520(?!\d)/, words: ["5 月 20 日", "on May 20"], days: fixed(5, 20) },
  {
    named: /情人节|\bvalentine'?s?( day)?\b/,
    words: ["情人节", "on Valentine's Day"],
    days: fixed(2, 14),
  },
  {
    named: /感恩节|\bthanksgiving\b/,
    words: ["感恩节", "at Thanksgiving"],
    days: weekdayFrom(11, 22, 4),
    closed: ["elsewhere"],
  },
  {
    named: /\bmartin luther king|\bmlk\b/,
    words: ["马丁·路德·金日", "on Martin Luther King Day"],
    days: weekdayFrom(1, 15, 1),
    closed: ["elsewhere"],
    isOfBanks: true,
  },
  {
    named: /\bpresidents?'? day\b/,
    words: ["总统日", "on Presidents' Day"],
    days: weekdayFrom(2, 15, 1),
    closed: ["elsewhere"],
    isOfBanks: true,
  },
  {
    named: /\bjuneteenth\b/,
    words: ["六月节", "on Juneteenth"],
    days: fixed(6, 19),
    closed: ["elsewhere"],
    isOfBanks: true,
  },
  {
    named: /\b(columbus|indigenous peoples'?) day\b/,
    words: ["哥伦布日", "on Columbus Day"],
    days: weekdayFrom(10, 8, 1),
    closed: ["elsewhere"],
    isOfBanks: true,
  },
  {
    named: /\bveterans?'? day\b/,
    words: ["退伍军人节", "on Veterans Day"],
    days: fixed(11, 11),
    closed: ["elsewhere"],
    isOfBanks: true,
  },
  { named: /复活节|\beaster\b/, words: ["复活节", "at Easter"], days: easter },
  { named: /母亲节|\bmother'?s'? day\b/, words: ["母亲节", "on Mother's Day"], days: weekdayFrom(5, 8, 0) },
  { named: /父亲节|\bfather'?s'? day\b/, words: ["父亲节", "on Father's Day"], days: weekdayFrom(6, 15, 0) },
  { named: /万圣节|\bhalloween\b/, words: ["万圣节", "on Halloween"], days: fixed(10, 31) },
  {
    named: /阵亡将士纪念日|\bmemorial day\b/,
    words: ["阵亡将士纪念日", "on Memorial Day"],
    days: weekdayFrom(5, 25, 1),
    closed: ["elsewhere"],
    free: [0, 0],
  },
  {
    named: /独立日|\bindependence day\b/,
    words: ["美国独立日", "on Independence Day"],
    days: fixed(7, 4),
    closed: ["elsewhere"],
    free: [0, 0],
  },
  {
    named: /\blabor day\b/,
    words: ["美国劳工节", "on Labor Day"],
    days: weekdayFrom(9, 1, 1),
    closed: ["elsewhere"],
    free: [0, 0],
  },
  {
    named: /圣诞|\bchristmas\b|\bxmas\b/,
    words: ["圣诞节", "at Christmas"],
    days: fixed(12, 25, 2),
    closed: ["elsewhere"],
    free: [1, 1],
  },
];

/** "over the October holiday" is about "the October holiday". */
export const nounOf = (words: string) => words.replace(/^(in|on|at|over) /, "");

const yearOf = (date: Day) => Number(date.slice(0, 4));

export const isSameMonth = (one: Day, other: Day) => one.slice(0, 7) === other.slice(0, 7);
export const isWeekend = (date: Day) => weekdayOf(date) % 6 === 0;

const known = new Map<number, { festival: Festival; first: Day; last: Day }[]>();
/** The festivals of a year on which offices are closed somewhere. */
function holidaysIn(year: number) {
  const found =
    known.get(year) ??
    festivals.flatMap((festival) => {
      const [first, last] = festival.days(year);
      return festival.closed ? [{ festival, first, last }] : [];
    });
  known.set(year, found);
  return found;
}

const festivalAt = (date: Day, place: Place) =>
  holidaysIn(yearOf(date)).find(
    ({ festival, first, last }) => festival.closed?.includes(place) && date >= first && date <= last,
  );

/** One that falls on a Sunday is kept on the Monday, and one on a Saturday on the Friday. */
function holidayAt(date: Day, place: Place) {
  const weekday = weekdayOf(date);
  const kept = weekday === 1 ? addDays(date, -1) : weekday === 5 ? addDays(date, 1) : undefined;
  return festivalAt(date, place) ?? (place === "elsewhere" && kept ? festivalAt(kept, place) : undefined);
}

export const holidayOn = (date: Day, place: Place) => holidayAt(date, place)?.festival.words;

export function isWorkday(date: Day, place: Place) {
  const holiday = holidayAt(date, place);
  return !isWeekend(date) && (!holiday || holiday.festival.isOfBanks === true);
}
export const isOfficeOpen = (date: Day, place: Place) => !isWeekend(date) && !holidayAt(date, place);

/** A day on which guests can come without asking for leave. */
export function isFree(date: Day, place: Place) {
  const holiday = holidayAt(date, place);
  if (!holiday) return isWeekend(date);
  const { festival, first } = holiday;
  if (!festival.free) return false;
  const [from, to] = festival.free;
  return date >= addDays(first, from) && date <= addDays(first, to);
}
