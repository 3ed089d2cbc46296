import { branchName, elementKey, pairName, stemElement, stemName, type TenGod } from "#/backend/chart/pairs";
import type { Lang } from "#/contract/common";
import { elementCnNames, elementEnNames } from "#/lore/elements";
import { branchRomanTable, culturalGanzhi, stemRomanTable } from "#/lore/romanise";

export const elementWord = (element: number, lang: Lang) =>
  (lang === "en" ? elementEnNames : elementCnNames)[elementKey(element)];

/** 甲木, Jia Wood. */
export function stemWord(stem: number, lang: Lang) {
  const element = elementWord(stemElement(stem), lang);
  return lang === "en" ? `${stemRomanTable[stemName(stem)]} ${element}` : stemName(stem) + element;
}

/** 寅, Yin (寅). */
export function branchWord(branch: number, lang: Lang) {
  const name = branchName(branch);
  return lang === "en" ? `${branchRomanTable[name]} (${name})` : name;
}

export const pairWord = (pair: number, lang: Lang) => culturalGanzhi(pairName(pair), lang);

const tenGodsEn: Record<TenGod, string> = {
  比肩: "Peer",
  劫财: "Rob Wealth",
  食神: "Eating God",
  伤官: "Hurting Officer",
  偏财: "Indirect Wealth",
  正财: "Direct Wealth",
  偏官: "Seven Killings",
  正官: "Direct Officer",
  偏印: "Indirect Resource",
  正印: "Direct Resource",
};
export const tenGodWord = (god: TenGod, lang: Lang) => (lang === "en" ? tenGodsEn[god] : god);

const seasonStates: Record<string, string> = {
  旺: "Prosperous",
  相: "Strong",
  休: "Resting",
  囚: "Confined",
  死: "Dead",
};
export const seasonWord = (state: string, lang: Lang) =>
  lang === "en" ? (seasonStates[state] ?? "") : state;
