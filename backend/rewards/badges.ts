/*
 * Keeps the badges table and builds the reward answers that clients see. Earning only inserts
 * rows; announceRewards later collects the rows not yet announced, stamps them, and compares the
 * level from the experience ledger with the one stored on the user. So callers credit experience
 * and earn badges first and announce last. summaryOf and milestonesOf write nothing and work out
 * level, streak and progress anew from the tables.
 */
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import type { Database } from "#/backend/database";
import { timeAt } from "#/backend/days";
import type { BadgeCode } from "#/contract/badges";
import type { BadgeMilestones, GamificationReward, GamificationSummary } from "#/contract/gamification";
import { realmBands, streakBadges } from "#/contract/rewards";
import { balance } from "./ledger";
import { levelAt, realmOf } from "./levels";
import { streakOn, totalDays } from "./streak";

type EarnedBadge = { code: BadgeCode; earned_at: number };

/**
 * Badges earned in one visit share the same earned_at, so the code settles their order.
 */
export const earnedBadges = (db: Database, userId: number) =>
  db.all<EarnedBadge>("SELECT * FROM badges WHERE user_id = ? ORDER BY earned_at, code", userId);

export const wornBadges = (db: Database, userId: number) =>
  db
    .all<EarnedBadge>(
      "SELECT * FROM badges WHERE user_id = ? AND worn_at IS NOT NULL ORDER BY worn_at",
      userId,
    )
    .map(({ code }) => code);

/**
 * A badge that is already there is ignored, so its first earned_at stays and callers may repeat
 * this freely.
 */
export const earnBadge = ({ db, at }: Pick<Visit, "db" | "at">, userId: number, code: BadgeCode) =>
  db.run("INSERT OR IGNORE INTO badges (user_id, code, earned_at) VALUES (?, ?, ?)", userId, code, at);

/** The last one counts days ever, the others days in a row. */
export const daysToward = (code: BadgeCode, streak: number, total: number) =>
  code === "streak_1000" ? total : streak;

/**
 * Tries every streak badge on each call and relies on earnBadge to ignore those already held. The
 * day must be recorded before this runs, because totalDays counts the stored rows.
 */
export function earnStreakBadges(visit: Visit, userId: number, streak: number) {
  const total = totalDays(visit.db, userId);
  for (const { code, goal } of streakBadges) {
    // At least, not exactly: a repair can lift a streak from 2 to 4, past a goal of 3.
    if (daysToward(code, streak, total) >= goal) earnBadge(visit, userId, code);
  }
}

/** Only check-in and repair carry rewards: they tell everything that was earned since the last time. */
export function announceRewards({ db, at }: Visit, user: User): GamificationReward {
  // Read before the update below, which stamps the same rows and would leave this list empty.
  const news = db.all<{ code: BadgeCode }>(
    "SELECT code FROM badges WHERE user_id = ? AND announced_at IS NULL ORDER BY earned_at, code",
    user.id,
  );
  db.run("UPDATE badges SET announced_at = ? WHERE user_id = ? AND announced_at IS NULL", at, user.id);
  const reward: GamificationReward = { new_badges: news.map(({ code }) => code) };
  const { level } = levelAt(balance(db, user.id, "experience"));
  // The stored level marks what the user was last told. With 20 experience and a stored level of
  // 1, the answer tells of a step from 1 to 2, and 2 is stored.
  if (level === user.announced_level) return reward;
  db.run("UPDATE users SET announced_level = ? WHERE id = ?", level, user.id);
  return { ...reward, level_up: { from: user.announced_level, to: level, realm_code: realmOf(level) } };
}

export function summaryOf({ db, today }: Visit, user: User): GamificationSummary {
  const { level, inLevel, toNext, progress } = levelAt(balance(db, user.id, "experience"));
  const realm = realmBands.findIndex(([code]) => code === realmOf(level));
  // Past the last realm there is no entry, and next_realm_code is left out of the answer.
  const next = realmBands[realm + 1]?.[0];
  return {
    level,
    realm_code: realmOf(level),
    ...(next && { next_realm_code: next }),
    xp_progress: progress,
    xp_in_level: inLevel,
    xp_to_next: toNext,
    points: balance(db, user.id, "points"),
    signin_streak: streakOn(db, user.id, today),
    equipped: wornBadges(db, user.id),
    badge_stats: { earned: earnedBadges(db, user.id).length },
  };
}

/** All badges earned, and the next one of the streak. */
export function milestonesOf({ db, today, offset }: Visit, userId: number | undefined): BadgeMilestones {
  const earned = userId ? earnedBadges(db, userId) : [];
  // The first badge in list order that is not earned; undefined once all are.
  const next = streakBadges.find(({ code }) => !earned.some((badge) => badge.code === code));
  // Guests count as having 0 days. A streak of 7 toward a goal of 30 leaves need_days at 23.
  const current =
    next && userId ? daysToward(next.code, streakOn(db, userId, today), totalDays(db, userId)) : 0;
  return {
    total: earned.length,
    unlocked: earned.map(({ code, earned_at }) => ({ code, unlocked_at: timeAt(earned_at, offset) })),
    next: next ? { ...next, current_days: current, need_days: next.goal - current } : null,
  };
}
