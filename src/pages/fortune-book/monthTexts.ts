/*
 * Turns the month data of a book into short texts in Chinese or English: names, solar terms,
 * ruling elements, day lists and date spans. The functions keep no state, but the wording has two
 * sources: the language argument picks the form, while t() follows the current interface language,
 * so both should agree. Missing or unreadable dates lead to a shorter text or a placeholder
 * instead of an error.
 */
import type { DayMark, FortuneBookMonth } from "#/contract/fateBook";
import { t } from "#/locales";
import { elementCnNames, elementEnNames, elementKeyByCn } from "#/lore/elements";
import { branches } from "#/lore/ganzhi";
import { isEnLang } from "#/lore/language";
import { numeral } from "#/lore/numerals";
import { branchRomanTable, culturalGanzhi, ganzhiAxis, gregorianMonthShort } from "#/lore/romanize";
import { solarTermIndex } from "#/lore/solarTerms";

/** The first chapter is the month of 寅. */
const branchOf = (chapter: number) =>
  chapter >= 1 && chapter <= 12 ? branches[(chapter + 1) % 12] : undefined;

const branchMonth = (branch: string, language: string) => {
  // False outside English and undefined for a name the table lacks; both lead to the Chinese form.
  const roman = isEnLang(language) && branchRomanTable[branch];
  return roman ? `${roman} month` : `${branch}月`;
};

/**
 * Chapter 1 takes index 2 of the branches, 寅, and chapter 11 wraps round to index 0, 子. Beyond 1
 * to 12 the number itself stands in, so 13 reads 13月.
 */
export const monthLabel = (chapter: number, language: string) =>
  branchMonth(branchOf(chapter) ?? String(chapter), language);

/** "子月 · 庚子", or "Zi month · Geng-Zi (庚子)". */
export function monthName({ month, month_branch, month_ganzhi }: FortuneBookMonth, language: string) {
  const branch = month_branch || branchOf(month);
  if (!branch) return t("fortuneBook.monthLabel", { month });
  return [branchMonth(branch, language), month_ganzhi && culturalGanzhi(month_ganzhi, language)]
    .filter(Boolean)
    .join("\u00a0· ");
}

/** One term or two: "大雪—冬至". */
export function termText(text: string | undefined, language: string) {
  // Looks up whole runs of Chinese characters, so separators survive and unknown names stay as
  // they are.
  const named = (text ?? "").replace(/[\u4e00-\u9fff]+/g, (name) => {
    const term = solarTermIndex.get(name);
    return term ? t(term.nameKey) : name;
  });
  // Chinese keeps its separator. In English a dash with the spaces around it becomes one bare en
  // dash, and empty pieces at the ends drop out.
  if (!isEnLang(language)) return named;
  return named
    .split(/\s*[—–-]+\s*/)
    .filter(Boolean)
    .join("–");
}

export function rulingElement({ command_element, command_element_cn }: FortuneBookMonth, language: string) {
  const key = command_element || elementKeyByCn(command_element_cn ?? "");
  const names = isEnLang(language) ? elementEnNames : elementCnNames;
  // Checks own properties, so that a key like "constructor" finds nothing inherited.
  return key && Object.hasOwn(names, key) ? names[key] : (command_element_cn ?? "");
}

/** The first days of a list, and how many there are when some are left out. */
export function markedDays(days: DayMark[] | undefined, language: string, count = 5) {
  if (!days?.length) return "";
  const english = isEnLang(language);
  const shown = days
    .slice(0, count)
    .map(({ date, ganzhi }) => `${date.slice(5)}(${ganzhiAxis(ganzhi, language)})`)
    .join(english ? ", " : " ");
  if (days.length <= count) return shown;
  // Gives the length of the whole list, not of the rest: seven days show five and then 等7天.
  return `${shown} ${english ? `+${days.length} days` : `等${days.length}天`}`;
}

/** "2月14日" or "2/14". */
export function shortDate(date: string) {
  const [, month, day] = date.split("-");
  return month && day
    ? t("fortuneBook.formatDate", { month: Number.parseInt(month, 10), day: Number.parseInt(day, 10) })
    : date;
}

function dayOf(date: string | undefined) {
  // Number turns the full match into NaN, which is skipped. Zero fails as falsy, but 02-31 passes,
  // as the length of the month is not checked.
  const [, month, day] = (/^\d{4}-(\d\d?)-(\d\d?)/.exec(date ?? "") ?? []).map(Number);
  return month && day && month <= 12 && day <= 31 ? { month, day } : undefined;
}

function firstMonth({ start_date, solar_term_start }: FortuneBookMonth) {
  // An empty start_date falls through to the solar term, and a day is not needed here.
  const [, month] = (/^\d{4}-(\d\d?)/.exec(start_date || solar_term_start || "") ?? []).map(Number);
  return month && month <= 12 ? month : undefined;
}

/** The days that a chapter covers: "[2月4日-3月5日]" or "[Feb 4 - Mar 5]". */
export function monthSpan(chapter: FortuneBookMonth, language: string) {
  const english = isEnLang(language);
  const start = dayOf(chapter.start_date);
  const end = dayOf(chapter.end_date);
  if (start && end) {
    const [from, to] = [start, end].map(({ month, day }) =>
      english
        ? `${gregorianMonthShort(month, language)} ${day}`
        : t("fortuneBook.formatDate", { month, day }),
    );
    return english ? `[${from} - ${to}]` : `[${from}-${to}]`;
  }
  const month = firstMonth(chapter);
  if (!month) return "";
  return `[${english ? gregorianMonthShort(month, language) : `${numeral(month)}月`}]`;
}

/** "2月" or "Feb". */
export function monthShort(chapter: FortuneBookMonth, language: string) {
  const month = firstMonth(chapter);
  return month ? gregorianMonthShort(month, language) || `${month}月` : "";
}

/** What stands on the chapter's calendar sheet. */
export const sheetFigure = ({ start_date }: FortuneBookMonth) => dayOf(start_date)?.month ?? "·";
