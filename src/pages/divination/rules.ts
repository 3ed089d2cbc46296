import type { DivinationShareData, ShareOwner } from "#/app/share/records";
import type { DivinationRecord, SignPoem } from "#/contract/divination";
import { type TextKey, t } from "#/locales";
import { localizeLuckLevel } from "#/lore/chartTerms";
import { isEnLang } from "#/lore/language";
import { composeSignTitle } from "#/share/signTitle";

export type Luck = "good" | "mid" | "bad";

/** Scores go from 1 to 7. */
export const luckOf = (score = 0): Luck => (score >= 5 ? "good" : score >= 3 ? "mid" : "bad");

const hasLuck = (title: string, level: string, english: boolean) =>
  title !== "" && ((english && /fortune/i.test(title)) || (level !== "" && title.includes(level)));

/** "第27签" and "云开见月 上": the name says how lucky it is, once. */
export function titleOf({ number, title, luck_level: level }: SignPoem, language: string) {
  const english = isEnLang(language);
  const luck = localizeLuckLevel(level, english);
  // English levels are words of every day: "Mending the Pen Steady" would be one name.
  const name = hasLuck(title, level, english) ? title : title + (english ? "\u00a0· " : " ") + luck;
  return {
    number: composeSignTitle(t("divination.stickNumber", { number }), ""),
    name: composeSignTitle("", name).trim(),
  };
}

interface Rarity {
  stars: boolean;
  name: TextKey;
  note: TextKey;
}
const rarities: Partial<Record<string, Rarity>> = {
  天: { stars: true, name: "divination.raritySrName", note: "divination.raritySrReveal" },
  妙: { stars: false, name: "divination.rarityRareName", note: "divination.rarityRareReveal" },
};

/** Nothing for the common ones. */
export const rarityOf = ({ rarity }: DivinationRecord) => rarities[rarity ?? ""];

const isChinese = (text: string) => /[\u3400-\u4dbf\u4e00-\u9fff]/.test(text);

/** The master has read this stick, in the language of the page. */
export const isRead = ({ is_interpreted, interpretation_ai = "" }: DivinationRecord, language: string) =>
  is_interpreted === true && interpretation_ai !== "" && isChinese(interpretation_ai) !== isEnLang(language);

export const signPoster =
  (poem: SignPoem, stick: DivinationRecord) =>
  (owner: ShareOwner): DivinationShareData => ({
    ...owner,
    type: "divination",
    number: poem.number,
    title: poem.title,
    luckLevel: poem.luck_level,
    luckScore: poem.luck_score,
    poem: poem.poem,
    interpretation: poem.interpretation,
    interpretationAi: stick.interpretation_ai || undefined,
    sealTag: stick.seal_tag || undefined,
    sealCode: stick.seal_code || undefined,
  });
