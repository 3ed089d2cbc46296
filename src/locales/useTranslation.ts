import { useSyncExternalStore } from "react";
import { codeText, getCurrentLanguage, onLanguageChanged, t, textList } from "./i18n";

/** Draws the component again after each change of language. */
export function useTranslation() {
  const language = useSyncExternalStore(onLanguageChanged, getCurrentLanguage);
  return { t, codeText, textList, language };
}
