/*
 * Lays out ten-year luck periods from the month pillar and the distance to a month's beginning,
 * and finds the one that covers a year.
 */
import type { Birth, Pillars } from "./birth";
import { mod, stemOf } from "./pairs";
import { monthAt, monthBegins } from "./sky";

export type LuckPeriod = { order: number; pair: number; startAge: number; startYear: number };

const day = 86_400_000;

/** The eight periods of ten years; none without a gender, which decides their direction. */
export function luckPeriods(birth: Birth, pillars: Pillars, instant: number): LuckPeriod[] {
  if (!birth.gender) return [];
  const isYangYear = stemOf(pillars.year) % 2 === 0;
  // Forward for a yang year unless female, and for a yin year if female; otherwise backward.
  const step = isYangYear === (birth.gender !== "female") ? 1 : -1;
  const month = monthAt(instant);
  const days = Math.abs(monthBegins(step === 1 ? month + 1 : month) - instant) / day;
  // Three days make one year, rounded: 10 days give 3, and a single day still gives 1.
  const startAge = Math.max(1, Math.floor(days / 3 + 0.5));
  return Array.from({ length: 8 }, (_, i) => ({
    order: i + 1,
    pair: mod(pillars.month + step * (i + 1), 60),
    startAge: startAge + 10 * i,
    startYear: birth.year + startAge + 10 * i,
  }));
}

/**
 * Undefined before the first period and after the eighth.
 */
export const periodIn = (periods: LuckPeriod[], year: number) =>
  periods.find(({ startYear }) => year >= startYear && year < startYear + 10);
