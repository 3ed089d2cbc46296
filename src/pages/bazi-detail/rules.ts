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

/** Everything that a chart can be reckoned from. */
export const isBirthComplete = (user?: UserProfile) =>
  user !== undefined &&
  user.birth_hour !== null &&
  Boolean(user.birth_location && user.birth_year && user.birth_month && user.birth_day);
