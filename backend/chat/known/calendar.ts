import { calendarDay, termOn } from "#/backend/chart/calendar";
import { branchOf, stemElement } from "#/backend/chart/pairs";
import { birthdayIn } from "#/backend/chat/birthdays";
import { addDays, dayLength, dayText, partsOf } from "#/backend/days";
import { inBoth, inLang, listed, type Pair } from "#/backend/texts/choose";
import { inWords } from "#/backend/texts/day/almanacWords";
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
import type { Day, Lang } from "#/contract/common";
import { chineseZodiac } from "#/lore/animals";
import { daysInMonth } from "#/lore/days";
import { HourBranches, hourToZhi } from "#/lore/hours";
import { lunarDayCn, lunarMonthCn, solarToLunar } from "#/lore/lunar";
import { numeral } from "#/lore/numerals";
import { getZodiac, westernSigns } from "#/lore/signs";
import { solarTermContent } from "#/lore/solarTermContent";
import type { SolarTermName } from "#/lore/solarTerms";
import type { Asker, Fact } from "./asker";

/** With the year when it isn't this one: 2028 年 1 月 26 日, January 26, 2028. */
function dayName(date: Day, today: Day, lang: Lang) {
  const [year, month, day] = partsOf(date);
  const isNow = year === Number(today.slice(0, 4));
  if (lang === "en") return `${monthNames[month - 1]} ${day}${isNow ? "" : `, ${year}`}`;
  return `${isNow ? "" : `${year} 年 `}${month} 月 ${day} 日`;
}

/** 12 月 24 日，星期四 */
function solarDay(date: Day, lang: Lang) {
  const [, month, day] = partsOf(date);
  const weekday = weekdayWord(date, lang);
  return lang === "en" ? `${weekday}, ${monthNames[month - 1]} ${day}` : `${month} 月 ${day} 日，${weekday}`;
}

function lunarDay(date: Day, lang: Lang) {
  const { month, day, isLeap } = solarToLunar(...partsOf(date));
  return lang === "en"
    ? `the ${ordinalWord(day)} day of the ${isLeap ? "extra " : ""}${ordinalWord(month)} month`
    : `${lunarMonthCn(month, isLeap)}月${lunarDayCn(day)}`;
}

/** Equinoxes and solstices are ordinary words in English, the other terms are names. */
const termWord = (term: SolarTermName, lang: Lang) => {
  if (lang === "zh") return term;
  const { nameEn } = solarTermContent[term];
  return /Equinox|Solstice/.test(nameEn) ? `the ${nameEn.toLowerCase()}` : nameEn;
};

/** The next day, from `date` on and in either direction, on which a term begins. */
function termFrom(date: Day, step: 1 | -1): { term: SolarTermName; days: number } {
  for (let days = 0; ; days++) {
    const term = termOn(...partsOf(addDays(date, step * days)));
    if (term) return { term, days };
  }
}

const inDays = (days: number, lang: Lang) =>
  lang === "en" ? (days === 1 ? "tomorrow" : `in ${days} days`) : days === 1 ? "明天" : `${days} 天后`;

/** What stands behind a date: how near the last solar term is, or the next one. */
function termNear(date: Day, lang: Lang) {
  const last = termFrom(date, -1);
  const next = termFrom(date, 1);
  const term = termWord(last.term, lang);
  if (lang === "en") {
    if (last.days === 0) return `the day of ${term}`;
    return last.days < 4
      ? `just after ${term}`
      : `${next.days} day${next.days > 1 ? "s" : ""} before ${termWord(next.term, lang)}`;
  }
  if (last.days === 0) return `正好是${term}`;
  const when = ["", "昨天刚过", "前天刚过", "刚过"][last.days];
  return when ? when + term : `再过 ${next.days} 天是${next.term}`;
}

const dayWords: readonly (readonly [RegExp, number, ...Pair])[] = [
  [/大后天/, 3, "大后天", "three days from now"],
  [/后天|\bday after tomorrow\b/, 2, "后天", "the day after tomorrow"],
  [/前天|\bday before yesterday\b/, -2, "前天", "the day before yesterday"],
  [/明(天|日|早|晚)|\btomorrow\b/, 1, "明天", "tomorrow"],
  [/昨(天|日|晚)|\byesterday\b/, -1, "昨天", "yesterday"],
];

/** The day that is spoken of; without one it is today. */
export function dayMeant({ text, today }: Pick<Asker, "text" | "today">) {
  const [, distance = 0, ...word] = dayWords.find(([words]) => words.test(text)) ?? [];
  const written = birthdayIn(text);
  const when = word.length || written ? undefined : whenNamed(text, today);
  const date = written
    ? dayText(written.year, written.month, written.day)
    : when && when.from === when.to
      ? when.from
      : undefined;
  if (date && date !== today)
    return { date, isNamed: true, distance: 1, word: inBoth((lang) => dayName(date, today, lang)) };
  return {
    date: addDays(today, distance),
    isNamed: false,
    distance,
    word: (word.length ? word : ["今天", "today"]) as Pair,
  };
}

function dateAsked(asker: Asker, isLunar: boolean) {
  const { lang, text } = asker;
  const { date, distance, word, isNamed } = dayMeant(asker);
  if (isNamed) {
    const [weekday, lunar] = [weekdayWord(date, lang), lunarDay(date, lang)];
    if (lang === "zh") return `${word[0]}是${weekday}，农历${lunar}。`;
    return `${word[1]} ${date < asker.today ? "was" : "is"} a ${weekday}. In the Chinese calendar it's ${lunar}.`;
  }
  const isSolarOnly = !isLunar && !/什么日子|\bwhat('s| is) (the date )?today\b/.test(text);
  const solar = solarDay(date, lang);
  const lunar = lunarDay(date, lang);
  const near = termNear(date, lang);
  if (lang === "en") {
    const day = distance === 0 ? "It's" : `${capital(word[1])} is`;
    if (!isLunar)
      return `${day} ${solar}. In the Chinese calendar it's ${lunar}${isSolarOnly ? "" : `, ${near}`}.`;
    return `${capital(lunar)}. ${day} ${solar}, ${near}.`;
  }
  if (!isLunar) return `${word[0]}是 ${solar}，农历${lunar}${isSolarOnly ? "" : `，${near}`}。`;
  return `${lunar}。${word[0]}是 ${solar}，${near}。`;
}

function clashAsked(asker: Asker) {
  const { lang, birth } = asker;
  const { date, word } = dayMeant(asker);
  const branch = (branchOf(calendarDay(...partsOf(date)).pairs.day) + 6) % 12;
  const animal = chineseZodiac[branch];
  const own = birth && solarToLunar(birth.year, birth.month, birth.day).year;
  const isOwn = own !== undefined && (own - 4) % 12 === branch;
  if (lang === "en") {
    const first = `${capital(word[1])} clashes with the ${animal?.en}.`;
    return isOwn
      ? `${first} That's you. By old custom, big plans can wait a day, and everything else goes on as usual.`
      : `${first} By old custom, people born in that year keep big plans for another day.`;
  }
  return isOwn
    ? `${word[0]}冲${animal?.cn}，正好是你的属相。老规矩是大事换一天，别的照常。`
    : `${word[0]}冲${animal?.cn}。老规矩是属${animal?.cn}的人，大事换一天。`;
}

function doingsAsked(asker: Asker, isAvoided: boolean) {
  if (/结果/.test(asker.text)) return undefined;
  const { lang } = asker;
  const { date, word } = dayMeant(asker);
  const { good, bad } = calendarDay(...partsOf(date));
  const words = listed(inWords((isAvoided ? bad : good).slice(0, 4), lang), lang);
  if (lang === "en") {
    const day = word[1];
    if (!words) return `The almanac has nothing against any plan ${day}.`;
    return isAvoided
      ? `For ${day} the almanac advises against: ${words.toLowerCase()}.`
      : `For ${day} the almanac suggests: ${words.toLowerCase()}.`;
  }
  if (!words) return `${word[0]}黄历上没写什么要避开的。`;
  return `${word[0]}黄历写着${isAvoided ? "不宜" : "宜"}${words}。`;
}

function pairAsked(asker: Asker) {
  const { date, word } = dayMeant(asker);
  const { pairs } = calendarDay(...partsOf(date));
  const [year, month, day] = [pairs.year, pairs.month, pairs.day].map((pair) => pairWord(pair, asker.lang));
  return asker.lang === "en"
    ? `The day's pair is ${day}, in a ${month} month of a ${year} year.`
    : `${word[0]}是${day}日，在${year}年${month}月里。`;
}

/** The year that a question names, in full or as in "98年". */
function yearMeant({ text, today }: Asker) {
  const [, full, short] = /(?<!\d)(?:((?:19|20)\d\d)|(\d\d)(?=年))(?!\d)/.exec(text) ?? [];
  if (full) return Number(full);
  if (short) return Number(short) + (Number(short) > 30 ? 1900 : 2000);
  const distance = /明年|\bnext year\b/.test(text) ? 1 : /去年|\blast year\b/.test(text) ? -1 : 0;
  return solarToLunar(...partsOf(today)).year + distance;
}

function yearAsked(asker: Asker) {
  const { lang } = asker;
  const asked = yearMeant(asker);
  const animal = chineseZodiac[(asked - 4) % 12];
  const pair = pairWord((asked - 4) % 60, lang);
  const element = elementWord(stemElement((asked - 4) % 10), lang);
  return lang === "en"
    ? `${asked} is ${withArticle(element)} ${animal?.en} year, ${pair}. It begins at Chinese New Year, so January babies mostly belong to the year before.`
    : `${asked}年属${animal?.cn}，${pair}年，天干属${element}。生肖从春节换，一月出生的人多半还属上一年的。`;
}

function ageAsked(asker: Asker) {
  const age = Number(asker.today.slice(0, 4)) - yearMeant(asker);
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
  if (month && !/闰|\bleap\b/.test(text)) {
    const days = daysInMonth(year, month);
    return lang === "en"
      ? `${monthNames[month - 1]} ${year} has ${days} days.`
      : `${year} 年 ${month} 月有 ${days} 天。`;
  }
  const isLeap = daysInMonth(year, 2) === 29;
  const extra = Array.from({ length: 390 }, (_, day) =>
    solarToLunar(...partsOf(addDays(`${year}-01-15`, day))),
  ).find((each) => each.isLeap && each.year === year);
  const chinese: Pair = [
    `${year} 年农历${extra ? `有闰${lunarMonthCn(extra.month)}月` : "没有闰月"}。`,
    `The Chinese calendar has ${extra ? `an extra ${ordinalWord(extra.month)} month` : "no extra month"} in ${year}.`,
  ];
  if (/闰月|\bleap month\b/.test(text)) return inLang(chinese, lang);
  if (lang === "en")
    return isLeap
      ? `Yes, ${year} is a leap year, with 366 days.`
      : `No, ${year} isn't a leap year. It has 365 days.`;
  return `${year} 年${isLeap ? "是闰年，2 月有 29 天" : "不是闰年，2 月有 28 天"}。`;
}

const monthIn = (text: string) => {
  const zh = /(?<!\d)(\d{1,2}|[一二三四五六七八九十]{1,2})月/.exec(text)?.[1];
  if (zh) return Number(zh) || Array.from({ length: 13 }, (_, at) => numeral(at)).indexOf(zh);
  return monthNames.findIndex((name) => text.includes(name.toLowerCase())) + 1;
};

/** 腊月初八是几号. */
function lunarDayAsked({ lang, text, today }: Asker) {
  const asked = text.replace("十一月", "冬月").replace("十二月", "腊月");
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

function starSignAsked(asker: Asker) {
  const { date, isNamed, word } = dayMeant(asker);
  const [, month, day] = partsOf(date);
  const sign = westernSigns.find(({ key }) => key === getZodiac(month, day));
  if (!isNamed || !sign) return undefined;
  return asker.lang === "en"
    ? `${word[1].replace(/, \d+$/, "")} is ${sign.en}.`
    : `${month} 月 ${day} 日是${sign.cn}。`;
}

function hourAsked({ lang, hour }: Asker) {
  const zhi = hourToZhi(hour);
  const branch = HourBranches.find((each) => each.zhi === zhi);
  return lang === "en"
    ? `It's the hour of ${branch?.roman}, which runs from ${branch?.range.replace("-", " to ")}.`
    : `现在是${zhi}时，${branch?.range.replace("-", " 到 ")}。`;
}

const termNames = Object.keys(solarTermContent) as SolarTermName[];
const englishTerms = termNames.map((name) => solarTermContent[name].nameEn.toLowerCase());
const termCue = {
  zh: new RegExp(
    `(${termNames.join("|")}).{0,4}(是|哪|几|什么|吃|做|习俗|意思|怎么过)|(什么是|什么叫)(${termNames.join("|")})|^(${termNames.join("|")})[?？呢]*$`,
  ),
  en: new RegExp(
    `\\b(what|when|which|tell me).{0,24}\\b(${englishTerms.join("|")})\\b|^(the )?(${englishTerms.join("|")})\\?*$`,
  ),
};

/** A term by its name: what it's about, and when it begins next. */
function termAsked({ lang, text, today }: Asker) {
  const name = termNames.find((each, at) => text.includes(each) || text.includes(englishTerms[at] ?? each));
  if (!name) return undefined;
  let days = 0;
  while (termOn(...partsOf(addDays(today, days))) !== name) days++;
  const { customs, customsEn, dateHint } = solarTermContent[name];
  const date = solarDay(addDays(today, days), lang);
  if (/吃|\b(eat|food)\b/.test(text)) {
    return lang === "en"
      ? `By old custom: ${(customsEn[0] ?? "").charAt(0).toLowerCase()}${customsEn[0]?.slice(1)}.`
      : `老习惯是${customs.slice(0, 2).join("、")}。家里爱吃什么，就吃什么。`;
  }
  if (/哪天|几号|什么时候|几月|星期几|\b(when|what (day|date))\b/.test(text))
    return lang === "en"
      ? `${capital(termWord(name, lang))} ${days ? "is on" : "is today,"} ${date}.`
      : `${name}${days ? "是" : "就是今天，"} ${date}。`;
  if (lang === "en") {
    const term = termWord(name, lang);
    const begins = days === 0 ? "is today" : `next comes on ${date}`;
    return `${capital(term)} ${begins}. It's one of the 24 solar terms. An old custom: ${(customsEn[0] ?? "").charAt(0).toLowerCase()}${customsEn[0]?.slice(1)}.`;
  }
  const begins = days === 0 ? "就是今天" : `下一回在 ${date}`;
  return `${name}是二十四节气之一，每年${dateHint}前后，${begins}。老习惯：${customs.slice(0, 2).join("、")}。`;
}

function termNow({ lang, today, text }: Asker) {
  const last = termFrom(today, -1);
  const next = termFrom(addDays(today, 1), 1);
  const days = next.days + 1;
  if (/下(一)?个|\bnext\b/.test(text)) {
    const date = solarDay(addDays(today, days), lang);
    const term = termWord(next.term, lang);
    return lang === "en" ? `${capital(term)}, on ${date}.` : `${term}，在 ${date}。`;
  }
  return lang === "en"
    ? `We're in ${termWord(last.term, lang)}. ${capital(termWord(next.term, lang))} begins ${inDays(days, lang)}.`
    : `现在是${last.term}。${inDays(days, lang)}是${next.term}。`;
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
  const ofMoon = festivals.find(([names]) => names.test(text));
  const [, month, day, ...name] = ofMoon ?? fixedDays.find(([names]) => names.test(text)) ?? [];
  if (!month || day === undefined) return undefined;
  // A day before its month begins is the last one of the month before.
  const shift = day === 0 ? 1 : 0;
  const isIt = (date: Day) => {
    const [, solarMonth, solarDate] = partsOf(date);
    if (!ofMoon) return solarMonth === month && solarDate === day;
    const lunar = solarToLunar(...partsOf(addDays(date, shift)));
    return lunar.month === month && lunar.day === day + shift && !lunar.isLeap;
  };
  const year = whenNamed(text, today)?.from.slice(0, 4);
  const from = year && !today.startsWith(year) ? `${year}-01-01` : today;
  let days = 0;
  while (!isIt(addDays(from, days))) days++;
  const found = addDays(from, days);
  const called = inLang(name as unknown as Pair, lang);
  const away = Math.round((Date.parse(found) - Date.parse(today)) / dayLength);
  const [when, weekday] = [dayName(found, today, lang), weekdayWord(found, lang)];
  if (lang === "en") {
    const first = called.replace(/^t/, "T");
    if (away === 0) return `${first} is today.`;
    return away < 0
      ? `${first} was on ${weekday}, ${when}.`
      : `${first} is on ${weekday}, ${when}, ${inDays(away, lang)}.`;
  }
  if (away === 0) return `${called}就是今天。`;
  return `${called}是 ${when}，${weekday}${away > 0 ? `，${inDays(away, lang)}` : ""}。`;
}

const monthsEn = monthNames.map((name) => name.toLowerCase()).join("|");

/** Dates, solar terms, clashes and what the almanac says of a day. */
export const calendarFacts: readonly Fact[] = [
  {
    cues: [
      /月(一共|总共)?有?(几|多少)天|闰(年|月)/,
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
    cues: [
      /月\d+[日号]?.{0,6}(什么|哪个?)(星)?座/,
      new RegExp(`\\b(star |zodiac )?sign\\b.{0,16}\\b(${monthsEn}) \\d+`),
    ],
    answer: starSignAsked,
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
    cues: [termCue.zh, termCue.en],
    answer: termAsked,
  },
  {
    cues: [
      /[春夏秋冬]天.{0,4}(什么时候|哪天|几号)(开始|来|到)?|什么时候(入|立|到)[春夏秋冬]/,
      /\bwhen (does|will|is) .{0,10}(spring|summer|autumn|winter)\b/,
    ],
    answer: (asker) => {
      const season = /[春夏秋冬]|spring|summer|autumn|winter/.exec(asker.text)?.[0] ?? "";
      return termAsked({
        ...asker,
        text: asker.lang === "zh" ? `立${season}是哪天` : `when is start of ${season}`,
      });
    },
  },
  {
    cues: [
      /(什么|哪个|哪一个|下(一)?个|到(哪|什么)).{0,3}节气|节气.{0,3}(是什么|到哪)(?!意思)/,
      /\b(what|which|next|current) solar term\b/,
    ],
    answer: termNow,
  },
  {
    cues: [
      /冲(谁|什么|哪|煞)|冲不冲|(今|明|后)天.{0,4}(和|跟)?(哪|什么).{0,4}(犯冲|相冲)/,
      /\b(who|whom|what|which( animal)?)\b.{0,20}(?<!\ba )\bclash/,
    ],
    answer: clashAsked,
  },
  {
    cues: [
      /(农历|阴历|旧历)(是)?(几|多少|什么时候|什么日子|哪)|(今天|明天|后天|昨天|现在).{0,4}(农历|阴历|旧历|初几)|^(农历|阴历|初几)[?？呢]*$/,
      /\b(lunar|chinese) (date|day|calendar)\b(?!.*\b(mean|work|what is (a|the) lunar))|\bdate in the (lunar|chinese|old) calendar\b/,
    ],
    answer: (asker) => dateAsked(asker, true),
  },
  {
    cues: [
      /(\d[日号]?|[周期拜][一二三四五六日天]).{0,3}(是)?(几号|几月|星期几|周几|礼拜几|农历)|(今|明|昨|后|前)天.{0,3}(几号|几月|星期几|周几|礼拜几|什么日子|什么节(日)?(?!气)|多少号)|^(现在)?(是)?(几号|星期几|周几|几月几号)了?[?？]*$/,
      /\bwhat('s| is)? (the )?(date|day)\b(?! (for|to|should|would|works?|(is|are|would be) (a )?(good|best|lucky|better|right))\b)|\btoday'?s date\b|\bwhat day (is it|of the week)\b|\bwhat('s| is| date is) (next|this) \w+day('?s date)?[? ]*$/,
    ],
    answer: (asker) => dateAsked(asker, false),
  },
  {
    cues: [
      /(今|明|后)天.{0,4}(不宜|忌|不能|不适合|别)(做|干)?(什么|哪)|(黄历|今天).{0,4}忌/,
      /\bwhat.{0,12}\b(avoid|not do)\b.{0,10}\b(today|tomorrow)\b|\b(today|tomorrow) bad for\b/,
    ],
    answer: (asker) => doingsAsked(asker, true),
  },
  {
    cues: [
      /(今|明|后)天.{0,4}(宜|适合|能|好)(做|干)?(什么|哪些)|黄历.{0,4}(怎么说|写|宜)|(今|明)天宜|(今|明|后)天.{0,3}日子(怎么样|好不好|好吗|如何)|[一二三四五六日天号](是|算)?(个)?(好|吉)日子?(吗|么|不)/,
      /\bis (today|tomorrow|(next |this |on )?(mon|tues|wednes|thurs|fri|satur|sun)day|(jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)\w* \d+) a (good|lucky) day\??$|\b(today|tomorrow) good for\b|\bgood (to do|for) (today|tomorrow)\b|\bthe almanac say\b|\btoday'?s almanac\b/,
    ],
    answer: (asker) => doingsAsked(asker, false),
  },
  {
    cues: [
      /(今|明|后)(天|日).{0,4}(干支|天干|地支|日柱|是什么日)|什么日子的干支/,
      /\b(pair|pillar|stem|signs?) (of|for) (the day|today)\b|\btoday'?s (pillar|pair|stem)\b/,
    ],
    answer: pairAsked,
  },
  {
    cues: [
      /(今年|明年|去年|(?<!\d)((19|20)\d\d年?|\d\d年))(的人|出生的?|生的?)?.{0,3}(是|属)(什么|哪个?|[鼠牛虎兔龙蛇马羊猴鸡狗猪])(年|生肖|属相)?|属(什么|哪).{0,8}(?<!\d)(19|20)\d\d|(今年|明年|(19|20)\d\d年?)(的)?(天干|地支|干支|五行)/,
      /\b(what|which) (animal|zodiac|year|element|kind of year)\b.{0,20}\b(this year|next year|(19|20)\d\d)\b|\bborn in (19|20)\d\d\b.{0,16}\b(animal|sign|zodiac|what (is|am))\b|\b(19|20)\d\d (chinese )?zodiac\b|\b(19|20)\d\d\b.{0,12}\bwhat (animal|sign|zodiac)\b|\byear of the what\b|\b(what|which)( \w+)? (animal|zodiac|sign)\b.{0,40}\b(born|from)\b.{0,12}\b(19|20)\d\d\b|\b(what|which) (is|was|year is|year was) (19|20)\d\d\b(?!.{0,12}\blike\b)|^(so |and )*(am|is|was) .{0,40}\bborn in (19|20)\d\d[? ]*$|\b(is|was) (19|20)\d\d (an? |the )?(\w+ )*(year|[a-z]+ [a-z]+)\b/,
    ],
    answer: yearAsked,
  },
  {
    cues: [/(现在|这会儿).{0,3}(什么|哪个)时辰/, /\b(what|which) (chinese |double[- ]?)hour is it\b/],
    answer: hourAsked,
  },
];
