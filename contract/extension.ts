import type { Day, ElementKey, GZ, Pillar } from "./common";

export type StarKey =
  | "tao_hua"
  | "yi_ma"
  | "hua_gai"
  | "jiang_xing"
  | "tian_yi"
  | "wen_chang"
  | "lu_shen"
  | "hong_luan"
  | "tian_xi";

export type LifePhase = "peak" | "rising" | "renewing" | "waning" | "low";
export type BranchRelation = "xing" | "chong" | "hai" | "liu_he" | "ban_he" | "gong_he";

type Content = {
  month_ganzhi: GZ;
  /** Lines; "## " headings, "**bold**", "- " bullets. Never empty. */
  body: string;
};

export type ShenshaContent = Content & {
  /** `name` follows the language of the request. */
  stars: { key: StarKey; name: string; name_en: string; from: string; desc: string }[];
  preview_month?: { year: number; month: number };
};

export type XingchongContent = Content & {
  relations: {
    pillar: Pillar;
    pillar_zhi: string;
    domains: string;
    activated: boolean;
    gan_rel?: string;
    zhi_rels: { kind: BranchRelation; label: string }[];
  }[];
};

export type ChangshengContent = Content & {
  /** Twelve. */
  sequence: { stage: string; zhi: string; phase: LifePhase; current: boolean }[];
  stage: string;
  phase: LifePhase;
  day_master_element: ElementKey;
};

export type YingqiDay = {
  date: Day;
  ganzhi: GZ;
  zhi_xing: string;
  /** The solar term that begins on this day, or "". */
  term: string;
  yuepo: boolean;
  /** Scores 0 to 5. */
  events: { key: string; label: string; score: number }[];
  stars: StarKey[];
};
/** Every day of the month. */
export type YingqiContent = Content & { days: YingqiDay[] };

/** `free` means that nothing of this kind happens this month. */
type Chapter = { title: string; summary: string; free: boolean };
export type ExtensionChapter = Chapter &
  (
    | { chapter: "shensha"; content: ShenshaContent }
    | { chapter: "xingchong"; content: XingchongContent }
    | { chapter: "changsheng"; content: ChangshengContent }
    | { chapter: "yingqi"; content: YingqiContent }
  );

export type ShenshaYear = {
  year: number;
  available: boolean;
  /** Twelve. */
  months: { month: number; stars: { key: StarKey; name: string }[] }[];
  generated_months: number[];
};

export type ExtensionApi = {
  /** Four chapters of a Gregorian month; both values or neither, which means this month. */
  "GET /extensions/monthly": {
    query: { year?: number; month?: number };
    answer: { chapters: ExtensionChapter[] };
  };
  "GET /extensions/monthly/shensha-year": { query: { year: number }; answer: ShenshaYear };
};
