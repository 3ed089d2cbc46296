/*
 * Applies one change to a profile, recognised by the key that the update carries. Picture,
 * nickname and visibility are written to the user's row. Gender, hour, date and place go through
 * `saveBirth`, which gets the whole current record with the new fields laid over it, so that the
 * others are kept. Limits are checked before anything is written, and the code counts on `refuse`
 * not returning.
 */
import {
  type BirthRecord,
  birthOf,
  branchHour,
  checkBirthDate,
  hourChangesLeft,
  placeOf,
  saveBirth,
} from "#/backend/accounts/births";
import { checkNickname } from "#/backend/accounts/signUp";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { dayLength } from "#/backend/days";
import { refuse } from "#/backend/failure";
import { limits } from "#/contract/limits";
import type { UserUpdate } from "#/contract/user";
import { isWindowOpen } from "./profile";

function changeNickname({ db, at }: Visit, user: User, nickname: string) {
  const name = checkNickname(nickname, limits.nickname);
  // The same name again is no change: it is neither refused nor does it start a new wait.
  if (name === user.nickname) return;
  // With a limit of 30 days and a change 10.5 days ago, 19.5 days are left, and the message says
  // 20.
  const wait = (user.nickname_changed_at ?? 0) + limits.nicknameChangeDays * dayLength - at;
  // Null means that the name was never changed, so the first change needs no wait.
  if (user.nickname_changed_at !== null && wait > 0) {
    const days = Math.ceil(wait / dayLength);
    refuse(
      `昵称每 ${limits.nicknameChangeDays} 天可修改一次，还需等待 ${days} 天`,
      `The nickname can change once in ${limits.nicknameChangeDays} days. ${days} more to go.`,
    );
  }
  db.run("UPDATE users SET nickname = ?, nickname_changed_at = ? WHERE id = ?", name, at, user.id);
}

function changeHour(visit: Visit, user: User, birth: BirthRecord, chosen: number) {
  const hour = branchHour(chosen);
  // Compared after `branchHour`: another hour that it turns into the stored one uses up no change.
  if (hour === birth.hour) return;
  // Entering an hour for the first time is free; only replacing a known one counts toward the
  // month.
  const isCounted = birth.hour !== null;
  if (isCounted && hourChangesLeft(visit.db, user.id, visit.at, visit.offset) < 1) {
    refuse("本月出生时辰修改次数已用完", "You have used this month's changes of the birth hour.");
  }
  saveBirth(visit.db, user.id, { ...birth, hour }, visit.at, isCounted);
}

export function updateProfile(visit: Visit, user: User, update: UserUpdate) {
  const { db, at, today } = visit;
  const birth = birthOf(db, user.id);
  if ("avatar" in update) {
    db.run("UPDATE users SET avatar = ? WHERE id = ?", update.avatar, user.id);
  } else if ("nickname" in update) {
    changeNickname(visit, user, update.nickname);
  } else if ("gender" in update) {
    // Choosing the same gender again saves no new record.
    if (update.gender !== birth.gender) saveBirth(db, user.id, { ...birth, gender: update.gender }, at);
  } else if ("birth_hour" in update) {
    changeHour(visit, user, birth, update.birth_hour);
  } else if ("birth_year" in update) {
    // Comes before the date is checked: while the window is closed, any date is refused, even the
    // present one.
    if (!isWindowOpen(user, birth, at)) {
      refuse("出生日期暂不可修改，请联系客服", "The birth date is locked. Please write to support.");
    }
    saveBirth(db, user.id, { ...birth, ...checkBirthDate(update, today) }, at);
  } else if ("birth_location" in update) {
    saveBirth(db, user.id, { ...birth, ...placeOf(update) }, at);
  } else if ("discoverable" in update) {
    // Stored as 1 or 0; `profileOf` turns it back by comparing with 1.
    db.run("UPDATE users SET discoverable = ? WHERE id = ?", update.discoverable ? 1 : 0, user.id);
  } else {
    // Whatever is promised and not stored above fails to compile here.
    update satisfies never;
  }
}
