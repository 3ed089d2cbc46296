import type { BilingualText } from "#/contract/common";

export const isEnLang = (language: string) => language.startsWith("en");

/** Readers of traditional Chinese get the simplified side. */
export const pickByLang = (entry: BilingualText | null | undefined, language: string) =>
  entry?.[isEnLang(language) ? "en" : "zh"] ?? "";
