import type { CurrentDayun, DayunStep, HiddenStem } from "./chart";
import type { BilingualText, Four, Lang, Time } from "./common";

/** The state of any report that is being written. */
export type GenerationStatus = {
  status: "generating" | "ready" | "failed";
  message?: string;
  gen_status?: "pending" | "done";
  book_id?: number;
};

export type EditionTier = "teaser" | "standard" | "full";
export type ChapterKey =
  "overview" | "personality" | "career" | "marriage" | "family" | "learning" | "health" | "luck";

export type EditionChapter = {
  key: ChapterKey;
  name: string;
  locked: boolean;
  incomplete: boolean;
  summary?: string;
  preview?: string;
  /** Goes on after the summary. */
  detail?: string;
  practice: BilingualText[];
  practice_type: "ji" | "xi";
  /** "" when the practice brings no element. */
  practice_elem: string;
};

export type FateBookX2 = {
  id: number;
  tier: EditionTier;
  lang: Lang;
  stale: boolean;
  can_generate_en: boolean;
  summary: string;
  /** "pending" with an incomplete report of a higher tier: readable, chapters still coming. */
  gen_status: "pending" | "done";
  report_complete: boolean;
  /** `na_yin` is that of the year pillar. */
  cover: { nickname: string; na_yin: string; created_at: Time };
  chart_table: {
    four_pillars: Four;
    ten_gods: Four<string>;
    na_yin: Four<string>;
    hidden_gans: Four<HiddenStem[]>;
    birth: { year: number; month: number; day: number; hour?: number };
  };
  chapters: EditionChapter[];
  da_yun: DayunStep[];
  current_dayun?: CurrentDayun;
  practice_overview: BilingualText[];
  reread?: { has_birthday: boolean; in_window: boolean; eligible: boolean; days: number };
};

export type CollectorsEditionApi = {
  "GET /fate-books/fate-book-x2": { answer: FateBookX2 };
  /** Answers when it is written; a second start waits for the first. */
  "POST /fate-books/fate-book-x2/generate": { query: { tier: "teaser"; lang?: Lang }; answer: FateBookX2 };
  "POST /fate-books/fate-book-x2/:id/generate-async": {
    params: { id: number };
    query: { tier: "standard" | "full"; lang?: Lang };
    answer: GenerationStatus;
  };
  "GET /fate-books/fate-book-x2/:id/status": { params: { id: number }; answer: GenerationStatus };
  /** Job keys are `x2_standard` and `x2_full`. */
  "GET /fate-books/fate-book-x2/prewarm/status": {
    answer: { generating: string[]; states: Record<string, string> };
  };
  "POST /fate-books/fate-book-x2/:id/refresh": {
    params: { id: number };
    answer: { refreshed_at?: Time; sections_added?: number };
  };
  /** Writes all anew; without `force` only what is missing. */
  "POST /fate-books/fate-book-x2/unlock/full": { query: { force?: boolean }; answer: FateBookX2 };
};
