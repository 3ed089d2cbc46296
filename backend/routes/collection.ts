/*
 * Keeps the famous people a user has collected and shows them as a list or as a compendium of
 * their own birthday. Adding somebody also counts the collection and hands out badges; removing
 * somebody takes only the row away.
 */
import { birthOf } from "#/backend/accounts/births";
import { id } from "#/backend/checks";
import { refuse } from "#/backend/failure";
import { collectedPeople, collectionOf, compendiumOf } from "#/backend/people/collection";
import { bornOn, famousPerson } from "#/backend/people/people";
import { earnBadge } from "#/backend/rewards/badges";
import { route } from "#/backend/route";
import type { BadgeCode } from "#/contract/badges";

const badges: readonly (readonly [goal: number, code: BadgeCode])[] = [
  [10, "collector_10"],
  [50, "collector_50"],
  [150, "collector_150"],
];

export const collectionRoutes = [
  route("GET /collections", {}, ({ db, user, lang, offset }) => ({
    list: collectionOf(db, user.id, lang, offset),
  })),
  route("GET /collections/compendium", {}, ({ db, user, lang }) => {
    const { month, day } = birthOf(db, user.id);
    const collected = new Set(collectedPeople(db, user.id).map(({ person_id }) => person_id));
    // Without a known birthday the compendium is built from an empty list instead of being
    // refused.
    return compendiumOf(month && day ? bornOn(month, day) : [], collected, lang);
  }),
  route("POST /collections/:id", { params: id }, (call) => {
    const { db, user, params, at } = call;
    if (!famousPerson(params.id)) refuse("没有找到这位名人", "There is no such person.");
    // A repeated request is no error: a row that breaks a uniqueness rule is ignored.
    db.run(
      "INSERT OR IGNORE INTO collected_people (user_id, person_id, created_at) VALUES (?, ?, ?)",
      user.id,
      params.id,
      at,
    );
    // Counted after the insert, so the new person is included. Every goal reached is reported
    // again each time, for example the badges for 10 and 50 at a count of 60, so earnBadge has to
    // cope with badges already held.
    const count = collectedPeople(db, user.id).length;
    for (const [goal, code] of badges) if (count >= goal) earnBadge(call, user.id, code);
    return {};
  }),
  route("DELETE /collections/:id", { params: id }, ({ db, user, params }) => {
    // Bound to the user as well as the person, so nobody else's collection changes. Removing
    // somebody who isn't there matches no row and gives the same answer.
    db.run("DELETE FROM collected_people WHERE user_id = ? AND person_id = ?", user.id, params.id);
    return {};
  }),
];
