import { atSchoolUntil, type UserProfile } from "#/contract/user";

export const hasBirthDate = (user?: Partial<UserProfile>) =>
  Boolean(user?.birth_year && user.birth_month && user.birth_day);

/** Contracts, loans and big commitments are nothing to warn these readers of. */
export const isYoungIn = (year: number, birthYear?: number) =>
  birthYear !== undefined && year - birthYear < atSchoolUntil;
