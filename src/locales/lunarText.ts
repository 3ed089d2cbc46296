import { getCurrentLanguage } from "./i18n";

/** Lunar dates are worked out in simplified characters; these are written otherwise in Taiwan. */
export const lunarText = (date: string) =>
  getCurrentLanguage() === "zh-Hant"
    ? date.replace("闰", "閏").replace("腊", "臘").replace("农历", "農曆")
    : date;
