/*
 * Answers questions about luck: today's or tomorrow's, a year's, the best month ahead, the lucky
 * color and number, and whether the almanac favors a plan. The facts at the end tie the cues to
 * the functions above them. Days are read from dailyFortune, years and months from scores of the
 * chart, and plans from calendarDay on the date that dayMeant finds. Cues are broad, so several
 * functions look at the text again and return undefined if it isn't their kind of question.
 */
import { calendarDay } from "#/backend/chart/calendar";
import type { Doing } from "#/backend/chart/doings";
import { fitOf } from "#/backend/chart/fit";
import type { NatalChart } from "#/backend/chart/natal";
import { monthScore, yearScore } from "#/backend/chart/scores";
import { solarMonth, yearPair } from "#/backend/chart/sky";
import { addDays, partsOf } from "#/backend/days";
import { inLang, type Pair } from "#/backend/texts/choose";
import { inWords } from "#/backend/texts/day/almanacWords";
import { dailyFortune } from "#/backend/texts/day/dailyFortune";
import { monthNames, weekdayWord } from "#/backend/texts/words";
import { whenNamed } from "#/backend/understanding/times";
import type { Asker, Fact } from "./asker";
import { ofChart } from "./chart";
import { dayMeant } from "./dates";

/** As the day's page calls them. */
const colorNames: Record<string, Pair> = {
  "#C4A882": ["檀棕", "sandalwood brown"],
  "#85A77D": ["松绿", "pine green"],
  "#E8C547": ["明黄", "bright yellow"],
  "#85A8C5": ["天青", "sky blue"],
  "#E8A04F": ["暖橙", "warm orange"],
};

/**
 * Color, number, score and description all come from this one call, so the answers about a day
 * agree with each other. For another day, pass an asker whose `today` is moved. The birth year may
 * be missing.
 */
const fortuneOf = ({ today, lang, chart, id, birth }: Asker) =>
  dailyFortune(today, lang, { id, chart, birthYear: birth?.year });

/**
 * Whoever wants numbers for a lottery or a bet gets none from here.
 */
function luckyAsked(asker: Asker) {
  if (/彩票|中奖|下注|\b(lottery|lotto|powerball|bet)\b/.test(asker.text)) return undefined;
  const { lucky_color, lucky_number } = fortuneOf(asker);
  // Every color that dailyFortune can give needs a row in colorNames, or the sentence has a gap
  // where its name should be.
  const color = inLang(colorNames[lucky_color] ?? ["", ""], asker.lang);
  return asker.lang === "zh"
    ? `今天是${color}和 ${lucky_number}。图个高兴，没有这个颜色的衣服也不要紧。`
    : `Today it's ${color}, and the number ${lucky_number}. It's only for fun. You needn't own anything in that color.`;
}

/** The score and the day's one thought, as it stands on the daily tab. */
function dayAsked(asker: Asker) {
  // "My luck was terrible today" tells how it was.
  if (/结果|好差|太差|爆棚|真|倒霉|不准|^你呢|\b(was|wrong|change|terrible|awful)\b/.test(asker.text))
    return undefined;
  const isTomorrow = /明天|明日|\btomorrow\b/.test(asker.text);
  const today = isTomorrow ? addDays(asker.today, 1) : asker.today;
  // The description speaks of "today" whichever day it is made for. For tomorrow the date is moved
  // first, and the word is exchanged in the finished text.
  const { overall_score: score, description } = fortuneOf({ ...asker, today });
  if (asker.lang === "zh")
    return isTomorrow
      ? `明天 ${score} 分。${description.replaceAll("今天", "明天")}`
      : `今天 ${score} 分。${description}`;
  // English needs two steps because of the capital letter: the first changes one "Today", the
  // second every "today" in lower case.
  return isTomorrow
    ? `Tomorrow gets ${score} out of 100. ${description.replace("Today", "Tomorrow").replaceAll("today", "tomorrow")}`
    : `Today gets ${score} out of 100. ${description}`;
}

function yearAsked({ lang, text, today, chart }: Asker) {
  if (!chart) return undefined;
  // If the text names a span of time, the year in which it begins counts. Otherwise it is the
  // current one.
  const year = Number((whenNamed(text, today)?.from ?? today).slice(0, 4));
  // The number and the advice come from two different measures: yearScore gives the points, while
  // the fit of the year's pair, at 50 or more, chooses the encouraging words. A change to one
  // doesn't move the other.
  const score = yearScore(chart, year);
  const isEasy = fitOf(chart, yearPair(year)) >= 50;
  return lang === "zh"
    ? `${year} 年对你是 ${score} 分，${isEasy ? "想推的事可以往前推" : "适合少揽事，把手上的做细"}。每个月怎么样，“玄鉴”里的“流年玄鉴”写着。`
    : `${year} gets ${score} out of 100 for you. ${isEasy ? "It's a year for moving things along" : "It's a year for doing fewer things, and doing them well"}. For each month, open your “Annual Book” under “Mirror”.`;
}

/** 我哪个月最顺: of the twelve months from now on. */
function monthAsked(chart: NatalChart, { lang, today }: Asker) {
  const [year, month] = partsOf(today);
  // Months count from 0 here and wrap into the next year. In December the first entry is (12 - 1 +
  // 0) % 12 = 11 in this year, and the second is 12 % 12 = 0, January, with 1 added to the year.
  // solarMonth is a running count, so `at` is simply added to it. Among equal scores the sort
  // keeps the order of time, so the earliest is named best and the latest worst.
  const ahead = Array.from({ length: 12 }, (_, at) => ({
    name: (month - 1 + at) % 12,
    year: year + Math.floor((month - 1 + at) / 12),
    score: monthScore(chart, solarMonth(year, month) + at),
  })).sort((one, other) => other.score - one.score);
  // monthNames is indexed from 0, as `name` is, while the Chinese month is a number and needs 1
  // added.
  const [best, worst] = [ahead[0], ahead.at(-1)].map((found) =>
    lang === "zh"
      ? `${found?.year} 年 ${(found?.name ?? 0) + 1} 月`
      : `${monthNames[found?.name ?? 0]} ${found?.year}`,
  );
  return lang === "zh"
    ? `往后一年里，${best}最顺，${worst}慢一点。每个月怎么过，“玄鉴”里的“流年玄鉴”写着。`
    : `Of the next twelve, ${best} looks best, and ${worst} is for taking it slowly. For each of them, open your “Annual Book” under “Mirror”.`;
}

/**
 * The left side must be spelled as in the almanac's lists, since planAsked looks it up there. The
 * first row that fits wins: a text with both a trip and a wedding is asked as 出行.
 */
const plans: readonly (readonly [Doing, RegExp])[] = [
  ["出行", /出行|出门|旅行|出差|出去玩|\b(travel|trip|go out)\b/],
  ["移徙", /搬家|\bmov(e|ing) house\b|\bmove\b/],
  ["嫁娶", /结婚|领证|婚礼|\b(wedding|get married|marry)\b/],
  ["开市", /开业|开张|\bopen (a|my|the) (shop|business|store)\b/],
  ["立券", /签(合同|约|字)|\bsign (a|the|my)\b/],
  ["动土", /动土|开工|\bbreak ground\b/],
  ["修造", /装修|\brenovat\w+\b/],
  ["求医", /看病|看医生|体检|\b(see a doctor|checkup)\b/],
  ["会友", /见朋友|聚会|\b(see friends|party)\b/],
  ["扫舍", /打扫|大扫除|\bclean(ing)?\b/],
  ["安葬", /下葬|\bburial\b/],
  ["祭祀", /扫墓|上坟|祭祖/],
  ["求职", /面试|找工作|\b(interview|job hunting)\b/],
];

/** 今天宜出行吗: whether the almanac has something for or against it. */
function planAsked({ lang, text, today }: Asker) {
  // "今天宜做什么" asks for the whole list and names no plan to look up.
  if (/(宜|适合|能)(做|干)?(什么|哪)|^what\b/.test(text)) return undefined;
  const { date, isNamed, word } = dayMeant({ text, today });
  // dayMeant falls back to today when it finds no day, so a day word must really be in the text.
  // Yesterday isn't among these words and gets no answer.
  if (!isNamed && !/今|明|后天|\b(today|tomorrow)\b/.test(text)) return undefined;
  const { good, bad } = calendarDay(...partsOf(date));
  const plan = plans.find(([, words]) => words.test(text))?.[0];
  // 明天能出院吗 is no question to the almanac.
  if (!plan && lang === "zh" && !/宜|适合|黄历/.test(text)) return undefined;
  // In English any unknown plan comes here, in Chinese only one asked with 宜, 适合 or 黄历.
  if (!plan)
    return inLang(
      ["黄历没提这件事，照你方便的来。", "The almanac has no opinion on that. Do it when it suits you."],
      lang,
    );
  const [name = ""] = inWords([plan], lang);
  // Only a day named by its date is repeated with its weekday, as in "April 17, 2027 is a
  // Saturday". After 明天 this stays empty, and so does the lead made from it.
  const day = isNamed
    ? `${inLang(word, lang)}${lang === "zh" ? "是" : " is a "}${weekdayWord(date, lang)}`
    : "";
  if (lang === "zh") {
    const lead = day && `${day}。`;
    // The good list is looked at first, so a plan that stood in both lists would get a yes.
    if (good.includes(plan)) return `可以，${lead}黄历写着宜${name}。`;
    return bad.includes(plan)
      ? `${lead}黄历写着不宜${name}。不讲究就照常，讲究就换一天。`
      : `可以，${lead}黄历没有说不宜${name}。`;
  }
  // The space in front joins the lead to "Yes." The answer against a plan has no "Yes." and is
  // trimmed for that reason.
  const lead = day && ` ${day}.`;
  if (good.includes(plan)) return `Yes.${lead} The almanac lists it: ${name.toLowerCase()}.`;
  return bad.includes(plan)
    ? `${lead} The almanac advises against it: ${name.toLowerCase()}. If that doesn't bother you, go ahead. If it does, take another day.`.trim()
    : `Yes.${lead} The almanac has nothing against it.`;
}

/** The luck of a day and of a year. */
export const fortuneFacts: readonly Fact[] = [
  {
    cues: [
      /(哪个?|几)月.{0,6}(最)?(顺|好|旺|走运|适合我)/,
      /\b(which|what) month\b.{0,16}\b(best|good|lucky|luckiest)\b|\b(best|luckiest) month\b/,
    ],
    answer: ofChart(monthAsked),
  },
  {
    cues: [
      /幸运(色|颜色|数字?|号码)|(穿|戴)什么颜色.{0,4}(好|旺)|什么颜色(旺我|幸运)/,
      /\blucky (colors?|numbers?)\b|\bwhat('s| is) lucky for me\b/,
    ],
    answer: luckyAsked,
  },
  {
    cues: [
      /(今年|明年|20\d\d年?)(我)?(的)?.{0,6}(运势|运气|运程|流年|怎么样|如何|顺不顺|好不好)|我(的)?流年/,
      /\b(this year|next year|20\d\d)\b.{0,20}\b(luck|fortune|for me|like|horoscope)\b|\b(luck|fortune|horoscope)\b.{0,12}\b(this|next) year\b|\bhow (is|will) (this|next|my) year\b/,
    ],
    answer: yearAsked,
  },
  {
    cues: [
      /(今天|今日|明天|明日)(的)?(我)?(的)?(星座)?(的)?(运势|运气|运程)|明天(顺不顺|对我)|我今天(运气|运势|顺)|今天(顺不顺|怎么样|对我)|^运势[?？]*$/,
      /^(?!why).*\b(today'?s|my) (luck|fortune|horoscope)( today)?\b|\bhow('s| is) (my )?(luck|day|today)( today| going to be)?\b(?! going)|\bhow lucky am i\b|\bwhat (does|will) (today|tomorrow) (look like|be like|bring|hold)\b|\bwhat('s| is) my (day|luck) (going to be )?like\b|\bwhat('s| is) (today|tomorrow) (like|looking like|going to be like)\b|\bis (today|tomorrow) (going to be )?(a )?(good|lucky|bad) (day|one)( or (a )?(good|bad|not)( day| one)?)?( for me)?[? ]*$|\bis (today|tomorrow) (lucky|good|bad) for (me|us)\b|^(?!i (?!mean)).*\bgood day or (a )?bad( day| one)?\b|^(so )?(what (do you know|can you tell me)|tell me( something)?) about (today|tomorrow)[? ]*$|\btomorrow'?s (luck|fortune|horoscope)\b/,
    ],
    answer: dayAsked,
  },
  {
    cues: [
      /(今天|明天|后天|今日|明日|\d[日号]|[周期拜][一二三四五六日天]).{0,3}((宜|适合|适不适合|能不能|可不可以).{1,8}(吗|么|不|[?？]|$)|(可以|能).{1,8}(吗|么|不|[?？]))/,
      /\bis .{3,24} (a )?(good|lucky|auspicious|ok|fine|all right) (day )?(for|to)\b(?! (me|us)\b)/,
    ],
    answer: planAsked,
  },
];
