/*
 * Puts together what a user is shown of an account: the full profile, and a smaller card. Both
 * start from the user's row and the birth record, and look up balances and counts at the moment of
 * the call. Nothing is written here. The rule for the edit window is shared with the update code,
 * so that what the profile announces and what a change is allowed to do agree.
 */
import { type BirthRecord, birthFields, birthOf, hourChangesLeft } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { timeAt } from "#/backend/days";
import { collectedPeople } from "#/backend/people/collection";
import { balance } from "#/backend/rewards/ledger";
import { cardsHeld, streakOn } from "#/backend/rewards/streak";
import { skyOf } from "#/backend/texts/fusion/sky";
import type { UserCard, UserProfile } from "#/contract/user";
import { hourToZhi } from "#/lore/hours";

/**
 * Without a birth year the date may be entered at any time. Afterwards it is open only until the
 * stored moment, in milliseconds; null counts as 0 and so as closed, and the last moment itself is
 * closed too.
 */
export const isWindowOpen = (user: User, birth: BirthRecord, at: number) =>
  birth.year === null || (user.birth_window_until ?? 0) > at;

export function profileOf(visit: Visit, user: User): UserProfile {
  const { db, at, offset, today } = visit;
  const birth = birthOf(db, user.id);
  const { location, longitude } = birth;
  // Signs need a birth date. Without a year both sign fields are left out below.
  const sky = birth.year ? skyOf({ birth }) : undefined;
  const changed = user.nickname_changed_at;
  // Spreading `false` or `undefined` adds nothing, so fields with a condition are absent when
  // unknown, not null.
  return {
    id: user.id,
    nickname: user.nickname,
    avatar: user.avatar,
    gender: birth.gender,
    ...birthFields(birth),
    ...(sky && { moon_sign: sky.signs.Moon.key }),
    ...(sky?.rising && { rising_sign: sky.rising.key }),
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
 * An unknown birthplace is an empty string here, while the profile leaves the field out.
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
