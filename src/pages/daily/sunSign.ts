import { zodiacActivityAdvice, zodiacLuckyTips } from "#/content/signTexts";
import type { BilingualText, SunSign } from "#/contract/common";
import { t } from "#/locales";
import { dayOfYear } from "#/lore/days";
import { isEnLang, pickByLang } from "#/lore/language";
import { gregorianMonthShort } from "#/lore/romanize";

const elements = {
  fire: { signs: ["Aries", "Leo", "Sagittarius"], color: "#C0392B" },
  earth: { signs: ["Taurus", "Virgo", "Capricorn"], color: "#A48862" },
  air: { signs: ["Gemini", "Libra", "Aquarius"], color: "#5C8FBE" },
  water: { signs: ["Cancer", "Scorpio", "Pisces"], color: "#7A8FB8" },
} as const;
type SignElement = keyof typeof elements;

export function signElementOf(sign?: SunSign): { element?: SignElement; color: string } {
  for (const [element, { signs, color }] of Object.entries(elements))
    if ((signs as readonly string[]).includes(sign ?? "")) return { element: element as SignElement, color };
  return { color: "#C4A882" };
}

/** "0321-0419" as "3月21日 - 4月19日" or "Mar 21 - Apr 19". */
export const rangeText = (range: string, language: string) =>
  range
    .split("-")
    .map((date) => {
      const [month, day] = [Number(date.slice(0, 2)), Number(date.slice(2))];
      return isEnLang(language)
        ? `${gregorianMonthShort(month, language)} ${day}`
        : t("home.dateShort", { month, day });
    })
    .join(" - ");

type Lines = Readonly<Partial<Record<string, readonly BilingualText[]>>>;

function lineOfDay(lines: Lines, sign: string, place: number, language: string) {
  const list = Object.hasOwn(lines, sign) ? lines[sign] : undefined;
  return list?.length ? pickByLang(list[place % list.length], language) : undefined;
}

/** The same all day for everybody of the sign. */
export const adviceOfDay = (sign: string, language: string, date = new Date()) =>
  lineOfDay(zodiacActivityAdvice, sign, dayOfYear(date), language) ?? t("content.zodiacAdviceFallback");

export const luckyTipOfDay = (sign: string, language: string, date = new Date()) =>
  lineOfDay(zodiacLuckyTips, sign, 2 * dayOfYear(date) + 1, language) ?? t("content.zodiacLuckyFallback");
