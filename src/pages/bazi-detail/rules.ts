import type { UserProfile } from "#/contract/user";
import type { TextKey } from "#/locales";

const seasons: Record<string, TextKey> = {
  寅卯辰: "terminology.seasonSpring",
  巳午未: "terminology.seasonSummer",
  申酉戌: "terminology.seasonAutumn",
  亥子丑: "terminology.seasonWinter",
};

/** By the branch of the month. */
export const seasonKey = (branch: string) =>
  branch ? Object.entries(seasons).find(([branches]) => branches.includes(branch))?.[1] : undefined;

/** Whether the hour of birth follows the sun, or what it would take. */
export function solarText({ birth_longitude, birth_hour }: UserProfile): TextKey {
  if (typeof birth_longitude !== "number") return "baziDetail.solarNotApplied";
  return birth_hour === null ? "baziDetail.solarNoHour" : "baziDetail.solarApplied";
}

/** What the chart had to do without. */
export function lackText(user?: UserProfile): TextKey | undefined {
  if (!user) return undefined;
  if (user.birth_hour === null) return "mirror.baziNoteHourUnknownShort";
  return typeof user.birth_longitude === "number" ? undefined : "mirror.baziNoteSolarShort";
}
