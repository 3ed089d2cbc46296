import type { ElementCounts, ElementKey, Four, GZ, Pillar, Time } from "./common";

export type HiddenStem = { gan: string; ten_god: string };

export type ChartSnapshot = {
  four_pillars: Four;
  ten_gods: Four<string>;
  na_yin: Four<string>;
  hidden_gans: Four<HiddenStem[]>;
  day_master: string;
  five_elements: ElementCounts;
  /** What helps the chart most; older records lack it. */
  favored?: ElementKey[];
  /** Of the day master; older records lack it. */
  strength?: StrengthLevel;
  pattern: string;
};

type StrengthFactor = { score: 0 | 1 | 2; desc: string };
export type StrengthLevel = "strong" | "balanced" | "weak";

export type CurrentDayun = {
  pillar: GZ;
  start_year: number;
  end_year: number;
  start_age: number;
  end_age: number;
  ten_god: string;
};

export type ChartPillar = {
  ganzhi: GZ;
  gan: string;
  zhi: string;
  /** "日主" on the day pillar. */
  ten_god: string;
  na_yin: string;
  cang_gan: HiddenStem[];
};

export type BaziChart = {
  /** When false, nothing else is there. */
  has_birth: boolean;
  day_master?: { gan: string; element: ElementKey };
  /** No `hour` when the birth hour is unknown. */
  four_pillars?: Partial<Record<Pillar, ChartPillar>>;
  strength?: {
    level: StrengthLevel;
    score: number;
    de_ling: StrengthFactor;
    de_di: StrengthFactor;
    de_shi: StrengthFactor;
    summary: string;
  };
  /** 偏官, never 七杀. */
  pattern?: { name: string; basis: string; ten_god_counts: Record<string, number> };
  five_elements?: {
    counts: ElementCounts;
    status: Record<ElementKey, { count: number; season_state: string }>;
    missing: ElementKey[];
    excess: ElementKey[];
    yong_shen: { xi: ElementKey[]; ji: ElementKey[]; xi_gan?: string[]; ji_gan?: string[]; desc?: string };
  };
  da_yun?: {
    da_yun_note?: "missing_gender";
    steps: { order: number; pillar: GZ; start_age: number; score: number; is_current: boolean }[];
    current?: CurrentDayun & { score: number; theme_label: string };
  };
  summary?: { points: string[] };
};

export type PlainReading = { day_master: string; elements: string; pillars: string; closing: string };

export type DayunStep = {
  order: number;
  pillar: GZ;
  start_age: number;
  start_year: number;
  ten_god: string;
  score: number | null;
  theme_label: string | null;
  is_current: boolean;
  detail?: string;
};

export type DayunCurve = {
  has_birth: boolean;
  current_dayun: CurrentDayun | null;
  da_yun: DayunStep[];
  five_elements: ElementCounts;
  /** A text whose first character is the stem: "甲木", "甲 (Jia Wood)". */
  day_master: string;
  /** Single Chinese characters or "", in every language. */
  yong_shen: {
    tiao_hou: string;
    fu_yi: string;
    main_yong_shen: string;
    main_yong_shen_gan: string;
    main_yong_shen_cn: string;
    xi: string[];
  };
};

export type ChartArchive = {
  stats: { insight_total: number; divination_total: number; archive_total: number };
  fate_books: {
    lite: { exists: boolean; summary: string };
    x2: { exists: boolean; summary: string };
    annual?: { exists: boolean; year: number; year_ganzhi: GZ; yearly_theme: string; summary: string };
  };
  bazi: null | {
    four_pillars: Four;
    day_master: string;
    pattern: string;
    five_elements: ElementCounts;
    /** Chinese: 生时不详 … without an hour, 仅供参考 … without a place, else empty. */
    note: string;
  };
  /** Newest first. */
  timeline: {
    kind: string;
    record_id: number;
    /** An `InsightRecordType` or "divination". */
    type: string;
    created_at: Time;
    summary: string;
    preview: string;
    /** Whom a stick was drawn for; the summary begins with it. */
    recipient_name?: string;
  }[];
  qa_total: number;
  qa_list: { id: number; chapter_key: string; question: string; answer: string; created_at: Time }[];
};

export type ChartApi = {
  /** 0 is the quick chart; 1, or nothing, adds the summary. */
  "GET /bazi/chart": { query: { polish?: 0 | 1 }; answer: BaziChart };
  "GET /bazi/plain-reading": { answer: PlainReading };
  "GET /bazi/dayun-curve": { answer: DayunCurve };
  "GET /users/me/archive": { answer: ChartArchive };
};
