import { failureCodes } from "#/contract/codes";
import type { Day } from "#/contract/common";
import { textList } from "#/locales";
import { dayKey, dayOfYear } from "#/lore/days";
import { observable } from "#/platform/observable";
import { deviceStore } from "#/platform/stores";
import { ApiError } from "./api/ApiError";
import { dailySignApi } from "./api/dailySign";
import { handleGamificationReward } from "./rewards/reward";
import { whenSessionEnds } from "./session/session";

/** What a day's check-in brought. */
export type CheckedIn = { date: Day; points: number; streak: number; wish: string };

/** Until the page's own toast has been read. */
const badgesAfterMs = 600;

/** Today's sign, or null before the check-in that brings it. */
export async function readSign() {
  try {
    return await dailySignApi.getToday();
  } catch (error) {
    if (error instanceof ApiError && error.code === failureCodes.checkInFirst) return null;
    throw error;
  }
}

const newest = observable<CheckedIn | null>(null);
whenSessionEnds(() => newest.set(null));

const wishOf = (date: Date) => {
  const wishes = textList("home.goodWishes");
  return wishes[dayOfYear(date) % wishes.length] ?? "";
};

function keep(checkedIn: CheckedIn) {
  for (const key of deviceStore.keys()) if (key.startsWith("checkinResult_")) deviceStore.remove(key);
  deviceStore.set(`checkinResult_${checkedIn.date}`, checkedIn);
  newest.set(checkedIn);
}

/**
 * Checks in for today, on whichever tab. What it earned is kept and celebrated at once, whatever else may
 * fail afterwards. `streak` is the one until now, for an answer that doesn't tell the new one.
 */
export async function checkIn(streak = 0) {
  const now = new Date();
  const result = await dailySignApi.checkin();
  keep({
    date: dayKey(now),
    points: result.points_reward ?? 0,
    streak: result.signin_streak ?? streak + 1,
    wish: wishOf(now),
  });
  handleGamificationReward(result, badgesAfterMs);
  return result;
}

/** What the check-in of this day brought, also after a restart; nothing when it was made on another phone. */
export function useCheckedIn(day: Day): CheckedIn | undefined {
  const last = newest.use();
  const kept = last?.date === day ? last : deviceStore.get(`checkinResult_${day}`);
  if (kept?.date !== day || !(kept.wish || kept.points > 0)) return undefined;
  // Stored in the language of then.
  return { ...kept, wish: kept.wish && wishOf(new Date()) };
}
