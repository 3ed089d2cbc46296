import { useState } from "react";
import { friendshipApi } from "#/app/api/friendship";
import { userApi } from "#/app/api/user";
import { useToday } from "#/app/dayChange";
import { useMatch, useMatchRequests } from "#/app/kin/useMatch";
import { useLoaded } from "#/app/useLoaded";
import type { CelebrityMatch } from "#/contract/celebrity";
import type { Day } from "#/contract/common";
import { t } from "#/locales";
import { events } from "#/platform/events";
import { useOpened, usePage } from "#/platform/page";

/** Of one day alone: at midnight somebody else may take over. */
type Star = CelebrityMatch & { cached_at: Day };

/** How long a row of people may hold its place without them. */
const patience = 3000;

export function useKinStar() {
  const page = usePage();
  const today = useToday({ toast: false });
  const ofToday = (star?: Star) => (star?.cached_at === today ? star : undefined);

  const ask = useMatchRequests();
  const star = useLoaded<Star>(
    async (shown) => {
      const own = ofToday(shown);
      const match = (await ask({ fast: !own?.celebrity })) ?? own;
      if (!match) throw new Error("Overtaken before anybody was shown");
      return { ...match, cached_at: today };
    },
    { once: true, of: today, cache: "cache:kin-star:latest", hours: 24 },
  );
  const match = ofToday(star.data);
  const { switchTo, isSwitching } = useMatch({ ask, match, change: star.change });

  const user = useLoaded(userApi.getMe, { once: true });
  const friends = useLoaded(friendshipApi.listKin, { once: true });
  const travelers = useLoaded(friendshipApi.getTrueKin, { once: true });
  // Another birthday, other people.
  useOpened(() =>
    events.on("user:updated", () => {
      for (const { load } of [star, user, friends, travelers]) void load();
    }),
  );
  const [isLate, setIsLate] = useState(false);
  useOpened(() => page.after(patience, () => setIsLate(true)));
  /** Undefined while they may still come. */
  const people = <Person>({ data, state }: { data?: { list: Person[] }; state: string }) =>
    data?.list ?? (state === "loading" && !isLate ? undefined : []);

  return {
    star,
    match,
    user: user.data,
    friends: people(friends),
    travelers: people(travelers),
    isSwitching,
    another: () => switchTo({ refresh: true }, t("kinStar.refreshFailed")),
  };
}

export type KinStar = ReturnType<typeof useKinStar>;
