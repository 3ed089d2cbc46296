import { useRef, useState } from "react";
import { almanacApi } from "#/app/api/almanac";
import { useToday } from "#/app/dayChange";
import { useLoaded } from "#/app/useLoaded";
import type { AlmanacMonthDay } from "#/contract/almanac";
import type { Day } from "#/contract/common";
import { addMonths } from "#/lore/days";
import { monthOf } from "./rules";

export function useAlmanac() {
  const today = useToday({ toast: false });
  const [date, choose] = useState<Day>(today);
  const [shown, show] = useState(() => monthOf(today));
  const { year, month } = shown;

  const days = useLoaded(() => almanacApi.month(year, month), {
    guests: true,
    once: true,
    of: `${year}-${month}`,
  });
  const day = useLoaded(() => almanacApi.byDate(date), { guests: true, once: true, of: date });

  // The month before stays until the new one is here.
  const last = useRef<AlmanacMonthDay[]>([]);
  if (days.state !== "loading" || days.data) last.current = days.data ?? [];

  return {
    today,
    date,
    shown,
    days: last.current,
    /** They are still those of the month before. */
    isComing: !days.data,
    /** The month could not be loaded. */
    isMissing: days.state === "failed" && !days.data,
    load: days.load,
    day,
    choose,
    turn: (step: -1 | 1) => show((now) => addMonths(now, step)),
    showYear: (year: number) => show((now) => ({ ...now, year })),
    /** Chooses a day and turns to its month. */
    goTo(date: Day) {
      choose(date);
      show(monthOf(date));
    },
  };
}

export type Almanac = ReturnType<typeof useAlmanac>;
