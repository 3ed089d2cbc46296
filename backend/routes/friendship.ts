/*
 * Handles invitations between users and the friendships that come of them. Both are rows of the
 * same table: accepted_at is null while an invitation is open and is what tells the two apart. The
 * asker and the asked stand in separate columns, so the lists pick a side and the rest finds the
 * other person with otherOf. Two further lists look for kin, and friends can have their charts
 * compared.
 */
import * as v from "valibot";
import { findByCode } from "#/backend/accounts/attempts";
import { birthOf, signsOf } from "#/backend/accounts/births";
import { id, text } from "#/backend/checks";
import { refuseUnfit } from "#/backend/drift/wording";
import { refuse } from "#/backend/failure";
import { compareFriends } from "#/backend/friends/compare";
import {
  befriend,
  type FriendshipRow,
  findPerson,
  friendshipRecord,
  friendshipsOf,
  friendsOf,
  invitationRecord,
  invitationTo,
  invite,
  isKin,
  levelOf,
  otherOf,
  ownFriendship,
  reject,
} from "#/backend/friends/friends";
import { trueKinOf } from "#/backend/friends/trueKin";
import { pageOf, pageQuery } from "#/backend/paging";
import { route, slowRoute } from "#/backend/route";
import { careForWriter } from "#/backend/texts/care/care";
import { understand } from "#/backend/understanding/understand";
import type { KinFriend } from "#/contract/friendship";
import { limits } from "#/contract/limits";

const page = { query: v.object(pageQuery) };
/**
 * A code of nothing but spaces is empty after trimming and is refused. A message left out becomes
 * an empty string, so the handler has text to judge in either case.
 */
const invitation = v.object({
  invite_code: v.pipe(text(16), v.trim(), v.nonEmpty()),
  message: v.optional(v.pipe(text(limits.friendMessage), v.trim()), ""),
});

/** Open invitations, by the side on which the user stands. */
const openBy = (own: "asker_id" | "asked_id", other: string) =>
  `SELECT friendships.* FROM friendships JOIN users ON users.id = ${other} AND users.deleted_at IS NULL
   WHERE ${own} = ? AND accepted_at IS NULL ORDER BY friendships.created_at DESC, friendships.id DESC`;

export const friendshipRoutes = [
  // Not slow, but a wrong code is refused and counted all the same.
  slowRoute("POST /friendships/invite", { body: invitation }, (call) => {
    const { invite_code, message } = call.body;
    const said = understand(message, call.lang);
    const care = careForWriter(said, call);
    // The wording is judged before the code is looked up, so an unfit message goes no further,
    // whether or not the code exists.
    if (!care) refuseUnfit(said);
    const asked = findByCode(call, invite_code, call.user);
    if (!asked) return refuse("没有找到这个邀请码", "There is nobody with this invite code.");
    // A cry for help arrives, and whoever sent it reads whom else to call.
    return { ...call.db.transaction(() => invite(call, call.user, asked, message)), ...care };
  }),
  route("GET /friendships", page, (call) => {
    // The shared query has no order of its own, and pages need a fixed one; the id settles rows
    // accepted at the same moment.
    const order = `${friendshipsOf} ORDER BY accepted_at DESC, friendships.id DESC`;
    const { list, total } = pageOf<FriendshipRow>(call, order, call.user.id);
    return { list: list.map((row) => friendshipRecord(call.db, row, call.user)), total };
  }),
  route("GET /friendships/requests", page, (call) => {
    // The user is the one asked, and the join is on the asker, so invitations from deleted
    // accounts drop out of the list.
    const { list, total } = pageOf<FriendshipRow>(call, openBy("asked_id", "asker_id"), call.user.id);
    return { list: list.map((row) => invitationRecord(call.db, row, call.user)), total };
  }),
  route("GET /friendships/sent", page, (call) => {
    // The same query with the sides swapped: here the account of the person asked must still
    // exist.
    const { list, total } = pageOf<FriendshipRow>(call, openBy("asker_id", "asked_id"), call.user.id);
    return { list: list.map((row) => invitationRecord(call.db, row, call.user)), total };
  }),
  route("POST /friendships/:id/accept", { params: id }, (call) => {
    befriend(call, invitationTo(call, call.user.id, call.params.id));
    return {};
  }),
  route("POST /friendships/:id/reject", { params: id }, (call) => {
    reject(call, invitationTo(call, call.user.id, call.params.id));
    return {};
  }),
  route("DELETE /friendships/:id", { params: id }, (call) => {
    const { db, user, params } = call;
    // The row is looked up with the user's id first, and the id found there is the one deleted.
    // Nothing asks for accepted_at, so this also removes an invitation that is still open.
    db.run("DELETE FROM friendships WHERE id = ?", ownFriendship(call, user.id, params.id).id);
    return {};
  }),
  route("GET /friendships/kin", {}, ({ db, user }) => {
    const own = birthOf(db, user.id);
    // Returning an empty list drops a friend, and a list of one keeps them, so flatMap filters and
    // converts in one pass.
    const list = friendsOf(db, user.id).flatMap((row): KinFriend[] => {
      const friend = findPerson(db, otherOf(row, user.id));
      const birth = friend && birthOf(db, friend.id);
      if (!friend || !birth || !isKin(own, birth)) return [];
      const { year, month, day } = birth;
      // A birth can lack parts of its date, while the signs need year, month and day.
      if (!year || !month || !day) return [];
      // The zodiac is taken out so that it does not travel with the other signs into the answer.
      const { zodiac, ...born } = signsOf(year, month, day);
      const { id, nickname, avatar } = friend;
      return [{ id, nickname, avatar, level: levelOf(db, id), ...born }];
    });
    // This list is not paged, so the total is the number left after filtering, not the number of
    // friends.
    return { list, total: list.length };
  }),
  route("GET /friendships/kin-true", {}, (call) => ({
    list: trueKinOf(call, call.user),
    discoverable: call.user.discoverable === 1,
  })),
  route("GET /friendships/:id/compare", { params: id }, (call) => {
    const row = ownFriendship(call, call.user.id, call.params.id);
    const friend = findPerson(call.db, otherOf(row, call.user.id));
    // An open invitation is found by ownFriendship as well, so acceptance is checked here. A
    // friend who can no longer be found gets the same refusal.
    if (!friend || row.accepted_at === null)
      return refuse("成为好友后才能合盘", "You can compare charts once you are friends.");
    return compareFriends(call, call.user, friend);
  }),
];
