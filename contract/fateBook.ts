import type { ChartSnapshot, CurrentDayun } from "./chart";
import type { Day, ElementKey, GZ, Lang, Time } from "./common";

export type FateBookCardKey =
  "destiny_base" | "hidden_talent" | "minefield" | "career_runway" | "wealth_code";

export type FateBook = {
  summary: string;
  stale: boolean;
  days_accompanied: number;
  milestone_text?: string;
  bazi_snapshot: ChartSnapshot;
  /** Shown as a toast after the writing. */
  message?: string;
  report_data: {
    cards: {
      key: FateBookCardKey;
      icon: string;
      title: string;
      summary: string;
      highlights: string[];
      insight?: string;
    }[];
  };
};

export type DayMark = { date: Day; ganzhi: GZ };

/** What a text tells its reader to do. */
export type Advice =
  | "begin"
  | "finish"
  | "accept"
  | "wait"
  | "speak"
  | "hold"
  | "spend"
  | "keep"
  | "out"
  | "in"
  | "change"
  | "usual"
  | "ask"
  | "rest";

/** Chapter 1 is 寅 (February) … 11 子 (December), 12 丑 (January of the next year). */
export type FortuneBookMonth = {
  month: number;
  month_branch: string;
  month_ganzhi: GZ;
  score: number;
  theme: string;
  solar_term: string;
  command_element: ElementKey;
  command_element_cn: string;
  start_date: Day;
  end_date: Day;
  solar_term_start: Day;
  career: string;
  wealth: string;
  love: string;
  health: string;
  advice: string;
  /** What would contradict these texts, so that pages say nothing of the kind beside them. */
  rules_out?: Advice[];
};

export type FortuneBook = {
  year_ganzhi: GZ;
  yearly_theme: string;
  summary: string;
  created_at: Time;
  stale: boolean;
  lang_mismatch: boolean;
  bazi_snapshot: ChartSnapshot;
  yearly_overview: {
    /** Chapter numbers, like `challenge_months`. */
    opportunity_months: number[];
    challenge_months: number[];
    advice: string;
    dayun_liunian: { current_dayun: CurrentDayun | null; liunian_dayun_relation: string };
    lunar_calendar: { taohua_days: DayMark[]; tianyi_days: DayMark[]; yima_days: DayMark[] };
  };
  monthly_data: FortuneBookMonth[];
  key_dates: { date: Day; type: "opportunity" | "challenge"; title: string; desc: string }[];
  classics: { book: string; source_section?: string; original?: string; vernacular?: string }[];
  same_born_celebs: {
    id: number;
    name_cn: string;
    name_en?: string;
    occupation_str: string;
    occupation_str_en?: string;
    quote_cn: string;
    quote_en?: string;
    tagline_cn: string;
    tagline_en?: string;
  }[];
};

export type FateBookApi = {
  "GET /fate-books/fate-book": { answer: FateBook };
  /** Answers when the book is written; without `force` an existing book is never replaced. */
  "POST /fate-books/fate-book/generate": { query: { force?: boolean; lang?: Lang }; answer: FateBook };
  "GET /fate-books/fortune-book": { query: { year?: number }; answer: FortuneBook };
  "POST /fate-books/fortune-book/generate": {
    query: { force?: boolean; year?: number; lang?: Lang };
    answer: FortuneBook;
  };
};
