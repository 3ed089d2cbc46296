import type { Animal, SunSign } from "#/contract/common";
import type { BirthDate } from "#/contract/user";
import { codeText, t } from "#/locales";

/** "♋ 巨蟹座"; "" when there is none. */
export const sunSignName = (sign?: SunSign) =>
  sign ? `${codeText("zodiac.symbol", sign)} ${codeText("zodiac.name", sign)}` : "";

/** "狗"; "" when there is none. */
export const animalName = (animal?: Animal) =>
  animal ? codeText("themeAvatars", animal.toLowerCase(), animal) : "";

const elements = {
  火: "zodiac.elFire",
  土: "zodiac.elEarth",
  风: "zodiac.elAir",
  水: "zodiac.elWater",
} as const;

/** Of a sun sign: "火". */
export const signElementName = (element: keyof typeof elements) => t(elements[element]);

/** "1994-7-18"; somebody may keep the year to themselves. */
export const birthDateText = ({ birth_year, birth_month, birth_day }: Partial<BirthDate>) =>
  `${birth_year || "----"}-${birth_month}-${birth_day}`;
