export {
  codeText,
  fill,
  getCurrentLanguage,
  getPersistedLanguage,
  getRewriting,
  onLanguageChanged,
  setCurrentLanguage,
  startTexts,
  type TextValues,
  t,
  textList,
} from "./i18n";
export type { ListKey, TextKey } from "./keys";
export { type InterfaceLanguage, normalizeLanguageTag, resolveLanguagePref } from "./language";
export { lunarText } from "./lunarText";
export { useTranslation } from "./useTranslation";
