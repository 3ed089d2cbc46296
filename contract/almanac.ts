import type { Day, GZ, Luck, Spoken } from "./common";

export type AlmanacHour = {
  zhi: string;
  start: string;
  end: string;
  ganzhi: GZ;
  yi: string[];
  ji: string[];
  luck_level: Luck;
  luck: string;
};

export type AlmanacDay = {
  date: Day;
  solar: string;
  weekday: string;
  /** "二月初九", "Month 2, Day 9": no year, no 农历 in front. */
  lunar: string;
  /** "二", "闰二", without 月. */
  lunar_month: string;
  lunar_day: string;
  /** The term's Chinese name on the day it begins, else "". */
  jieqi: string;
  ganzhi_year: GZ;
  ganzhi_month: GZ;
  ganzhi_day: GZ;
  zhi_xing: string;
  yi: string[];
  ji: string[];
  chong: string;
  chong_desc: string;
  /** "南", "South". */
  sha: string;
  position_xi: string;
  position_cai: string;
  position_fu: string;
  xiu: string;
  xiu_luck: string;
  ji_shen: string[];
  /** For a signed-in user with a chart. */
  personal_hint?: string;
  /** Twelve, from 子 on. */
  hours: AlmanacHour[];
};

export type AlmanacMonthDay = {
  date: Day;
  day: number;
  lunar_day: string;
  /** Here "二月", with 月. */
  lunar_month: string;
  jieqi: string;
  zhi_xing: string;
  luck_level: Luck;
  luck: string;
  yi_top3: string[];
  ji_top2: string[];
};

export type AlmanacEvent = { key: string; label: string };

export type AuspiciousDay = {
  date: Day;
  solar: string;
  weekday: string;
  lunar: string;
  matched_yi: string[];
  zhi_xing: string;
  score: number;
  position_xi: string;
  position_cai: string;
};

export type AlmanacApi = {
  "GET /almanac/today": { query: Spoken; answer: AlmanacDay };
  "GET /almanac/:date": { params: { date: Day }; query: Spoken; answer: AlmanacDay };
  "GET /almanac/month/:year/:month": {
    params: { year: number; month: number };
    query: Spoken;
    answer: AlmanacMonthDay[];
  };
  "GET /almanac/events/list": { query: Spoken; answer: { events: AlmanacEvent[] } };
  /** Best first. */
  "GET /almanac/auspicious/:key": {
    params: { key: string };
    query: { start?: Day; end?: Day; limit?: number } & Spoken;
    answer: AuspiciousDay[];
  };
};
