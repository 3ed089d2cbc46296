import type { Gender } from "#/contract/user";
import { julianDay } from "#/lore/days";
import { instantOf, utc } from "./clock";
import { mod, pairOf, stemOf } from "./pairs";
import { monthAt, monthPair, sunMinutes, yearOfMonth, yearPair } from "./sky";

export type Birth = {
  year: number;
  month: number;
  day: number;
  /** Any hour of the two-hour branch; 23 and 0 both mean the 子 with which the date begins. */
  hour?: number | null;
  gender?: Gender | "" | null;
  /** The chart follows the sun instead of the clock exactly when this is known. */
  longitude?: number | null;
  /** Only for the weather: the pillars are those of the north everywhere. */
  latitude?: number | null;
  /** An IANA name; China when it is missing. */
  timeZone?: string | null;
};

/** Pairs; the hour is null when it is unknown. */
export type Pillars = { year: number; month: number; day: number; hour: number | null };

export const dayPair = (year: number, month: number, day: number) =>
  mod(julianDay(year, month, day) + 49, 60);

export const hourPair = (day: number, branch: number) => pairOf((2 * stemOf(day) + branch) % 10, branch);

const minute = 60_000;

/** How many minutes the sun is ahead of the clock, from −720 up to 720. */
const sunAhead = (instant: number, clockMinutes: number, longitude: number) =>
  mod(sunMinutes(instant, longitude) - clockMinutes + 720, 1440) - 720;

export type Cast = { pillars: Pillars; instant: number; sunAhead: number };

export function castPillars({ year, month, day, hour, longitude, timeZone }: Birth): Cast {
  const isHourKnown = typeof hour === "number";
  // The middle of the two hours stands for all of them.
  const clockMinutes = isHourKnown ? 120 * (Math.floor((hour + 1) / 2) % 12) : 720;
  const instant = instantOf(utc(year, month, day) + clockMinutes * minute, timeZone || "Asia/Shanghai");
  const ahead = isHourKnown && typeof longitude === "number" ? sunAhead(instant, clockMinutes, longitude) : 0;
  // Up to an hour changes nothing; more moves the branch, and 子 may fall back into the day before.
  const branch = Math.floor((clockMinutes + ahead + 60) / 120);

  const solar = monthAt(instant);
  const shiftedDay = mod(dayPair(year, month, day) + Math.floor(branch / 12), 60);
  const pillars = {
    year: yearPair(yearOfMonth(solar)),
    month: monthPair(solar),
    day: shiftedDay,
    hour: isHourKnown ? hourPair(shiftedDay, mod(branch, 12)) : null,
  };
  return { pillars, instant, sunAhead: ahead };
}
