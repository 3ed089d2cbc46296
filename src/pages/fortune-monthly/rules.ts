import { type AdviceDay, buildDailyAdvice, resolveAvoidDay } from "#/content/dailyAdvice";
import type { AlmanacMonthDay } from "#/contract/almanac";
import type { Day } from "#/contract/common";
import type { FortuneBook } from "#/contract/fateBook";
import type { AiDailyFortune } from "#/contract/fortune";
import type { Month } from "#/lore/days";

/** What the address asks for, else the month of `now`. */
export function monthOfRoute(values: { year?: string; month?: string }, now = new Date()) {
  const year = Number.parseInt(values.year ?? "", 10);
  const month = Number.parseInt(values.month ?? "", 10);
  return {
    year: Number.isNaN(year) ? now.getFullYear() : year,
    month: month >= 1 && month <= 12 ? month : now.getMonth() + 1,
  };
}

/** Whose books hold days of this month: the chapters of a year run from February into the next one. */
export function bookYears({ year, month }: Month) {
  if (month > 2) return [year];
  return month === 2 ? [year - 1, year] : [year - 1];
}

/** Today, or the first day of a month without it. */
export function firstChoice(year: number, month: number, today: Day): Day {
  const start = `${year}-${String(month).padStart(2, "0")}-`;
  return today.startsWith(start) ? today : `${start}01`;
}

interface Known {
  userId?: number;
  books?: readonly Partial<FortuneBook>[];
  /** Of the day itself, and of the person on any day. */
  ganzhi?: string;
  elements?: AiDailyFortune["astro_context"]["five_elements"];
}

/** What the day's advice is drawn from. */
export function adviceDay(day: AlmanacMonthDay, { books = [], ...known }: Known): AdviceDay {
  const { date, yi_top3: yi, luck_level: luckLevel, luck } = day;
  const chapterIn = (book?: Partial<FortuneBook>) =>
    book?.monthly_data?.find(({ start_date, end_date }) => start_date <= date && date <= end_date);
  const book = books.find(chapterIn);
  const chapter = chapterIn(book);
  return {
    ...known,
    date,
    monthScore: chapter?.score,
    isChallengeMonth: chapter && book?.yearly_overview?.challenge_months?.includes(chapter.month),
    keyDate: book?.key_dates?.find((each) => each.date === date),
    // English ones begin with a capital, as on a list.
    yi: yi?.map((doing) => doing.toLowerCase()),
    luckLevel,
    luck,
  };
}

/** The lines for a day, and what stands below them. Nobody is told to get moving where that asks for quiet. */
export function counselOf(day: AdviceDay, isYoung: boolean) {
  const found = resolveAvoidDay(day);
  const caution = found?.isOpportunity || !isYoung ? found : undefined;
  const isStill =
    caution?.key === "fortuneMonthly.avoidBadLuck" || caution?.key === "fortuneMonthly.avoidYuepo";
  const lines = buildDailyAdvice(day).filter(
    ({ key }) => !isStill || !key.startsWith("fortuneMonthly.advYiji"),
  );
  return { lines, caution };
}
