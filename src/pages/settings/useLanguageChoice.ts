import { useState } from "react";
import { userApi } from "#/app/api/user";
import {
  type LanguagePref,
  languageForApi,
  languageFromApi,
  storedLanguage,
  switchLanguage,
} from "#/app/languageChoice";
import { isSignedIn } from "#/app/session/session";
import { toastFailure } from "#/app/toastFailure";
import { t } from "#/locales";
import { useBusy, useNewestOnly } from "#/platform/busy";
import { loading, toast } from "#/platform/feedback";
import { useOpened, usePage } from "#/platform/page";

export function useLanguageChoice() {
  const page = usePage();
  const begin = useNewestOnly();
  const [language, setLanguage] = useState<LanguagePref>(() => storedLanguage() ?? "auto");
  const [, run] = useBusy();

  /** What was chosen on this device holds, and the backend is told again; a new device asks the backend. */
  async function meetBackend() {
    if (!isSignedIn()) return;
    const isNewest = begin();
    try {
      const { language: known } = await userApi.getLanguage();
      if (!isNewest() || page.isClosed()) return;
      const own = storedLanguage();
      if (!own) {
        const next = languageFromApi(known);
        await switchLanguage(next);
        setLanguage(next);
      } else if (languageForApi(own) !== known) await userApi.updateLanguage(languageForApi(own));
    } catch {
      // The next visit tries again.
    }
  }
  useOpened(() => void meetBackend());

  async function change(next: LanguagePref) {
    if (next === language) return;
    begin();
    const done = loading("", { mask: false });
    try {
      if (isSignedIn()) await userApi.updateLanguage(languageForApi(next));
      await switchLanguage(next);
      setLanguage(next);
      if (!page.isClosed()) toast(t("settings.languageUpdated"));
    } catch (error) {
      if (!page.isClosed()) toastFailure(error, t("settings.settingFailed"));
    } finally {
      done();
    }
  }

  return [language, (next: LanguagePref) => void run(() => change(next))] as const;
}
