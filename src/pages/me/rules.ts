import type { UserCard } from "#/contract/user";
import { getCurrentLanguage, t } from "#/locales";
import { chineseZodiac } from "#/lore/animals";
import { isEnLang } from "#/lore/language";
import { getLunarDateCn, lunarYearCn, solarToLunar } from "#/lore/lunar";
import { westernSigns } from "#/lore/signs";

const english = () => isEnLang(getCurrentLanguage());

export function sunSignText(card: Partial<UserCard>) {
  const sign = westernSigns.find(({ key }) => key === card.zodiac);
  return sign && `${sign.symbol} ${english() ? sign.en : sign.cn}`;
}

export function animalText(card: Partial<UserCard>) {
  const animal = chineseZodiac.find(({ key }) => key === card.chinese_zodiac);
  return (
    animal && `${animal.symbol} ${english() ? animal.en : t("me.chineseZodiacTag", { name: animal.cn })}`
  );
}

function lunarText(year: number, month: number, day: number) {
  const lunar = solarToLunar(year, month, day);
  if (!lunar.month) return;
  // Two dates in figures side by side need a word.
  if (english())
    return `${t("me.infoLunar")} ${t("me.infoLunarNumeric", { year: lunar.year, month: lunar.month, day: lunar.day })}`;
  return `${lunarYearCn(lunar.year)}年${getLunarDateCn(year, month, day)}`;
}

/** Solar date, lunar date and hour of birth, as far as they are known. */
export function birthTexts(card: Partial<UserCard>): string[] {
  const { birth_year: year, birth_month: month, birth_day: day, birth_zhi: zhi } = card;
  const texts =
    month && day
      ? year
        ? [t("me.infoSolarDate", { year, month, day }), lunarText(year, month, day)]
        : [t("me.infoBirthDateValue", { month, day })]
      : [t("me.infoValueUnset")];
  return [...texts, zhi && t("me.birthHourSet", { zhi })].flatMap((text) => text || []);
}
