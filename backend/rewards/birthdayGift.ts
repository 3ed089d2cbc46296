/*
 * Pays birthday points once a year. The ledger is the only record of it: takeGift writes an entry
 * whose reference is the year, and isGiftTaken looks for that same entry.
 */
import { birthOf } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { birthdayIn } from "#/backend/days";
import { refuse } from "#/backend/failure";
import { failureCodes } from "#/contract/codes";
import { points } from "#/contract/rewards";
import { credit } from "./ledger";

const reason = "birthday_gift";

/**
 * Must use the same kind, reason and four-digit year as the credit in takeGift, or a taken gift
 * would look open.
 */
export const isGiftTaken = ({ db, today }: Visit, userId: number) =>
  db.get(
    "SELECT 1 FROM ledger WHERE user_id = ? AND kind = 'points' AND reason = ? AND reference = ?",
    userId,
    reason,
    today.slice(0, 4),
  ) !== undefined;

export function takeGift(visit: Visit, user: User) {
  const { month, day } = birthOf(visit.db, user.id);
  if (!month || !day)
    refuse("请先填写出生日期", "Please add your birth date first.", failureCodes.giftNoBirthDate);
  const year = visit.today.slice(0, 4);
  // birthdayIn settles the date within this year, so someone born on 29 February gets the 28th in
  // 2027.
  if (visit.today !== birthdayIn(Number(year), month, day)) {
    refuse("今天还不是你的生日", "Today is not your birthday.", failureCodes.giftNotToday);
  }
  // The insert itself is the check: credit answers false when this year's entry exists.
  if (!credit(visit, user.id, "points", reason, year, points.birthdayGift)) {
    refuse("今年的生日礼已领取", "You have this year's gift already.", failureCodes.giftTaken);
  }
  return { points: points.birthdayGift };
}
