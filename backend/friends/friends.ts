/*
 * Keeps the `friendships` table, where a row is an open invitation as long as `accepted_at` is
 * null and a friendship afterwards. `invite` inserts a row or, if the other side asked first,
 * hands theirs to `befriend`, which also gives out experience and badges. `reject` deletes the row
 * and writes down the refusal, which makes the same asker wait before `invite` lets them try
 * again. The record functions show a row from the side of one of the two, so they need the user
 * who is looking as well as the row.
 */
import { type BirthRecord, birthFields, birthOf, type signsOf } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import type { Database } from "#/backend/database";
import { dayLength } from "#/backend/days";
import { Failure, refuse } from "#/backend/failure";
import { earnBadge } from "#/backend/rewards/badges";
import { balance, credit } from "#/backend/rewards/ledger";
import { levelAt } from "#/backend/rewards/levels";
import type { Friendship, Invitation } from "#/contract/friendship";
import { limits } from "#/contract/limits";
import { experience } from "#/contract/rewards";

/**
 * The direction of asker and asked stays after acceptance, so code that wants "the friend" goes
 * through `otherOf` instead of reading either column.
 */
export type FriendshipRow = {
  id: number;
  asker_id: number;
  asked_id: number;
  message: string;
  accepted_at: number | null;
};

/** Two people who were born on one day of the year. */
export const isKin = (one: BirthRecord, other: BirthRecord) =>
  one.month !== null && one.month === other.month && one.day === other.day;

export const levelOf = (db: Database, userId: number) => levelAt(balance(db, userId, "experience")).level;

/** The other one of the two. */
export const otherOf = ({ asker_id, asked_id }: FriendshipRow, userId: number) =>
  asker_id === userId ? asked_id : asker_id;

/**
 * Somebody whose `deleted_at` is set counts as missing, which makes their friendships and
 * invitations unreachable too.
 */
export const findPerson = (db: Database, id: number) =>
  db.get<User>("SELECT * FROM users WHERE id = ? AND deleted_at IS NULL", id);

/** What the two learn of each other while one of them still has to answer. */
export function invitationRecord(db: Database, row: FriendshipRow, user: User): Invitation {
  // The row must be one of this user's own: for an outsider `otherOf` would quietly give the
  // asker.
  const other = findPerson(db, otherOf(row, user.id));
  // Not an answer meant for users: callers are to drop rows with a deleted counterpart first, as
  // `ownFriendship` and `friendshipsOf` do.
  if (!other) throw new Error(`Friendship ${row.id} speaks of nobody`);
  const { id, nickname, avatar } = other;
  // A shared birthday gives away a birthday. While the invitation is open it is told only if both
  // are discoverable; otherwise `is_kin` is false even for kin. Acceptance lifts this.
  const mayBeFound = row.accepted_at !== null || (user.discoverable && other.discoverable);
  return {
    id: row.id,
    ...(row.message && { message: row.message }),
    counterpart: {
      id,
      nickname,
      avatar,
      is_kin: Boolean(mayBeFound) && isKin(birthOf(db, user.id), birthOf(db, id)),
    },
  };
}

export function friendshipRecord(db: Database, row: FriendshipRow, user: User): Friendship {
  const { counterpart, ...record } = invitationRecord(db, row, user);
  const { id } = counterpart;
  // `birth_year` is split off so that the spread below doesn't pass it on with the signs.
  const { birth_year, ...signs }: Partial<ReturnType<typeof signsOf>> = birthFields(birthOf(db, id));
  return { ...record, counterpart: { ...counterpart, level: levelOf(db, id), ...signs } };
}

/** All friendships of somebody with people who are still there. */
export const friendshipsOf = `SELECT friendships.* FROM friendships
  JOIN users ON users.id = iif(asker_id = ?1, asked_id, asker_id) AND users.deleted_at IS NULL
  WHERE (asker_id = ?1 OR asked_id = ?1) AND accepted_at IS NOT NULL`;

/**
 * The id settles the order of friendships accepted at the same moment.
 */
export const friendsOf = (db: Database, userId: number) =>
  db.all<FriendshipRow>(`${friendshipsOf} ORDER BY accepted_at DESC, friendships.id DESC`, userId);

const isGone = () =>
  new Failure(404, {
    zh: "你们之间已没有这条邀请或好友关系",
    en: "This friendship or invitation is no longer there.",
  });

/** One's own friendship or invitation; those of others can't be told from those that never were. */
export function ownFriendship({ db }: Visit, userId: number, id: number): FriendshipRow {
  const row = db.get<FriendshipRow>(
    "SELECT * FROM friendships WHERE id = ?1 AND (asker_id = ?2 OR asked_id = ?2)",
    id,
    userId,
  );
  // A deleted counterpart gives the same 404 as a row that doesn't exist.
  if (!row || !findPerson(db, otherOf(row, userId))) throw isGone();
  return row;
}

/** An open invitation that was sent to this user. */
export function invitationTo(visit: Visit, userId: number, id: number) {
  const row = ownFriendship(visit, userId, id);
  // Only the one who was asked can answer, and only while it is open. The asker trying to accept
  // their own invitation gets the same 404.
  if (row.asked_id !== userId || row.accepted_at !== null) throw isGone();
  return row;
}

/** Both have wanted it. */
export function befriend(
  visit: Pick<Visit, "db" | "at" | "today">,
  { id, asker_id, asked_id }: FriendshipRow,
) {
  const { db, at, today } = visit;
  // Has to come before the loop: `friendsOf` reads accepted rows only, so the new friend would
  // otherwise be missing from the kin counted there.
  db.run("UPDATE friendships SET accepted_at = ? WHERE id = ?", at, id);
  for (const userId of [asker_id, asked_id]) {
    // Credited to both for any accepted friendship, whether or not they share a birthday; that
    // matters only for the badges below.
    credit(visit, userId, "experience", "kin", today, experience.kin);
    const birth = birthOf(db, userId);
    // Counts kin among all friends, not just the new one, so the badge calls are repeated at later
    // friendships as well.
    const kin = friendsOf(db, userId).filter((row) => isKin(birth, birthOf(db, otherOf(row, userId))));
    if (kin.length > 0) earnBadge(visit, userId, "kin_first");
    if (kin.length >= 10) earnBadge(visit, userId, "kin_10");
  }
}

/** The one who asked may do so again, but not at once. */
export function reject({ db, at }: Visit, { id, asker_id, asked_id }: FriendshipRow) {
  db.run("DELETE FROM friendships WHERE id = ?", id);
  // Holds in one direction: the one who said no doesn't have to wait because of it before inviting
  // the other.
  db.run("INSERT OR REPLACE INTO refused_invitations VALUES (?, ?, ?)", asker_id, asked_id, at);
}

function refuseAfterRefusal({ db, at }: Visit, asker: User, asked: User) {
  const refused = db.get<{ refused_at: number }>(
    "SELECT refused_at FROM refused_invitations WHERE asker_id = ? AND asked_id = ?",
    asker.id,
    asked.id,
  );
  // A fraction of days. If the limit were 7 and the refusal 1.5 days old, 5.5 would be left, told
  // as 6. Without a refusal it is 0 and the invitation goes on.
  const days = refused ? limits.daysAfterRefusal - (at - refused.refused_at) / dayLength : 0;
  if (days <= 0) return;
  const left = Math.ceil(days);
  refuse(
    `对方这次没有接受。过 ${left} 天可以再邀请一次`,
    `They said no this time. You can ask again in ${left === 1 ? "a day" : `${left} days`}.`,
  );
}

/** Asks somebody, or answers them when they have asked already. */
export function invite(visit: Visit, asker: User, asked: User, message: string) {
  const { db, at } = visit;
  if (asked.id === asker.id) refuse("这是你自己的邀请码", "This is your own invite code.");
  // Finds the pair whoever asked first: users 9 and 5 are looked up as 5 and 9 in both directions.
  const row = db.get<FriendshipRow>(
    "SELECT * FROM friendships WHERE min(asker_id, asked_id) = ? AND max(asker_id, asked_id) = ?",
    Math.min(asker.id, asked.id),
    Math.max(asker.id, asked.id),
  );
  if (row && row.accepted_at !== null) refuse("你们已经是好友了", "You are friends already.");
  // Asking twice changes nothing: the first invitation stands and the new message is dropped.
  if (row?.asker_id === asker.id) return { id: row.id, status: "pending" as const };
  // What remains is an open invitation from the other side, so asking them back is a yes.
  if (row) {
    befriend(visit, row);
    return { id: row.id, status: "accepted" as const };
  }
  // Comes after the lookup, so a waiting time doesn't keep anybody from accepting an invitation
  // that is already there.
  refuseAfterRefusal(visit, asker, asked);
  const { id } = db.get<{ id: number }>(
    "INSERT INTO friendships (asker_id, asked_id, message, created_at) VALUES (?, ?, ?, ?) RETURNING id",
    asker.id,
    asked.id,
    message,
    at,
  ) as { id: number };
  return { id, status: "pending" as const };
}
