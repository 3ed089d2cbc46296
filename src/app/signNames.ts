import type { Animal, SunSign } from "#/contract/common";
import { codeText } from "#/locales";

/** "♋ 巨蟹座"; "" when there is none. */
export const sunSignName = (sign?: SunSign) =>
  sign ? `${codeText("zodiac.symbol", sign)} ${codeText("zodiac.name", sign)}` : "";

/** "狗"; "" when there is none. */
export const animalName = (animal?: Animal) =>
  animal ? codeText("themeAvatars", animal.toLowerCase(), animal) : "";
