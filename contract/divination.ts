/*
 * Types the drawing of sticks for oneself or another person, their interpretation and the gallery
 * of rare ones. A draw answers a record whose `record_id` goes into the path of the interpret
 * call. The exchange takes a `poem_id`, as the gallery's slots carry it.
 */
import type { Ok, Spoken } from "./common";

export type SignLevel = "上上" | "上" | "中上" | "中" | "中下" | "下" | "下下";
/**
 * For a day's first stick `rareSticks` gives 天 1 and 妙 9 in a hundred, which leaves 90 for 凡.
 */
export type SignRarity = "天" | "妙" | "凡";

export type SignPoem = {
  number: number;
  /** The allusion's name alone. */
  title: string;
  luck_level: SignLevel;
  luck_score: number;
  /** Verses parted by line breaks. */
  poem: string;
  interpretation: string;
  story?: string;
};

/** Empty when nothing was drawn. */
export type DivinationRecord = {
  /**
   * Optional like the rest, since an empty object is a valid answer; test for it before asking for
   * an interpretation.
   */
  record_id?: number;
  poem?: SignPoem;
  rarity?: SignRarity;
  is_ill_omen?: boolean;
  /** "上上·火命". */
  seal_tag?: string;
  seal_code?: string;
  /** Markdown. */
  interpretation_ai?: string;
  is_interpreted?: boolean;
  redraw_count?: number;
  is_new?: boolean;
  message?: string;
};

export type Recipient = {
  recipient_birth_year: number;
  recipient_birth_month: number;
  recipient_birth_day: number;
  /**
   * The only part of the birth date that may be left out.
   */
  recipient_birth_hour?: number;
  recipient_gender?: "male" | "female";
  recipient_name?: string;
};
export type OtherDivinationRecord = DivinationRecord & Recipient;

export type SignGallery = {
  slots: {
    poem_id: number;
    title: string;
    poem_line: string;
    /**
     * Narrower than `SignRarity`: a 凡 stick has no slot.
     */
    rarity: "天" | "妙";
    pool: "sr" | "r";
    collected: boolean;
  }[];
  stats: {
    sr_collected: number;
    sr_total: number;
    r_collected: number;
    r_total: number;
    discovered: number;
    catalog_total: number;
  };
};

export type DivinationApi = {
  "GET /divinations/today": { answer: DivinationRecord };
  /** Without `force_redraw` a second call answers today's record again. */
  "POST /divinations/draw": { query: { force_redraw?: boolean } & Spoken; answer: DivinationRecord };
  "POST /divinations/:id/interpret": {
    params: { id: number };
    query: Spoken;
    answer: { success: boolean; interpretation: string; message?: string };
  };
  /** Newest first. */
  "GET /divinations/other/today": { query: Spoken; answer: { items: OtherDivinationRecord[] } };
  /** One for each person and day: a second call answers the same record. */
  "POST /divinations/draw-for-other": { query: Spoken; body: Recipient; answer: OtherDivinationRecord };
  "GET /divinations/collection": { query: Spoken; answer: SignGallery };
  "POST /divinations/rarity-card/exchange": { body: { poem_id: number }; answer: Ok };
};
