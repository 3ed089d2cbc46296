/*
 * Answers questions about a year's animal and element, its length, somebody's age, and the dates
 * of festivals or Chinese calendar days. A Fact pairs cues in Chinese and English with the
 * function that answers; `/(?!)/` matches nothing, so the facts that have it are reached only
 * through Chinese words. The functions take the question, today's date and the language, and give
 * a finished sentence, or undefined where they find nothing to say. Questions about the animal,
 * the age and the length share yearMeant, so they read a named year alike. Dates of the Chinese
 * calendar are found by converting day after day until one fits.
 */
import { pairName, stemElement } from "#/backend/chart/pairs";
import { addDays, dayLength, partsOf } from "#/backend/days";
import { inLang, type Pair } from "#/backend/texts/choose";
import {
  capital,
  elementWord,
  monthNames,
  ordinalWord,
  pairWord,
  weekdayWord,
  withArticle,
} from "#/backend/texts/words";
import { whenNamed } from "#/backend/understanding/times";
import type { Day } from "#/contract/common";
import { chineseZodiac } from "#/lore/animals";
import { daysInMonth } from "#/lore/days";
import { lunarMonthCn, solarToLunar } from "#/lore/lunar";
import { numeral } from "#/lore/numerals";
import type { Asker, Fact } from "./asker";
import { dayName, inDays, lunarDay, monthsEn } from "./dates";

/** The year that a question names, in full or as in "98年". */
function yearMeant({ text, today }: Asker) {
  // Digits that belong to a longer number are kept out: neither 12024 nor 20245 names a year. Two
  // digits count only right before 年.
  const [, full, short] = /(?<!\d)(?:((?:19|20)\d\d)|(\d\d)(?=年))(?!\d)/.exec(text) ?? [];
  if (full) return Number(full);
  // 30 is the last one read as this century: 98年 gives 1998, 30年 gives 2030 and 31年 gives 1931.
  if (short) return Number(short) + (Number(short) > 30 ? 1900 : 2000);
  const distance = /明年|\bnext year\b/.test(text) ? 1 : /去年|\blast year\b/.test(text) ? -1 : 0;
  // With no number named, the Chinese year of today counts. On 10 January 2026 that is still 2025,
  // so "next year" gives 2026.
  return solarToLunar(...partsOf(today)).year + distance;
}

function yearAsked(asker: Asker) {
  const { lang } = asker;
  const asked = yearMeant(asker);
  // Year 4 began a cycle of sixty, hence the shift by 4. For 2026 it leaves 2022, whose remainders
  // are 6 of 12 for the Horse, 42 of 60 for the pair 丙午, and 2 of 10 for the stem 丙, which is
  // fire.
  const animal = chineseZodiac[(asked - 4) % 12];
  const pair = pairWord((asked - 4) % 60, lang);
  const element = elementWord(stemElement((asked - 4) % 10), lang);
  return lang === "en"
    ? `${asked} is ${withArticle(element)} ${animal?.en} year, ${pair}. It begins at Chinese New Year, so January babies mostly belong to the year before.`
    : `${asked}年属${animal?.cn}，${pair}年，天干属${element}。生肖从春节换，一月出生的人多半还属上一年的。`;
}

/**
 * A pair's place in this list is its year's distance from the start of a cycle, which yearsOfPair
 * needs for its sum.
 */
const pairs = Array.from({ length: 60 }, (_, pair) => pairName(pair));

/** 丁未年是哪年: it comes every sixty. */
function yearsOfPair({ lang, text, today }: Asker) {
  const name = /[甲乙丙丁戊己庚辛壬癸][子丑寅卯辰巳午未申酉戌亥]/.exec(text)?.[0];
  // The pattern lets 120 combinations through, but only sixty exist. 甲丑, for one, never comes and
  // gets no answer.
  if (!name || !pairs.includes(name)) return undefined;
  const now = Number(today.slice(0, 4));
  // The remainder tells how many years ago the pair last came. In 2026, with 丁未 at place 43, 2026
  // - 4 - 43 = 1979 leaves 59, so the answer is 1967 and then 2027. In the pair's own year it is
  // 0, and that year counts as the last.
  const last = now - ((((now - 4 - pairs.indexOf(name)) % 60) + 60) % 60);
  return lang === "zh"
    ? `${last} 年，再下一次是 ${last + 60} 年，六十年一回。`
    : `${last}, and then ${last + 60}.`;
}

/**
 * Goes by years alone, as the birthday isn't known: 1998 asked about in 2026 gives 28, or 27
 * before the birthday, and 虚岁 29.
 */
function ageAsked(asker: Asker) {
  const age = Number(asker.today.slice(0, 4)) - yearMeant(asker);
  // A birth year that is this year or later gives 0 or less, and gets no answer.
  if (age < 1 || age > 120) return undefined;
  return asker.lang === "en"
    ? `${age}, or ${age - 1} before this year's birthday.`
    : `今年满 ${age} 岁，没过生日就是 ${age - 1} 岁。虚岁 ${age + 1}。`;
}

/** How long a month or a year is, and whether it has an extra day or an extra month. */
function lengthAsked(asker: Asker) {
  const { lang, text } = asker;
  const year = yearMeant(asker);
  const month = monthIn(text);
  // Naming a month isn't enough. With 闰 or "leap" beside it, the question goes on to the leap
  // answers below.
  if (month && !/闰|\bleap\b/.test(text)) {
    const days = daysInMonth(year, month);
    return lang === "en"
      ? `${monthNames[month - 1]} ${year} has ${days} days.`
      : `${year} 年 ${month} 月有 ${days} 天。`;
  }
  const isLeap = daysInMonth(year, 2) === 29;
  // Chinese New Year falls on 21 January at the earliest, so these days start before it, and the
  // check on the year drops those that still belong to the Chinese year before. For 2025 the find
  // gives 25 July, the first day of the second sixth month.
  const extra = Array.from({ length: 390 }, (_, day) =>
    solarToLunar(...partsOf(addDays(`${year}-01-15`, day))),
  ).find((each) => each.isLeap && each.year === year);
  const chinese: Pair = [
    `${year} 年农历${extra ? `有闰${lunarMonthCn(extra.month)}月` : "没有闰月"}。`,
    `The Chinese calendar has ${extra ? `an extra ${ordinalWord(extra.month)} month` : "no extra month"} in ${year}.`,
  ];
  // A leap month is an extra month of the Chinese calendar, a leap year has a February of 29 days.
  // 2025 has the first and isn't the second.
  if (/闰月|\bleap month\b/.test(text)) return inLang(chinese, lang);
  if (lang === "en")
    return isLeap
      ? `Yes, ${year} is a leap year, with 366 days.`
      : `No, ${year} isn't a leap year. It has 365 days.`;
  return `${year} 年${isLeap ? "是闰年，2 月有 29 天" : "不是闰年，2 月有 28 天"}。`;
}

/**
 * Gives 1 for January and 0 where no month is named, which lengthAsked takes as none.
 */
const monthIn = (text: string) => {
  const zh = /(?<!\d)(\d{1,2}|[一二三四五六七八九十]{1,2})月/.exec(text)?.[1];
  // Number makes NaN of a word such as 三, so its place among the numerals from 0 on is used
  // instead.
  if (zh) return Number(zh) || Array.from({ length: 13 }, (_, at) => numeral(at)).indexOf(zh);
  return monthNames.findIndex((name) => text.includes(name.toLowerCase())) + 1;
};

/** 腊月初八是几号. */
function lunarDayAsked({ lang, text, today }: Asker) {
  // 二月初八 is also found inside 十二月初八, so the last two months get their own names before the search.
  const asked = text.replace("十一月", "冬月").replace("十二月", "腊月");
  // A Chinese year has at most 385 days, so 400 days reach the next time a date comes, today
  // included. A 30th can still be missing, since some months have only 29 days, and then there is
  // no answer.
  const date = Array.from({ length: 400 }, (_, day) => addDays(today, day)).find((day) =>
    asked.includes(lunarDay(day, "zh")),
  );
  if (!date) return undefined;
  const called = lang === "en" ? capital(lunarDay(date, lang)) : lunarDay(date, lang);
  const name = dayName(date, today, lang);
  return lang === "en"
    ? `${called} is ${weekdayWord(date, lang)}, ${name}.`
    : `${called}是 ${name}，${weekdayWord(date, lang)}。`;
}

/** Month and day of the Chinese calendar. */
const festivals: readonly (readonly [names: RegExp, month: number, day: number, ...name: Pair])[] = [
  [
    /除夕|年三十|\bchinese new year'?s eve\b|\blunar new year'?s eve\b/,
    1,
    0,
    "除夕",
    "New Year's Eve of the Chinese calendar",
  ],
  [/春节|过年|大年初一|\b(chinese|lunar) new year\b|\bspring festival\b/, 1, 1, "春节", "Chinese New Year"],
  [/元宵|\blantern festival\b/, 1, 15, "元宵节", "the Lantern Festival"],
  [/端午|\bdragon boat\b/, 5, 5, "端午节", "the Dragon Boat Festival"],
  [/七夕|\bqixi\b/, 7, 7, "七夕", "Qixi"],
  [/中元|\bghost festival\b/, 7, 15, "中元节", "the Ghost Festival"],
  [/中秋|\b(mid-?autumn|moon) festival\b/, 8, 15, "中秋节", "the Mid-Autumn Festival"],
  [/重阳|\bdouble ninth\b/, 9, 9, "重阳节", "the Double Ninth Festival"],
  [/腊八|\blaba\b/, 12, 8, "腊八", "Laba"],
];

/** Month and day as everybody counts them. */
const fixedDays: typeof festivals = [
  [/圣诞|\b(christmas|xmas)( day)?\b(?! eve)/, 12, 25, "圣诞节", "Christmas"],
  [/元旦|\bnew year'?s( day)?\b(?! eve)/, 1, 1, "元旦", "New Year's Day"],
  [/情人节|\bvalentine'?s\b/, 2, 14, "情人节", "Valentine's Day"],
  [/国庆/, 10, 1, "国庆节", "China's National Day"],
  [/万圣|\bhalloween\b/, 10, 31, "万圣夜", "Halloween"],
];

function festivalAsked({ lang, text, today }: Asker) {
  // Order decides here: "chinese new year's eve" also fits the entry for 春节, and "chinese new
  // year's day" also fits 元旦 among the fixed days.
  const ofMoon = festivals.find(([names]) => names.test(text));
  const [, month, day, ...name] = ofMoon ?? fixedDays.find(([names]) => names.test(text)) ?? [];
  // Day 0 is a real entry, for 除夕, so the day is compared with undefined instead of being tested
  // for truth.
  if (!month || day === undefined) return undefined;
  // A day before its month begins is the last one of the month before.
  const shift = day === 0 ? 1 : 0;
  // The last month has 29 or 30 days, so 除夕 has no number of its own. With the shift, a day is 除夕
  // if the next one is the 1st of month 1.
  const isIt = (date: Day) => {
    const [, solarMonth, solarDate] = partsOf(date);
    if (!ofMoon) return solarMonth === month && solarDate === day;
    const lunar = solarToLunar(...partsOf(addDays(date, shift)));
    // A leap month carries the number of the month before it. Without this check, a festival asked
    // for between the two would be found in the repeat.
    return lunar.month === month && lunar.day === day + shift && !lunar.isLeap;
  };
  // Another year than today's is searched from its 1 January, so a festival long past can be
  // found. Otherwise the search starts today and gives the next one.
  const year = whenNamed(text, today)?.from.slice(0, 4);
  const from = year && !today.startsWith(year) ? `${year}-01-01` : today;
  let days = 0;
  // This ends because the dates in both tables come around each year. An entry for a day that
  // never comes, such as 30 February, would keep it running forever.
  while (!isIt(addDays(from, days))) days++;
  const found = addDays(from, days);
  const called = inLang(name as unknown as Pair, lang);
  // Negative only if an earlier year was named, which picks the past tense below.
  const away = Math.round((Date.parse(found) - Date.parse(today)) / dayLength);
  const [when, weekday] = [dayName(found, today, lang), weekdayWord(found, lang)];
  if (lang === "en") {
    // "the Lantern Festival" opens the sentence here and needs its capital; "Qixi" stays as it is.
    const first = called.replace(/^t/, "T");
    if (away === 0) return `${first} is today.`;
    return away < 0
      ? `${first} was on ${weekday}, ${when}.`
      : `${first} is on ${weekday}, ${when}, ${inDays(away, lang)}.`;
  }
  if (away === 0) return `${called}就是今天。`;
  return `${called}是 ${when}，${weekday}${away > 0 ? `，${inDays(away, lang)}` : ""}。`;
}

/** Years, how long they are, and when their festivals come. */
export const yearFacts: readonly Fact[] = [
  {
    cues: [/[甲乙丙丁戊己庚辛壬癸][子丑寅卯辰巳午未申酉戌亥]年?(是|在)?(哪(一)?年|几几年|什么时候)/, /(?!)/],
    answer: yearsOfPair,
  },
  {
    cues: [
      /[\d一二三四五六七八九十]月(一共|总共)?有(几|多少)天[?？]*$|闰(年|月)/,
      new RegExp(`\\bhow many days\\b.{0,20}\\b(${monthsEn})\\b|\\bleap (year|month)\\b`),
    ],
    answer: lengthAsked,
  },
  {
    cues: [
      /[正二三四五六七八九十冬腊]月(初|十|廿|二十|三十).{0,4}(是)?(几号|几月|哪天|什么时候|星期几|周几)/,
      /(?!)/,
    ],
    answer: lunarDayAsked,
  },
  {
    cues: [/(?<!\d)((19|20)\d\d|\d\d年).{0,8}(多大|几岁|多少岁)/, /\bhow old\b.{0,30}\b(19|20)\d\d\b/],
    answer: ageAsked,
  },
  {
    cues: [
      /(除夕|年三十|春节|过年|大年初一|元宵|端午|七夕|中元|中秋|重阳|腊八).{0,4}(节)?(是)?(几号|哪天|什么时候|几月|还有(几|多少))|(还有|离).{0,6}(过年|春节|中秋|端午)/,
      /\b(when|what day|how long|how many days)\b.{0,30}\b((chinese|lunar) new year|spring festival|lantern festival|dragon boat|qixi|mid-?autumn|moon festival|ghost festival|double ninth|laba)\b/,
    ],
    answer: festivalAsked,
  },
  {
    cues: [
      /(圣诞|元旦|情人节|国庆|万圣).{0,4}(节)?(是)?(几号|哪天|什么时候|星期几|周几|还有(几|多少))/,
      /\b(when('s| is)|what (day|date) (is|does)|how (long|many (more )?days) (until|till|to)) (it )?(christmas|xmas|new year'?s|valentine'?s|halloween)\b(?! eve)/,
    ],
    answer: festivalAsked,
  },
  {
    cues: [
      /(今年|明年|去年|(?<!\d)((19|20)\d\d年?|\d\d年))(的人|出生的?|生的?|的|到底)?[,，]?(是|属)(什么|哪个?|[鼠牛虎兔龙蛇马羊猴鸡狗猪])(年|生肖|属相)?|属(什么|哪).{0,8}(?<!\d)(19|20)\d\d|(今年|明年|(19|20)\d\d年?)(的)?(天干|地支|干支|五行)/,
      /\b(what|which|what's|whats)( the)? (animal|zodiac|year|element|kind of year)\b.{0,20}\b(this year|next year|(19|20)\d\d)\b|\bborn in (19|20)\d\d\b.{0,16}\b(animal|sign|zodiac|what (is|am))\b|\bchinese zodiac\b.{0,24}\bborn (in )?(19|20)\d\d\b|\b(19|20)\d\d (chinese )?zodiac\b|\b(zodiac|animal)\b.*\?.{0,24}\bborn in (19|20)\d\d\b|\b(19|20)\d\d\b.{0,12}\bwhat (animal|sign|zodiac)\b|\byear of the what\b|\b(what|which)( \w+)? (animal|zodiac|sign)\b.{0,40}\b(born|from)\b.{0,12}\b(19|20)\d\d\b|\b(what|which) (is|was|year is|year was) (19|20)\d\d\b(?!.{0,12}\blike\b)|^(so |and )*(am|is|was) .{0,40}\bborn in (19|20)\d\d[? ]*$|\b(is|was) (19|20)\d\d (an? |the )?((wood|fire|earth|metal|water) )?(rat|ox|tiger|rabbit|dragon|snake|horse|goat|sheep|monkey|rooster|dog|pig)\b|\b(is|was) (19|20)\d\d (jia|yi|bing|ding|wu|ji|geng|xin|ren|gui)\b/,
    ],
    answer: yearAsked,
  },
];
