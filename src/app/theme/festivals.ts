/*
 * Decides which festival, if any, a date belongs to. currentFestival reads the setting for western
 * festivals and asks matchFestival, which tries the rules in order. Each rule computes its window
 * from a year context, where lunar dates become solar ones through a table that is built once per
 * year and kept. Days are compared in local time.
 */
import { addDays, dayKey } from "#/lore/days";
import { solarToLunar } from "#/lore/lunar";
import { deviceStore } from "#/platform/stores";

export type FestivalMatch = {
  id: string;
  themeId: string;
  /** Dictionary key of the note that says why this theme is on. */
  reasonParams: { date: string };
};

type YearContext = {
  year: number;
  springDate: Date;
  lunarToSolar(month: number, day: number): Date | undefined;
};
type Window = [from: Date, to: Date];
type FestivalRule = { id: string; western: boolean; window(year: YearContext): Window | undefined };

const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());
const within = (date: Date, [from, to]: Window) => {
  const day = startOfDay(date);
  // Both ends count, and the time of day is dropped first, so an evening on the closing day still
  // matches.
  return day >= startOfDay(from) && day <= startOfDay(to);
};

function nthWeekdayOfMonth(year: number, month: number, weekday: number, n: number) {
  // Days from the 1st to the first such weekday, 0 to 6. For the fourth Thursday of November 2025,
  // the 1st is a Saturday: (7 + 4 - 6) % 7 = 5, and 1 + 5 + 21 gives the 27th.
  const offset = (7 + weekday - new Date(year, month - 1, 1).getDay()) % 7;
  return new Date(year, month - 1, 1 + offset + 7 * (n - 1));
}

const around = (date: Date | undefined, before: number, after: number): Window | undefined =>
  date && [addDays(date, -before), addDays(date, after)];
/**
 * An end month before the start month lies in the next year: 12/30 to 1/2 for 2025 ends on 2
 * January 2026.
 */
const fixed =
  (fromMonth: number, fromDay: number, toMonth: number, toDay: number) =>
  ({ year }: YearContext): Window => [
    new Date(year, fromMonth - 1, fromDay),
    new Date(toMonth < fromMonth ? year + 1 : year, toMonth - 1, toDay),
  ];

/** The first rule that matches a day wins: Spring Festival comes before Valentine's Day. */
const festivalRules: FestivalRule[] = [
  {
    id: "spring",
    western: false,
    // For 2025 this runs from 22 January to 12 February, two weeks past the first day of the lunar
    // year.
    window: (year) => [
      year.lunarToSolar(12, 23) ?? addDays(year.springDate, -7),
      addDays(year.springDate, 14),
    ],
  },
  { id: "qingming", western: false, window: fixed(4, 4, 4, 6) },
  { id: "dragon", western: false, window: (year) => around(year.lunarToSolar(5, 5), 2, 4) },
  { id: "qixi", western: false, window: (year) => around(year.lunarToSolar(7, 7), 2, 2) },
  { id: "midautumn", western: false, window: (year) => around(year.lunarToSolar(8, 15), 3, 3) },
  { id: "halloween", western: true, window: fixed(10, 25, 10, 31) },
  { id: "harvest", western: true, window: ({ year }) => around(nthWeekdayOfMonth(year, 11, 4, 4), 3, 2) },
  { id: "christmas", western: true, window: fixed(12, 20, 12, 26) },
  { id: "valentine", western: true, window: fixed(2, 10, 2, 14) },
  { id: "newyear", western: true, window: fixed(12, 30, 1, 2) },
];

/**
 * Each rule asks for contexts of three years, and a table takes some 380 conversions, so tables
 * are kept as long as the module lives.
 */
const lunarTables = new Map<number, Map<string, Date>>();

/** First day of each lunar date in a year; ordinary months only, a leap month has keys of its own. */
function lunarTableFor(year: number) {
  let table = lunarTables.get(year);
  if (table) return table;
  table = new Map();
  const end = new Date(year + 1, 0, 19);
  for (let day = new Date(year, 0, 1); day <= end; day = addDays(day, 1)) {
    const lunar = solarToLunar(day.getFullYear(), day.getMonth() + 1, day.getDate());
    const key = `${lunar.month}-${lunar.day}${lunar.isLeap ? "L" : ""}`;
    // A lunar date can come twice in this span; the earlier day is kept.
    if (!table.has(key)) table.set(key, day);
  }
  lunarTables.set(year, table);
  return table;
}

function makeCtx(year: number): YearContext {
  const lunarToSolar = (month: number, day: number) =>
    lunarTableFor(year).get(`${month}-${day}`) ?? lunarTableFor(year + 1).get(`${month}-${day}`);
  // Month 1 is February here, so the fallback is 17 February.
  return { year, lunarToSolar, springDate: lunarToSolar(1, 1) ?? new Date(year, 1, 17) };
}

function westernFestivalsOn() {
  const stored = deviceStore.get("westernOn");
  // Only a setting that was never stored counts as on; a stored null is off.
  return stored === undefined ? true : Boolean(stored);
}

/** The rule whose days hold this one. */
export function matchFestival(date: Date, western: boolean) {
  const year = date.getFullYear();
  return festivalRules.find((rule) => {
    if (rule.western && !western) return false;
    // The year before matters for windows across New Year: 2 January 2026 lies in the newyear
    // window of 2025, not in that of 2026.
    const windows = [year, year - 1, year + 1].map((near) => rule.window(makeCtx(near)));
    return windows.some((window) => window && within(date, window));
  });
}

export function currentFestival(date = new Date()): FestivalMatch | null {
  // A rule's id is also its theme's id, so the two have to be renamed together.
  const id = matchFestival(date, westernFestivalsOn())?.id;
  return id ? { id, themeId: id, reasonParams: { date: dayKey(date) } } : null;
}
