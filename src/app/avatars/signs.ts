import type { UserProfile } from "#/contract/user";
import { animalOfBirth } from "#/lore/lunar";
import { getZodiac } from "#/lore/signs";
import { getPresetAvatar } from "./lookup";

/** Animal and sun sign of a birthday with their pictures, in this order; none while it is incomplete. */
export function signAvatars({ birth_year, birth_month, birth_day }: Partial<UserProfile>) {
  if (!birth_year || !birth_month || !birth_day) return [];
  const signs = [
    { kind: "animal", key: animalOfBirth(birth_year, birth_month, birth_day).key },
    { kind: "sunSign", key: getZodiac(birth_month, birth_day) },
  ] as const;
  return signs.flatMap((sign) => {
    const avatar = getPresetAvatar(`preset:${sign.key.toLowerCase()}`);
    return avatar ? [{ ...sign, avatar }] : [];
  });
}
