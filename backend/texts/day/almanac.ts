/*
 * Lays out the traditional almanac for one day in full, or for a month with a short entry per day.
 * Both views take their facts from calendarDay and their lunar date from lunarOf, then put them
 * into words in the reader's language. The Chinese names double as keys to the English tables, so
 * Chinese output mostly passes them through unchanged. The day view adds directions, the clashing
 * animal and the hours, and a personal hint for somebody with a chart.
 */
import { type CalendarDay, calendarDay, calendarHours } from "#/backend/chart/calendar";
import { type Direction, directionsOf, shaOf } from "#/backend/chart/directions";
import type { Officer } from "#/backend/chart/doings";
import { branchName, branchOf, pairName, stemOf } from "#/backend/chart/pairs";
import { partsOf } from "#/backend/days";
import { inLang } from "#/backend/texts/choose";
import { dateWord, weekdayWord } from "#/backend/texts/words";
import type { AlmanacDay, AlmanacHour, AlmanacMonthDay } from "#/contract/almanac";
import type { Day, Lang, Luck } from "#/contract/common";
import { chineseZodiac } from "#/lore/animals";
import { daysInMonth } from "#/lore/days";
import { HourBranches } from "#/lore/hours";
import { lunarDayCn, lunarMonthCn, solarToLunar } from "#/lore/lunar";
import { clashText, directionsEn, godsEn, inWords, lucks, mansionsEn, officersEn } from "./almanacWords";
import { isCharted, type Person } from "./dayTheme";
import { dayHint } from "./hint";

const toward = (direction: Direction, lang: Lang) => (lang === "en" ? directionsEn[direction] : direction);
/** Where a god stands: 正南, but 东南. */
const position = (direction: Direction, lang: Lang) =>
  lang === "zh" && direction.length === 1 ? `正${direction}` : toward(direction, lang);
const luckWord = (luck: Luck, lang: Lang) => inLang(lucks[luck], lang);
/**
 * English keeps the Chinese character beside the translation, as in “Founding (建)”.
 */
const officerName = (name: Officer, lang: Lang) => (lang === "en" ? `${officersEn[name]} (${name})` : name);

function lunarOf(date: Day) {
  // A month of 0 marks a date before the table. Its day counts back from 31 January 1900, which is
  // day 1: 30 January is 0 and becomes 30, and 1 January is -29 and becomes 1. Go through this
  // function for lunar dates, or those days would show a month 0.
  const lunar = solarToLunar(...partsOf(date));
  // January 1900, before the table begins, is exactly the last month of 1899.
  return lunar.month ? lunar : { ...lunar, month: 12, day: lunar.day + 30 };
}

function lunarText(date: Day, lang: Lang) {
  const { month, day, isLeap } = lunarOf(date);
  return lang === "en"
    ? `${isLeap ? "Leap Month" : "Month"} ${month}, Day ${day}`
    : `${lunarMonthCn(month, isLeap)}月${lunarDayCn(day)}`;
}

/** A Gregorian date, its weekday and its lunar date as people write them. */
function dateTexts(date: Day, lang: Lang) {
  return { solar: dateWord(date, lang), weekday: weekdayWord(date, lang), lunar: lunarText(date, lang) };
}

function clash(pair: number, lang: Lang) {
  // The animal that faces the day is half the circle of twelve away. Branch 2 gives 8, and branch
  // 8 gives 14, which wraps round to 2.
  const animal = chineseZodiac[(branchOf(pair) + 6) % 12];
  const name = (lang === "en" ? animal?.en : animal?.cn) ?? "";
  return {
    chong: name,
    chong_desc: inLang(clashText, lang).replace("{animal}", name),
  };
}

function hoursOf(facts: CalendarDay, lang: Lang): AlmanacHour[] {
  return calendarHours(facts).map(({ branch, pair, luck, good, bad }) => {
    // Start and end are the two sides of the hyphen in the range. An hour that isn't found gives
    // two empty strings and no error.
    const [start = "", end = ""] = HourBranches[branch]?.range.split("-") ?? [];
    return {
      zhi: branchName(branch),
      start,
      end,
      ganzhi: pairName(pair),
      yi: inWords(good, lang),
      ji: inWords(bad, lang),
      luck_level: luck,
      luck: luckWord(luck, lang),
    };
  });
}

export function almanacDay(date: Day, lang: Lang, person?: Person): AlmanacDay {
  // Worked out once and handed on to the hours and the hint, so all parts of the answer rest on
  // the same facts.
  const facts = calendarDay(...partsOf(date));
  const { pairs, mansion } = facts;
  const { month, day, isLeap } = lunarOf(date);
  // These three directions follow from the day's stem, while the clash and the sha direction
  // follow from its branch.
  const { joy, wealth, fortune } = directionsOf(stemOf(pairs.day));
  // The hint's key is missing altogether for a person without a chart, because spreading false
  // adds nothing. An English mansion with no translation becomes an empty string, but a god with
  // none keeps its Chinese name.
  return {
    date,
    ...dateTexts(date, lang),
    lunar_month: lunarMonthCn(month, isLeap),
    lunar_day: lunarDayCn(day),
    jieqi: facts.term,
    ganzhi_year: pairName(pairs.year),
    ganzhi_month: pairName(pairs.month),
    ganzhi_day: pairName(pairs.day),
    zhi_xing: officerName(facts.officer, lang),
    yi: inWords(facts.good, lang),
    ji: inWords(facts.bad, lang),
    ...clash(pairs.day, lang),
    sha: toward(shaOf(branchOf(pairs.day)), lang),
    position_xi: position(joy, lang),
    position_cai: position(wealth, lang),
    position_fu: position(fortune, lang),
    xiu: lang === "en" ? (mansionsEn[mansion] ?? "") : `${mansion}宿`,
    xiu_luck: luckWord(facts.isMansionGood ? "auspicious" : "inauspicious", lang),
    ji_shen: lang === "en" ? facts.gods.map((god) => godsEn[god] ?? god) : facts.gods,
    ...(isCharted(person) && { personal_hint: dayHint(date, person, facts, lang) }),
    hours: hoursOf(facts, lang),
  };
}

export function almanacMonth(year: number, month: number, lang: Lang): AlmanacMonthDay[] {
  // The month counts from 1, and so do the days, hence the i + 1 below.
  return Array.from({ length: daysInMonth(year, month) }, (_, i) => {
    const day = i + 1;
    // Month and day are padded to two digits, so March 5 ends in “-03-05”, the written form that
    // lunarOf takes apart again.
    const date = `${year}-${String(month).padStart(2, "0")}-${String(day).padStart(2, "0")}`;
    const facts = calendarDay(year, month, day);
    const lunar = lunarOf(date);
    // The two short lists hold at most three and two doings, the first ones in the order of the
    // facts, and fewer when the day has fewer.
    return {
      date,
      day,
      lunar_day: lunarDayCn(lunar.day),
      lunar_month: `${lunarMonthCn(lunar.month, lunar.isLeap)}月`,
      jieqi: facts.term,
      zhi_xing: officerName(facts.officer, lang),
      luck_level: facts.luck,
      luck: luckWord(facts.luck, lang),
      yi_top3: inWords(facts.good, lang).slice(0, 3),
      ji_top2: inWords(facts.bad, lang).slice(0, 2),
    };
  });
}
