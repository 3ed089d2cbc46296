import { type CalendarDay, calendarDay } from "#/backend/chart/calendar";
import type { Doing } from "#/backend/chart/doings";
import { clamp, fitOf } from "#/backend/chart/fit";
import type { NatalChart } from "#/backend/chart/natal";
import { branchOf } from "#/backend/chart/pairs";
import { isClash } from "#/backend/chart/relations";
import { addDays, partsOf } from "#/backend/days";
import type { Day, Luck } from "#/contract/common";

type GoodDay = { date: Day; calendar: CalendarDay; matched: Doing[]; score: number };

const luckPoints: Record<Luck, number> = { auspicious: 16, neutral: 6, inauspicious: -6 };

export function scoreOf(
  { luck, gods, isMansionGood, pairs }: CalendarDay,
  matches: number,
  chart?: NatalChart,
) {
  const general = 56 + luckPoints[luck] + 3 * Math.min(gods.length, 4) + (isMansionGood ? 4 : 0) + matches;
  const own = chart ? Math.round((fitOf(chart, pairs.day) - 57) / 3) : 0;
  return clamp(general + own, 40, 98);
}

/** A day that faces the year or the day of one's birth. */
export const isAgainst = ({ pillars }: NatalChart, pair: number) =>
  [pillars.year, pillars.day].some((own) => isClash(branchOf(own), branchOf(pair)));

/**
 * Days whose own list holds one of the doings, the best first, and of equals the earliest. Without doings any
 * lucky day counts.
 */
export function goodDays(start: Day, end: Day, doings?: readonly Doing[], chart?: NatalChart): GoodDay[] {
  const found: GoodDay[] = [];
  for (let date = start; date <= end; date = addDays(date, 1)) {
    const calendar = calendarDay(...partsOf(date));
    const matched = doings ? calendar.good.filter((doing) => doings.includes(doing)) : calendar.good;
    const isFit = doings ? matched.length > 0 : calendar.luck === "auspicious";
    if (!isFit || (chart && isAgainst(chart, calendar.pairs.day))) continue;
    found.push({ date, calendar, matched, score: scoreOf(calendar, doings ? matched.length : 0, chart) });
  }
  // Some things fall on dark days only; then those are still the best there are.
  const bright = found.filter(({ calendar }) => calendar.luck !== "inauspicious");
  return (bright.length ? bright : found).sort((one, other) => other.score - one.score);
}
