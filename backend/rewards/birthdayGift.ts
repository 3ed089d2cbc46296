import { birthOf } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { isRealDate } from "#/backend/days";
import { refuse } from "#/backend/failure";
import { failureCodes } from "#/contract/codes";
import { points } from "#/contract/rewards";
import { credit } from "./ledger";

const reason = "birthday_gift";

export const isGiftTaken = ({ db, today }: Visit, userId: number) =>
  db.get(
    "SELECT 1 FROM ledger WHERE user_id = ? AND kind = 'points' AND reason = ? AND reference = ?",
    userId,
    reason,
    today.slice(0, 4),
  ) !== undefined;

/** Born on 29 February, one celebrates on the 28th in other years. */
function isBirthday(today: string, month: number, day: number) {
  const year = Number(today.slice(0, 4));
  const date = isRealDate(year, month, day) ? day : 28;
  return today.slice(5) === [month, date].map((part) => String(part).padStart(2, "0")).join("-");
}

export function takeGift(visit: Visit, user: User) {
  const { month, day } = birthOf(visit.db, user.id);
  if (!month || !day)
    refuse("请先填写出生日期", "Please add your birth date first.", failureCodes.giftNoBirthDate);
  if (!isBirthday(visit.today, month, day)) {
    refuse("今天还不是你的生日", "Today is not your birthday.", failureCodes.giftNotToday);
  }
  const year = visit.today.slice(0, 4);
  if (!credit(visit, user.id, "points", reason, year, points.birthdayGift)) {
    refuse("今年的生日礼已领取", "You have this year's gift already.", failureCodes.giftTaken);
  }
  return { points: points.birthdayGift };
}
