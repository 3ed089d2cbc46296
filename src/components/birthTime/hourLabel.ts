import { getCurrentLanguage, t } from "#/locales";
import type { HourBranch } from "#/lore/hours";
import { isEnLang } from "#/lore/language";

/** "子时", "Zi" */
export const hourName = ({ zhi, roman }: HourBranch) =>
  isEnLang(getCurrentLanguage()) ? roman : t("zodiac.hourZhi", { zhi });

/** "子时 23:00-01:00" */
export const hourLabel = (branch: HourBranch) => `${hourName(branch)} ${branch.range}`;
