import type { SolarTermName } from "#/lore/solarTerms";
import { solarTermHealthTips } from "#/lore/solarTermTips";
import { autumnTerms } from "./autumn";
import chineseTexts from "./chinese.json";
import type { SolarTermRecord } from "./record";
import { springTerms } from "./spring";
import { summerTerms } from "./summer";
import { winterTerms } from "./winter";

export type { SolarTermRecord };

/** The long texts of every term, from 立春 on. Heavy: only the page that shows them should load this. */
export const solarTermContent = Object.fromEntries(
  [...springTerms, ...summerTerms, ...autumnTerms, ...winterTerms].map((term) => [
    term.name,
    { ...term, ...chineseTexts[term.name], healthEn: solarTermHealthTips[term.name].en },
  ]),
) as Record<SolarTermName, SolarTermRecord>;
