import { useEffect, useRef, useState } from "react";
import { dailySignApi } from "#/app/api/dailySign";
import { userApi } from "#/app/api/user";
import { useLoaded } from "#/app/useLoaded";
import { usePagedList } from "#/app/usePagedList";
import type { Day } from "#/contract/common";
import { usePage } from "#/platform/page";

/** So far back a day tapped in the calendar is looked for. */
const mostExtraPages = 6;

export const cardId = (date: Day) => `sign-card-${date}`;

export function useSignWall() {
  const page = usePage();
  const signs = usePagedList(dailySignApi.getWall, { size: 30, once: true });
  const person = useLoaded(userApi.getMe);
  const [focused, setFocused] = useState<Day>();
  const sought = useRef({ date: "", pages: 0 });

  function seek() {
    const { date, pages } = sought.current;
    if (!date) return;
    if (signs.data?.some(({ sign_date }) => sign_date === date)) {
      sought.current.date = "";
      page.scrollTo(cardId(date), { offset: 120, duration: 400 });
    } else if (!signs.isEnd && pages < mostExtraPages) {
      sought.current.pages++;
      void signs.more();
    } else sought.current.date = "";
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: goes on when further signs are here
  useEffect(seek, [signs.data]);

  return {
    signs,
    streak: person.data?.signin_streak ?? 0,
    focused,
    /** Brings the card of a day into view, however far down the wall it is. */
    focus(date: Day) {
      setFocused(date);
      sought.current = { date, pages: 0 };
      seek();
    },
    reload() {
      void signs.load();
      void person.load();
    },
  };
}
