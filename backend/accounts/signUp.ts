/*
 * Turns what a newcomer sends into an account, or opens the one they already have. Nickname and
 * birth are checked and cleaned first, and a typed invitation code is tried before the sign-up
 * transaction. Creating the account then inserts the user, saves the first birth version, credits
 * the starting gifts and those for an invitation, and opens a session. The later steps need the id
 * that the insert returns, so it has to come first.
 */
import type { Visit } from "#/backend/call";
import { refuse } from "#/backend/failure";
import { credit } from "#/backend/rewards/ledger";
import type { AcquisitionFields, InvitationFields, LoginResult, RegistrationFields } from "#/contract/auth";
import { points, repairCards } from "#/contract/rewards";
import type { Gender } from "#/contract/user";
import { findByCode } from "./attempts";
import { branchHour, checkBirthDate, noBirth, placeOf, saveBirth } from "./births";
import { openSession } from "./sessions";
import { freeInviteCode, type Identity, type User, userByInviteCode } from "./users";

export type Newcomer = RegistrationFields & AcquisitionFields & InvitationFields & { avatar?: string };

/** Whoever tells a nickname or a birth date wants an account; an invitation code alone doesn't say so. */
export const wantsAccount = ({ nickname, birth_year, birth_month, birth_day }: Newcomer) =>
  [nickname, birth_year, birth_month, birth_day].some((field) => field !== undefined);

export function checkNickname(nickname: string, longest: number) {
  // Callers must store the returned name, not what they passed in: control characters and outer
  // spaces are gone from it.
  const name = nickname.replace(/\p{Cc}/gu, "").trim();
  // Asks for at least one character that is neither a separator nor of the invisible kinds. A name
  // made of zero-width spaces survives the trim but is refused here.
  const isSeen = /[^\p{C}\p{Z}]/u.test(name);
  if (!isSeen) refuse("昵称不能为空", "The nickname must not be blank.");
  // Length is in UTF-16 units, so many emoji count as two or more.
  if (name.length > longest) {
    refuse(`昵称最多 ${longest} 个字符`, `The nickname can have up to ${longest} characters.`);
  }
  return name;
}

/** The date may only be missing in accounts that come from a provider. */
export function readBirth(fields: Newcomer, visit: Visit, isDateNeeded: boolean) {
  const { birth_year, birth_month, birth_day, birth_hour, birth_location } = fields;
  // A fresh copy, because the assignments below would otherwise write into the shared blank
  // record.
  const birth = { ...noBirth, gender: (fields.gender ?? "") as Gender | "" };
  // One part of a date is enough to demand all of it. A year and month without a day give day 0,
  // which is no real date and is refused.
  if (isDateNeeded || birth_year || birth_month || birth_day) {
    const date = { birth_year: birth_year ?? 0, birth_month: birth_month ?? 0, birth_day: birth_day ?? 0 };
    Object.assign(birth, checkBirthDate(date, visit.today));
  }
  // Compared with undefined because midnight is hour 0, which is stored as 23.
  if (birth_hour !== undefined) birth.hour = branchHour(birth_hour);
  const { birth_longitude, birth_latitude, birth_tz } = fields;
  // A place is taken whole or dropped without a refusal. Coordinates are compared with undefined,
  // since 0 is a real longitude and latitude.
  if (birth_location && birth_longitude !== undefined && birth_latitude !== undefined && birth_tz) {
    Object.assign(birth, placeOf({ birth_location, birth_longitude, birth_latitude, birth_tz }));
  }
  return birth;
}

/** One of a link may be old, but whoever typed a code meant it. Belongs before the transaction that signs up. */
export function checkTypedCode(visit: Visit, { invite_code = "", is_code_typed }: InvitationFields) {
  // A code that wasn't typed passes unchecked. A typed one is looked up without a user, so wrong
  // tries count against the address for that day.
  if (!is_code_typed || findByCode(visit, invite_code)) return;
  refuse(
    "没有这个邀请码。请和好友核对一下，或者先空着",
    "There is no such invitation code. Please check it with your friend, or leave it empty.",
  );
}

/** Whoever taps again because the answer was lost does so within this time. */
const repeats = 10 * 60_000;

/** Opens the account that somebody has. A registration sent once more is still one, and not their return. */
export function signIn(visit: Visit, user: User, { nickname }: Newcomer): LoginResult {
  const session = openSession(visit, user.id);
  // An account made 4 minutes ago under the same nickname counts as a repeat, one made 12 minutes
  // ago doesn't. The bonus is only reported again; nothing is credited here.
  const isRepeated = nickname?.trim() === user.nickname && visit.at - user.created_at < repeats;
  return isRepeated ? { ...session, beta_bonus_points: points.newAccount } : session;
}

/**
 * The order must match the first four columns of the insert in signUp, which fills them by
 * position.
 */
const identities = ["email", "phone", "apple_id", "google_id"] as const;

export function signUp(
  visit: Visit,
  { by, name }: Identity,
  newcomer: Newcomer & { nickname: string },
  birth: ReturnType<typeof readBirth>,
  passwordHash: string | null,
): LoginResult {
  const { db, at } = visit;
  // An unknown code just means no inviter; the sign-up goes on.
  const inviter = newcomer.invite_code ? userByInviteCode(db, newcomer.invite_code) : undefined;
  const { utm_source, utm_medium, utm_campaign, referrer } = newcomer;
  const id = db.insert(
    `INSERT INTO users (email, phone, apple_id, google_id, password_hash, nickname, avatar, invite_code,
     invited_by, acquisition, created_at) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
    ...identities.map((column) => (column === by ? name : null)),
    passwordHash,
    newcomer.nickname,
    newcomer.avatar ?? "",
    freeInviteCode(db),
    inviter?.id ?? null,
    JSON.stringify({ utm_source, utm_medium, utm_campaign, referrer }),
    at,
  );
  saveBirth(db, id, birth, at);
  credit(visit, id, "repair_card", "new_account", "", repairCards.atSignUp);
  credit(visit, id, "points", "new_account", "", points.newAccount);
  // Both sides get the same amount, and each entry carries the other's id.
  if (inviter) {
    credit(visit, id, "points", "invited", String(inviter.id), points.invitedFriend);
    credit(visit, inviter.id, "points", "invited_friend", String(id), points.invitedFriend);
  }
  return { ...openSession(visit, id), beta_bonus_points: points.newAccount };
}
