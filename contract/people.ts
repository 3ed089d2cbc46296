/*
 * Mostly things to read, such as circle posts, a daily text and counts of invitations and shares,
 * beside a journal whose entries can also be written, changed and deleted.
 */
import type { Care } from "./chat";
import type { Day, Listed, Ok, Page, Spoken, Time } from "./common";

/** `user_id` and `nickname` only in the public feed. */
export type GrowthJournalEntry = {
  id: number;
  content: string;
  is_public: boolean;
  created_at: Time;
  user_id?: number;
  nickname?: string;
};
/**
 * Creating and changing share this type, and both fields are required: to switch only `is_public`,
 * a PATCH must send the unchanged `content` as well.
 */
type JournalText = { content: string; is_public: boolean };
type JournalPage = Listed<GrowthJournalEntry> & { has_more: boolean };

export type CirclePost = {
  id: number;
  type: "story" | "knowledge";
  title: string;
  content: string;
  published_at: Time;
};

/**
 * `available` doesn't narrow the type: `date`, `category` and `content` are required even when it
 * is false, so check it before showing them.
 */
export type StarDaily = {
  available: boolean;
  date: Day;
  category: "jieqi" | "lunar" | "shishen" | "shensha" | "xingguan";
  content: string;
};

export type InviteStats = { total_invited: number; today_invited: number; total_rewarded_points: number };

export type PeopleApi = {
  /** Own entries, newest first. */
  "GET /growth-journals": { query: Page; answer: JournalPage };
  "POST /growth-journals": { body: JournalText; answer: GrowthJournalEntry & Care };
  "PATCH /growth-journals/:id": {
    params: { id: number };
    body: JournalText;
    answer: GrowthJournalEntry & Care;
  };
  "DELETE /growth-journals/:id": { params: { id: number }; answer: Ok };
  /** Public entries of friends. */
  "GET /growth-journals/public": { query: Page; answer: JournalPage };
  "GET /circle/posts": { query: Page & Spoken; answer: { list: CirclePost[] } };
  "GET /star-daily/today": { answer: StarDaily };
  "GET /invitations/stats": { answer: InviteStats };
  "POST /share-logs": { body: { share_type: string }; answer: Ok };
  "GET /share-logs/stats": { answer: { total_shares: number } };
};
