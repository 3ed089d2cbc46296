import {
  branchName,
  elementKey,
  naYin,
  pairName,
  stemElement,
  stemName,
  type TenGod,
} from "#/backend/chart/pairs";
import { readDay, weekdayOf } from "#/backend/days";
import type { Day, Lang } from "#/contract/common";
import { localizeNaYin } from "#/lore/chartTerms";
import { elementCnNames, elementEnNames } from "#/lore/elements";
import { numeral } from "#/lore/numerals";
import { branchRomanTable, culturalGanzhi, stemRomanTable } from "#/lore/romanize";

export const elementWord = (element: number, lang: Lang) =>
  (lang === "en" ? elementEnNames : elementCnNames)[elementKey(element)];

/**
 * A person's name inside a text. Word joiners, which nobody sees, part it from the Chinese words around it: the app
 * rewrites those for readers of the traditional script, but no names.
 */
export const nameWord = (name: string, lang: Lang) => (lang === "en" ? name : `\u2060${name}\u2060`);

/** 甲木, Jia Wood. */
export function stemWord(stem: number, lang: Lang) {
  const element = elementWord(stemElement(stem), lang);
  return lang === "en" ? `${stemRomanTable[stemName(stem)]} ${element}` : stemName(stem) + element;
}

/** 寅, Yin (寅). */
export function branchWord(branch: number, lang: Lang) {
  const name = branchName(branch);
  return lang === "en" ? `${branchRomanTable[name]} (${name})` : name;
}

export const pairWord = (pair: number, lang: Lang) => culturalGanzhi(pairName(pair), lang);

/** 山头火, Fire on the Mountain Top. */
export const soundWord = (pair: number, lang: Lang) => localizeNaYin(naYin(pair), lang === "en");

const tenGodsEn: Record<TenGod, string> = {
  比肩: "Peer",
  劫财: "Rob Wealth",
  食神: "Eating God",
  伤官: "Hurting Officer",
  偏财: "Indirect Wealth",
  正财: "Direct Wealth",
  偏官: "Seven Killings",
  正官: "Direct Officer",
  偏印: "Indirect Resource",
  正印: "Direct Resource",
};
export const tenGodWord = (god: TenGod, lang: Lang) => (lang === "en" ? tenGodsEn[god] : god);

const seasonStates: Record<string, string> = {
  旺: "Thriving",
  相: "Rising",
  休: "Resting",
  囚: "Confined",
  死: "Spent",
};
export const seasonWord = (state: string, lang: Lang) =>
  lang === "en" ? (seasonStates[state] ?? "") : state;

export const monthNames =
  "January February March April May June July August September October November December".split(" ");
const weekdaysEn = "Sunday Monday Tuesday Wednesday Thursday Friday Saturday".split(" ");
/** 星期二, Tuesday. */
export const weekdayWord = (date: Day, lang: Lang) =>
  lang === "en" ? (weekdaysEn[weekdayOf(date)] as string) : `星期${"日一二三四五六"[weekdayOf(date)]}`;

const numbersEn = "one two three four five six seven eight nine ten".split(" ");
/** 三, three; up to ten. */
export const numberWord = (n: number, lang: Lang) =>
  lang === "en" ? (numbersEn[n - 1] as string) : numeral(n);
/** 两, two: what stands before a measure word. */
export const countWord = (n: number, lang: Lang) => (lang === "zh" && n === 2 ? "两" : numberWord(n, lang));
/** 十一月, November. */
export const monthWord = (month: number, lang: Lang) =>
  lang === "en" ? (monthNames[month - 1] as string) : `${numeral(month)}月`;

/** 1st, 22nd, 13th. */
export const ordinalWord = (n: number) =>
  `${n}${n > 3 && n < 21 ? "th" : (["th", "st", "nd", "rd"][n % 10] ?? "th")}`;

export const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
/** "a novelist", "an engineer". */
export const withArticle = (noun: string) => `${/^[aeiou]/i.test(noun) ? "an" : "a"} ${noun}`;

/** 1881年9月25日, September 25, 1881. */
export function dateWord(date: string, lang: Lang) {
  const { year = 0, month = 1, day = 1 } = readDay(date) ?? {};
  return lang === "en" ? `${monthNames[month - 1]} ${day}, ${year}` : `${year}年${month}月${day}日`;
}
