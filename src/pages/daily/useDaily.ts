import { useEffect } from "react";
import { almanacApi } from "#/app/api/almanac";
import { celebrityApi } from "#/app/api/celebrity";
import { dailySignApi } from "#/app/api/dailySign";
import { divinationApi } from "#/app/api/divination";
import { dailyFortuneApi, fortuneApi } from "#/app/api/fortune";
import { badgeApi } from "#/app/api/gamification";
import { talismanApi } from "#/app/api/talisman";
import { userApi } from "#/app/api/user";
import { readSign, useCheckedIn } from "#/app/checkIn";
import { useToday } from "#/app/dayChange";
import { hasUser } from "#/app/session/session";
import { together } from "#/app/together";
import { type Loaded, useLoaded } from "#/app/useLoaded";
import type { DailySignToday } from "#/contract/dailySign";
import { t } from "#/locales";
import { toast } from "#/platform/feedback";
import { usePage } from "#/platform/page";

type Sign = Pick<DailySignToday, "keyword" | "title" | "interpretation" | "need_repair" | "missed_date">;

/** What a person owns is not kept with their sign. */
async function readSignAlone(): Promise<Sign | null> {
  const answer = hasUser() && (await readSign());
  if (!answer) return null;
  const { points_balance, points_reward, repair_cards, ...sign } = answer;
  return sign;
}

async function readWeek() {
  const answer = await dailySignApi.getWeek();
  return "days" in answer ? answer : undefined;
}

async function readTotal() {
  const answer = await dailySignApi.getHistory(1, 1);
  return "list" in answer ? answer.total : undefined;
}

const isComing = <Data>({ data, state }: Loaded<Data>, part: keyof Data) =>
  data?.[part] === undefined && state === "loading";

/** Everything that the tab knows. What speaks of one day is about that day alone: midnight begins anew. */
export function useDaily() {
  const page = usePage();
  const today = useToday();
  const [, month = 1, day = 1] = today.split("-").map(Number);
  const ofToday = (name = "") => ({ of: today, cache: `cache:daily:${today}${name}` as const });

  const person = useLoaded(userApi.getMe, { cache: "cache:daily:user", hours: 24 * 7 });
  const main = useLoaded(together({}, { sign: readSignAlone, fortune: fortuneApi.getDaily }), {
    ...ofToday(),
    guests: true,
  });
  const calendar = useLoaded(
    together(
      {},
      {
        almanac: () => almanacApi.today(),
        born: async () => (await celebrityApi.listByBirthday(month, day)).list?.slice(0, 2),
        events: async () => (await celebrityApi.getHistoric(month, day)).events?.slice(0, 2),
      },
    ),
    { ...ofToday(":calendar"), guests: true, once: true },
  );
  const own = useLoaded(
    together({}, { reading: () => dailyFortuneApi.get(), match: () => celebrityApi.match(false) }),
    { ...ofToday(":own"), once: true },
  );
  const drawn = useLoaded(together({}, { stick: divinationApi.today, talisman: talismanApi.today }), {
    of: today,
  });
  const streak = useLoaded(together({}, { week: readWeek, total: readTotal }), { of: today });
  const badges = useLoaded(
    async () => {
      try {
        return await badgeApi.mine();
      } catch (error) {
        if (page.onTop()) toast(t("daily.badgesFailed"));
        throw error;
      }
    },
    { of: today },
  );

  const { sign, fortune } = main.data ?? {};
  const checkedIn = useCheckedIn(today);
  const user = person.data;

  // The check-in counts, but the words of its sign are still missing.
  const mustReadAgain = checkedIn !== undefined && !sign && main.state !== "loading";
  // biome-ignore lint/correctness/useExhaustiveDependencies: until the sign has come
  useEffect(() => {
    if (mustReadAgain) return page.after(5000, main.load);
  }, [mustReadAgain]);

  const { stick, talisman } = drawn.data ?? {};
  return {
    today,
    signedIn: hasUser(),
    user,
    /** These have not been seen yet today: bars hold their place. */
    coming: {
      sign: isComing(main, "sign"),
      fortune: isComing(main, "fortune"),
      almanac: isComing(calendar, "almanac"),
      reading: isComing(own, "reading"),
      week: isComing(streak, "week"),
    },
    /** Today's check-in is done, here or on another phone. */
    isDone: Boolean(sign) || checkedIn !== undefined,
    checkedIn,
    /** In days; the newer of the two when one of them is late. */
    streak: Math.max(user?.signin_streak ?? 0, checkedIn?.streak ?? 0),
    sign: sign ?? undefined,
    fortune,
    almanac: calendar.data?.almanac,
    born: calendar.data?.born ?? [],
    events: calendar.data?.events ?? [],
    reading: own.data?.reading,
    elements: own.data?.match?.user_bazi?.five_elements,
    stick: stick?.record_id ? stick : undefined,
    talisman: talisman?.id ? talisman : undefined,
    /** Nothing is said about what could not be asked for. */
    isTalismanKnown: !hasUser() || talisman !== undefined,
    week: streak.data?.week?.days ?? [],
    /** The day that a repair card would join to a streak. */
    missed: streak.data?.week?.missed_date,
    total: streak.data?.total ?? 0,
    badges: badges.data,
    loads: { person, main, calendar, own, drawn, streak, badges },
  };
}

export type Daily = ReturnType<typeof useDaily>;
