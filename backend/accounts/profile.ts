/*
 * Shows an account in two forms, a full profile and a shorter card, and applies changes to it.
 * Both forms join the user row with the newest birth version and with figures from other tables,
 * such as points and collected people. A change goes through the rule for its field first:
 * nicknames have a waiting time, birth hours a monthly allowance, and birth dates a window in
 * which they may be edited. User fields are overwritten in place, while birth fields are saved as
 * a new version.
 */
import type { Visit } from "#/backend/call";
import { dayLength, timeAt } from "#/backend/days";
import { refuse } from "#/backend/failure";
import { collectedPeople } from "#/backend/people/collection";
import { balance } from "#/backend/rewards/ledger";
import { cardsHeld, streakOn } from "#/backend/rewards/streak";
import { limits } from "#/contract/limits";
import type { UserCard, UserProfile, UserUpdate } from "#/contract/user";
import { hourToZhi } from "#/lore/hours";
import { animalOfBirth } from "#/lore/lunar";
import { getZodiac } from "#/lore/signs";
import {
  type BirthRecord,
  birthOf,
  branchHour,
  checkBirthDate,
  hourChangesLeft,
  placeOf,
  saveBirth,
} from "./births";
import { checkNickname } from "./signUp";
import type { User } from "./users";

/** What a birth date tells others. */
export const signsOf = (year: number, month: number, day: number) => ({
  zodiac: getZodiac(month, day),
  chinese_zodiac: animalOfBirth(year, month, day).key,
  birth_year: year,
  birth_month: month,
  birth_day: day,
});

/**
 * A date with any part missing yields an empty object, so spreading it leaves the date and both
 * signs out of the answer.
 */
export const birthFields = ({ year, month, day }: BirthRecord) =>
  year && month && day ? signsOf(year, month, day) : {};

/**
 * Whoever has no birth year yet may always enter one, whatever the window says. After that a
 * missing window counts as closed.
 */
const isWindowOpen = (user: User, birth: BirthRecord, at: number) =>
  birth.year === null || (user.birth_window_until ?? 0) > at;

export function profileOf(visit: Visit, user: User): UserProfile {
  const { db, at, offset, today } = visit;
  const birth = birthOf(db, user.id);
  const { location, longitude } = birth;
  const changed = user.nickname_changed_at;
  // An unknown place is left out rather than sent as null. The remaining seconds are rounded up,
  // so 1,500 ms shows as 2, and they can be 0 while the window counts as active, namely when no
  // birth year is saved.
  return {
    id: user.id,
    nickname: user.nickname,
    avatar: user.avatar,
    gender: birth.gender,
    ...birthFields(birth),
    birth_hour: birth.hour,
    birth_zhi: hourToZhi(birth.hour) ?? "",
    ...(location !== null && { birth_location: location }),
    ...(longitude !== null && { birth_longitude: longitude }),
    birth_edit_window_active: isWindowOpen(user, birth, at),
    birth_edit_remaining_seconds: Math.max(0, Math.ceil(((user.birth_window_until ?? 0) - at) / 1000)),
    birth_hour_edit_remaining: hourChangesLeft(db, user.id, at, offset),
    ...(changed !== null && {
      last_nickname_updated_at: timeAt(changed, offset).slice(0, 19).replace("T", " "),
    }),
    email: user.email,
    email_verified: user.email_verified === 1,
    discoverable: user.discoverable === 1,
    fortune_style: user.fortune_style,
    points: balance(db, user.id, "points"),
    signin_streak: streakOn(db, user.id, today),
    repair_cards: cardsHeld(db, user.id),
    invite_code: user.invite_code,
  };
}

/**
 * Unlike the profile, this always has a birth location, as an empty string when none is known.
 */
export function cardOf(visit: Visit, user: User): UserCard {
  const birth = birthOf(visit.db, user.id);
  return {
    avatar: user.avatar,
    nickname: user.nickname,
    ...birthFields(birth),
    birth_zhi: hourToZhi(birth.hour) ?? "",
    birth_location: birth.location ?? "",
    collections_count: collectedPeople(visit.db, user.id).length,
    invite_code: user.invite_code,
    is_admin: false,
  };
}

function changeNickname({ db, at }: Visit, user: User, nickname: string) {
  const name = checkNickname(nickname, limits.nickname);
  // Sending the present name again is no change: it is never refused for the wait and doesn't
  // start a new one.
  if (name === user.nickname) return;
  const wait = (user.nickname_changed_at ?? 0) + limits.nicknameChangeDays * dayLength - at;
  if (user.nickname_changed_at !== null && wait > 0) {
    // Rounded up, so that nobody is told 0 days while still refused. If the wait were 30 days, a
    // change 12.5 days ago would leave 17.5, told as 18.
    const days = Math.ceil(wait / dayLength);
    refuse(
      `昵称每 ${limits.nicknameChangeDays} 天可修改一次，还需等待 ${days} 天`,
      `The nickname can change once in ${limits.nicknameChangeDays} days. ${days} more to go.`,
    );
  }
  db.run("UPDATE users SET nickname = ?, nickname_changed_at = ? WHERE id = ?", name, at, user.id);
}

function changeHour(visit: Visit, user: User, birth: BirthRecord, chosen: number) {
  // Compared only after this step, since the stored hour is the first of its branch: 14 becomes
  // 13, and 0 becomes 23. Choosing the other hour of the same branch therefore saves nothing and
  // uses up no change.
  const hour = branchHour(chosen);
  if (hour === birth.hour) return;
  // Filling in an hour that was unknown is free; only replacing one uses the monthly allowance.
  const isCounted = birth.hour !== null;
  if (isCounted && hourChangesLeft(visit.db, user.id, visit.at, visit.offset) < 1) {
    refuse("本月出生时辰修改次数已用完", "You have used this month's changes of the birth hour.");
  }
  saveBirth(visit.db, user.id, { ...birth, hour }, visit.at, isCounted);
}

/**
 * A field counts as sent when its key is present, whatever its value, so `discoverable: false` is
 * applied too.
 */
export function updateProfile(visit: Visit, user: User, update: UserUpdate) {
  const { db, at, today } = visit;
  const birth = birthOf(db, user.id);
  if ("avatar" in update) db.run("UPDATE users SET avatar = ? WHERE id = ?", update.avatar, user.id);
  if ("nickname" in update) changeNickname(visit, user, update.nickname);
  // An unchanged gender adds no version.
  if ("gender" in update && update.gender !== birth.gender) {
    saveBirth(db, user.id, { ...birth, gender: update.gender }, at);
  }
  if ("birth_hour" in update) changeHour(visit, user, birth, update.birth_hour);
  if ("birth_year" in update) {
    if (!isWindowOpen(user, birth, at)) {
      refuse("出生日期暂不可修改，请联系客服", "The birth date is locked. Please write to support.");
    }
    // checkBirthDate refuses an impossible or future date before anything is saved, and returns
    // the names the record uses.
    saveBirth(db, user.id, { ...birth, ...checkBirthDate(update, today) }, at);
  }
  if ("birth_location" in update) saveBirth(db, user.id, { ...birth, ...placeOf(update) }, at);
  if ("discoverable" in update) {
    db.run("UPDATE users SET discoverable = ? WHERE id = ?", update.discoverable ? 1 : 0, user.id);
  }
}
