/*
 * Stores drift bottles, reads them back for their writers and counts what each user may still do
 * in a day. Rows come from one joined query that puts a bottle together with its photo and its
 * catch. No status is stored: statusOf() works it out from the times in the row and the present
 * moment. cast() checks a new bottle and hands it to throwIn(), which writes the row that the
 * quota counts.
 */
import { birthFields, birthOf, type signsOf } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import type { Database } from "#/backend/database";
import { dayLength, timeAt } from "#/backend/days";
import { refuse } from "#/backend/failure";
import { newBottleCode } from "#/backend/secrets";
import { mascotReply } from "#/backend/texts/drift/mascotReplies";
import { driftErrorCodes as codes } from "#/contract/codes";
import type { DriftBottle, DriftCast, DriftCastResult, DriftTemplate, DriftToday } from "#/contract/drift";
import { limits } from "#/contract/limits";
import { packPhoto, photoAddress } from "./photos";
import { lookAt } from "./wording";

/** A bottle with what happened to it. */
export type BottleRow = {
  id: number;
  user_id: number;
  template: DriftTemplate;
  content: string;
  byline: string;
  shows_signs: 0 | 1;
  code: string;
  created_at: number;
  returned_at: number | null;
  reported_at: number | null;
  photo: string | null;
  /**
   * This and the fields below are null until somebody catches the bottle, because the catch comes
   * from a left join.
   */
  catch_id: number | null;
  caught_at: number | null;
  answered_at: number | null;
  letter: string | null;
  letter_byline: string | null;
};

/**
 * Callers add their own WHERE. The id and created_at are those of the bottle, so the same columns
 * of the catch need other names. A bottle gives one row as long as it has at most one photo and
 * one catch.
 */
export const bottles = `SELECT bottles.*, bottle_photos.name AS photo, catches.id AS catch_id,
  catches.created_at AS caught_at, catches.answered_at, catches.letter, catches.byline AS letter_byline
  FROM bottles LEFT JOIN bottle_photos ON bottle_photos.bottle_id = bottles.id
  LEFT JOIN catches ON catches.bottle_id = bottles.id`;

/** What whoever holds the bottle may read: nothing of it leads to its writer, unless they signed it. */
export function contentOf(db: Database, { user_id, shows_signs, ...row }: BottleRow) {
  // The signs are worked out from the writer's birth data at each reading, and not looked up at
  // all unless the writer chose to show them.
  const signs: Partial<ReturnType<typeof signsOf>> = shows_signs ? birthFields(birthOf(db, user_id)) : {};
  return {
    template: row.template,
    content: row.content,
    display_name: row.byline,
    ...(signs.zodiac && { zodiac_tag: signs.zodiac, chinese_zodiac_tag: signs.chinese_zodiac }),
    ...(row.photo && { gift: { url: photoAddress(row.photo) } }),
    bottle_code: row.code,
    is_official: false,
  };
}

export const letterOf = ({ letter, letter_byline }: BottleRow) =>
  letter ? { reply_content: letter, reply_display_name: letter_byline ?? "" } : {};

/** Nobody caught it for a day. */
const wasLeft = ({ created_at, caught_at }: BottleRow, at: number) =>
  (caught_at ?? at) - created_at >= dayLength;

function statusOf(row: BottleRow, at: number): DriftBottle["status"] {
  // Its letter has been read: nothing that its finder does later takes it away.
  if (row.returned_at !== null) return "returned";
  // Stands before the letter and the catch, so a reported bottle stays sunk even if it was
  // answered.
  if (row.reported_at !== null) return "sunk";
  // A letter is aboard but has not been taken in; until then the writer sees the bottle as still
  // at sea.
  if (row.answered_at !== null) return "sea";
  if (row.caught_at !== null) return "picked";
  // “replied” speaks of the mascot, not of a finder: a bottle that nobody has caught turns from
  // “sea” to “replied” exactly 24 hours after it was cast.
  return wasLeft(row, at) ? "replied" : "sea";
}

function ownBottle(visit: Visit, row: BottleRow): DriftBottle {
  const { db, at, offset } = visit;
  const status = statusOf(row, at);
  const isBack = status === "returned";
  // A returned bottle tells when its letter was written.
  const moment = isBack ? row.answered_at : row.caught_at;
  // The mascot's reply does not hang on the status, as wasLeft() measures only up to the catch. A
  // bottle caught after 30 hours keeps the reply, one caught after 5 hours never gets it. The
  // finder's letter goes out only once the bottle is back.
  return {
    bottle_id: row.id,
    ...contentOf(db, row),
    status,
    audit_state: "passed",
    ...(wasLeft(row, at) && { official_reply: mascotReply(row, visit) }),
    ...(isBack && letterOf(row)),
    ...(moment !== null && { picked_at: timeAt(moment, offset) }),
  };
}

/**
 * The statement must name its result count and take the user's id first, then the day.
 */
const count = (db: Database, sql: string, user: User, day: string) =>
  db.get<{ count: number }>(sql, user.id, day)?.count ?? 0;

/**
 * Never below 0, even when more was used than the limit allows: 5 used of 3 leaves 0.
 */
const quota = (used: number, limit: number) => ({ used, limit, remaining: Math.max(0, limit - used) });

const castQuota = ({ db, today }: Visit, user: User) =>
  quota(
    count(db, "SELECT count(*) AS count FROM bottles WHERE user_id = ? AND day = ?", user, today),
    limits.castsPerDay,
  );

export const pickQuota = ({ db, today }: Visit, user: User) =>
  quota(
    count(db, "SELECT count(*) AS count FROM catches WHERE user_id = ? AND day = ?", user, today),
    limits.picksPerDay,
  );

/** One's own bottles with a letter aboard, the longest on their way first. */
export const comingHome = ({ db }: Visit, user: User) =>
  db.get<BottleRow>(
    `${bottles} WHERE bottles.user_id = ? AND answered_at IS NOT NULL AND returned_at IS NULL
     AND reported_at IS NULL ORDER BY answered_at LIMIT 1`,
    user.id,
  );

/**
 * When the picks are used up and a letter waits to come home, remaining says 1 although used has
 * reached the limit. The list holds the 20 newest bottles.
 */
export function todayAtSea(visit: Visit, user: User): DriftToday {
  const pick = pickQuota(visit, user);
  const own = visit.db.all<BottleRow>(
    `${bottles} WHERE bottles.user_id = ? ORDER BY bottles.id DESC LIMIT 20`,
    user.id,
  );
  return {
    post: castQuota(visit, user),
    // Taking one's own bottle in is free, so the net stays open for it.
    pick: pick.remaining === 0 && comingHome(visit, user) ? { ...pick, remaining: 1 } : pick,
    my_bottles: own.map((row) => ownBottle(visit, row)),
  };
}

/**
 * Needed at run time, since the type does not stop a request from naming another template.
 */
const templates: readonly DriftTemplate[] = ["heart", "wish", "ask"];

type NewBottle = { template: DriftTemplate; content: string; byline: string; showsSigns: boolean };

/**
 * Checks neither text nor quota; cast() does that beforehand. The day stored here is the one
 * castQuota() counts by, so both must take it from the same today. Answers the new bottle's id.
 */
export const throwIn = (
  { db, at, today }: Pick<Visit, "db" | "at" | "today">,
  userId: number,
  { template, content, byline, showsSigns }: NewBottle,
) =>
  db.insert(
    `INSERT INTO bottles (user_id, template, content, byline, shows_signs, code, day, created_at)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?)`,
    userId,
    template,
    content,
    byline,
    showsSigns ? 1 : 0,
    newBottleCode(),
    today,
    at,
  );

export function cast(visit: Visit, user: User, bottle: DriftCast) {
  const content = bottle.content.trim();
  const byline = bottle.display_name?.trim() ?? "";
  if (!templates.includes(bottle.template))
    refuse("请先选一个模板", "Please choose a template first.", codes.templateInvalid);
  // The text is trimmed by now, so one of spaces alone counts as empty.
  if (!content) refuse("还什么都没写呢", "You haven't written anything yet.", codes.contentEmpty);
  if (content.length > limits.bottleText) {
    refuse(
      `最多 ${limits.bottleText} 字，现在是 ${content.length} 字`,
      `A bottle holds up to ${limits.bottleText} characters; you have ${content.length}.`,
      codes.contentTooLong,
    );
  }
  // Looks at the byline too, as it is also read by others. Whatever comes back is the answer, and
  // no bottle is stored or counted. It stands before the quota, so it also reaches somebody who
  // has no casts left.
  const care = lookAt(visit, `${content}\n${byline}`);
  if (care) return care;
  if (castQuota(visit, user).remaining === 0)
    refuse("今天的瓶子投完了，明天再来吧", "You have no bottles left today.", codes.noCastsLeft);
  const { template, show_zodiac_tags } = bottle;
  const id = throwIn(visit, user.id, { template, content, byline, showsSigns: show_zodiac_tags });
  // Comes after the insert because the photo is tied to the bottle's id.
  if (bottle.gift_photo_id !== undefined) packPhoto(visit.db, user.id, bottle.gift_photo_id, id);
  return { crisis: false, accepted: true } satisfies DriftCastResult;
}
