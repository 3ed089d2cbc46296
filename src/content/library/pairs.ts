// What the chapters say of the sixty pairs comes from the tables that the app reckons with.
import { localizeNaYin, naYinNames } from "#/lore/chartTerms";
import { branches, stems } from "#/lore/ganzhi";
import { ganzhiAxis } from "#/lore/romanize";

/** From 0 for 甲子. */
export const pairAt = (place: number) => `${stems[place % 10]}${branches[place % 12]}`;
export const inEnglish = (pair: string) => ganzhiAxis(pair, "en");

const melodies = [...naYinNames.keys()];
/** The melodic element of two neighboring pairs, from 0 to 29. */
export const melodyAt = (place: number) => melodies[place] ?? "";
export const melodyInEnglish = (place: number) => localizeNaYin(melodyAt(place), true);
