/*
 * Turns birth data into short texts in the current language. The solar date, the lunar date and
 * the hour are made separately, and the ones that cannot be made are dropped at the end.
 */
import { animalName } from "#/app/signNames";
import type { Animal } from "#/contract/common";
import type { UserCard } from "#/contract/user";
import { getCurrentLanguage, lunarText, t } from "#/locales";
import { hourName } from "#/lore/hours";
import { isEnLang } from "#/lore/language";
import { getLunarDateCn, lunarYearCn, solarToLunar } from "#/lore/lunar";

/**
 * A function and not a constant, so that a change of language counts from the next call on.
 */
const english = () => isEnLang(getCurrentLanguage());

/** "属狗" */
export const animalText = (animal: Animal) =>
  english() ? animalName(animal) : t("me.chineseZodiacTag", { name: animalName(animal) });

function lunarBirth(year: number, month: number, day: number) {
  const lunar = solarToLunar(year, month, day);
  // No lunar month means no conversion, and the missing result is left out by birthTexts.
  if (!lunar.month) return;
  if (english()) return t("me.infoLunarNumeric", { year: lunar.year, month: lunar.month, day: lunar.day });
  return lunarText(`${lunarYearCn(lunar.year)}年${getLunarDateCn(year, month, day)}`);
}

/** Solar date, lunar date and hour of birth, as far as they are known. */
export function birthTexts(card: Partial<UserCard>): string[] {
  const { birth_year: year, birth_month: month, birth_day: day, birth_zhi: zhi } = card;
  // Month and day are needed for any date. With 1994, 7 and 18 come a solar and a lunar text;
  // without the year just "7月18日"; with a year alone, the unset text.
  const texts =
    month && day
      ? year
        ? [t("me.infoSolarDate", { year, month, day }), lunarBirth(year, month, day)]
        : [t("me.infoBirthDateValue", { month, day })]
      : [t("me.infoValueUnset")];
  // The hour is added whether or not a date is known. Mapping an empty value to an empty list
  // removes it.
  return [...texts, zhi && t("me.birthHourSet", { zhi: hourName(zhi, english()) })].flatMap(
    (text) => text || [],
  );
}
