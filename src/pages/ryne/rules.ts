import type { TextKey } from "#/locales";

/** In an order that never changes: the day picks by position. Each has its sentence under its name with "Desc". */
const terms = [
  "SevenKillings",
  "DirectOfficer",
  "IndirectWealth",
  "DirectWealth",
  "EatingGod",
  "HurtingOfficer",
  "Peer",
  "RobWealth",
  "IndirectResource",
  "DirectResource",
  "PeachBlossom",
  "HeavenlyYi",
  "WenChang",
  "PostHorse",
  "Canopy",
  "HeavenlyVirtue",
  "MonthlyVirtue",
  "YangBlade",
  "Emptiness",
  "EatingGodWealth",
  "OfficerResource",
  "KillingsResource",
  "HurtingOfficerMeetsOfficer",
  "WealthKillings",
  "DayMaster",
  "UsefulGod",
  "FavorableGod",
  "Adjustment",
  "MajorLuck",
  "AnnualFortune",
  "TaiSui",
] as const;

const dayMs = 86_400_000;

/** The same for everybody in a time zone, and others tomorrow. */
export function termsOfDay(now = new Date(), count = 4) {
  const seed = Math.floor((now.getTime() - new Date(now.getFullYear(), 0, 0).getTime()) / dayMs);
  return Array.from({ length: count }, (_, i) => {
    const term = terms[(seed * count + 7 * i) % terms.length] ?? terms[0];
    return {
      name: `ryne.dict${term}` satisfies TextKey,
      about: `ryne.dict${term}Desc` satisfies TextKey,
    } as const;
  });
}
