/*
 * Reduces language tags and stored preferences to the three languages that have texts; whatever
 * isn't recognised becomes "zh".
 */
import { systemLanguage } from "#/platform/device";

export type InterfaceLanguage = "zh" | "zh-Hant" | "en";

export function normalizeLanguageTag(tag?: string | null): InterfaceLanguage {
  const name = (tag ?? "").toLowerCase().replace(/-/g, "_");
  if (name.startsWith("en")) return "en";
  // "zh_TW" and "zh-Hant-HK" match; "zh-Hans-HK" doesn't, since its region isn't right after
  // "zh_".
  return name.startsWith("zh") && /hant|^zh_(tw|hk|mo)/.test(name) ? "zh-Hant" : "zh";
}

/** What a stored preference means; "auto" or none follows the system. */
export function resolveLanguagePref(pref?: string | null): InterfaceLanguage {
  if (pref === "zh" || pref === "zh-Hant" || pref === "en") return pref;
  return normalizeLanguageTag(!pref || pref === "auto" ? systemLanguage() : pref);
}
