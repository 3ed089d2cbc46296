import { type CalendarDay, calendarDay } from "#/backend/chart/calendar";
import type { Doing } from "#/backend/chart/doings";
import type { NatalChart } from "#/backend/chart/natal";
import { branchOf } from "#/backend/chart/pairs";
import { isClash } from "#/backend/chart/relations";
import { addDays, dayLength, partsOf, weekdayOf } from "#/backend/days";
import type { Pair } from "#/backend/texts/choose";
import type { When } from "#/backend/understanding/times";
import { someTime } from "#/backend/understanding/times/ahead";
import type { Day } from "#/contract/common";
import { limits } from "#/contract/limits";
import { solarToLunar } from "#/lore/lunar";
import { holidayOn, isFree, isOfficeOpen, isWeekend, isWorkday, type Place } from "./holidays";
import type { Occasion } from "./occasions";
import { isAgainst, scoreOf } from "./search";

/** Who wants to know, and where. */
export type Asker = {
  today: Day;
  place: Place;
  chart?: NatalChart;
  /** The animal of the birth year, 0 for the rat. */
  animal?: number;
};

export type DayFacts = {
  date: Day;
  calendar: CalendarDay;
  /** What the almanac lists of the occasion, and what it advises against. */
  matched: readonly Doing[];
  against: readonly Doing[];
  isListed: boolean;
  /** People can use it: the office is open, the guests have time. */
  isUsable: boolean;
  /** There's time enough to prepare. */
  isReady: boolean;
  clash?: "animal" | "birthday";
  holiday?: Pair;
  score: number;
};

const yearAhead = 366;
/** Whoever is in a hurry waits no longer than this for a day that is listed. */
const hurry = 14;

/** What people do over the Chinese New Year. */
const festive: readonly Doing[] = ["出行", "会友", "祭祀", "祈福", "沐浴"];

function isUsable(date: Day, occasion: Occasion, place: Place) {
  const { needs, doings, isNotInFirstMonth, isNotOverChristmas } = occasion;
  if (isNotOverChristmas && place === "elsewhere" && /-(12-(2[4-9]|3\d)|01-0[1-3])$/.test(date)) return false;
  if (isNotInFirstMonth && solarToLunar(...partsOf(date)).month === 1) return false;
  const isNewYear = holidayOn(date, "china")?.[0] === "春节";
  // Shops open again from the fifth day on.
  const isOver =
    doings.includes("开市") &&
    solarToLunar(...partsOf(date)).month === 1 &&
    solarToLunar(...partsOf(date)).day >= 5;
  if (!needs && isNewYear && !isOver && !doings.some((doing) => festive.includes(doing))) return false;
  // Whatever it is for, hardly anybody means Christmas, and cemeteries are closed.
  if (!needs && (!doings.length || doings.includes("安葬")) && holidayOn(date, place)) return false;
  if (needs === "office") return isOfficeOpen(date, place);
  if (needs === "workday") return isWorkday(date, place);
  if (needs === "guests") return isFree(date, place);
  return needs !== "leisure" || isWeekend(date) || isFree(date, place);
}

function clashOf(calendar: CalendarDay, { chart, animal }: Asker) {
  if (animal !== undefined && isClash(animal, branchOf(calendar.pairs.day))) return "animal";
  return chart && isAgainst(chart, calendar.pairs.day) ? "birthday" : undefined;
}

function factsOf(date: Day, occasion: Occasion, asker: Asker): DayFacts {
  const { doings, against = doings } = occasion;
  const calendar = calendarDay(...partsOf(date));
  const matched = doings.filter((doing) => calendar.good.includes(doing));
  return {
    date,
    calendar,
    matched,
    against: calendar.bad.filter((doing) => against.includes(doing)),
    isListed: doings.length ? matched.length > 0 : calendar.luck === "auspicious",
    isUsable: isUsable(date, occasion, asker.place),
    isReady: date >= addDays(asker.today, occasion.ready ?? 0),
    clash: clashOf(calendar, asker),
    holiday: holidayOn(date, asker.place),
    score: scoreOf(calendar, matched.length),
  };
}

export type Choice =
  /** More than a year ahead, or over already. */
  | { kind: "far" | "over" }
  /** Too soon for guests to come. */
  | { kind: "short" }
  /** One day was named. */
  | { kind: "judged"; day: DayFacts; other?: DayFacts }
  | {
      /** The almanac lists it, has nothing against it, or is against all of them. */
      kind: "listed" | "plain" | "against";
      day: DayFacts;
      others: DayFacts[];
      /** Better by the almanac, but not to be used, or against the one who asks. */
      missed?: DayFacts;
      /** All days of the time, when there are only two or three. */
      few: DayFacts[];
    };

const daysFrom = (from: Day, to: Day) => (Date.parse(to) - Date.parse(from)) / dayLength;

function nearest(day: Day, occasion: Occasion, asker: Asker) {
  for (let distance = 1; distance <= limits.goodDaysAhead / 2; distance++) {
    for (const date of [addDays(day, -distance), addDays(day, distance)]) {
      if (date <= asker.today) continue;
      const facts = factsOf(date, occasion, asker);
      if (facts.isListed && facts.isUsable && !facts.clash && facts.calendar.luck !== "inauspicious")
        return facts;
    }
  }
  return undefined;
}

function daysOf({ from, to, days, weekdays }: When) {
  if (days) return [...days];
  const all: Day[] = [];
  for (let date = from; date <= to; date = addDays(date, 1)) {
    if (!weekdays || weekdays.includes(weekdayOf(date))) all.push(date);
  }
  return all;
}

/** Today is for those who name it, and a long time leaves room to get ready. */
function inTime(days: Day[], when: When, { isInvited }: Occasion, today: Day, ready: Day) {
  if (when.days) return days;
  const later = days.filter((date) => date >= ready);
  // Whoever marries this weekend has planned it long before.
  const isOneWeekend = isWeekend(when.from) && daysFrom(when.from, when.to) < 2;
  if (isInvited && !isOneWeekend) return later;
  if (days.length === 1) return days;
  return !when.isSoon && later.length > 14 ? later : days.filter((date) => date > today);
}

/** The time comes from the question, the days from the almanac, and what people can use comes first. */
export function chooseDay(occasion: Occasion, when: When | undefined, asker: Asker): Choice {
  const { today } = asker;
  const limit = addDays(today, yearAhead);
  const ready = addDays(today, occasion.ready ?? 1);
  const asked = when ?? {
    from: ready,
    to: addDays(ready, occasion.patience ?? limits.goodDaysAhead),
    words: someTime,
  };
  if (asked.from > limit) return { kind: "far" };
  const coming = daysOf(asked).filter((date) => date >= today && date <= limit);
  const [first] = coming;
  if (!first) return { kind: "over" };
  if (asked.days?.length === 1) {
    const day = factsOf(first, occasion, asker);
    return { kind: "judged", day, other: nearest(first, occasion, asker) };
  }

  const all = inTime(coming, asked, occasion, today, ready).map((date) => factsOf(date, occasion, asker));
  if (!all.length) return { kind: "short" };
  const isSoon = asked.isSoon || occasion.isSoon;
  // Where no time was named, three days sooner are worth a point.
  const worth = ({ date, score }: DayFacts) => score - (when ? 0 : daysFrom(today, date) / 3);
  const byScore = (one: DayFacts, other: DayFacts) => worth(other) - worth(one);
  const few = all.length < 4 ? all : [];
  const usable = all.filter(({ isUsable }) => isUsable);
  const fitting = usable.filter(({ isListed, clash }) => isListed && !clash);
  const listed = isSoon ? fitting : fitting.sort(byScore);
  const isInTime =
    !asked.isSoon || (listed[0] && listed[0].date <= addDays(occasion.isInvited ? ready : today, hurry));
  const [best] = all
    .filter(({ isListed, clash, isUsable }) => occasion.needs && isListed && !clash && !isUsable)
    .sort(byScore);
  if (listed[0] && isInTime) {
    const [day, ...rest] = listed;
    const others = rest.filter(({ calendar }) => isSoon || calendar.luck !== "inauspicious").slice(0, 2);
    return { kind: "listed", day, others, few, ...(best && best.score > day.score && { missed: best }) };
  }
  const missed = best ?? usable.filter(({ isListed }) => isListed).sort(byScore)[0];
  const calm = usable.filter(({ against, clash }) => !against.length && !clash);
  const plain = asked.isSoon ? calm : calm.sort(byScore);
  if (plain[0]) return { kind: "plain", day: plain[0], others: [], few, ...(missed && { missed }) };
  const rest = (usable.length ? usable : all).sort(byScore);
  return { kind: "against", day: rest[0] as DayFacts, others: [], few, ...(missed && { missed }) };
}
