import type { AlmanacMonthDay } from "#/contract/almanac";
import type { Day } from "#/contract/common";
import type { FortuneBook } from "#/contract/fateBook";
import type { AiDailyFortune } from "#/contract/fortune";
import type { AdviceDay } from "#/lore/daily-advice";

/** What the address asks for, else the month of `now`. */
export function monthOfRoute(values: { year?: string; month?: string }, now = new Date()) {
  const year = Number.parseInt(values.year ?? "", 10);
  const month = Number.parseInt(values.month ?? "", 10);
  return {
    year: Number.isNaN(year) ? now.getFullYear() : year,
    month: month >= 1 && month <= 12 ? month : now.getMonth() + 1,
  };
}

/** The calendar keeps to its year: after December comes its January. */
export const turned = (month: number, step: -1 | 1) => ((month + step + 11) % 12) + 1;

/** Today, or the first day of a month without it. */
export function firstChoice(year: number, month: number, today: Day): Day {
  const start = `${year}-${String(month).padStart(2, "0")}-`;
  return today.startsWith(start) ? today : `${start}01`;
}

interface Known {
  userId?: number;
  book?: Partial<FortuneBook>;
  /** Of the day itself, and of the person on any day. */
  ganzhi?: string;
  elements?: AiDailyFortune["astro_context"]["five_elements"];
}

/** What the day's advice is drawn from. */
export function adviceDay(day: AlmanacMonthDay, { book = {}, ...known }: Known): AdviceDay {
  const { date, yi_top3: yi, luck_level: luckLevel, luck } = day;
  const chapter = book.monthly_data?.find(
    ({ start_date, end_date }) => start_date <= date && date <= end_date,
  );
  return {
    ...known,
    date,
    monthScore: chapter?.score,
    isChallengeMonth: chapter && book.yearly_overview?.challenge_months?.includes(chapter.month),
    keyDate: book.key_dates?.find((each) => each.date === date),
    // English ones begin with a capital, as on a list.
    yi: yi?.map((doing) => doing.toLowerCase()),
    luckLevel,
    luck,
  };
}
