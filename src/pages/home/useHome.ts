/*
 * Loads the data of the home page as four separate values, so that one can fail or arrive late
 * without holding up the others. Each is tied to the current day and has a cache of its own. The
 * reader functions turn unusable answers into an error or into null before they are kept.
 */
import { almanacApi } from "#/app/api/almanac";
import { celebrityApi } from "#/app/api/celebrity";
import { gamificationApi, pointsApi } from "#/app/api/gamification";
import { userApi } from "#/app/api/user";
import { useCrossDayRefresh, useToday } from "#/app/dayChange";
import { resolveAndApply } from "#/app/theme/theme";
import { together } from "#/app/together";
import { useLoaded } from "#/app/useLoaded";

async function readAlmanac() {
  const day = await almanacApi.today();
  // Thrown, so that an answer without a date counts as a failed load and not as today's almanac.
  if (!day?.date) throw new Error("An almanac of no day");
  return day;
}

async function readCelebrity() {
  const { celebrity } = await celebrityApi.match(false);
  // A match without a Chinese name becomes null, the same as no match.
  return celebrity?.name_cn ? celebrity : null;
}

export function useHome() {
  const today = useToday();
  // A festival may begin at midnight.
  useCrossDayRefresh(() => void resolveAndApply(), { toast: false });
  // A new day shows what yesterday left until its own is here, also when the app has just been started.
  const kept = (name: string) => ({ of: today, cache: `cache:home:${name}` as const, hours: 26 });

  // The only one of the four that is also marked for guests.
  const almanac = useLoaded(readAlmanac, { ...kept("almanac"), guests: true });
  const user = useLoaded(userApi.getMe, kept("user"));
  const celebrity = useLoaded(readCelebrity, kept("celebrity"));
  // Three requests make one value under one cache entry, "cache:home:rewards", so they are
  // reloaded together.
  const rewards = useLoaded(
    together(
      {},
      { summary: gamificationApi.summary, badges: gamificationApi.badges, points: pointsApi.getBalance },
    ),
    kept("rewards"),
  );

  return { today, almanac, user, celebrity, rewards };
}

export type Home = ReturnType<typeof useHome>;
