import type { AlmanacDay } from "#/contract/almanac";
import type { Celebrity } from "#/contract/celebrity";
import type { Day } from "#/contract/common";
import { getCurrentLanguage, lunarText, t } from "#/locales";
import { pairOfYear } from "#/lore/ganzhi";
import { isEnLang } from "#/lore/language";
import { solarToLunar } from "#/lore/lunar";
import { ganzhiAxis } from "#/lore/romanize";

const isEnglish = () => isEnLang(getCurrentLanguage());

export function greeting(hour: number, nickname = "") {
  const part = hour >= 5 && hour < 11 ? "Morning" : hour >= 11 && hour < 17 ? "Afternoon" : "Evening";
  const name = nickname.trim();
  return name
    ? t(`home.greeting${part}WithName`, { name: t("common.starLord", { name }) })
    : t(`home.greeting${part}`);
}

const partsOf = (date: Day) => date.split("-").map(Number);

export function shortDate({ date }: AlmanacDay) {
  const [, month, day] = partsOf(date);
  return t("home.dateShort", { month, day });
}

/** "丙午 冬月十四", "Bing-Wu · 11/14". The almanac's own year begins with 立春, the one of a lunar date does not. */
export function lunarDate({ date, lunar_month, lunar_day }: AlmanacDay) {
  const [year = 0, month = 0, dayOfMonth = 0] = partsOf(date);
  const lunar = solarToLunar(year, month, dayOfMonth);
  const pair = pairOfYear(lunar.year);
  if (isEnglish()) return `${ganzhiAxis(pair, "en")} · ${lunar.month}/${lunar.day}`;
  const day = lunar_month || lunar_day ? lunarText(`${lunar_month ?? ""}月${lunar_day ?? ""}`) : "";
  return [pair, day].filter(Boolean).join(" ");
}

/** Lines end between two doings, not inside one. */
const firstFour = (doings: string[] = []) =>
  doings
    .filter(Boolean)
    .slice(0, 4)
    .map((doing) => doing.replaceAll(" ", "\u00a0"))
    .join("\u00a0· ");

/** What the day is good and bad for, in a few words; undefined when it says nothing. */
export function almanacLines({ yi, ji, chong_desc, personal_hint, ji_shen }: Partial<AlmanacDay>) {
  const lines = { good: firstFour(yi), bad: firstFour(ji), clash: chong_desc?.trim() ?? "" };
  if (!lines.good && !lines.bad && !lines.clash) return;
  const gods = (ji_shen ?? []).filter(Boolean).slice(0, 3).join(" ");
  return {
    ...lines,
    hint: personal_hint?.trim() || (gods && `${t("almanac.sectionJiShen")} · ${gods}`),
  };
}

/** Longer than three lines are likely to hold. */
export const isLongHint = (hint: string) => hint.length > (isEnglish() ? 130 : 60);

/** Years and calling of a famous person. */
export function celebrityNote({ birth_year, death_year, ...person }: Celebrity) {
  const years = [birth_year, death_year].filter((year) => typeof year === "number").join("–");
  const calling = (isEnglish() && person.occupation_str_en) || person.occupation_str;
  return [years, calling || t("home.celebNoTitle")].filter(Boolean).join("\u00a0· ");
}

export const celebrityName = ({ name_cn, name_en }: Celebrity) => (isEnglish() && name_en) || name_cn;
