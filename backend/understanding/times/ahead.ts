import { addDays, dayText, isRealDate, partsOf, weekdayOf } from "#/backend/days";
import type { Pair } from "#/backend/texts/choose";
import { dayOfLunar } from "#/backend/texts/goodDays/holidays";
import { monthNames, monthWord } from "#/backend/texts/words";
import type { Day } from "#/contract/common";
import { daysInMonth } from "#/lore/days";
import { lunarMonthCn, solarToLunar } from "#/lore/lunar";

/** First and last day, and how an answer calls the time between them. */
export type Span = readonly [from: Day, to: Day, words: Pair];
/** What one piece of a sentence says: a longer time, single days, or which days of the week count. */
export type Time = Span | { days: readonly Day[] } | { weekdays: readonly number[] };

export const someTime: Pair = ["这段时间", "in that time"];
const weeks: readonly Pair[] = [
  ["这周", "this week"],
  ["下周", "next week"],
  ["下下周", "the week after next"],
];
const weekends: readonly Pair[] = [
  ["这个周末", "this weekend"],
  ["下个周末", "next weekend"],
];
const monthsAhead: readonly Pair[] = [
  ["这个月", "this month"],
  ["下个月", "next month"],
  ["下下个月", "the month after next"],
];

export type Part = "early" | "middle" | "second" | "late" | undefined;
const parts = {
  early: ["初", "early in "],
  middle: ["中旬", "in the middle of "],
  second: ["中下旬", "after the tenth of "],
  late: ["底", "at the end of "],
} as const;

function daysOfMonth(year: number, month: number, part: Part): readonly [from: Day, to: Day] {
  const last = daysInMonth(year, month);
  const [from, to] = part
    ? ({ early: [1, 10], middle: [11, 20], second: [11, last], late: [last - 9, last] } as const)[part]
    : [1, last];
  return [dayText(year, month, from), dayText(year, month, to)];
}

/** The calendar as somebody sees it who speaks today of what is to come. */
export class Ahead {
  constructor(
    readonly today: Day,
    /** The year that the sentence names somewhere. */
    readonly year?: number,
  ) {}

  /** In the year that was named, else as soon as it comes. */
  next(daysIn: (year: number) => readonly [from: Day, to: Day]) {
    if (this.year) return daysIn(this.year);
    const [now] = partsOf(this.today);
    const coming = [now - 1, now].map(daysIn).find(([, to]) => to >= this.today);
    return coming ?? daysIn(now + 1);
  }

  date(month: number, day: number): Time | undefined {
    if (!isRealDate(this.year ?? 2028, month, day)) return undefined;
    const [found] = this.next((year) => {
      const date = dayText(year, month, Math.min(day, daysInMonth(year, month)));
      return [date, date];
    });
    return { days: [found] };
  }

  /** Several days of one month: any of them, or with a link like "to" all between two. */
  dates(month: number, days: readonly number[], link: string): Time | undefined {
    const found = days.flatMap((day) => {
      const time = this.date(month, day);
      return time && "days" in time ? time.days : [];
    });
    const [first, last] = found;
    if (!first) return undefined;
    const isRange = found.length === 2 && last && /到|至|[-~–—]|to|through/.test(link);
    return isRange ? [first, last, someTime] : { days: found };
  }

  /** The next day of that number in the lunar calendar. */
  lunarDay(number: number): Time {
    const days = Array.from({ length: 60 }, (_, count) => addDays(this.today, count + 1));
    return { days: days.filter((day) => solarToLunar(...partsOf(day)).day === number).slice(0, 1) };
  }

  lunar(month: number, day?: number): Time {
    const days = this.next((year) => {
      const first = dayOfLunar(year, month, day ?? 1);
      return [first, day ? first : addDays(first, 28)];
    });
    return day ? { days: [days[0]] } : [...days, [`${lunarMonthCn(month)}月`, "in that month"]];
  }

  month(month: number, part?: Part): Time | undefined {
    if (month < 1 || month > 12) return undefined;
    const [zh, en] = part ? parts[part] : ["", "in "];
    const nextYear = this.year === partsOf(this.today)[0] + 1 ? "明年" : "";
    const words: Pair = [`${nextYear}${monthWord(month, "zh")}${zh}`, `${en}${monthNames[month - 1]}`];
    return [...this.next((year) => daysOfMonth(year, month, part)), words];
  }

  /** Several whole months, such as those of a season. */
  months(from: number, count: number, words: Pair): Span {
    const days = this.next((year) => {
      const last = from + count - 2;
      const [ends, month] = [year + Math.floor(last / 12), (last % 12) + 1];
      return [dayText(year, from, 1), dayText(ends, month, daysInMonth(ends, month))];
    });
    return [...days, words];
  }

  /** Year and month, so many months from now. */
  #monthIn(count: number) {
    const [year, month] = partsOf(this.today);
    const index = 12 * year + month - 1 + count;
    return [Math.floor(index / 12), (index % 12) + 1] as const;
  }

  /** This month, the next or the one after it, or a part of it. */
  monthAhead(count: number, part?: Part): Span {
    const [zh, en] = monthsAhead[count] ?? someTime;
    const words: Pair = part
      ? [`${zh}${parts[part][0]}`, `${parts[part][1].replace("early in", "early")}${en}`]
      : [zh, en];
    return [...daysOfMonth(...this.#monthIn(count), part), words];
  }

  /** The end of this month, or of the next one when it is over. */
  partOfMonth(part: Part): Span {
    const now = this.monthAhead(0, part);
    return now[1] > this.today ? now : this.monthAhead(1, part);
  }

  /** The next 18th, or that of the month so many months from now. */
  dayOfMonth(day: number, month?: number): Time | undefined {
    for (const count of month === undefined ? [0, 1, 2] : [month]) {
      const date = [...this.#monthIn(count), day] as const;
      if (isRealDate(...date) && dayText(...date) >= this.today) return { days: [dayText(...date)] };
    }
    return undefined;
  }

  /** The next 13th that is a Tuesday, which may be months away. */
  weekdayOfMonth(weekday: number, day: number): Time | undefined {
    for (let count = 0; count <= 12; count++) {
      const date = [...this.#monthIn(count), day] as const;
      if (!isRealDate(...date)) continue;
      const text = dayText(...date);
      if (text >= this.today && weekdayOf(text) === weekday) return { days: [text] };
    }
    return undefined;
  }

  #monday = (weeks: number) => addDays(this.today, 7 * weeks - ((weekdayOf(this.today) + 6) % 7));

  week(count: number): Span {
    const monday = this.#monday(count);
    return [monday, addDays(monday, 6), weeks[count] ?? someTime];
  }

  weekend(count: number): Span {
    // On a Sunday this one is as good as over.
    const saturday = addDays(this.#monday(count + (weekdayOf(this.today) === 0 ? 1 : 0)), 5);
    return [saturday, addDays(saturday, 1), weekends[count] ?? someTime];
  }

  /** A weekday of this week or a later one; what is over by now means the next one. */
  weekday(weekday: number, weeks: number): Time {
    const day = addDays(this.#monday(weeks), (weekday + 6) % 7);
    return { days: [day >= this.today ? day : addDays(day, 7)] };
  }

  /** From one weekday to another, this week or later. */
  weekdays(first: number, last: number, weeks: number) {
    const from = addDays(this.#monday(weeks), (first + 6) % 7);
    const days = Array.from({ length: 1 + ((last - first + 7) % 7) }, (_, count) => addDays(from, count));
    const coming = days.filter((day) => day > this.today);
    return { days: coming.length ? coming : days.map((day) => addDays(day, 7)) };
  }

  /** So many days from now, or the week or month that begins after so many. */
  after(count: number, length: number): Time {
    const from = addDays(this.today, Math.round(count * length));
    return length === 1 ? { days: [from] } : [from, addDays(from, length - 1), someTime];
  }

  within = (days: number, words: Pair = someTime): Span => [
    addDays(this.today, 1),
    addDays(this.today, Math.round(days)),
    words,
  ];

  /** Until New Year's Eve of the lunar calendar. */
  beforeNewYear(): Span {
    const [, eve] = this.next((year) => [dayOfLunar(year, 1, 1), addDays(dayOfLunar(year, 1, 1), -1)]);
    return [eve > this.today ? addDays(this.today, 1) : eve, eve, ["年前", "before New Year"]];
  }

  /** The last days before it, when everybody goes home. */
  homeForNewYear([first, last] = [10, 1]): Span {
    const days = this.next((year) => [
      addDays(dayOfLunar(year, 1, 1), -first),
      addDays(dayOfLunar(year, 1, 1), -last),
    ]);
    return [...days, ["年前", "before New Year"]];
  }

  /** The rest of its first month, once the visits are over. */
  afterNewYear(): Span {
    const days = this.next((year) => [dayOfLunar(year, 1, 8), addDays(dayOfLunar(year, 1, 8), 21)]);
    return [...days, ["年后", "after New Year"]];
  }
}
