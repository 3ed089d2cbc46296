/*
 * Turns English words for a time into days, spans or weekdays, from "mid-june" to "in two weeks".
 * The expressions are assembled from shared pieces with named groups, small helpers turn the
 * matched words into numbers, and Ahead or countedIn finds the dates. Text has to come in small
 * letters, as no expression ignores case. As with the Chinese rules, the earlier match keeps its
 * words, so the order of the list decides between readings.
 */
import { addDays, weekdayOf as weekdayOn } from "#/backend/days";
import { monthNames } from "#/backend/texts/words";
import type { Time } from "./ahead";
import { partOf, type TimeRule, weeksOff } from "./rule";

const months = monthNames.map((name) => name.toLowerCase());
/**
 * Names of more than four letters also get a form of three, so "january" brings "jan", while may,
 * june and july are taken only in full.
 */
const shortened = months.map((name) => (name.length > 4 ? `${name}|${name.slice(0, 3)}` : name)).join("|");
/**
 * The \b keeps "mar" from matching in "marble"; the optional dot takes in "dec.".
 */
const month = `(?<month>${shortened}|sept)\\b\\.?`;
/**
 * Three letters tell all twelve months apart, so "sept" is cut to "sep" and gives 9.
 */
const monthOf = (word = "") => months.findIndex((name) => name.startsWith(word.slice(0, 3))) + 1;

/**
 * The position is the weekday's number, 0 for Sunday, as in When; reordering would shift every
 * date.
 */
const weekdays = "sunday monday tuesday wednesday thursday friday saturday".split(" ");
/**
 * "sat" and "sun" aren't taken as short forms; both are words of their own. The final "s?" lets
 * "fridays" through.
 */
const weekday = `(?<day>${weekdays.join("|")}|mon|tues?|wed|thurs?|fri)s?\\b`;
const weekdayOf = (word = "") => weekdays.findIndex((name) => name.startsWith(word.slice(0, 3)));

const day = String.raw`(?<day>\d{1,2})(?:st|nd|rd|th)?`;
/**
 * Ends with its own separator, so a month follows directly: "mid-june", "end of june".
 */
const part = "(?<part>early|mid|late|beginning|start|middle|end)(?: of| in)?[ -]";

/**
 * "zero" holds the first place so that a word's position is its value.
 */
const numbers = "zero one two three four five six seven eight nine ten".split(" ");
const lengths: Record<string, number> = { day: 1, week: 7, month: 30, year: 365 };
/**
 * Group names may not repeat within an alternative, and the rule for "within" needs this piece
 * twice in one expression, so it renames both groups in the second copy. Renaming them here means
 * changing that rule, too.
 */
const length = String.raw`(?<count>an?|few|${numbers.join("|")}|\d{1,2}) (?<unit>day|week|month|year)s?\b`;
const lengthOf = (count = "a", unit = "") => {
  // "12" is read by Number, "three" gives NaN and is found at position 3, and "a" is found
  // nowhere, so -1 is raised to 1. A missing count, as in "within the next month", defaults to
  // "a".
  const number = count === "few" ? 4 : Number(count) || Math.max(1, numbers.indexOf(count));
  return [number, lengths[unit] ?? 1] as const;
};

const nth = "(?<nth>first|second|third|fourth|last)";
/**
 * Weeks to add to the first such day. "last" aims at a fifth one, which countedIn takes back if
 * the month has only four.
 */
const counts: Record<string, number> = { first: 0, second: 1, third: 2, fourth: 3, last: 4 };
/** The second Saturday of a month, and with a weekend the Sunday after it. */
function countedIn(month: Time | undefined, nth = "", day = "") {
  // Needs a whole month as a span, to have its first and last day; other kinds of time give
  // undefined.
  if (!month || "days" in month || "weekdays" in month) return undefined;
  const [from, to] = month;
  // Adding 7 keeps the difference from going negative. In a month that begins on a Thursday, the
  // first Sunday is (0 + 7 - 4) % 7 = 3 days on, the 4th; "second" makes it the 11th. Without a
  // weekday it looks for Saturday.
  const first = addDays(from, ((day ? weekdayOf(day) : 6) + 7 - weekdayOn(from)) % 7);
  const date = addDays(first, 7 * (counts[nth] ?? 0));
  // Only "last" can overshoot: in a month of 30 days whose first Sunday is the 4th, 28 days more
  // lie beyond the end, and a week back is the 25th.
  const one = date > to ? addDays(date, -7) : date;
  // The Sunday may belong to the next month, when the Saturday is the last day of this one.
  return { days: day ? [one] : [one, addDays(one, 1)] };
}

/**
 * "next friday" and "day after tomorrow" stand before plain "friday" and "tomorrow", and a month
 * with its day before the month alone; turned round, the short rule would take the words and lose
 * the rest.
 */
export const englishTimes: readonly TimeRule[] = [
  [
    new RegExp(`\\b${nth} (?:weekend|${weekday}) (?:in|of) ${month}`),
    (ahead, { nth, day, month }) => countedIn(ahead.month(monthOf(month)), nth, day),
  ],
  [/\bsuper bowl( sunday)?\b/, (ahead) => countedIn(ahead.month(2), "second", "sunday")],
  [/\bbefore (chinese |lunar )?new year\b(?!'s)/, (ahead) => ahead.beforeNewYear()],
  [/\bafter (chinese |lunar )?new year\b(?!'s)/, (ahead) => ahead.afterNewYear()],
  [
    new RegExp(
      `\\b${month} (?:the )?(?<days>\\d{1,2}(?:st|nd|rd|th)?(?:(?:,? (?:to|through|or|and)|,| ?[-–]) ?(?:the )?\\d{1,2}(?:st|nd|rd|th)?\\b(?! (?:${shortened})))+)`,
    ),
    (ahead, { month, days = "" }) => ahead.dates(monthOf(month), days.match(/\d+/g)?.map(Number) ?? [], days),
  ],
  [
    new RegExp(`\\b${month} (?:the )?${day}\\b`),
    (ahead, { month, day }) => ahead.date(monthOf(month), Number(day)),
  ],
  [
    new RegExp(`\\b${day} (?:of )?${month}`),
    (ahead, { month, day }) => ahead.date(monthOf(month), Number(day)),
  ],
  [
    new RegExp(`\\b(?:${part})?(?<before>(?:in|next|this|for|by|before|after|until|or|to|and|a) )?${month}`),
    // "May I" and "march in" name no month.
    (ahead, { month = "", part, before }) =>
      /^(may|mar|march)$/.test(month) && !part && !before
        ? undefined
        : ahead.month(monthOf(month), partOf(part)),
  ],
  [
    new RegExp(`\\b${part}(?<which>this|next) month\\b`),
    (ahead, { part, which }) => ahead.monthAhead(weeksOff(which), partOf(part)),
  ],
  [new RegExp(`\\b${part}(?:the )?month\\b`), (ahead, { part }) => ahead.partOfMonth(partOf(part))],
  [/\bmonth after next\b/, (ahead) => ahead.monthAhead(2)],
  [/\b(?<which>this|next) month\b/, (ahead, { which }) => ahead.monthAhead(weeksOff(which))],
  [
    new RegExp(`\\b${weekday},? (?:the )?(?<date>\\d{1,2})(?:st|nd|rd|th)\\b`),
    (ahead, { day, date }) => ahead.weekdayOfMonth(weekdayOf(day), Number(date)),
  ],
  [new RegExp(`\\bnext ${weekday}`), (ahead, { day }) => ahead.weekday(weekdayOf(day), 1)],
  [new RegExp(`\\b${weekday}`), (_, { day }) => ({ weekdays: [weekdayOf(day)] })],
  [/\bnext weekend\b/, (ahead) => ahead.weekend(1)],
  [/\b(this|coming) weekend\b/, (ahead) => ahead.weekend(0)],
  [/\bweekends?\b/, () => ({ weekdays: [6, 0] })],
  // Whoever works on weekdays asks for a day off.
  [/\b(i|we) (only )?work (on )?weekdays\b/, () => ({ weekdays: [6, 0] })],
  [/\bweekdays?\b/, () => ({ weekdays: [1, 2, 3, 4, 5] })],
  [/\bweek after next\b/, (ahead) => ahead.week(2)],
  [/\b(?<which>this|next) week\b/, (ahead, { which }) => ahead.week(weeksOff(which))],
  [/\bday after tomorrow\b/, (ahead) => ahead.after(2, 1)],
  [/\btomorrow\b/, (ahead) => ahead.after(1, 1)],
  [/\b(today|tonight)\b/, (ahead) => ahead.after(0, 1)],
  [
    new RegExp(
      `\\b(?:in|within|over) the next (?:${length}|(?<whole>week|month)\\b)|\\bwithin (?:${length.replace("<count>", "<within>").replace("<unit>", "<units>")})`,
    ),
    (ahead, { count, unit, whole, within, units }) =>
      ahead.within(lengthOf(count ?? within, unit ?? units ?? whole).reduce((one, other) => one * other)),
  ],
  [new RegExp(`\\bin ${length}`), (ahead, { count, unit }) => ahead.after(...lengthOf(count, unit))],
  [/\bsoon\b/, (ahead) => ahead.within(14, ["最近两周", "in the next two weeks"])],
  [/\bspring\b(?! (clean|break|roll|festival))/, (ahead) => ahead.months(3, 3, ["春天", "in spring"])],
  [/\bsummer\b/, (ahead) => ahead.months(6, 3, ["夏天", "in summer"])],
  [/\bautumn\b|\b(in|this|next|the|early|late) fall\b/, (ahead) => ahead.months(9, 3, ["秋天", "in fall"])],
  [/\bwinter\b/, (ahead) => ahead.months(12, 3, ["冬天", "in winter"])],
  [
    /\b(end of the|end of this|end of next|late this|late next) year\b/,
    (ahead) => ahead.months(12, 1, ["年底", "at the end of the year"]),
  ],
  [/\bthe (?<day>\d{1,2})(?:st|nd|rd|th)\b/, (ahead, { day }) => ahead.dayOfMonth(Number(day))],
];
