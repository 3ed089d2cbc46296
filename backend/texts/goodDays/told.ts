import { calendarHours } from "#/backend/chart/calendar";
import { type Doing, officers } from "#/backend/chart/doings";
import { branchOf } from "#/backend/chart/pairs";
import { addDays } from "#/backend/days";
import type { Pair } from "#/backend/texts/choose";
import type { When } from "#/backend/understanding/times";
import type { Day } from "#/contract/common";
import { chineseZodiac, type ZodiacAnimal } from "#/lore/animals";
import type { Asker, Choice, DayFacts } from "./choosing";
import type { Occasion } from "./occasions";

export type Chosen = Extract<Choice, { few: DayFacts[] }>;
export type Judged = Extract<Choice, { kind: "judged" }>;

/** What an answer about days is made of, whatever its language. */
export type Told = { occasion: Occasion; asker: Asker; when?: When; isYesNo?: boolean };

export const timeOf = ({ when, occasion }: Told): Pair => {
  if (when) return when.words;
  return occasion.patience
    ? ["接下来两周", "in the next two weeks"]
    : ["接下来两个月", "in the next two months"];
};

/** So near that its weekday says more than its date. */
export const isNear = (date: Day, { today }: Asker) => date <= addDays(today, 10);

/** The animal that faces a day. */
export const facing = ({ calendar }: DayFacts) =>
  chineseZodiac[(branchOf(calendar.pairs.day) + 6) % 12] as ZodiacAnimal;

/** When the first good hour begins at which it can be done, from 7 to 17. */
export function hourOf({ calendar }: DayFacts, { hours }: Occasion) {
  if (!hours) return undefined;
  const [first, last] = hours;
  const good = calendarHours(calendar).find(
    ({ branch, luck }) => branch >= first && branch <= last && luck === "auspicious",
  );
  return good && 2 * good.branch - 1;
}

/** Of two or three days, the one that was left out for what the almanac says of it. */
export const leftOut = ({ few, day, others }: Chosen) =>
  few.find((other) => other !== day && !others.includes(other) && other.against.length > 0);

/** What an officer's sense has nothing to do with. */
const beyondOfficers: readonly Doing[] = ["纳畜", "栽种", "祭祀", "祈福"];

/** The officer of the day, where the doing is one of its own. */
export function officerOf({ calendar, matched }: DayFacts) {
  const officer = officers.find(({ name }) => name === calendar.officer);
  const [doing] = matched;
  return doing && officer?.good.includes(doing) && !beyondOfficers.includes(doing) ? officer.name : undefined;
}

/** Nobody is there who has to be. On a weekend somebody may be, and on a holiday hardly. */
export const isClosed = ({ isUsable, holiday }: DayFacts, { needs }: Occasion) =>
  !isUsable && (needs === "office" || (needs === "workday" && holiday !== undefined));

/** In the order of the calendar. */
export const inOrder = (days: readonly DayFacts[]) =>
  [...days].sort((one, other) => (one.date < other.date ? -1 : 1));

/** Whether a weekday alone says which day is meant. */
export const isWithinWeek = ({ when }: Told) =>
  when !== undefined && !when.days && when.to <= addDays(when.from, 6);
