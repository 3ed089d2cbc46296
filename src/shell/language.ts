import { getCurrentLanguage, getRewriting, onLanguageChanged } from "#/locales";
import { documentElement, setTitle } from "#/platform/document";
import { rewriteTexts } from "#/platform/rewriting";

export const appName = () => (getCurrentLanguage() === "en" ? "Lumivar" : "云篆观星");

function markLanguage() {
  const language = getCurrentLanguage();
  const root = documentElement();
  root.classList.toggle("lang-en", language === "en");
  root.lang = language === "zh" ? "zh-CN" : language;
  rewriteTexts(getRewriting());
}

/** The tab bar and the open page follow by themselves; the document does here. */
export function followLanguage() {
  markLanguage();
  onLanguageChanged(() => {
    markLanguage();
    setTitle(appName());
  });
}
