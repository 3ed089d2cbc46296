/*
 * Holds the language choice and carries it to the backend. On opening, meetBackend sends the
 * device's stored choice if the backend knows a different one; change informs the backend first,
 * then switches the app and last the state. Both call begin, so a choice made while meetBackend
 * waits for its answer keeps it from sending the older one.
 */
import { useState } from "react";
import { userApi } from "#/app/api/user";
import { type LanguagePref, languageForApi, storedLanguage, switchLanguage } from "#/app/languageChoice";
import { isSignedIn } from "#/app/session/session";
import { useSend } from "#/app/useSend";
import { t } from "#/locales";
import { useNewestOnly } from "#/platform/busy";
import { toast } from "#/platform/feedback";
import { useOpened, usePage } from "#/platform/page";

export function useLanguageChoice() {
  const page = usePage();
  const begin = useNewestOnly();
  const [language, setLanguage] = useState<LanguagePref>(() => storedLanguage() ?? "auto");
  const [send] = useSend();

  /** What was chosen on this device holds: the backend may not have heard of it yet. */
  async function meetBackend() {
    const own = storedLanguage();
    if (!isSignedIn() || !own) return;
    const isNewest = begin();
    try {
      const { language: known } = await userApi.getLanguage();
      if (isNewest() && !page.isClosed() && languageForApi(own) !== known)
        await userApi.updateLanguage(languageForApi(own));
    } catch {
      // The next visit tries again.
    }
  }
  useOpened(() => void meetBackend());

  async function change(next: LanguagePref) {
    if (next === language) return;
    // The order matters: a failed update throws before switchLanguage, so neither the app nor the
    // state changes. When signed out, the backend is skipped and the switch goes ahead alone.
    const request = async () => {
      begin();
      if (isSignedIn()) await userApi.updateLanguage(languageForApi(next));
      await switchLanguage(next);
      setLanguage(next);
    };
    const sent = await send(request, { failed: t("settings.settingFailed"), wait: "" });
    // In the new language.
    if (sent && !page.isClosed()) toast(t("settings.languageUpdated"));
  }

  return [language, change] as const;
}
