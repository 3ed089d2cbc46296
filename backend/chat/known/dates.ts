/*
 * Puts days into words, in Chinese or English, and finds the day that a message speaks of. The
 * naming functions split a day into year, month and day with partsOf and choose their wording by
 * language. dayMeant goes the other way, from text to a date, and gives the word for that date in
 * both languages, so that its caller can settle the language later.
 */
import { birthdayIn } from "#/backend/chat/birthdays";
import { addDays, dayText, partsOf } from "#/backend/days";
import { inBoth, type Pair } from "#/backend/texts/choose";
import { monthNames, ordinalWord, weekdayWord } from "#/backend/texts/words";
import { whenNamed } from "#/backend/understanding/times";
import type { Day, Lang } from "#/contract/common";
import { lunarDayCn, lunarMonthCn, solarToLunar } from "#/lore/lunar";
import type { Asker } from "./asker";

// How a day is called, and which one somebody speaks of.

/** With the year when it isn't this one: 2028 年 1 月 26 日, January 26, 2028. */
export function dayName(date: Day, today: Day, lang: Lang) {
  const [year, month, day] = partsOf(date);
  const isNow = year === Number(today.slice(0, 4));
  if (lang === "en") return `${monthNames[month - 1]} ${day}${isNow ? "" : `, ${year}`}`;
  return `${isNow ? "" : `${year} 年 `}${month} 月 ${day} 日`;
}

/** 12 月 24 日，星期四 */
export function solarDay(date: Day, lang: Lang) {
  const [, month, day] = partsOf(date);
  const weekday = weekdayWord(date, lang);
  return lang === "en" ? `${weekday}, ${monthNames[month - 1]} ${day}` : `${month} 月 ${day} 日，${weekday}`;
}

/**
 * A leap month has the number of the month before it. Without 'extra', or the mark that
 * lunarMonthCn is asked for, two different days would have the same name.
 */
export function lunarDay(date: Day, lang: Lang) {
  const { month, day, isLeap } = solarToLunar(...partsOf(date));
  return lang === "en"
    ? `the ${ordinalWord(day)} day of the ${isLeap ? "extra " : ""}${ordinalWord(month)} month`
    : `${lunarMonthCn(month, isLeap)}月${lunarDayCn(day)}`;
}

/**
 * Expects 1 or more: 0 would read "in 0 days".
 */
export const inDays = (days: number, lang: Lang) =>
  lang === "en" ? (days === 1 ? "tomorrow" : `in ${days} days`) : days === 1 ? "明天" : `${days} 天后`;

/**
 * The first row that fits wins, so longer words stand before those they contain. With 后天 first,
 * 大后天 would come out as 2 days instead of 3, and "day after tomorrow" as 1 if "tomorrow" came
 * before it. The English patterns have no i flag and need lower-case text.
 */
const dayWords: readonly (readonly [RegExp, number, ...Pair])[] = [
  [/大后天/, 3, "大后天", "three days from now"],
  [/后天|\bday after tomorrow\b/, 2, "后天", "the day after tomorrow"],
  [/前天|\bday before yesterday\b/, -2, "前天", "the day before yesterday"],
  [/明(天|日|早|晚)|\btomorrow\b/, 1, "明天", "tomorrow"],
  [/昨(天|日|晚)|\byesterday\b/, -1, "昨天", "yesterday"],
];

/** The day that is spoken of; without one it is today. */
export function dayMeant({ text, today }: Pick<Asker, "text" | "today">) {
  // No fitting row leaves distance 0 and an empty word, which becomes 今天 below.
  const [, distance = 0, ...word] = dayWords.find(([words]) => words.test(text)) ?? [];
  const written = birthdayIn(text);
  // A span such as a whole week has different ends and names no single day, so it counts as today.
  const when = word.length || written ? undefined : whenNamed(text, today);
  const date = written
    ? dayText(written.year, written.month, written.day)
    : when && when.from === when.to
      ? when.from
      : undefined;
  // A named day always gets distance 1, however far off it is. Read `date` to know which day is
  // meant.
  if (date && date !== today)
    return { date, isNamed: true, distance: 1, word: inBoth((lang) => dayName(date, today, lang)) };
  return {
    date: addDays(today, distance),
    isNamed: false,
    distance,
    word: (word.length ? word : ["今天", "today"]) as Pair,
  };
}

export const monthsEn = monthNames.map((name) => name.toLowerCase()).join("|");
