import { type AvatarCategory, type PresetAvatar, presetAvatarCatalogue } from "./catalogue";

const prefix = "preset:";
const byId = new Map(presetAvatarCatalogue.map((preset) => [preset.id, preset]));

/** Older accounts hold the zodiac animals by their pinyin. */
const zodiacAvatarAliases = new Map([
  ["shu", "rat"],
  ["niu", "ox"],
  ["hu", "tiger"],
  ["tu", "rabbit"],
  ["long", "dragon"],
  ["she", "snake"],
  ["ma", "horse"],
  ["yang", "goat"],
  ["hou", "monkey"],
  ["ji", "rooster"],
  ["gou", "dog"],
  ["zhu", "pig"],
]);

export const isPresetAvatar = (value?: string | null): value is string => value?.startsWith(prefix) ?? false;
export const presetValue = ({ id }: PresetAvatar) => prefix + id;

/** The built-in avatar that a stored value names. */
export function getPresetAvatar(value?: string | null): PresetAvatar | undefined {
  if (!isPresetAvatar(value)) return;
  const id = value.split(":")[1]?.trim() ?? "";
  return byId.get(zodiacAvatarAliases.get(id) ?? id);
}

/** The catalogue already holds each job's pair side by side, the man first. */
export const getAvatarsByCategory = (category: string) =>
  presetAvatarCatalogue.filter((preset) => preset.category === category);

/** A group goes by its Chinese name. */
export const getOccupationAvatarsByGroup = (group: string) =>
  getAvatarsByCategory("occupation").filter((preset) => preset.group === group);

const themeAvatarCategories: AvatarCategory[] = ["cute_animal", "zodiac", "constellation"];
export const isThemeAvatarCategory = (category: string) =>
  themeAvatarCategories.some((theme) => theme === category);

export const occupationSlug = (id: string) => id.replace(/_(fe)?male$/, "");

/** The avatar of a new account whose owner chose none. */
export const getDefaultAvatar = (gender?: string | null) =>
  `${prefix}doctor_${gender === "female" ? "female" : "male"}`;
