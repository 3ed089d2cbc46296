/*
 * Records a day for a user, either today by check-in or yesterday by repair, and pays out what
 * follows from it. Both paths check first, then write the day, then pass the streak before and
 * after to earnCards and the new streak to earnStreakBadges. announceRewards comes last, so that
 * it sees the badges and experience just written. A check-in brings points and experience; a
 * repair costs a card and brings neither.
 */
import { personOf } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { dayScore } from "#/backend/chart/scores";
import { addDays, partsOf } from "#/backend/days";
import { refuse } from "#/backend/failure";
import { dailySign } from "#/backend/texts/day/dailyFortune";
import { failureCodes } from "#/contract/codes";
import type { Day } from "#/contract/common";
import type { DailyCheckinResult, SignRepairResult } from "#/contract/dailySign";
import { experience, points } from "#/contract/rewards";
import { seedHash } from "#/lore/seeds";
import { announceRewards, earnStreakBadges } from "./badges";
import { credit } from "./ledger";
import { cardsHeld, earnCards, isRecorded, missedDay, runUpTo, streakOn } from "./streak";

/** Looks like luck, but stays the same for a user and a day. */
export const checkInPoints = (userId: number, day: Day) =>
  points.checkIn.least +
  (seedHash(`${userId} ${day} check-in`) % (points.checkIn.most - points.checkIn.least + 1));

/**
 * Score and keyword belong to the given day, while created_at is the moment of writing, also for a
 * repaired day. The insert does not tolerate a duplicate, so both callers ask isRecorded first.
 */
function recordDay(visit: Visit, userId: number, day: Day, isRepaired: boolean) {
  const person = personOf(visit.db, userId);
  visit.db.run(
    "INSERT INTO sign_days (user_id, day, repaired, score, keyword, created_at) VALUES (?, ?, ?, ?, ?, ?)",
    userId,
    day,
    isRepaired ? 1 : 0,
    dayScore(person.chart, ...partsOf(day)),
    // As it was on that day, whatever birth data may say later.
    dailySign(day, "zh", person).keyword,
    visit.at,
  );
}

export function checkIn(visit: Visit, user: User): DailyCheckinResult {
  const { db, today } = visit;
  if (isRecorded(db, user.id, today)) {
    refuse("今日已签到", "You have already checked in today.", failureCodes.alreadyCheckedIn);
  }
  // Has to be read before recordDay. With six days up to yesterday this is 6 and the new streak 7;
  // read afterwards it would be 7 already, and the sums below would give 8.
  const before = streakOn(db, user.id, today);
  recordDay(visit, user.id, today, false);
  const reward = checkInPoints(user.id, today);
  // The day is the reference, so a second entry for the same day would change nothing.
  credit(visit, user.id, "points", "check_in", today, reward);
  credit(visit, user.id, "experience", "check_in", today, experience.checkIn);
  earnCards(visit, user.id, before, before + 1);
  earnStreakBadges(visit, user.id, before + 1);
  return {
    points_reward: reward,
    xp_reward: experience.checkIn,
    signin_streak: before + 1,
    ...missedDay(visit, user.id),
    ...announceRewards(visit, user),
  };
}

/** Puts yesterday in its place for one card. */
export function repairYesterday(visit: Visit, user: User): SignRepairResult {
  const { db, today } = visit;
  const yesterday = addDays(today, -1);
  if (isRecorded(db, user.id, yesterday)) refuse("昨日已签到，无需补签", "Yesterday is recorded already.");
  if (cardsHeld(db, user.id) < 1) refuse("补签卡不足", "You have no repair card.");
  // Yesterday is known to be missing and a card to be held, so a refusal here can only mean that
  // the day before yesterday is missing too.
  if (!missedDay(visit, user.id).need_repair) {
    refuse(
      "前天也没有签到，补上昨天也接不回连签。补签卡给你留着",
      "The day before was missed, too, so no streak can be joined. You keep your card.",
    );
  }
  // The run that the repair continues, without any check-in of today, so that earnCards sees the
  // whole step. With the 1st, 2nd and 4th recorded, repairing the 3rd goes from 2 to 4.
  const before = runUpTo(db, user.id, addDays(today, -2));
  // Spending is a negative entry. It comes before earnCards, so a full hand has room again if the
  // repaired streak brings a card.
  credit(visit, user.id, "repair_card", "repair", yesterday, -1);
  recordDay(visit, user.id, yesterday, true);
  // Runs through today if today is checked in, otherwise it ends with yesterday.
  const streak = streakOn(db, user.id, today);
  earnCards(visit, user.id, before, streak);
  earnStreakBadges(visit, user.id, streak);
  return {
    streak_restored: streak,
    signin_streak: streak,
    message: visit.lang === "en" ? "Streak restored" : "补签成功，连签已恢复",
    ...announceRewards(visit, user),
  };
}
