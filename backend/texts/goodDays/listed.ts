/*
 * Serves the plain list of events and the good days for one of them. listedEvents gives the keys,
 * and listedDays takes such a key back, checks the range, lets goodDays search it and adds the
 * almanac's details in the language asked for. The checks come before the search, so an unknown
 * key or an overlong range costs no calculation.
 */
import type { NatalChart } from "#/backend/chart/natal";
import { addDays } from "#/backend/days";
import { Failure, refuse } from "#/backend/failure";
import { inLang } from "#/backend/texts/choose";
import { almanacDay } from "#/backend/texts/day/almanac";
import { inWords } from "#/backend/texts/day/almanacWords";
import type { AlmanacEvent, AuspiciousDay } from "#/contract/almanac";
import type { Day, Lang } from "#/contract/common";
import { limits } from "#/contract/limits";
import { dayEvents } from "./events";
import { goodDays } from "./search";

/**
 * Counted from the start: from January 1, 2028, across the leap day, January 1, 2029 is still
 * accepted and January 2 isn't.
 */
const longestRange = 366;

/** Understood before all others, but not what a list should open with. */
const sad = ["medical", "burial"];

/**
 * Other keys get -1 and go first, then medical with 0 and burial with 1. Equal ones keep their
 * order, and the copy leaves dayEvents unsorted.
 */
export const listedEvents = (lang: Lang): AlmanacEvent[] =>
  [...dayEvents]
    .sort((one, other) => sad.indexOf(one.key) - sad.indexOf(other.key))
    .map(({ key, label }) => ({ key, label: inLang(label, lang) }));

type Search = { start: Day; end?: Day; limit: number };

/**
 * start has to stand before end in the pattern, because the default for end is calculated from it.
 */
export function listedDays(
  key: string,
  { start, end = addDays(start, limits.goodDaysAhead), limit }: Search,
  lang: Lang,
  chart?: NatalChart,
): AuspiciousDay[] {
  const event = dayEvents.find((known) => known.key === key);
  if (!event) throw new Failure(404, { zh: "没有这个择日事项", en: "There is no such event." });
  if (end < start) refuse("结束日期不能早于开始日期", "The end date can't be before the start date.");
  if (end > addDays(start, longestRange)) {
    refuse("一次最多查一年，请缩短日期范围", "Please choose a range of at most one year.");
  }
  // The limit cuts what goodDays returns, in the order it returns it, and details are looked up
  // only for the days that remain.
  return goodDays(start, end, event.doings, chart)
    .slice(0, limit)
    .map(({ date, matched, score }) => {
      const { solar, weekday, lunar, zhi_xing, position_xi, position_cai } = almanacDay(date, lang);
      const matched_yi = inWords(matched, lang);
      return { date, solar, weekday, lunar, matched_yi, zhi_xing, score, position_xi, position_cai };
    });
}
