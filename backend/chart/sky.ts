import { Body, HourAngle, Observer, SearchSunLongitude } from "astronomy-engine";
import { type SolarTerm, solarTermTable } from "#/lore/solarTerms";
import { utc } from "./clock";
import { mod } from "./pairs";

const found = new Map<number, number>();

/** The instant at which one of the year's 24 solar terms begins; 0 is 小寒 in January, 23 冬至. */
export function termBegins(year: number, term: number) {
  const key = year * 24 + term;
  const known = found.get(key);
  if (known !== undefined) return known;
  const { month, from } = solarTermTable[term] as SolarTerm;
  const longitude = mod(285 + 15 * term, 360);
  const begin = SearchSunLongitude(longitude, new Date(utc(year, month, Math.floor(from) - 7)), 16);
  if (!begin) throw new Error(`The sun does not reach ${longitude}° in ${year}`);
  const instant = begin.date.getTime();
  found.set(key, instant);
  return instant;
}

// The months of the pillars begin with every second term, one in each Gregorian month. They are counted
// through: 12 × year + month − 1 of the Gregorian month in which one begins.

export const solarMonth = (year: number, month: number) => 12 * year + month - 1;

export const monthBegins = (month: number) => termBegins(Math.floor(month / 12), 2 * mod(month, 12));

export function monthAt(instant: number) {
  const date = new Date(instant);
  const month = solarMonth(date.getUTCFullYear(), date.getUTCMonth() + 1);
  return instant < monthBegins(month) ? month - 1 : month;
}

export const monthPair = (month: number) => mod(month + 13, 60);

/** The year of the pillars: it begins with 立春, so January still belongs to the one before. */
export const yearOfMonth = (month: number) => Math.floor((month - 1) / 12);
export const yearPair = (year: number) => mod(year - 4, 60);

/** What a sundial shows, in minutes after midnight. */
export const sunMinutes = (instant: number, longitude: number) =>
  mod(60 * HourAngle(Body.Sun, new Date(instant), new Observer(0, longitude, 0)) + 720, 1440);
