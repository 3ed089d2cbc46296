/*
 * Gives avatars, genders and occupation groups their names in the current language, looked up at
 * each call, so a changed language shows with the next drawing.
 */
import { codeText, getCurrentLanguage, t } from "#/locales";
import { isEnLang } from "#/lore/language";
import { occupationGroupKeys, type PresetAvatar } from "./catalogue";
import { isThemeAvatarCategory, occupationSlug } from "./lookup";

/**
 * Both avatars of a job share one dictionary entry: `doctor_female` is looked up as `doctor`.
 */
export const presetName = ({ id, category, name }: PresetAvatar) =>
  isThemeAvatarCategory(category)
    ? codeText("themeAvatars", id, name)
    : codeText("occupations", occupationSlug(id), name);

/** " (Female)" or "（女）", to be put right behind the name of an occupation. */
export function genderNote({ gender }: PresetAvatar) {
  if (!gender) return "";
  const word = t(gender === "male" ? "login.genderMale" : "login.genderFemale");
  return isEnLang(getCurrentLanguage()) ? ` (${word})` : `（${word}）`;
}

export function groupLabel(group: string) {
  // Comparing entries instead of indexing keeps inherited names such as "constructor" from
  // matching; an unknown group is shown as it came.
  const key = Object.entries(occupationGroupKeys).find(([name]) => name === group)?.[1];
  return key ? t(key) : group;
}
