import type { ElementKey } from "#/contract/common";
import { getCurrentLanguage, t } from "#/locales";
import { localizeTenGod } from "#/lore/chartTerms";
import { elementLabelKeys } from "#/lore/elements";
import { isEnLang } from "#/lore/language";
import { stemRoman } from "#/lore/romanize";

const two = (n: number) => String(n).padStart(2, "0");

/** 2026.12.22 */
export function todayText() {
  const now = new Date();
  return `${now.getFullYear()}.${two(now.getMonth() + 1)}.${two(now.getDate())}`;
}

/** "2026-12-22" becomes 2026.12.22; any other text stays. */
export const dotDate = (text = "") => text.trim().replace(/^(\d{4})-(\d{2})-(\d{2})$/, "$1.$2.$3");

export const elementName = (element: ElementKey) => t(`share.${elementLabelKeys[element]}`);
export const elementNames = (elements: ElementKey[]) =>
  elements.map(elementName).join(t("share.listSeparator"));

/** A day master as it is called in the reader's language; "癸水" and "癸 (Gui Water)" are both 癸. */
export const stemName = (stem = "") => stemRoman(stem.charAt(0), getCurrentLanguage());

export const tenGodName = (god: string) => localizeTenGod(god, isEnLang(getCurrentLanguage()), t);

export const joined = (parts: (string | undefined)[]) => parts.filter(Boolean).join(" · ");
