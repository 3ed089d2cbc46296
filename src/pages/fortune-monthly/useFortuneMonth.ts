import { useRef, useState } from "react";
import { almanacApi } from "#/app/api/almanac";
import { fateBookApi } from "#/app/api/fateBook";
import { dailyFortuneApi } from "#/app/api/fortune";
import { userApi } from "#/app/api/user";
import { together } from "#/app/together";
import { useLoaded } from "#/app/useLoaded";
import type { Day } from "#/contract/common";
import type { AiDailyFortune } from "#/contract/fortune";
import { dayKey } from "#/lore/days";
import { usePage } from "#/platform/page";
import { firstChoice, monthOfRoute, turned } from "./rules";

export function useFortuneMonth() {
  const page = usePage<"pages/fortune-monthly/index">();
  const [opened] = useState(() => ({ today: dayKey(), ...monthOfRoute(page.values) }));
  const [month, setMonth] = useState(opened.month);
  const [chosen, setChosen] = useState<Day>();
  const { year, today } = opened;
  const date = chosen ?? firstChoice(year, month, today);

  const days = useLoaded(() => almanacApi.month(year, month), { guests: true, once: true, of: month });
  const person = useLoaded(
    together({}, { user: userApi.getMe, book: () => fateBookApi.getFortuneBook(year) }),
    { once: true },
  );
  const reading = useLoaded(() => dailyFortuneApi.get(date), { once: true, of: date });

  // The scores of the day before stay until the chosen day has its own.
  const last = useRef<AiDailyFortune>(undefined);
  if (reading.state !== "loading") last.current = reading.data;

  return {
    year,
    month,
    date,
    days,
    day: days.data?.find((day) => day.date === date),
    userId: person.data?.user?.id,
    book: person.data?.book,
    reading,
    scores: reading.data ?? last.current,
    turn(step: -1 | 1) {
      last.current = undefined;
      setMonth((now) => turned(now, step));
      setChosen(undefined);
    },
    choose: (next: Day) => (next === date ? void reading.load() : setChosen(next)),
  };
}

export type FortuneMonth = ReturnType<typeof useFortuneMonth>;
