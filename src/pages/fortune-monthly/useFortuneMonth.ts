/*
 * Holds the state of the monthly page: the month shown, the day chosen, and what is loaded for
 * each. The date follows from month and choice, and each loader is keyed by what it depends on.
 * Scores outlive a change of day but not of month.
 */
import { useRef, useState } from "react";
import { almanacApi } from "#/app/api/almanac";
import { fateBookApi } from "#/app/api/fateBook";
import { dailyFortuneApi } from "#/app/api/fortune";
import { userApi } from "#/app/api/user";
import { isYoungIn } from "#/app/readers";
import { useLoaded } from "#/app/useLoaded";
import type { Day } from "#/contract/common";
import type { AiDailyFortune } from "#/contract/fortune";
import { addMonths, dayKey } from "#/lore/days";
import { usePage } from "#/platform/page";
import { bookYears, firstChoice, monthOfRoute } from "./rules";

/** Without those that were never written. */
async function readBooks(years: number[]) {
  // A rejected book does not lose the others, and the results keep the order of the years.
  const books = await Promise.allSettled(years.map((year) => fateBookApi.getFortuneBook(year)));
  return books.flatMap((book) => (book.status === "fulfilled" ? [book.value] : []));
}

export function useFortuneMonth() {
  const page = usePage<"pages/fortune-monthly/index">();
  const [today] = useState(() => dayKey());
  const [shown, show] = useState(() => monthOfRoute(page.values));
  // Undefined until a day is tapped, so that firstChoice decides.
  const [chosen, setChosen] = useState<Day>();
  const { year, month } = shown;
  const date = chosen ?? firstChoice(year, month, today);

  const days = useLoaded(() => almanacApi.month(year, month), {
    guests: true,
    once: true,
    of: `${year}-${month}`,
  });
  const user = useLoaded(userApi.getMe, { once: true });
  const years = bookYears(shown);
  // December 2026 and January 2027 both give the key "2026", February 2027 gives "2026,2027".
  const books = useLoaded(() => readBooks(years), { once: true, of: years.join() });
  const reading = useLoaded(() => dailyFortuneApi.get(date), { once: true, of: date });

  // The scores of the day before stay until the chosen day has its own.
  const last = useRef<AiDailyFortune>(undefined);
  // While loading, the older scores are left alone; once it ends, they are replaced by whatever
  // the reading holds, even nothing.
  if (reading.state !== "loading") last.current = reading.data;

  return {
    year,
    month,
    date,
    days,
    day: days.data?.find((day) => day.date === date),
    userId: user.data?.id,
    isYoung: isYoungIn(year, user.data?.birth_year),
    books: books.data,
    reading,
    scores: reading.data ?? last.current,
    // The kept scores and the choice are both dropped, or the new month would show a day and
    // scores of the old one.
    turn(step: -1 | 1) {
      last.current = undefined;
      show((now) => addMonths(now, step));
      setChosen(undefined);
    },
    // Tapping the day already chosen loads its reading again.
    choose: (next: Day) => (next === date ? void reading.load() : setChosen(next)),
  };
}

export type FortuneMonth = ReturnType<typeof useFortuneMonth>;
