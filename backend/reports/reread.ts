import type { BirthRecord } from "#/backend/accounts/births";
import type { Visit } from "#/backend/call";
import { addDays, birthdayIn, dayAt, dayLength } from "#/backend/days";
import type { FateBookX2 } from "#/contract/collectorsEdition";
import type { Day } from "#/contract/common";

const daysBefore = 3;
const daysAfter = 7;
/** A younger book has little to look back on. */
const leastAge = 300;

const daysBetween = (from: Day, to: Day) => (Date.parse(to) - Date.parse(from)) / dayLength;

/** Round the birthday a book is opened for reading again. */
export function rereadOf(
  { month, day }: BirthRecord,
  { today, offset }: Pick<Visit, "today" | "offset">,
  writtenAt: number,
): FateBookX2["reread"] {
  if (!month || !day) return { has_birthday: false, in_window: false, eligible: false, days: 0 };
  const year = Number(today.slice(0, 4));
  // In December the window of January may be open already, and in January that of December still.
  const birthdays = [year - 1, year, year + 1].map((of) => birthdayIn(of, month, day));
  const untilOpen = birthdays.map((birthday) => daysBetween(today, addDays(birthday, -daysBefore)));
  const isOpen = untilOpen.some((days) => days <= 0 && -days <= daysBefore + daysAfter);
  return {
    has_birthday: true,
    in_window: isOpen,
    eligible: daysBetween(dayAt(writtenAt, offset), today) > leastAge,
    days: isOpen ? 0 : Math.min(...untilOpen.filter((days) => days > 0)),
  };
}
