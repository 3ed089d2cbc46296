import type { BadgeCode } from "./badges";
import type { Time } from "./common";

export type RealmCode = `realm_${string}`;

export type { BadgeCode };

/** What a check-in or repair brought; `level_up` only when the level changed, with the realm of `to`. */
export type GamificationReward = {
  new_badges: BadgeCode[];
  level_up?: { from: number; to: number; realm_code: RealmCode };
};

export type GamificationSummary = {
  level: number;
  realm_code: RealmCode;
  next_realm_code?: RealmCode;
  /** 0 to 1. */
  xp_progress: number;
  xp_in_level: number;
  /** Still missing; 0 at the last level. */
  xp_to_next: number;
  points: number;
  signin_streak: number;
  equipped: BadgeCode[];
  badge_stats: { earned: number };
};

export type BadgeCategory = "practice" | "insight" | "kinship" | "timing";
export type BadgeRarity = "common" | "rare" | "epic" | "legendary";
export type Badge = {
  code: BadgeCode;
  category: BadgeCategory;
  rarity: BadgeRarity;
  earned: boolean;
  equipped: boolean;
  hidden: boolean;
  earned_at?: Time;
  image_url?: string;
  progress?: number;
  goal?: number;
  unit?: "day" | "type" | "count";
};
export type BadgeList = { equipped: BadgeCode[]; badges: Badge[] };

/** All badges earned; `next` speaks of the streak alone, and `need_days` is `goal - current_days`. */
export type BadgeMilestones = {
  total: number;
  unlocked: { code: BadgeCode; unlocked_at: Time }[];
  next: { code: BadgeCode; current_days: number; goal: number; need_days: number } | null;
};

export type GamificationApi = {
  "GET /gamification/summary": { answer: GamificationSummary };
  "GET /gamification/badges": { answer: BadgeList };
  "POST /gamification/badges/set-equipped": {
    body: { code: BadgeCode; equipped: boolean };
    answer: { equipped: BadgeCode[] };
  };
  "GET /badges/mine": { answer: BadgeMilestones };
  "GET /points/balance": { answer: { balance: number } };
};
