export {
  codeText,
  fill,
  getCurrentLanguage,
  getRewriting,
  onLanguageChanged,
  setCurrentLanguage,
  startTexts,
  t,
  textList,
} from "./i18n";
export type { ListKey, TextKey } from "./keys";
export { type InterfaceLanguage, normalizeLanguageTag, resolveLanguagePref } from "./language";
export { lunarText } from "./lunarText";
export { forgetOwnWords, keepOwnWords } from "./ownWords";
export { useTranslation } from "./useTranslation";
