/*
 * Answers for the daily check-in: today's sign, the check-in itself, the repair of yesterday, the
 * wall and the history. Checking in comes first, as today's sign is refused until the day is
 * recorded. The history has two shapes, a fixed run of days or a page of rows, both read from
 * sign_days.
 */
import * as v from "valibot";
import { personOf } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { digits } from "#/backend/checks";
import { addDays } from "#/backend/days";
import { refuse } from "#/backend/failure";
import { pageOf, pageQuery } from "#/backend/paging";
import { checkIn, checkInPoints, repairYesterday } from "#/backend/rewards/checkIn";
import { balance } from "#/backend/rewards/ledger";
import { signWall } from "#/backend/rewards/signWall";
import { cardsHeld, isRecorded, missedDay } from "#/backend/rewards/streak";
import { route } from "#/backend/route";
import { dailySign } from "#/backend/texts/day/dailyFortune";
import { failureCodes } from "#/contract/codes";
import type { DailySignHistoryItem, DailySignToday, WeekSignCell } from "#/contract/dailySign";

const historyQuery = v.object({ ...pageQuery, days: v.optional(digits(1, 366)) });

function todaysSign(visit: Visit, user: User): DailySignToday {
  const { db, today, lang } = visit;
  // The refusal carries a code of its own, so that a page can tell "check in first" from other
  // failures.
  if (!isRecorded(db, user.id, today)) {
    refuse("今日尚未签到", "You have not checked in today yet.", failureCodes.checkInFirst);
  }
  return {
    ...dailySign(today, lang, personOf(db, user.id)),
    points_balance: balance(db, user.id, "points"),
    points_reward: checkInPoints(user.id, today),
    repair_cards: cardsHeld(db, user.id),
    ...missedDay(visit, user.id),
  };
}

type SignDay = { day: string; repaired: 0 | 1; score: number };

function lastDays({ db, today }: Visit, userId: number, count: number): WeekSignCell[] {
  // Today is one of the days counted: for 7 days on 2026-03-11 the first is 2026-03-05.
  const first = addDays(today, 1 - count);
  const signed = db.all<SignDay>("SELECT * FROM sign_days WHERE user_id = ? AND day >= ?", userId, first);
  // Each date gets a cell, oldest first, whether or not it has a row. Today therefore reads
  // "missed" until the user has checked in.
  return Array.from({ length: count }, (_, i) => {
    const date = addDays(first, i);
    const found = signed.find(({ day }) => day === date);
    return { date, status: found ? (found.repaired ? "repaired" : "signed") : "missed" };
  });
}

const historyItem = ({ day, repaired, score }: SignDay): DailySignHistoryItem => ({
  sign_date: day,
  fortune_score: score,
  repaired: repaired === 1,
});

export const dailySignRoutes = [
  route("GET /daily-sign/today", {}, (call) => todaysSign(call, call.user)),
  route("POST /daily-sign/checkin", {}, (call) => checkIn(call, call.user)),
  route("POST /daily-sign/repair", {}, (call) => repairYesterday(call, call.user)),
  route("GET /daily-sign/wall", { query: v.object(pageQuery) }, (call) => signWall(call, call.user.id)),
  route("GET /daily-sign/history", { query: historyQuery }, (call) => {
    const { user, query } = call;
    // The query allows no 0 for days, so a plain truth test is enough to tell the two shapes
    // apart.
    if (query.days) return { days: lastDays(call, user.id, query.days), ...missedDay(call, user.id) };
    const page = pageOf<SignDay>(
      call,
      "SELECT * FROM sign_days WHERE user_id = ? ORDER BY day DESC",
      user.id,
    );
    // Rows leave here newest first, the other way round from lastDays, with the stored 0 or 1
    // turned into a boolean.
    return { ...page, list: page.list.map(historyItem) };
  }),
];
