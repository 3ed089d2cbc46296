import { atSchoolUntil } from "#/contract/user";

/** Contracts, loans and big commitments are nothing to warn these readers of. */
export const isYoungIn = (year: number, birthYear?: number) =>
  birthYear !== undefined && year - birthYear < atSchoolUntil;
