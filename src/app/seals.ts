import { getCurrentLanguage } from "#/locales";

export type Seal = "book" | "cover" | "fu" | "liunian" | "load" | "mingge" | "yiyue" | "yuan";

/** The others look the same in both scripts. */
const carvedTwice: Seal[] = ["book", "load", "yiyue", "yuan"];

export function sealFile(name: Seal) {
  const script = getCurrentLanguage() === "zh-Hant" && carvedTwice.includes(name) ? "_hant" : "";
  return `static/images/assets/seals/seal_${name}${script}.png`;
}
