import type { Day, Page } from "./common";
import type { GamificationReward } from "./gamification";

/** The missed day is always yesterday, and there only when a card can join it to a streak. */
export type MissedDay = { need_repair: boolean; missed_date?: Day };

export type DailySignToday = MissedDay & {
  keyword: string;
  title: string;
  interpretation: { text: string };
  points_balance: number;
  points_reward: number;
  repair_cards: number;
};

export type DailyCheckinResult = MissedDay &
  GamificationReward & { points_reward: number; xp_reward: number; signin_streak: number };

export type SignRepairResult = GamificationReward & {
  streak_restored: number;
  signin_streak: number;
  message?: string;
};

export type DailySignHistoryItem = {
  sign_date: Day;
  /** Colors the calendar. */
  fortune_score: number;
  repaired: boolean;
  repair_source?: string;
};
export type WeekSignCell = { date: Day; status: "signed" | "repaired" | "missed" | "future" };

export type BlessingLevel = "superior_plus" | "superior" | "middle" | "inferior";
export type SignWall = {
  items: {
    sign_date: Day;
    keyword: string;
    poem_line: string;
    element: string;
    blessing_level: string;
    blessing_level_code: BlessingLevel;
  }[];
  total: number;
  best_streak: number;
  months_recorded: number;
};

export type DailySignHistory =
  { list: DailySignHistoryItem[]; total: number; has_more: boolean } | (MissedDay & { days: WeekSignCell[] });

export type DailySignApi = {
  /** Fails with `checkInFirst` until today's check-in: an answer means "checked in". */
  "GET /daily-sign/today": { answer: DailySignToday };
  "POST /daily-sign/checkin": { answer: DailyCheckinResult };
  "POST /daily-sign/repair": { answer: SignRepairResult };
  /** With `days` the cells of the last days, ending today; else a page of the list, newest first. */
  "GET /daily-sign/history": {
    query: Page & { days?: number };
    answer: DailySignHistory;
  };
  "GET /daily-sign/wall": { query: Page; answer: SignWall };
};
