/*
 * Gives a user the stick of the day, replaces it on request and has it read. Each redraw is a new
 * row with a count one higher, and the row with the highest count stands for the day, while
 * earlier ones stay in the table. A new stick is shown without its reading until interpretStick
 * has marked it as read.
 */
import { personOf } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import type { Database } from "#/backend/database";
import { Failure, refuse } from "#/backend/failure";
import { earnTimingBadges } from "#/backend/rewards/askingBadges";
import { signOf } from "#/backend/texts/sticks/signs";
import type { Day } from "#/contract/common";
import type { DivinationRecord } from "#/contract/divination";
import { limits } from "#/contract/limits";
import { drawSign } from "./drawing";
import { letMasterRead } from "./master";
import { readingOf, recordOf } from "./record";

type Stick = {
  id: number;
  day: Day;
  redraws: number;
  sign: number;
  is_read: 0 | 1;
  master: string;
  created_at: number;
};

/** Nobody confirms another drawing so soon after the last: it is the same tap, sent twice. */
const sameTap = 1000;

/** Of all sticks of a day the last one counts. */
const lastOf = (db: Database, userId: number, day: Day) =>
  db.get<Stick>(
    "SELECT * FROM sticks WHERE user_id = ? AND day = ? ORDER BY redraws DESC LIMIT 1",
    userId,
    day,
  );

const shown = ({ db, lang }: Visit, userId: number, stick: Stick): DivinationRecord => {
  const drawn = { ...stick, sign: signOf(stick.sign), isRead: stick.is_read === 1 };
  return { ...recordOf(drawn, lang, personOf(db, userId)), redraw_count: stick.redraws };
};

export function todaysStick(visit: Visit, { id }: User): DivinationRecord {
  const stick = lastOf(visit.db, id, visit.today);
  return stick ? shown(visit, id, stick) : {};
}

/** One stick a day, or another one in its place. */
export function drawStick(visit: Visit, { id }: User, isAgain: boolean): DivinationRecord {
  const { db, today, at } = visit;
  const last = lastOf(db, id, today);
  // Two cases hand back the last stick: no redraw was asked for, or it comes too soon. After 999
  // ms the old stick returns, after 1000 another can be drawn.
  if (last && (!isAgain || at - last.created_at < sameTap)) {
    return { ...shown(visit, id, last), is_new: false };
  }
  const redraws = last ? last.redraws + 1 : 0;
  // The first drawing has count 0, so a limit of 3 allows four rows a day and refuses count 4.
  if (redraws > limits.redrawsPerDay) {
    refuse(
      `今日已重抽 ${limits.redrawsPerDay} 次，就留这一签吧，明天再来`,
      `You have redrawn ${limits.redrawsPerDay} times today. Keep this one, and come back tomorrow.`,
    );
  }
  const { number } = drawSign(`${id} ${today}`, redraws);
  db.run(
    "INSERT INTO sticks (user_id, day, redraws, sign, created_at) VALUES (?, ?, ?, ?, ?)",
    id,
    today,
    redraws,
    number,
    at,
  );
  earnTimingBadges(visit, id);
  // Read again for the id and the columns that the insert left to the table.
  return { ...shown(visit, id, lastOf(db, id, today) as Stick), is_new: true };
}

export async function interpretStick(visit: Visit, user: User, id: number) {
  const { db, lang } = visit;
  // The user is part of the search, so somebody else's stick is as unknown as one that doesn't
  // exist.
  const stick = db.get<Stick>("SELECT * FROM sticks WHERE id = ? AND user_id = ?", id, user.id);
  if (!stick) throw new Failure(404, { zh: "没有找到这支签", en: "This stick could not be found." });
  const drawn = { ...stick, sign: signOf(stick.sign) };
  const person = personOf(db, user.id);
  const master = await letMasterRead(visit, "sticks", drawn, person);
  // Set after the wait: if the reading ends in an error, the stick stays unread. Without a model
  // it is marked as well, since the app's own reading is given.
  db.run("UPDATE sticks SET is_read = 1 WHERE id = ?", id);
  return { success: true, interpretation: readingOf({ ...drawn, master }, lang, person) };
}
