/*
 * Describes the celebrities matched to a user, those born on a date, and the user's collection of
 * them. `Celebrity` is the full record and carries most texts in a Chinese and an English field,
 * so the reader picks the language. The collection calls answer with slimmer shapes of their own,
 * and adding or removing goes by the celebrity's id in the path.
 */
import type { ChartSnapshot } from "./chart";
import type { ElementCounts, Four, Ok, Time } from "./common";

export type CelebrityTier = "legendary" | "master" | "king";

export type Celebrity = {
  id: number;
  name_cn: string;
  name_en: string;
  tier: CelebrityTier;
  image_url: string;
  is_collected: boolean;
  is_primary: boolean;
  tagline_cn: string;
  tagline_en: string;
  quote_cn: string;
  quote_en: string;
  /** Where these words stand; "" without a quotation. */
  quote_from_cn: string;
  quote_from_en: string;
  biography_cn: string;
  biography_en: string;
  desc_cn: string;
  desc_en: string;
  /** "1990-03-14" and nothing after it. */
  birth_date: string;
  birth_year: number;
  death_year?: number;
  nationality: string;
  nationality_en: string;
  occupation_str: string;
  occupation_str_en: string;
  works_cn: { type: "work" | "honor"; text: string }[];
  /**
   * May be absent, so look for it before reading the pillars; `note` is always there when the
   * chart is.
   */
  bazi_chart?: { four_pillars: Four; day_master: string; five_elements: ElementCounts; note: string };
};

/** `icon` is an emoji. */
export type Resonance = { icon: string; title: string; desc: string };

export type CelebrityMatch = {
  /**
   * Can be null while the score and the list of siblings are still present, so test it before
   * reading a name or picture.
   */
  celebrity: Celebrity | null;
  match_score: number;
  /** Includes the one shown; most famous first. */
  all_siblings: Celebrity[];
  compliment?: string;
  bazi_link?: string;
  knowledge_tip?: string;
  user_bazi?: ChartSnapshot;
  resonance_points?: Resonance[];
};

export type BornToday = {
  name_cn: string;
  name_en: string;
  occupation_str: string;
  occupation_str_en: string;
  birth_year: number;
};
type HistoricEvent = { year: number; zh: string; en: string };

/**
 * The celebrity's id is `celeb_id` here, not `id`, and unlike in `Celebrity` the year of birth may
 * be missing.
 */
export type CollectedCelebrity = {
  celeb_id: number;
  name_cn: string;
  name_en: string;
  occupation_str: string;
  occupation_str_en: string;
  birth_year?: number;
  death_year?: number;
  tagline_cn: string;
  tagline_en: string;
  image_url: string;
  created_at: Time;
};

/**
 * Common to both groupings in `CompendiumSummary`, each of which adds its own key. Items hold a
 * single `name`, `occupation` and `tagline` instead of a pair for two languages.
 */
type CompendiumGroup = {
  collected: number;
  available: number;
  items: {
    id: number;
    name: string;
    is_collected: boolean;
    tier: CelebrityTier;
    birth_year?: number;
    death_year?: number;
    occupation: string;
    tagline: string;
  }[];
};
export type CompendiumSummary = {
  collected_count: number;
  total_available: number;
  progress_badges: { code: string; unlocked: boolean; progress: number; target: number }[];
  by_era: (CompendiumGroup & { era: string })[];
  by_domain: (CompendiumGroup & { domain: string })[];
};

export type CelebrityApi = {
  /** `fast` may leave out the texts about the match. */
  "GET /celebrities/match": {
    /**
     * All three are optional, so a call without `celeb_id` is valid too.
     */
    query: { refresh?: boolean; celeb_id?: number | string; fast?: boolean };
    answer: CelebrityMatch;
  };
  /** "" when there is no picture. */
  "GET /celebrities/avatar": { query: { name: string }; answer: { url: string } };
  "GET /celebrities/birth/:month/:day": {
    params: { month: number; day: number };
    answer: { list: BornToday[] };
  };
  "GET /celebrities/historic": {
    query: { month: number; day: number };
    answer: { events: HistoricEvent[] };
  };
  "GET /collections": { answer: { list: CollectedCelebrity[] } };
  "GET /collections/compendium": { answer: CompendiumSummary };
  "POST /collections/:id": { params: { id: number }; answer: Ok };
  "DELETE /collections/:id": { params: { id: number }; answer: Ok };
};
