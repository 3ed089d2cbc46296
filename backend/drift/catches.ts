/*
 * Lets the finder of a bottle answer it or report it. Each of the three exported functions first
 * loads the catch through ownCatch, which throws unless it belongs to the user and its bottle is
 * unreported. The two answers then check the kind of bottle, refuse a second answer and read the
 * letter, and they write to the database only after all of that has passed. They rely on refuse
 * throwing, so nothing below a refusal runs.
 */
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { Failure, refuse } from "#/backend/failure";
import { credit } from "#/backend/rewards/ledger";
import { driftErrorCodes as codes } from "#/contract/codes";
import type { DriftCastResult, DriftLetter } from "#/contract/drift";
import { limits } from "#/contract/limits";
import { points } from "#/contract/rewards";
import { officialText } from "./official";
import { lookAt } from "./wording";

/**
 * A catch made by a pick has either a bottle_id, for a stranger's bottle, or an official text,
 * with the other one null.
 */
type Catch = { id: number; bottle_id: number | null; official: string | null; answered_at: number | null };

/** Only whoever caught a bottle can do anything with it, and only until it is reported. */
function ownCatch({ db }: Visit, user: User, id: number): Catch {
  // The LEFT JOIN keeps catches of official texts, which have no bottle; their reported_at is null
  // too, so they pass the last condition.
  const found = db.get<Catch>(
    `SELECT catches.* FROM catches LEFT JOIN bottles ON bottles.id = bottle_id
     WHERE catches.id = ? AND catches.user_id = ? AND reported_at IS NULL`,
    id,
    user.id,
  );
  if (found) return found;
  // A catch that doesn't exist, one of somebody else and a reported one get the same answer, so
  // the caller can't tell them apart.
  throw new Failure(
    404,
    { zh: "这枚瓶子已经不在海上了", en: "This bottle is no longer at sea." },
    codes.bottleNotFound,
  );
}

function readLetter(visit: Visit, { content, display_name = "" }: DriftLetter) {
  const letter = content.trim();
  const byline = display_name.trim();
  if (!letter) refuse("还什么都没写呢", "You haven't written anything yet.", codes.replyEmpty);
  // The length is taken after trimming, in UTF-16 units, so an emoji outside the basic plane
  // counts as two.
  if (letter.length > limits.bottleText) {
    refuse(
      `最多 ${limits.bottleText} 字，现在是 ${letter.length} 字`,
      `There is room for ${limits.bottleText} characters; you have ${letter.length}.`,
      codes.replyTooLong,
    );
  }
  // The byline is looked at together with the letter. If care is set, callers must return it
  // before they write anything, so that the catch stays unanswered.
  return { letter, byline, care: lookAt(visit, `${letter}\n${byline}`) };
}

function refuseSecond({ answered_at }: Catch) {
  if (answered_at !== null)
    refuse("这枚瓶子你已经回答过了", "You have already answered this bottle.", codes.replyDuplicate);
}

const notAllowed = () =>
  refuse("这枚瓶子不能这样回答", "This bottle can't be answered.", codes.replyNotAllowed);

/** Nobody reads the answer to a question of the app: it is not kept, only that there was one. */
export function answerOfficial(visit: Visit, user: User, id: number, answer: DriftLetter): DriftCastResult {
  const { db, at, today, lang } = visit;
  const found = ownCatch(visit, user, id);
  if (officialText(found.official)?.kind !== "question") notAllowed();
  refuseSecond(found);
  const { care } = readLetter(visit, answer);
  if (care) return care;
  db.run("UPDATE catches SET answered_at = ? WHERE id = ?", at, id);
  // The numbered turns cap the pay: with three a day they are "2026-03-05 1" to "2026-03-05 3".
  // The loop stops at the first turn that credit accepts, and if it accepts none the answer still
  // stands but brings 0 points.
  const turns = Array.from({ length: points.answeredBottlesPerDay }, (_, turn) => `${today} ${turn + 1}`);
  const isPaid = turns.some((turn) =>
    credit(visit, user.id, "points", "answered_bottle", turn, points.answeredBottle),
  );
  return {
    crisis: false,
    accepted: true,
    message: lang === "en" ? "Your answer is on its way" : "你的回答已送出",
    points: isPaid ? points.answeredBottle : 0,
  };
}

/** The letter goes into the bottle, which now drifts to nobody but its writer. */
export function answerStranger(visit: Visit, user: User, id: number, answer: DriftLetter): DriftCastResult {
  const { db, at } = visit;
  const found = ownCatch(visit, user, id);
  if (found.bottle_id === null) notAllowed();
  refuseSecond(found);
  const { letter, byline, care } = readLetter(visit, answer);
  if (care) return care;
  db.run("UPDATE catches SET letter = ?, byline = ?, answered_at = ? WHERE id = ?", letter, byline, at, id);
  return { crisis: false, accepted: true };
}

/** A stranger's bottle sinks at once, with its photo. */
export function report(visit: Visit, user: User, id: number, reason = "") {
  const { db, at, log } = visit;
  const { bottle_id, official } = ownCatch(visit, user, id);
  if (bottle_id === null) return log(`A user reported an official bottle (${reason}): ${official}`);
  db.run("UPDATE bottles SET reported_at = ? WHERE id = ?", at, bottle_id);
  // With its row gone the photo can no longer be found by its address, while the bottle itself
  // stays in the table.
  db.run("DELETE FROM bottle_photos WHERE bottle_id = ?", bottle_id);
}
