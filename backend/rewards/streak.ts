import type { Visit } from "#/backend/call";
import type { Database } from "#/backend/database";
import { addDays } from "#/backend/days";
import type { Day } from "#/contract/common";
import type { MissedDay } from "#/contract/dailySign";
import { repairCards } from "#/contract/rewards";
import { balance, credit } from "./ledger";

export const isRecorded = (db: Database, userId: number, day: Day) =>
  db.get("SELECT 1 FROM sign_days WHERE user_id = ? AND day = ?", userId, day) !== undefined;

/** How many days in a row are recorded up to this one, itself included. */
export function runUpTo(db: Database, userId: number, day: Day) {
  const row = db.get<{ length: number }>(
    `SELECT count(*) AS length FROM (
       SELECT julianday(day) + row_number() OVER (ORDER BY day DESC) - 1 AS last
       FROM sign_days WHERE user_id = ? AND day <= ?
     ) WHERE last = julianday(?)`,
    userId,
    day,
    day,
  );
  return row?.length ?? 0;
}

/** Before today's check-in the streak is still the one that ended yesterday. */
export const streakOn = (db: Database, userId: number, today: Day) =>
  runUpTo(db, userId, today) || runUpTo(db, userId, addDays(today, -1));

/** The longest of all streaks. */
export function bestStreak(db: Database, userId: number) {
  const row = db.get<{ best: number }>(
    `SELECT max(length) AS best FROM (
       SELECT count(*) AS length FROM (
         SELECT julianday(day) - row_number() OVER (ORDER BY day) AS run FROM sign_days WHERE user_id = ?
       ) GROUP BY run
     )`,
    userId,
  );
  return row?.best ?? 0;
}

export const totalDays = (db: Database, userId: number) =>
  db.get<{ total: number }>("SELECT count(*) AS total FROM sign_days WHERE user_id = ?", userId)?.total ?? 0;

export const cardsHeld = (db: Database, userId: number) => balance(db, userId, "repair_card");

/** Only yesterday can be repaired, and only a streak that it would join is worth telling. */
export function missedDay({ db, today }: Visit, userId: number): MissedDay {
  const yesterday = addDays(today, -1);
  const isStreakCut = !isRecorded(db, userId, yesterday) && isRecorded(db, userId, addDays(today, -2));
  if (!isStreakCut || cardsHeld(db, userId) < 1) return { need_repair: false };
  return { need_repair: true, missed_date: yesterday };
}

/** Every seventh day of a streak brings a card, unless the hand is full. */
export function earnCards(visit: Visit, userId: number, before: number, after: number) {
  const every = repairCards.everyDays;
  const isDue = Math.floor(after / every) > Math.floor(before / every);
  if (isDue && cardsHeld(visit.db, userId) < repairCards.most) {
    credit(visit, userId, "repair_card", "streak", visit.today, 1);
  }
}
