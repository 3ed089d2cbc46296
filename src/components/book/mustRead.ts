import type { TextKey } from "#/locales";

interface CardMeta {
  titleKey: TextKey;
  numeral: string;
}

/** The five cards that everybody reads first. */
export const mustReadCardMeta: Readonly<Partial<Record<string, CardMeta>>> = {
  destiny_base: { titleKey: "fateBook.cardDestinyBase", numeral: "壹" },
  hidden_talent: { titleKey: "fateBook.cardHiddenTalent", numeral: "贰" },
  minefield: { titleKey: "fateBook.cardMinefield", numeral: "叁" },
  career_runway: { titleKey: "fateBook.cardCareerRunway", numeral: "肆" },
  wealth_code: { titleKey: "fateBook.cardWealthCode", numeral: "伍" },
};
