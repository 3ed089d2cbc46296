import type { BilingualText, Lang } from "#/contract/common";

export const isEnLang = (language: string) => language.startsWith("en");

/** The backend knows two languages. */
export const backendLang = (language: string): Lang => (isEnLang(language) ? "en" : "zh");

/** Readers of traditional Chinese get the simplified side. */
export const pickByLang = (entry: BilingualText | null | undefined, language: string) =>
  entry?.[isEnLang(language) ? "en" : "zh"] ?? "";
