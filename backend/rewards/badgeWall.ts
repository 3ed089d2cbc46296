/*
 * Builds the wall of all badges for one user and changes which of them are worn. The wall reads
 * the user's badges, streak, days and shares once, then walks the list of codes and adds to each
 * its fixed kind and the user's progress. Wearing is a time stored on the earned badge, and both
 * functions answer with the worn list as the database has it.
 */
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { timeAt } from "#/backend/days";
import { refuse } from "#/backend/failure";
import { type BadgeCode, badgeCodes } from "#/contract/badges";
import type { Badge, BadgeCategory, BadgeList, BadgeRarity } from "#/contract/gamification";
import { limits } from "#/contract/limits";
import { askedToward } from "./askingBadges";
import { daysToward, earnedBadges, wornBadges } from "./badges";
import { totalShares } from "./shares";
import { streakOn, totalDays } from "./streak";

/**
 * Goal and unit are left out for badges earned by a single event, and these show no progress.
 */
type Kind = [category: BadgeCategory, rarity: BadgeRarity, goal?: number, unit?: Badge["unit"]];

/**
 * The Record type makes the compiler ask for an entry here whenever a code is added.
 */
const kinds: Record<BadgeCode, Kind> = {
  streak_3: ["practice", "common", 3, "day"],
  streak_7: ["practice", "common", 7, "day"],
  streak_30: ["practice", "rare", 30, "day"],
  streak_100: ["practice", "epic", 100, "day"],
  streak_365: ["practice", "legendary", 365, "day"],
  collector_10: ["kinship", "common", 10, "count"],
  collector_50: ["kinship", "epic", 50, "count"],
  collector_150: ["kinship", "legendary", 150, "count"],
  streak_1000: ["practice", "legendary", 1000, "day"],
  engine_bazi: ["insight", "common"],
  engine_iching: ["insight", "common"],
  engine_tarot: ["insight", "common"],
  engine_compat: ["insight", "common"],
  engine_date: ["insight", "common"],
  engine_naming: ["insight", "common"],
  engine_company: ["insight", "common"],
  engine_all7: ["insight", "rare", 7, "type"],
  engine_100x: ["insight", "epic", 100, "count"],
  kin_first: ["kinship", "common"],
  kin_compare_first: ["kinship", "common"],
  share_first: ["kinship", "common"],
  kin_10: ["kinship", "epic", 10, "count"],
  share_50: ["kinship", "epic", 50, "count"],
  timing_lichun: ["timing", "rare"],
  timing_dongzhi: ["timing", "rare"],
  timing_fullmoon: ["timing", "rare"],
  timing_birthday: ["timing", "rare"],
  timing_24jieqi: ["timing", "legendary", 24, "type"],
};

export function badgeWall({ db, today, offset }: Visit, userId: number): BadgeList {
  const earned = earnedBadges(db, userId);
  const equipped = wornBadges(db, userId);
  const streak = streakOn(db, userId, today);
  const days = totalDays(db, userId);
  const shares = totalShares(db, userId);
  // Streak codes are told by their prefix and shares by their code; the rest use the counters
  // shared with the awards, or 0 where there is none.
  const countToward = (code: BadgeCode) => {
    if (code.startsWith("streak")) return daysToward(code, streak, days);
    return code === "share_50" ? shares : (askedToward[code]?.(db, userId) ?? 0);
  };
  const badges = badgeCodes.map((code): Badge => {
    const [category, rarity, goal, unit] = kinds[code];
    const found = earned.find((badge) => badge.code === code);
    // Progress stops at the goal: 12 days toward streak_30 show 12 of 30. An earned badge shows
    // the full goal, even if the streak has since been broken. Timing badges are marked hidden
    // until they are earned.
    return {
      code,
      category,
      rarity,
      earned: found !== undefined,
      equipped: equipped.includes(code),
      hidden: category === "timing" && !found,
      ...(found && { earned_at: timeAt(found.earned_at, offset) }),
      ...(goal && { progress: found ? goal : Math.min(goal, countToward(code)), goal, unit }),
    };
  });
  return { equipped, badges };
}

/** Puts a badge on or takes it off, and answers all that are worn. */
export function wearBadge({ db, at }: Visit, user: User, code: BadgeCode, isWorn: boolean) {
  const worn = wornBadges(db, user.id);
  // A badge that is already worn skips the checks and the update, so it keeps its time and can be
  // sent again when the limit is reached.
  if (isWorn && !worn.includes(code)) {
    if (!earnedBadges(db, user.id).some((badge) => badge.code === code)) {
      refuse("尚未获得此徽章", "You have not earned this badge yet.");
    }
    // The new badge is not in the list yet, so a list already at the limit has no room for it.
    if (worn.length >= limits.wornBadges) {
      refuse(`最多佩戴 ${limits.wornBadges} 枚徽章`, `You can wear up to ${limits.wornBadges} badges.`);
    }
    db.run("UPDATE badges SET worn_at = ? WHERE user_id = ? AND code = ?", at, user.id, code);
  }
  // Taking off needs no check, since a badge that is not worn just stays that way.
  if (!isWorn) db.run("UPDATE badges SET worn_at = NULL WHERE user_id = ? AND code = ?", user.id, code);
  // Read again, because the list from the start is older than the update.
  return wornBadges(db, user.id);
}
