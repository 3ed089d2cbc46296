import type { RealmCode } from "#/contract/gamification";
import { experiencePerLevel, lastLevel, realmBands } from "#/contract/rewards";

export const realmOf = (level: number): RealmCode =>
  realmBands.find(([, last]) => level <= last)?.[0] ?? "realm_12";

/** The level that an amount of experience has reached, and how far into it. */
export function levelAt(experience: number) {
  let level = 1;
  let inLevel = experience;
  while (level < lastLevel && inLevel >= experiencePerLevel * (level + 1)) {
    inLevel -= experiencePerLevel * (level + 1);
    level++;
  }
  const needed = level < lastLevel ? experiencePerLevel * (level + 1) : 0;
  return { level, inLevel, toNext: needed && needed - inLevel, progress: needed ? inLevel / needed : 1 };
}
