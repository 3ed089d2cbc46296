/*
 * Turns a chart's facts and a date of birth into the words that fill the braced slots of the
 * chapter lines, in Chinese or English. `wordsOf` works from the finished `Facts` and merges in
 * the luck periods from `roadWords`, while `birthdayWords` needs just the birth record and knows
 * nothing of the pillars. Both return flat objects whose keys are the slot names, so `{yearStem}`
 * in a line is the key `yearStem` here, and renaming a key means changing the lines that use it.
 * Stems, branches, elements and pairs travel as numbers and become words at the last step. Nothing
 * is kept between calls.
 */
import type { BirthRecord } from "#/backend/accounts/births";
import { fitOf } from "#/backend/chart/fit";
import { pillarsOf } from "#/backend/chart/forces";
import type { LuckPeriod } from "#/backend/chart/luck";
import { branchOf, mod, pairName, stemElement, stemOf } from "#/backend/chart/pairs";
import { listed } from "#/backend/texts/choose";
import { luckTheme } from "#/backend/texts/luckThemes";
import {
  branchWord,
  countWord,
  elementWord,
  monthWord,
  numberWord,
  pairWord,
  soundWord,
  stemWord,
  tenGodWord,
} from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import { chineseZodiac } from "#/lore/animals";
import { julianDay } from "#/lore/days";
import { animalOfBirth, getLunarDateCn, solarToLunar } from "#/lore/lunar";
import { ganzhiAxis } from "#/lore/romanize";
import type { Facts } from "./facts";

/**
 * The array covers 0, 1 and 2, and a larger count falls through to the number word, so 3 gives
 * "three times". The result is English whatever the language of the text.
 */
const timesWord = (count: number) => ["never", "once", "twice"][count] ?? `${numberWord(count, "en")} times`;

/**
 * Chinese stands at index 0 and English at 1, the order on which the `english` index in `wordsOf`
 * relies. There is no entry for the day, so a neighbor has to be one of these three pillars.
 */
const pillarNames = { year: ["年柱", "year"], month: ["月柱", "month"], hour: ["时柱", "hour"] } as const;

/**
 * Sunday must stay first, because `birthdayWords` computes an index in which 0 is Sunday. Within a
 * row, Chinese is 0 and English is 1.
 */
const weekdays = [
  ["星期日", "Sunday"],
  ["星期一", "Monday"],
  ["星期二", "Tuesday"],
  ["星期三", "Wednesday"],
  ["星期四", "Thursday"],
  ["星期五", "Friday"],
  ["星期六", "Saturday"],
] as const;

/**
 * From 4 to 20 the ending is "th", which keeps 11, 12 and 13 from becoming "11st" and the like.
 * Otherwise the last digit decides: 22 gives index 2 and "22nd", 30 gives index 0 and "30th", and
 * 25 runs past the list and falls back to "th". The callers pass days and months, so nothing above
 * 31 is expected.
 */
const ordinal = (n: number) => `${n}${n > 3 && n < 21 ? "th" : (["th", "st", "nd", "rd"][n % 10] ?? "th")}`;

/** The date of birth as one keeps it: its year, its weekday, and days that come around in every month and year. */
export function birthdayWords(
  { year, month, day }: BirthRecord,
  lang: Lang,
): Record<string, string | number> {
  // A missing or zero part of the date yields an empty object and not empty strings, so none of
  // the birthday keys exist for such a person. The calendar functions below are then never called
  // with an incomplete date.
  if (!year || !month || !day) return {};
  // Used by the English branch alone; the Chinese one takes a ready-made date from
  // `getLunarDateCn`.
  const lunar = solarToLunar(year, month, day);
  // A Julian day number divisible by 7 is a Monday, so adding 1 makes Sunday 0. For 1 January 2000
  // the number is 2451545, which leaves 5; plus 1 is 6, Saturday.
  const weekday = weekdays[mod(julianDay(year, month, day) + 1, 7)];
  const monthName = monthWord(month, lang);
  if (lang === "zh") {
    // Days 29 to 31 don't occur in every month, so from 29 on the monthly date becomes the last
    // day of the month. The yearly date needs this for 29 February alone: someone born on 31
    // January gets the last day of each month, but still 1月31日 every year.
    return {
      birthYear: year,
      animal: animalOfBirth(year, month, day).cn,
      lunar: `农历${getLunarDateCn(year, month, day)}`,
      weekday: weekday?.[0] ?? "",
      monthly: day > 28 ? "每月最后一天" : `每月${day}号`,
      yearly: month === 2 && day === 29 ? "每年二月的最后一天" : `每年${month}月${day}日`,
      birthday: `${month}月${day}日`,
    };
  }
  // The same keys as in the Chinese branch, so a line can use a slot in either language. The test
  // for days above 28 comes before `ordinal`: a 22nd reads "On the 22nd of every month", while a
  // 31st never gets an ordinal here.
  return {
    birthYear: year,
    animal: animalOfBirth(year, month, day).en,
    lunar: `the ${ordinal(lunar.day)} of the ${ordinal(lunar.month)} moon`,
    weekday: weekday?.[1] ?? "",
    monthly: day > 28 ? "On the last day of every month" : `On the ${ordinal(day)} of every month`,
    yearly:
      month === 2 && day === 29 ? "Every year on the last day of February" : `Every ${monthName} ${day}`,
    birthday: `${monthName} ${day}`,
  };
}

/** Short in English: the characters stand where all pillars are named. */
const shortPair = (pair: number, lang: Lang) => ganzhiAxis(pairName(pair), lang);

/**
 * Joins with "or", since the lines speak of a person born under one of these animals. In English
 * each name brings its own "the", so that the list can follow "the year of".
 */
function animalsOf(branches: readonly number[], lang: Lang) {
  const animals = branches.map((branch) => chineseZodiac[branch]);
  return lang === "en"
    ? animals.map((animal) => `the ${animal?.en}`).join(" or ")
    : animals.map((animal) => animal?.cn).join("或");
}

function rollWords(counts: readonly number[], lang: Lang) {
  // The position in `counts` is the number of the element, so the list has to keep its order and
  // its zeros. Filtering out the empty ones first would shift the names.
  const heard = counts.map((count, element) => {
    const name = elementWord(element, lang);
    // Zero is handled before `timesWord` is reached, so the roll says "no" and the element's name,
    // and not the name followed by "never".
    if (lang === "en") return count ? `${name} ${timesWord(count)}` : `no ${name}`;
    return name + (count ? `${countWord(count, lang)}个` : "没有");
  });
  return lang === "en" ? listed(heard, lang) : heard.join("，");
}

function roadWords({ chart, road, godOf, solarYear }: Facts, lang: Lang) {
  const { first, past, now, next, best } = road;
  // Makes three keys from one name: "luck" gives `luck`, `luckFrom` and `luckTo`. A period covers
  // ten years with both ends counted, so one that starts in 1990 ends in 1999. Without a period
  // the result is undefined, and spreading that adds no keys at all.
  const span = (name: string, period: LuckPeriod | undefined) =>
    period && {
      [name]: shortPair(period.pair, lang),
      [`${name}From`]: period.startYear,
      [`${name}To`]: period.startYear + 9,
    };
  // `firstAge` and `label` are always present and turn into empty strings when their period is
  // missing, unlike the keys from `span`, which are then absent. The present period goes in under
  // "luck", not "now".
  return {
    thisYear: shortPair(solarYear, lang),
    yearGod: tenGodWord(godOf(stemOf(solarYear)), lang),
    firstAge: first?.startAge ?? "",
    label: now ? luckTheme(godOf(stemOf(now.pair)), fitOf(chart, now.pair), lang) : "",
    ...span("first", first),
    ...span("past", past),
    ...span("luck", now),
    ...span("next", next),
    ...span("best", best),
  };
}

/** The words that fill the lines. */
export function wordsOf(facts: Facts, lang: Lang) {
  const { chart, neighbor } = facts;
  const { pillars, counts, tenGods } = chart;
  const english = lang === "en" ? 1 : 0;
  // Tests for null and not for falsiness, because 0 is a valid pair number and must still be
  // named. A pillar that is null becomes an empty string.
  const pair = (of: number | null) => (of === null ? "" : shortPair(of, lang));
  // A god without an entry in the tally counts as one, so the lines about the gift have a number
  // to show.
  const giftCount = tenGods[facts.gift] ?? 1;
  // Several values are found by stepping around a cycle. The partner is five stems on, so stem 7
  // gives 12 % 10 = 2; the officer is three elements on, so element 4 gives 7 % 5 = 2. For the
  // scholar's month, branch 2 gives 2, and branch 0 wraps through -1 to 11 and gives 12. Each
  // pillar has two signs, so four pillars make eight. The road words are spread last and would win
  // if a name were used twice.
  return {
    pillars: listed(
      pillarsOf(pillars).map(([, of]) => pairWord(of, lang)),
      lang,
    ),
    signs: countWord(2 * pillarsOf(pillars).length, lang),
    year: pair(pillars.year),
    month: pair(pillars.month),
    day: pair(pillars.day),
    hour: pair(pillars.hour),
    stem: stemWord(facts.stem, lang),
    branch: branchWord(facts.branch, lang),
    yearStem: stemWord(stemOf(pillars.year), lang),
    monthStem: stemWord(stemOf(pillars.month), lang),
    palaceStem: stemWord(facts.palaceStem, lang),
    partner: stemWord((facts.stem + 5) % 10, lang),
    yearBranch: branchWord(branchOf(pillars.year), lang),
    monthBranch: branchWord(branchOf(pillars.month), lang),
    roll: rollWords(counts, lang),
    most: elementWord(facts.most, lang),
    least: elementWord(facts.least, lang),
    wish: elementWord(facts.wish, lang),
    wealth: elementWord(facts.wealth, lang),
    own: elementWord(stemElement(facts.stem), lang),
    officer: elementWord((stemElement(facts.stem) + 3) % 5, lang),
    at: branchWord(facts.stageBranch, lang),
    face: tenGodWord(facts.face, lang),
    elder: tenGodWord(facts.elder, lang),
    palace: tenGodWord(facts.palace, lang),
    gift: tenGodWord(facts.gift, lang),
    giftCount: countWord(giftCount, lang),
    giftTimes: timesWord(giftCount),
    workSound: soundWord(pillars.month, lang),
    nobles: listed(
      facts.nobles.map((branch) => branchWord(branch, lang)),
      lang,
    ),
    animals: animalsOf(facts.nobles, lang),
    peach: branchWord(facts.peach, lang),
    scholar: branchWord(facts.scholar, lang),
    // 寅 is the month that begins in February.
    scholarMonth: monthWord(mod(facts.scholar - 1, 12) + 1, lang),
    facing: neighbor ? branchWord(neighbor.branch, lang) : "",
    pillar: neighbor ? pillarNames[neighbor.pillar][english] : "",
    ...roadWords(facts, lang),
  };
}
