/*
 * Turns Chinese words for a time into days, spans or weekdays. A rule pairs an expression with a
 * reader, which gets the Ahead calendar and the named groups of the match and leaves the date
 * arithmetic to Ahead. timesIn in times.ts tries the rules in their order and skips a match that
 * overlaps one already taken, so longer wordings have to stand before the shorter ones they
 * contain. A reader that returns undefined takes nothing, and later rules may still read the same
 * words.
 */
import { addDays } from "#/backend/days";
import { partOf, type TimeRule, weeksOff } from "./rule";

/**
 * A digit's value is its position plus one. 十 is missing because numberOf treats it as the tens
 * mark.
 */
const digits = "一二三四五六七八九";

/** 18, 十八, 廿三, 初六, 两. */
function numberOf(word = "") {
  if (/^\d+$/.test(word)) return Number(word);
  const plain = word.replace("初", "").replace("两", "二").replace("廿", "二十");
  // "-" stands in for an empty word: indexOf("") would be 0 and make it 1, while "-" isn't found
  // and gives 0. A final 十 gives 0, too, which suits 二十.
  const unit = digits.indexOf(plain.at(-1) ?? "-") + 1;
  if (!plain.includes("十")) return unit;
  // Nothing before 十 means one ten: 十八 splits into "" and 八, so 10 * 1 + 8 = 18. 廿三 has become 二十三
  // by now, so 10 * 2 + 3 = 23.
  return 10 * (digits.indexOf(plain.split("十")[0] || "一") + 1) + unit;
}

/**
 * The group doesn't capture, so it can be put into a pattern several times; readers get their
 * values by the names around it.
 */
const number = String.raw`(?:\d{1,2}|[一二两三四五六七八九十]{1,3})`;
const which = "(?<which>这个?|本|下下个?|下个?)";
const part = "(?<part>中下旬|初|中旬?|底|末|[上下]旬|[上下]半月)";
const week = "(?:周|星期|礼拜)";
/**
 * 日 is at 0 and 天 at 7, which the remainder turns into 0 as well, so both are Sunday.
 */
const weekdayOf = (day = "") => "日一二三四五六天".indexOf(day) % 7;

/**
 * Months and years are round figures. The words for a week are left out, since lengthOf falls back
 * to 7.
 */
const lengths: Record<string, number> = { 天: 1, 日: 1, 月: 30, 年: 365 };
const length = `(?<count>半|${number})个?(?<unit>天|日|周|星期|礼拜|月|年)`;
/**
 * Count and length stay apart because after() needs both: 半个月后 is [0.5, 30], so it begins in 15
 * days and lasts 30. The rule for 内 multiplies them: 半年内 is 182.5, rounded to 183 days.
 */
const lengthOf = (count: string | undefined, unit = "") =>
  [count === "半" ? 0.5 : numberOf(count), lengths[unit] ?? 7] as const;

const homeward = "(?:回(?:家|老家|去|国)?过年|过年回)";
/**
 * Stands in a lookbehind and a lookahead, so it may come before or after the journey, and the
 * match covers the journey alone. It moves the span from 10 to 1 days before New Year to 24 to 14.
 */
const uncrowded = "(?:不挤|人少|人不多|错开|避开|高峰|好(?:买|抢)票)";

/**
 * Order matters: 大后天 is taken as three days from now before 后天 could read its end as two. Flags
 * set here would be lost, since timesIn rebuilds each expression with "g" alone.
 */
export const chineseTimes: readonly TimeRule[] = [
  [
    new RegExp(`(?<=${uncrowded}.*)${homeward}|${homeward}(?=.*${uncrowded})`),
    (ahead) => ahead.homeForNewYear([24, 14]),
  ],
  [new RegExp(homeward), (ahead) => ahead.homeForNewYear()],
  [
    /(?<![\d一二两三四五六七八九十几多半今明去后前])年前|(春节|过年|新年)(之|以)?前/,
    (ahead) => ahead.beforeNewYear(),
  ],
  [
    /过完年|过了年|开年|(?<![\d一二两三四五六七八九十几多半今明去])年后|(春节|过年|新年)(之|以)?后/,
    (ahead) => ahead.afterNewYear(),
  ],
  [
    new RegExp(
      `(?:农历|阴历)?(?:(?<name>[正冬腊])月|(?<=[农阴]历)(?<month>${number})月)(?<day>初.|廿.|三十|二?十[${digits}]?)?`,
    ),
    (ahead, { name = "", month, day }) =>
      ahead.lunar({ 正: 1, 冬: 11, 腊: 12 }[name] ?? numberOf(month), day ? numberOf(day) : undefined),
  ],
  [
    new RegExp(
      `(?<month>${number})月(?<days>${number}[日号]?(?:(?:到|至|[-~、或和跟]|还是)者?${number}[日号])+)`,
    ),
    (ahead, { month, days = "" }) =>
      ahead.dates(
        numberOf(month),
        [...days.matchAll(new RegExp(number, "g"))].map(([day]) => numberOf(day)),
        days,
      ),
  ],
  [
    new RegExp(`(?<month>${number})月份?的?(?<day>${number})(?:[日号]|(?![\\d个点天]))`),
    (ahead, { month, day }) => ahead.date(numberOf(month), numberOf(day)),
  ],
  [
    new RegExp(`(?<month>${number})月份?的?${part}?`),
    (ahead, { month, part }) => ahead.month(numberOf(month), partOf(part)),
  ],
  [
    new RegExp(`${which}月份?的?(?<day>${number})[日号]`),
    (ahead, { which, day }) => ahead.dayOfMonth(numberOf(day), weeksOff(which)),
  ],
  [
    new RegExp(`${which}月份?的?${part}?`),
    (ahead, { which, part }) => ahead.monthAhead(weeksOff(which), partOf(part)),
  ],
  [new RegExp(`(?<!个)月${part}`), (ahead, { part }) => ahead.partOfMonth(partOf(part))],
  [
    new RegExp(`${which}${week}(?<several>[一二三四五六日天]{2,4})`),
    (ahead, { which, several = "" }) => ({
      days: [...several].flatMap(
        (day) => ahead.weekdays(weekdayOf(day), weekdayOf(day), weeksOff(which)).days,
      ),
    }),
  ],
  [
    new RegExp(
      `${which}?${week}(?<first>[一二三四五六日天])(?:到|至|[-~])${week}?(?<last>[一二三四五六日天])`,
    ),
    (ahead, { which, first, last }) => ahead.weekdays(weekdayOf(first), weekdayOf(last), weeksOff(which)),
  ],
  [
    new RegExp(`${which}${week}(?<day>[一二三四五六日天])`),
    (ahead, { which, day }) => ahead.weekday(weekdayOf(day), weeksOff(which)),
  ],
  [new RegExp(`${which}周末`), (ahead, { which }) => ahead.weekend(weeksOff(which))],
  [/周末|双休日/, () => ({ weekdays: [6, 0] })],
  [/工作日/, () => ({ weekdays: [1, 2, 3, 4, 5] })],
  [
    new RegExp(`(?<![一两几每整])${week}(?<day>[一二三四五六日天])`),
    (_, { day }) => ({ weekdays: [weekdayOf(day)] }),
  ],
  [new RegExp(`${which}${week}(?!年)`), (ahead, { which }) => ahead.week(weeksOff(which))],
  [new RegExp(`大?年初(?<day>[${digits}十])`), (ahead, { day }) => ahead.lunar(1, numberOf(day))],
  [new RegExp(`初(?<day>[${digits}十])(?!中)`), (ahead, { day }) => ahead.lunarDay(numberOf(day))],
  [/明后两?天/, ({ today }) => ({ days: [addDays(today, 1), addDays(today, 2)] })],
  [/大后天/, (ahead) => ahead.after(3, 1)],
  [/后天/, (ahead) => ahead.after(2, 1)],
  [/明[天晚日早]/, (ahead) => ahead.after(1, 1)],
  [/今[天晚日早]/, (ahead) => ahead.after(0, 1)],
  [new RegExp(`${length}(?:之|以|过)?后`), (ahead, { count, unit }) => ahead.after(...lengthOf(count, unit))],
  [
    new RegExp(`${length}(?:之|以)?内`),
    (ahead, { count, unit }) => ahead.within(lengthOf(count, unit).reduce((one, other) => one * other)),
  ],
  [/这(几|两)天/, (ahead) => ahead.within(5, ["这几天", "in the next few days"])],
  [/最近|近期|这阵子/, (ahead) => ahead.within(14, ["最近两周", "in the next two weeks"])],
  [/春天|春季|开春/, (ahead) => ahead.months(3, 3, ["春天", "in spring"])],
  [/暑假/, (ahead) => ahead.months(7, 2, ["暑假", "in the summer vacation"])],
  [/夏天|夏季/, (ahead) => ahead.months(6, 3, ["夏天", "in summer"])],
  [/秋天|秋季|入秋/, (ahead) => ahead.months(9, 3, ["秋天", "in fall"])],
  [/冬天|冬季|入冬/, (ahead) => ahead.months(12, 3, ["冬天", "in winter"])],
  [/年初/, (ahead) => ahead.months(1, 2, ["年初", "early in the year"])],
  [/年底|年末/, (ahead) => ahead.months(12, 1, ["年底", "at the end of the year"])],
  [/上半年/, (ahead) => ahead.months(1, 6, ["上半年", "in the first half of the year"])],
  [/下半年/, (ahead) => ahead.months(7, 6, ["下半年", "in the second half of the year"])],
  [
    new RegExp(`(?<![\\d第月])(?<first>${number})[日号]?(?:到|至|[-~])(?<last>${number})号`),
    (ahead, { first, last }) => {
      // Only the first day is looked up, as the next one with that number; the last is counted
      // from it, so both stay together.
      const time = ahead.dayOfMonth(numberOf(first));
      const [from] = time && "days" in time ? time.days : [];
      const more = numberOf(last) - numberOf(first);
      // On the 10th, 18号到20号 starts on the 18th and adds 2 days. 28号到3号 gives -25 and so
      // undefined; the next rule then reads two single days, and whenNamed joins them because of
      // the 到 between them.
      return from && more > 0 ? [from, addDays(from, more), ["那几天", "those days"]] : undefined;
    },
  ],
  [
    /(?<![\d第])(?<day>\d{1,2}|[一二三]?十[一二三四五六七八九]?|二十|[一二三四五六七八九])号(?![楼线店位院])/,
    (ahead, { day }) => ahead.dayOfMonth(numberOf(day)),
  ],
];
