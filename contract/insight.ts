import type { HiddenStem } from "./chart";
import type { CrisisHotline } from "./chat";
import type { ElementCounts, Four, GZ, Listed, Page, Spoken, Time } from "./common";

/** Whom a reading is asked for, when it is not the user. */
export type Subject = {
  subject_birth_year?: number;
  subject_birth_month?: number;
  subject_birth_day?: number;
  subject_birth_gender?: "male" | "female";
};

/** Both texts are Markdown. */
export type InsightReading<Output = object> = {
  interpretation: string;
  llm_interpretation?: string;
  output?: Output;
  /** For somebody in danger, who gets no reading: whom to call. */
  crisis_resources?: CrisisHotline[];
};

export type InsightRecordType =
  "bazi" | "iching" | "liuyao" | "tarot" | "compatibility" | "date_selection" | "naming" | "company_naming";

/** `input` is the body as it was sent. */
export type InsightRecord = InsightReading & {
  id: number;
  type: InsightRecordType;
  input: object;
  created_at: Time;
};

export type BaziOutput = {
  day_master: string;
  four_pillars: Four;
  facts: {
    stem_ten_gods: Four<string>;
    na_yin: Four<string>;
    hidden_stems: Four<HiddenStem[]>;
    five_elements: ElementCounts;
  };
  luck_periods: { order: number; ganzhi: GZ; start_age: number; end_age: number; start_year: number }[];
};

/** Old yin, young yang, young yin, old yang. */
export type HexagramLine = 6 | 7 | 8 | 9;
/** Six lines, the lowest first. */
export type Hexagram = { lines: HexagramLine[]; name: string };
export type LiuyaoOutput = { original_hexagram: Hexagram; changed_hexagram: Hexagram };

export type TarotSpread = "single" | "three_card" | "relationship" | "decision" | "celtic_cross";
export type TarotSuit = "wands" | "cups" | "swords" | "pentacles";
export type TarotDeck = {
  /** One for each place of the spread, not for each card; false is reversed. */
  orientations: boolean[];
  /** 78 cards: major 0–21, minor 1–14. */
  deck: {
    arcana: "major" | "minor";
    suit: "" | TarotSuit;
    number: number;
    name_cn: string;
    name_en: string;
  }[];
};
export type TarotOutput = {
  spread_name: string;
  spread_desc: string;
  cards: {
    position: string;
    arcana: "major" | "minor";
    suit: string;
    suit_cn: string;
    number: number;
    card_name_cn: string;
    card_name_en: string;
    upright: boolean;
    keywords: string;
    meaning: string;
  }[];
};

export type NamingOutput = {
  recommendations: {
    name: string;
    score: number;
    element_cn: string;
    is_classic: boolean;
    /** Where a name comes from that is not put together here. */
    source?: "corpus" | "generated";
    meaning: string;
    allusion?: { source: string; quote: string };
    fit?: { total: number };
    fit_text?: string;
    fit_analysis?: { bazi?: string; zodiac?: string; classic?: string };
  }[];
};

export type RelationshipType = "friend" | "lover" | "spouse" | "parent_child" | "partner" | "colleague";

export type BaziRequest = {
  birth_year: number;
  birth_month: number;
  birth_day: number;
  /** Even, 0 to 22. */
  birth_hour: number | null;
  gender: "male" | "female";
  include_detailed: boolean;
};
type CompatibilityRequest = {
  person_a_birth_year: number;
  person_a_birth_month: number;
  person_a_birth_day: number;
  person_b_birth_year: number;
  person_b_birth_month: number;
  person_b_birth_day: number;
  relationship_type: RelationshipType;
};
type NamingRequest = {
  birth_year: number;
  birth_month: number;
  birth_day: number;
  birth_hour: number | null;
  gender: "male" | "female";
  family_name: string;
};
type CompanyNamingRequest = {
  industry: string;
  style: string;
  name_length: 2 | 3 | 4 | null;
  keywords?: string;
  founder_birth_year?: number;
  founder_birth_month?: number;
  founder_birth_day?: number;
};
/** Positions point into the deck shown last. */
type TarotRequest = { question: string; spread: TarotSpread; picked_positions: number[] } & Subject;

export type InsightApi = {
  "POST /insights/bazi": { body: BaziRequest; answer: InsightReading<BaziOutput> };
  "POST /insights/iching": { body: { question: string } & Subject; answer: InsightReading<LiuyaoOutput> };
  "POST /insights/date-selection/interpret": {
    query: Spoken;
    body: { event: string };
    answer: InsightReading;
  };
  "POST /insights/compatibility": { body: CompatibilityRequest; answer: InsightReading };
  "POST /insights/naming": { query: Spoken; body: NamingRequest; answer: InsightReading<NamingOutput> };
  "POST /insights/company-naming": {
    query: Spoken;
    body: CompanyNamingRequest;
    answer: InsightReading<NamingOutput>;
  };
  /** A question that chance must not decide is answered at once, and no card is dealt. */
  "POST /insights/tarot/deck": {
    body: { question: string; spread: TarotSpread };
    answer: TarotDeck | InsightReading<never>;
  };
  "POST /insights/tarot": { body: TarotRequest; answer: InsightReading<TarotOutput> };
  /** `type` may name several, parted by commas. */
  "GET /insights/history": { query: Page & { type?: string }; answer: Listed<InsightRecord> };
  "GET /insights/history/:id": { params: { id: number }; answer: InsightRecord };
};
