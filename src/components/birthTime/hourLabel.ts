import { getCurrentLanguage, t } from "#/locales";
import type { HourBranch } from "#/lore/hours";
import { isEnLang } from "#/lore/language";

/** "子时 23:00-01:00", "Zi 23:00-01:00" */
export const hourLabel = ({ zhi, roman, range }: HourBranch) =>
  `${isEnLang(getCurrentLanguage()) ? roman : t("zodiac.hourZhi", { zhi })} ${range}`;
