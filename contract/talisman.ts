/*
 * Talismans are drawn for oneself or for another person, and both draws answer with the same
 * TalismanRecord that the requests for today return. History wraps such records in a list with a
 * total, and sharing needs the number of one. Charms stand apart: a single answer holds the whole
 * collection, grouped by system.
 */
import type { Day, ElementKey, Ok, Spoken } from "./common";

export type TalismanPattern = "peace" | "wealth" | "health" | "love" | "career" | "fortune";

/** Empty when there is none. */
export type TalismanRecord = {
  /**
   * Optional because an empty record stands for no talisman; check it before sharing, which needs
   * the number.
   */
  id?: number;
  talisman_date?: Day;
  blessing_text?: string;
  blessing_scope?: "self" | "other";
  recipient_name?: string;
  is_shared?: boolean;
  message?: string;
  template?: {
    name: string;
    pattern_type: TalismanPattern;
    /** Two characters. */
    seal_text: string;
    /** #RRGGBB. */
    primary_color: string;
    svg_pattern: string;
    description: string;
    element?: ElementKey;
  };
  bazi_snapshot?: { day_master?: string; day_master_element?: ElementKey };
};

export type TalismanRecipient = {
  /**
   * Only the name is required. The three birth fields are optional one by one, so a year without
   * month or day fits the type.
   */
  recipient_name: string;
  recipient_birth_year?: number;
  recipient_birth_month?: number;
  recipient_birth_day?: number;
};

export type CharmSystem = "blessing" | "wealth" | "longevity" | "fortune" | "career" | "marriage";
export type CharmTier = "silver" | "gold" | "jade" | "gem" | "imperial";
export type CharmCollection = {
  owned_total: number;
  total: number;
  systems: {
    system: CharmSystem;
    owned: number;
    total: number;
    complete: boolean;
    title: string;
    items: {
      /** charm_<system>_… */
      charm_key: string;
      name: string;
      tier: CharmTier;
      blessing_text: string;
      is_unique: boolean;
      count: number;
      owned: boolean;
    }[];
  }[];
};

export type TalismanApi = {
  "GET /talismans/today": { answer: TalismanRecord };
  /** The latest one of today. */
  "GET /talismans/today-for-other": { answer: TalismanRecord };
  "POST /talismans/draw": {
    /**
     * The whole body may be left out, so by `Optional` in contract/operations.ts a caller can draw
     * without an options argument.
     */
    body?: { pattern_type?: TalismanPattern; replace?: boolean };
    answer: TalismanRecord;
  };
  "POST /talismans/draw-for-other": { body: TalismanRecipient; answer: TalismanRecord };
  "GET /talismans/history": {
    query: { limit?: number; offset?: number };
    answer: { items: TalismanRecord[]; total: number };
  };
  "POST /talismans/:id/share": { params: { id: number }; answer: Ok };
  "GET /charms/collection": { query: Spoken; answer: CharmCollection };
};
