/*
 * Types alone, nothing runs here: they fix what is sent and answered when bottles are cast,
 * picked, replied to and reported. A cast goes out as DriftCast, a pick brings a bottle's fields
 * back in DriftPickResult, and both kinds of reply share DriftLetter and DriftCastResult. DriftApi
 * is merged into the operations of contract/operations.ts, which looks up `params`, `query`,
 * `body` and `answer` by exactly these names.
 */
import type { Care } from "./chat";
import type { Animal, Ok, Spoken, SunSign, Time } from "./common";

export type DriftTemplate = "heart" | "wish" | "ask";
export type DriftBottle = {
  bottle_id: number;
  template: DriftTemplate;
  /**
   * Has a single value, so a bottle that is no question leaves it out.
   */
  kind?: "question";
  status: "sea" | "picked" | "sunk" | "replied" | "returned";
  audit_state: "passed" | "pending" | "rejected";
  content: string;
  display_name: string;
  zodiac_tag?: SunSign;
  chinese_zodiac_tag?: Animal;
  gift?: { url: string };
  official_reply?: string;
  reply_content?: string;
  reply_display_name?: string;
  picked_at?: Time;
  bottle_code: string;
  is_official: boolean;
  bonus_points?: number;
  is_same_su?: boolean;
  match_type?: "same_su" | "same_day" | "same_zodiac" | "element_fit" | "random";
  /** Only with the match type same_zodiac. */
  zodiac?: SunSign;
};

export type DriftQuota = { used: number; limit: number; remaining: number };
export type DriftToday = { post: DriftQuota; pick: DriftQuota; my_bottles: DriftBottle[] };

export type DriftCurio = {
  kind: "gift";
  gift_key: string;
  name: string;
  name_en: string;
  name_hant: string;
  note: string;
  note_en: string;
  note_hant: string;
  /** A charm that came along and is in the collection now; its name follows the language of the request. */
  charm?: string;
};
/**
 * `hit` doesn't narrow the type: even after checking it, each bottle field may still be undefined
 * and needs its own check. `remaining_picks` comes with a miss too.
 */
export type DriftPickResult = Partial<DriftBottle> & {
  hit: boolean;
  returned?: boolean;
  remaining_picks: number;
  curio?: DriftCurio;
};

export type DriftCastResult = Care & {
  crisis: boolean;
  accepted: boolean;
  message?: string;
  points?: number;
};

/**
 * A rejected photo has a `photo_id` too, so look at `audit_state` before passing the number on as
 * `gift_photo_id`.
 */
export type GiftPhotoUpload = { photo_id: number; audit_state: "passed" | "rejected"; message?: string };

export type DriftCast = {
  template: DriftTemplate;
  content: string;
  /** "" means anonymous. */
  display_name?: string;
  show_zodiac_tags: boolean;
  gift_photo_id?: number;
};
export type DriftLetter = { content: string; display_name?: string };

export type DriftApi = {
  "GET /drift/me/today": { answer: DriftToday };
  "POST /drift/bottles": { query: Spoken; body: DriftCast; answer: DriftCastResult };
  "POST /drift/pick": { query: Spoken; answer: DriftPickResult };
  /** Official questions only. */
  "POST /drift/bottles/:id/reply": {
    /**
     * A number, as `bottle_id` is; `bottle_code` is a string and doesn't fit.
     */
    params: { id: number };
    query: Spoken;
    body: DriftLetter;
    answer: DriftCastResult;
  };
  /** Strangers' bottles only; the bottle goes back to sea. */
  "POST /drift/bottles/:id/reply-drift": {
    params: { id: number };
    query: Spoken;
    body: DriftLetter;
    answer: DriftCastResult;
  };
  "POST /drift/bottles/:id/report": { params: { id: number }; body?: { reason_code?: string }; answer: Ok };
};

/** Bypasses the ordinary client: a form with `file`. */
export type DriftUploads = {
  "POST /drift/gift-photos": { query: Spoken; answer: GiftPhotoUpload };
};
