import type { ChipKey, TrueKinTraveler } from "#/contract/friendship";
import type { TextKey } from "#/locales";

export const fateGroups: Record<TrueKinTraveler["fate_group"], TextKey> = {
  tian_zuo: "kin.fateGroupTianZuo",
  yuan_fen: "kin.fateGroupYuanFen",
  tong_pin: "kin.fateGroupTongPin",
  qi_su: "kin.fateGroupQiSu",
};

export const chipKeys: Record<ChipKey, TextKey> = {
  same_day: "kin.chipSameDay",
  same_day_master: "kin.chipSameDayMaster",
  same_master_element: "kin.chipSameMasterElement",
  same_element_strong: "kin.chipSameElementStrong",
  complementary_element: "kin.chipComplementaryElement",
  same_chinese_zodiac: "kin.chipSameChineseZodiac",
  same_zodiac: "kin.chipSameZodiac",
};

/** Codes come from the backend: one unheard of takes the other text. */
export const textOf = (texts: Record<string, TextKey>, code: string, other: TextKey) =>
  (Object.hasOwn(texts, code) && texts[code]) || other;

/** The strongest bond first; equal ones keep their order. */
export const byFate = <Person extends Pick<TrueKinTraveler, "id"> & { fate_index?: number }>(
  list: readonly Person[],
) => [...list].sort((one, other) => (other.fate_index ?? 0) - (one.fate_index ?? 0));

/** Gold, cinnabar or brown. */
export const fateTone = (index = 0) => (index >= 80 ? "#B8860B" : index >= 65 ? "#C0392B" : "#8B7355");

/** The ids of those who were never met; `seen` is whatever the device has stored. */
export const newcomers = (list: readonly Pick<TrueKinTraveler, "id">[], seen: unknown) =>
  list.map(({ id }) => id).filter((id) => !(Array.isArray(seen) && seen.includes(id)));
