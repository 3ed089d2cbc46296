/*
 * Answers questions about dates, solar terms, clashes and the almanac's advice for a day. Most
 * answers take the day from dayMeant, look it up with calendarDay, termOn or the lunar calendar,
 * and put the result into a Chinese or English sentence. Solar terms are found by walking day by
 * day from a date until termOn names one. The entries of calendarFacts are tried in order, and
 * several cues overlap, so the narrower question has to come first; a function that returns
 * undefined passes the question on.
 */
import { calendarDay, termOn } from "#/backend/chart/calendar";
import { branchOf } from "#/backend/chart/pairs";
import { addDays, partsOf } from "#/backend/days";
import { listed } from "#/backend/texts/choose";
import { inWords } from "#/backend/texts/day/almanacWords";
import { capital, pairWord, weekdayWord } from "#/backend/texts/words";
import type { Day, Lang } from "#/contract/common";
import { chineseZodiac } from "#/lore/animals";
import { HourBranches, hourToZhi } from "#/lore/hours";
import { solarToLunar } from "#/lore/lunar";
import { getZodiac, westernSigns } from "#/lore/signs";
import { solarTermContent } from "#/lore/solarTermContent";
import type { SolarTermName } from "#/lore/solarTerms";
import type { Asker, Fact } from "./asker";
import { dayMeant, inDays, lunarDay, monthsEn, solarDay } from "./dates";

/** Equinoxes and solstices are ordinary words in English, the other terms are names. */
const termWord = (term: SolarTermName, lang: Lang) => {
  if (lang === "zh") return term;
  const { nameEn } = solarTermContent[term];
  // Comes without a capital for equinoxes and solstices, so callers that start a sentence with it
  // put it through capital.
  return /Equinox|Solstice/.test(nameEn) ? `the ${nameEn.toLowerCase()}` : nameEn;
};

/** The next day, from `date` on and in either direction, on which a term begins. */
function termFrom(date: Day, step: 1 | -1): { term: SolarTermName; days: number } {
  // The loop has no bound of its own and ends because terms lie about fifteen days apart. It
  // starts at 0, so the date itself counts, and `days` is a distance that isn't negative in either
  // direction.
  for (let days = 0; ; days++) {
    const term = termOn(...partsOf(addDays(date, step * days)));
    if (term) return { term, days };
  }
}

/** What stands behind a date: how near the last solar term is, or the next one. */
function termNear(date: Day, lang: Lang) {
  // Both searches begin on the date itself, so on the day of a term they find the same one. That's
  // why a distance of 0 is dealt with first in both languages, and `next` is at least a day away
  // after that.
  const last = termFrom(date, -1);
  const next = termFrom(date, 1);
  const term = termWord(last.term, lang);
  if (lang === "en") {
    if (last.days === 0) return `the day of ${term}`;
    // One to three days after a term it's still the nearest landmark; from the fourth day on, the
    // days to the next one are counted.
    return last.days < 4
      ? `just after ${term}`
      : `${next.days} day${next.days > 1 ? "s" : ""} before ${termWord(next.term, lang)}`;
  }
  if (last.days === 0) return `正好是${term}`;
  // Indexed by the days since the last term. The entry for 0 just fills the place, as that case
  // has returned already, and from 4 on the lookup is undefined and the next term is used.
  const when = ["", "昨天刚过", "前天刚过", "刚过"][last.days];
  return when ? when + term : `再过 ${next.days} 天是${next.term}`;
}

function dateAsked(asker: Asker, isLunar: boolean) {
  const { lang, text } = asker;
  const { date, distance, word, isNamed } = dayMeant(asker);
  // Somebody who names a date knows it already, so the weekday and the lunar day are the answer,
  // and the solar date isn't worked out.
  if (isNamed) {
    const [weekday, lunar] = [weekdayWord(date, lang), lunarDay(date, lang)];
    if (lang === "zh") return `${word[0]}是${weekday}，农历${lunar}。`;
    return `${word[1]} ${date < asker.today ? "was" : "is"} a ${weekday}. In the Chinese calendar it's ${lunar}.`;
  }
  // The nearby solar term is left out when just the date was wanted. It's added for lunar
  // questions and for broader ones such as 什么日子 or "what is today".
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
  // The calendar that was asked about leads, and the other one follows.
  if (!isLunar) return `${word[0]}是 ${solar}，农历${lunar}${isSolarOnly ? "" : `，${near}`}。`;
  return `${lunar}。${word[0]}是 ${solar}，${near}。`;
}

function clashAsked(asker: Asker) {
  const { lang, birth } = asker;
  const { date, word } = dayMeant(asker);
  // A day clashes with the branch opposite its own, six places on: a rat day (0) with the horse
  // (6), a dog day (10) with 16 % 12 = 4, the dragon.
  const branch = (branchOf(calendarDay(...partsOf(date)).pairs.day) + 6) % 12;
  const animal = chineseZodiac[branch];
  // The lunar year of birth decides the animal, so somebody born in January before the New Year
  // belongs to the year before. Without a birth it stays undefined, and the general answer is
  // given.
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
  // A question with 结果, "result", in it can fit the cues without being about the almanac, so it's
  // left to later entries.
  if (/结果/.test(asker.text)) return undefined;
  const { lang } = asker;
  const { date, word } = dayMeant(asker);
  const { good, bad } = calendarDay(...partsOf(date));
  // Keeps to the first four entries of the day's list, so the answer stays one short sentence.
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

function starSignAsked(asker: Asker) {
  const { date, isNamed, word } = dayMeant(asker);
  const [, month, day] = partsOf(date);
  const sign = westernSigns.find(({ key }) => key === getZodiac(month, day));
  // A sign belongs to a date that was named. Without one, dayMeant's date isn't what was asked
  // about, so the question is passed on.
  if (!isNamed || !sign) return undefined;
  // A sign depends on the month and the day alone, so a year at the end, such as ", 1990", is cut
  // off.
  return asker.lang === "en"
    ? `${word[1].replace(/, \d+$/, "")} is ${sign.en}.`
    : `${month} 月 ${day} 日是${sign.cn}。`;
}

/**
 * Takes the hour from the asker's own clock, which comes with the question, and not from the
 * server's.
 */
function hourAsked({ lang, hour }: Asker) {
  const zhi = hourToZhi(hour);
  const branch = HourBranches.find((each) => each.zhi === zhi);
  return lang === "en"
    ? `It's the hour of ${branch?.roman}, which runs from ${branch?.range.replace("-", " to ")}.`
    : `现在是${zhi}时，${branch?.range.replace("-", " 到 ")}。`;
}

const termNames = Object.keys(solarTermContent) as SolarTermName[];
/**
 * Runs parallel to termNames: termAsked finds the English name by the Chinese one's index, so
 * neither list may be sorted or filtered alone. Small letters fit the asker's text.
 */
const englishTerms = termNames.map((name) => solarTermContent[name].nameEn.toLowerCase());
/**
 * A term's name by itself isn't enough, as it may turn up in passing. It needs a question word
 * close by, or has to be the whole message.
 */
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
  // Counts the days until the term begins, with 0 for today. A term comes once a year, so this can
  // take some 365 steps, and it ends only if termOn uses the same names as the table's keys.
  while (termOn(...partsOf(addDays(today, days))) !== name) days++;
  const { customs, customsEn, dateHint } = solarTermContent[name];
  const date = solarDay(addDays(today, days), lang);
  // The narrow questions come first: food gets just the customs, "when" gets just the date, and
  // what's left gets the full description.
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
  // Searches back from today, so a term that begins today is already the current one.
  const last = termFrom(today, -1);
  // Searches from tomorrow, or a term that begins today would be found as the next one, too. The
  // distance is then counted from tomorrow, so a term three days off gives 2, and the 1 added
  // below makes it 3 again.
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

/** Dates, solar terms, clashes and what the almanac says of a day. */
export const calendarFacts: readonly Fact[] = [
  {
    cues: [
      /月\d+[日号]?.{0,6}(什么|哪个?)(星)?座/,
      new RegExp(`\\b(star |zodiac )?sign\\b.{0,16}\\b(${monthsEn}) \\d+`),
    ],
    answer: starSignAsked,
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
      // A season starts with its solar term, so the question is rewritten as one about that term,
      // such as 立春. The words for "which day" and "when" are part of it because they lead
      // termAsked to the answer with just the date.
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
      /\bday of the (lunar|chinese) month\b|\b(lunar|chinese) (date|day|calendar)\b(?!.*\b(mean|work|what is (a|the) lunar))|\bdate in the (lunar|chinese|old) calendar\b/,
    ],
    // Stands before the general date questions, whose cues also take some with 农历 in them. True
    // puts the lunar date first in the answer.
    answer: (asker) => dateAsked(asker, true),
  },
  {
    cues: [
      /(\d[日号]?|[周期拜][一二三四五六日天]).{0,3}(是)?(几号|几月|星期几|周几|礼拜几|农历)|(今|明|昨|后|前)天.{0,3}(几号|几月|星期几|周几|礼拜几|什么日子(?!.*宜)|什么节(日)?(?!气)|多少号)|^(现在)?(是)?(几号|星期几|周几|几月几号)了?[?？]*$/,
      /(?<!\b(he|she|they) (\S+ ){0,3}(knows?|forgets?|forgot|remembers?) )\bwhat('s| is)? (the )?(date|day)\b(?! (for|to|should|would|works?|(is|are|would be) (a )?(good|best|lucky|better|right))\b)|\btoday'?s date\b|\bwhat day (is it|of the week)\b|\bwhat('s| is| date is) (next|this) \w+day('?s date)?[? ]*$/,
    ],
    answer: (asker) => dateAsked(asker, false),
  },
  {
    cues: [
      /(今|明|后)天.{0,4}(不宜|忌|不能|不适合|别)(做|干)?(什么|哪)|(黄历|今天).{0,4}忌/,
      /\bwhat.{0,12}\b(avoid|not do)\b.{0,10}\b(today|tomorrow)\b|\b(today|tomorrow) bad for\b/,
    ],
    // Has to come before the entry for what suits a day: 今天不宜做什么 fits that one's cue as well,
    // since 不 may stand between the day and 宜, and it would get the opposite list.
    answer: (asker) => doingsAsked(asker, true),
  },
  {
    cues: [
      /(今|明|后)天.{0,4}(宜|适合|能|好)(做|干)?(什么|哪些)|今天是什么日子.*宜|黄历.{0,4}(怎么说|写|宜)|(今|明)天宜|(今|明|后)天.{0,3}日子(怎么样|好不好|好吗|如何)|[一二三四五六日天号](是|算)?(个)?(好|吉)日子?(吗|么|不)/,
      /\bis (today|tomorrow|(next |this |on )?(mon|tues|wednes|thurs|fri|satur|sun)day|(jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)\w* \d+) a (good|lucky) day\??$|\b(today|tomorrow) good for\b|\bgood (to do|for) (today|tomorrow)\b|\bthe almanac say\b|\bcalendar say (about|for) today\b|\b(is|are) (today|tomorrow|the \d+(st|nd|rd|th)?) good for\b|\btoday'?s almanac\b/,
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
    cues: [/(现在|这会儿).{0,3}(什么|哪个)时辰/, /\b(what|which) (chinese |double[- ]?)hour is it\b/],
    answer: hourAsked,
  },
];
