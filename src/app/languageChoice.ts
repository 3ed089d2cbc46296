import type { LanguageChoice } from "#/contract/user";
import { getCurrentLanguage, resolveLanguagePref, setCurrentLanguage } from "#/locales";
import { log } from "#/platform/log";
import type { DeviceValues } from "#/platform/storeKeys";
import { deviceStore } from "#/platform/stores";
import { userApi } from "./api/user";

export type LanguagePref = DeviceValues["lang_pref"];

/** Undefined while nothing was ever chosen on this device. */
export const storedLanguage = () => deviceStore.get("lang_pref");

// The backend knows one kind of Chinese.
export const languageForApi = (pref: LanguagePref): LanguageChoice => (pref === "zh-Hant" ? "zh" : pref);
const languageFromApi = (known: LanguageChoice): LanguagePref =>
  known === "zh" && getCurrentLanguage() === "zh-Hant" ? "zh-Hant" : known;

/** The choice is kept only once its texts are here. */
export async function switchLanguage(pref: LanguagePref) {
  await setCurrentLanguage(resolveLanguagePref(pref));
  deviceStore.set("lang_pref", pref);
}

/** Right after signing in: a device without a choice of its own speaks the account's language. */
export async function adoptLanguage() {
  if (storedLanguage()) return;
  try {
    const { language } = await userApi.getLanguage();
    if (language !== "auto" && !storedLanguage()) await switchLanguage(languageFromApi(language));
  } catch (error) {
    log.warn("[language]", error);
  }
}
