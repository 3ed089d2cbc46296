import { addDays, partsOf, weekdayOf } from "#/backend/days";
import type { Pair } from "#/backend/texts/choose";
import { nounOf } from "#/backend/texts/goodDays/holidays";
import type { Day } from "#/contract/common";
import { Ahead, type Span, someTime, type Time } from "./times/ahead";
import { chineseTimes } from "./times/chinese";
import { englishTimes } from "./times/english";
import { festivalRules, type TimeRule } from "./times/rule";

/** When something is to happen, as somebody's own words name it. */
export type When = {
  /** First and last day. They may lie in the past, or years ahead. */
  from: Day;
  to: Day;
  /** Single days, when the words name one or several. */
  days?: readonly Day[];
  /** Only these count, 0 for Sunday. */
  weekdays?: readonly number[];
  /** The earliest day is the best. */
  isSoon?: boolean;
  /** As an answer can repeat it: 下周, next week. */
  words: Pair;
};

const written: readonly TimeRule[] = [
  [
    /(?<!\d)20\d\d[-/.年](?<month>\d{1,2})[-/.月](?<day>\d{1,2})[日号]?/,
    (ahead, { month, day }) => ahead.date(Number(month), Number(day)),
  ],
  [
    /(?<![\d/.:-])(?<one>\d{1,2})[/.](?<other>\d{1,2})(?![\d/.:%万元块折])/,
    (ahead, { one, other }) =>
      Number(one) > 12 ? ahead.date(Number(other), Number(one)) : ahead.date(Number(one), Number(other)),
  ],
];
const rules = [...written, ...chineseTimes, ...englishTimes, ...festivalRules];

const soon =
  /尽快|越快越好|尽早|越早越好|马上|赶紧|赶快|立刻|急着|等不(了|及)|(?<!不)急[，,。!]|房东.{0,4}催|\b(asap|as soon as (possible|i can|we can)|right away|urgent(ly)?|the (earliest|soonest)|landlord)\b/;

/** The year that the words name, next to whatever else they say. */
function yearNamed(text: string, now: number) {
  const [year] = /(?<!\d)20\d\d(?!\d)/.exec(text) ?? [];
  if (year) return Number(year);
  if (/大后年/.test(text)) return now + 3;
  if (
    /后年|(两|2)年(之|以)?后|\byear after next\b|\b(two|2) years from now\b|\bin (two|2) years\b/.test(text)
  )
    return now + 2;
  if (/明年|来年|\bnext year\b/.test(text)) return now + 1;
  return /今年|\bthis year\b/.test(text) ? now : undefined;
}

const yearsAhead: readonly Pair[] = [
  ["今年", "this year"],
  ["明年", "next year"],
];
const thatDay: Pair = ["那天", "that day"];

type Found = { at: number; end: number; time: Time };

/** The pieces of a sentence that name a time, in their order. */
function timesIn(text: string, ahead: Ahead): Found[] {
  const found: Found[] = [];
  for (const [words, read] of rules) {
    for (const match of text.matchAll(new RegExp(words, "g"))) {
      const [at, end] = [match.index, match.index + match[0].length];
      if (found.some((other) => at < other.end && end > other.at)) continue;
      const time = read(ahead, match.groups ?? {});
      if (time) found.push({ at, end, time: turned(text, at, end, time, ahead.today) });
    }
  }
  return found.sort((one, other) => one.at - other.at);
}

/** What lies before or after the time that was named. */
function turned(text: string, at: number, end: number, time: Time, today: Day): Time {
  if ("weekdays" in time) return time;
  const [from, to, [zh, en]] =
    "days" in time ? [time.days[0] ?? today, time.days.at(-1) ?? today, thatDay] : time;
  const noun = nounOf(en);
  // "Before the end of the month" leaves all of the month.
  const before = /[底末]$|\bend\b/.test(text.slice(at, end)) ? to : addDays(from, -1);
  // A birthday that is to be celebrated earlier.
  if (/^.{0,2}提前/.test(text.slice(end)))
    return [
      addDays(from, -14) > today ? addDays(from, -14) : addDays(today, 1),
      to,
      [`${zh}前`, `before ${noun}`],
    ];
  if (/^节?(前后|左右)/.test(text.slice(end)) || /\baround (the )?$/.test(text.slice(0, at))) {
    const first = addDays(from, -7);
    const named: Pair = [`${text.slice(at, end)}前后`, `around ${noun}`];
    return [first > today ? first : addDays(today, 1), addDays(to, 7), named];
  }
  if (
    /^节?(之|以)?前/.test(text.slice(end)) ||
    /\b(before|until|no later than) (the )?$/.test(text.slice(0, at))
  )
    return [before > today ? addDays(today, 1) : before, before, [`${zh}前`, `before ${noun}`]];
  // Ready by then, and not over by then.
  if (/\b(ready|done|finished|built) by (the )?$/.test(text.slice(0, at)))
    return [from, addDays(to, 30), [`${zh}以后`, `from ${noun} on`]];
  if (/\bby (the )?$/.test(text.slice(0, at))) return [addDays(today, 1), to, [`${zh}前`, `by ${noun}`]];
  const [, beside] = /\bday (before|after) (the )?$/.exec(text.slice(0, at)) ?? [];
  if (beside) return { days: [beside === "after" ? addDays(to, 1) : addDays(from, -1)] };
  if (/^节?(之|以|过)?后/.test(text.slice(end)) || /\bafter (the )?$/.test(text.slice(0, at)))
    return [addDays(to, 1), addDays(to, 30), [`${zh}后`, `after ${noun}`]];
  return time;
}

const isRange = (text: string, { end }: Found, { at }: Found) =>
  /^[日号]?\s*(到|至|[-~–—]|to|through|until)\s*(the )?$/.test(text.slice(end, at)) ||
  text.includes("between");

const daysBetween = (from: Day, to: Day): Day[] =>
  from > to ? [] : [from, ...daysBetween(addDays(from, 1), to)];

const hull = (spans: readonly Span[]): When => ({
  from: spans.map(([from]) => from).sort()[0] as Day,
  to: spans
    .map(([, to]) => to)
    .sort()
    .at(-1) as Day,
  words: spans.length === 1 && spans[0] ? spans[0][2] : someTime,
});
const ofDays = (days: readonly Day[]): When => ({ ...hull(days.map((day) => [day, day, someTime])), days });

/** Weekdays alone mean the next ones to come. */
function nextWeekdays(weekdays: readonly number[], ahead: Ahead): When {
  const { today } = ahead;
  if (weekdays.join() === "6,0") return hull([ahead.weekend(0)]);
  if (weekdays.length > 2) return { ...hull([[addDays(today, 1), addDays(today, 30), someTime]]), weekdays };
  return ofDays(weekdays.map((weekday) => addDays(today, 1 + ((weekday + 6 - weekdayOf(today)) % 7))).sort());
}

/** The time that a question names, in either language; simplified and in small letters. */
export function whenNamed(text: string, today: Day): When | undefined {
  const [now] = partsOf(today);
  const year = yearNamed(text, now);
  const ahead = new Ahead(today, year);
  const found = timesIn(text, ahead);
  const all = found.flatMap(({ time }) => ("days" in time || "weekdays" in time ? [] : [time]));
  // 年前这几天: the shorter time lies within the longer one.
  const spans = all.filter(
    (one) =>
      !all.some((other) => other !== one && other[0] >= one[0] && other[1] <= one[1] && other[1] < one[1]),
  );
  const days = found.flatMap(({ time }) => ("days" in time ? time.days : []));
  const weekdays = [...new Set(found.flatMap(({ time }) => ("weekdays" in time ? time.weekdays : [])))];
  const only = weekdays.length ? { weekdays } : {};
  const isSoon = soon.test(text) && { isSoon: true };

  const [first, second] = found;
  if (days.length === 2 && first && second && isRange(text, first, second))
    return { ...hull(days.map((day) => [day, day, someTime])), words: someTime };
  // 元旦还是元旦后: all of it.
  if (days.length && spans.length && /还是|\bor\b/.test(text))
    return { ...hull([...days.map((day): Span => [day, day, someTime]), ...spans]), words: someTime };
  // A weekday beside a date only says it again.
  if (days.length) return ofDays(days);
  // This weekend or the next, and none of the days between.
  const isShort = spans.every(([from, to]) => to <= addDays(from, 2));
  if (spans.length > 1 && isShort && !(first && second && isRange(text, first, second)))
    return ofDays(spans.flatMap(([from, to]) => daysBetween(from, to)).sort());
  if (spans.length) return { ...hull(spans), ...only, ...isSoon };
  if (year) {
    const words: Pair = yearsAhead[year - now] ?? [`${year}年`, `in ${year}`];
    return { from: `${year}-01-01`, to: `${year}-12-31`, words, ...only };
  }
  if (weekdays.length) return { ...nextWeekdays(weekdays, ahead), ...isSoon };
  return isSoon ? { ...hull([[addDays(today, 1), addDays(today, 60), someTime]]), ...isSoon } : undefined;
}
