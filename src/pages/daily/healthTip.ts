import { elementHealthAdvice } from "#/content/elementTexts";
import type { ElementCounts, ElementKey } from "#/contract/common";
import { t } from "#/locales";
import { isEnLang, pickByLang } from "#/lore/language";
import { isValidJieqiName } from "#/lore/solarTerms";
import { solarTermHealthTips } from "#/lore/solarTermTips";

const seasons = ["Winter", "Spring", "Summer", "Autumn"] as const;

/** The element that a chart lacks, else the one it has most of. */
function elementToMind(counts: Partial<ElementCounts>) {
  const rows = Object.entries(counts);
  const most = Math.max(...rows.map(([, count]) => count));
  return (rows.find(([, count]) => count === 0) ?? rows.find(([, count]) => count === most))?.[0];
}

/** Advice of the season, and for the reader's own chart. */
export function healthTip(term: string, elements: Partial<ElementCounts> | undefined, language: string) {
  const season = seasons[Math.floor(((new Date().getMonth() + 1) % 12) / 3)] ?? "Winter";
  const ofSeason = isValidJieqiName(term)
    ? pickByLang(solarTermHealthTips[term], language)
    : t(`content.health${season}`);
  const element = elementToMind(elements ?? {}) ?? "";
  const own = Object.hasOwn(elementHealthAdvice, element)
    ? pickByLang(elementHealthAdvice[element as ElementKey], language)
    : "";
  return [ofSeason, own].filter(Boolean).join(isEnLang(language) ? "; " : "；");
}
