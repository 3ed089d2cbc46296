import { daysBetween, daysInMonth } from "#/lore/days";
import { seedHash } from "#/lore/seeds";

const wishes = 12;

/** Whoever was born on a day that this year lacks celebrates on the 28th. */
const inYear = (year: number, month: number, day: number) =>
  new Date(year, month - 1, day > daysInMonth(year, month) ? 28 : day);

export function daysUntilBirthday(now: Date, month: number, day: number) {
  const days = daysBetween(now, inYear(now.getFullYear(), month, day));
  return days < 0 ? daysBetween(now, inYear(now.getFullYear() + 1, month, day)) : days;
}

/** The same wish for the same person on every visit. */
export const wishOf = (name: string, month: number, day: number) =>
  seedHash(`${name}_${month}-${day}`) % wishes;
