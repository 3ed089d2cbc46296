import type { LanguageChoice } from "#/contract/user";
import { getCurrentLanguage, resolveLanguagePref, setCurrentLanguage } from "#/locales";
import { log } from "#/platform/log";
import type { DeviceValues } from "#/platform/storeKeys";
import { deviceStore } from "#/platform/stores";

export type LanguagePref = DeviceValues["lang_pref"];

/** Undefined while nothing was ever chosen on this device. */
export function storedLanguage(): LanguagePref | undefined {
  try {
    return deviceStore.get("lang_pref");
  } catch {
    return undefined;
  }
}

// The backend knows one kind of Chinese.
export const languageForApi = (pref: LanguagePref): LanguageChoice => (pref === "zh-Hant" ? "zh" : pref);
export const languageFromApi = (known: LanguageChoice): LanguagePref =>
  known === "zh" && getCurrentLanguage() === "zh-Hant" ? "zh-Hant" : known;

/** The choice is kept only once its texts are here. */
export async function switchLanguage(pref: LanguagePref) {
  await setCurrentLanguage(resolveLanguagePref(pref));
  try {
    deviceStore.set("lang_pref", pref);
  } catch (error) {
    log.warn("[lang]", error);
  }
}
