/*
 * Looks for details in a message that an answer can repeat. Four finders read the same text
 * independently, and each gives one hook or undefined; hooksIn keeps those found, in a fixed
 * order. Patterns expect lower case, and only the search for a coming day depends on the date that
 * is passed in.
 */
import { addDays, dayLength } from "#/backend/days";
import type { HookName } from "#/backend/texts/chat/hooks/hooks";
import { inLang, type Pair } from "#/backend/texts/choose";
import { weekdayWord } from "#/backend/texts/words";
import { whenNamed } from "#/backend/understanding/times";
import type { Day, Lang } from "#/contract/common";
import type { Talk } from "./talk";

// What an answer can take up of a message, though nobody knows what it is about: a span of time, a sum, a day that's
// named, and an hour.

export type Hook = { name: HookName; values: Readonly<Record<string, string>> };

/**
 * Numerals are barred before a number as well as 第, so that no match starts in the middle of one:
 * 第四十七天 gives neither 四十七天 nor 七天.
 */
const numberZh =
  "(?<![第前去今明每近这那一二两三四五六七八九十百\\d])(?:\\d{1,3}|[一二两三四五六七八九十百]{1,3}|半|几)(?:多|来)?";
/** 一个月六千 tells of wages. */
const notPer = "(?![\\d一二三四五六七八九十几]|挣|赚|才|就|工资|生活费)";
const spansZh: readonly (readonly [name: HookName, words: RegExp])[] = [
  ["years", new RegExp(`(${numberZh}年)(?![级前货会轻纪代度底初夜月糕饭])${notPer}`)],
  ["months", new RegExp(`(${numberZh}个(?:多|半)?月)${notPer}`)],
  ["weeks", new RegExp(`(${numberZh}个?(?:周|星期|礼拜))(?![一二三四五六日天末年])`)],
  ["days", new RegExp(`(?<!半)(?!一天|半天)(${numberZh}天)(?![到线猫])`)],
  ["hours", new RegExp(`(${numberZh}个?(?:多|半)?(?:小时|钟头))`)],
  ["minutes", new RegExp(`(${numberZh}分钟)`)],
];
/**
 * Compounds aren't listed. The hyphen that spansEn bars before a number keeps “thirty-eight years”
 * from being taken for “eight years”.
 */
const numberEn =
  "(?:\\d{1,3}|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|fifteen|twenty|thirty|forty|fifty|a few|a couple(?: of)?)";
/**
 * From the longest unit to the shortest, and spanIn stops at the first hit: “2 years and 3 months”
 * gives “2 years”.
 */
const units: readonly (readonly [name: HookName, unit: string])[] = [
  ["years", "(?:year|yr)"],
  ["months", "month"],
  ["weeks", "week"],
  ["days", "day"],
  ["hours", "(?:hour|hr)"],
  ["minutes", "(?:minute|min)"],
];
/** "She's 19 years old" is no span, and "a day" is hardly one. */
const spansEn = units.map(
  ([name, unit]) =>
    [
      name,
      new RegExp(
        `(?<![-\\w$.])(${numberEn} ${unit}s|(?:an?|one|half an?) ${unit})\\b(?! (?:old|off|a|per|ago today)\\b)`,
      ),
    ] as const,
);
/**
 * The look ahead to the end lets “5 mins” become “5 minutes” but leaves “5 minutes” as it is,
 * which would otherwise be lengthened again.
 */
const fullUnits: readonly (readonly [RegExp, string])[] = [
  [/\byr/, "year"],
  [/\bhr/, "hour"],
  [/\bmin(?=s?$)/, "minute"],
];
const written = (span: string) => fullUnits.reduce((text, [short, full]) => text.replace(short, full), span);

function spanIn(text: string, lang: Lang): Hook | undefined {
  for (const [name, words] of lang === "zh" ? spansZh : spansEn) {
    const span = words.exec(text)?.[1];
    // “a day” or “one minute” is passed over, and the search goes on with the shorter units.
    if (span && !/^(a|an|one) (day|minute|min)$/.test(span)) return { name, values: { span: written(span) } };
  }
  return undefined;
}

const farthest = 14;
/**
 * Three letters are needed before “ed”, so “need” and “bed” don't count as past. One hit anywhere
 * in the text rules out a coming day.
 */
const isPast =
  /上(个|周|星期|礼拜)|昨|每(周|天|个)|\b(last|every|each|ago|yesterday|was|were|went|came|got|had|did|left|made|told|said|[a-z]{3,}ed)\b/;
/**
 * 块 also counts pieces, so 3块蛋糕 is no sum. A numeral may not follow either, or 3块5 would be cut
 * down to 3块.
 */
const sums = {
  en: /(\$\d[\d,]*(?:\.\d\d)?k?|(?:\d[\d,]*|a hundred|two hundred|five hundred|a thousand) (?:bucks|dollars|grand))\b/,
  zh: /((?<![\d.])\d+(?:块钱|块|元|万块|万)|[一二两三四五六七八九十][百千万](?:块钱|块|元))(?![一二三四五六七八九\d]|蛋糕|糖|布|肉|砖)/,
};
function sumIn(text: string, lang: Lang): Hook | undefined {
  const sum = sums[lang].exec(text)?.[1];
  return sum ? { name: "sum", values: { sum } } : undefined;
}

/** A day that lies ahead, and how far. */
function aheadIn(text: string, today: Day, lang: Lang): Hook | undefined {
  if (isPast.test(text)) return undefined;
  // Nobody needs to be told when tomorrow is.
  if (/明(天|早|晚|儿)|\b(tomorrow|tmrw?)\b/.test(text)) return undefined;
  const { days } = whenNamed(text, today) ?? {};
  // With several days named it isn't clear which one is meant, so none is taken.
  const day = days?.length === 1 ? days[0] : undefined;
  // Days are written year first, so comparing them as strings follows the calendar. Today itself
  // is left out, and the fourteenth day from now is the last that counts.
  if (!day || day <= today || day > addDays(today, farthest)) return undefined;
  const left = Math.round((Date.parse(day) - Date.parse(today)) / dayLength);
  // One day can still be left here, though “tomorrow” was turned away above: “friday”, said on a
  // Thursday.
  const far: Pair = left === 1 ? ["就是明天", "tomorrow"] : [`还有${left}天`, `in ${left} days`];
  return { name: "ahead", values: { when: weekdayWord(day, lang), left: inLang(far, lang) } };
}

function hourIn(text: string, lang: Lang): Hook | undefined {
  const found =
    lang === "zh"
      ? /(?:凌晨|半夜|夜里|早上|清晨)((?:\d{1,2}|[一二两三四五六七八九十]{1,2})点(?:半)?)/.exec(text)
      : /\b(\d{1,2})(?::\d\d)? ?a\.?m\b/.exec(text);
  if (!found) return undefined;
  const digits = "零一二三四五六七八九十";
  // A Chinese numeral is worth its place in digits. 两 isn't in there and is read as 二, so 凌晨两点
  // gives 2 and counts as late.
  const hour = Number(
    /\d+/.exec(found[1] ?? "")?.[0] ?? digits.indexOf((found[1] ?? "").replace("两", "二")[0] ?? ""),
  );
  // Twelve and anything under five is late, five to eight is early, and from nine on there is no
  // hook.
  const name = hour === 12 || hour < 5 ? "late" : hour < 9 ? "early" : undefined;
  // Chinese keeps the words as they were said, 凌晨 included; English is rebuilt from the hour
  // alone, so “3:45am” becomes “3 a.m.”.
  return name && { name, values: { hour: lang === "zh" ? found[0] : `${hour} a.m.` } };
}

/** The most particular first. */
export const hooksIn = (talk: Talk, today: Day): readonly Hook[] =>
  [
    spanIn(talk.text, talk.lang),
    sumIn(talk.text, talk.lang),
    hourIn(talk.text, talk.lang),
    aheadIn(talk.text, today, talk.lang),
  ].filter((hook) => hook !== undefined);
