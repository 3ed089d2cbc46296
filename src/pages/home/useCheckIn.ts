import { ApiError } from "#/app/api/ApiError";
import { dailySignApi } from "#/app/api/dailySign";
import { checkIn, useCheckedIn } from "#/app/checkIn";
import { isSignedIn } from "#/app/session/session";
import { useLoaded } from "#/app/useLoaded";
import { failureCodes } from "#/contract/codes";
import type { Day } from "#/contract/common";
import { t } from "#/locales";
import { useBusy } from "#/platform/busy";
import { toast } from "#/platform/feedback";
import { relaunch } from "#/platform/navigation";

/** Today's sign exists from the check-in on. */
async function isSigned() {
  try {
    await dailySignApi.getToday();
    return true;
  } catch (error) {
    if (error instanceof ApiError && error.code === failureCodes.checkInFirst) return false;
    throw error;
  }
}

interface CheckIn {
  today: Day;
  /** Until now. */
  streak: number;
  /** Brings what a check-in changes: streak, experience, badges and points. */
  reload(): Promise<void>;
}

export function useCheckIn({ today, streak, reload }: CheckIn) {
  const sign = useLoaded(isSigned, { of: today });
  const checkedIn = useCheckedIn(today);
  const [busy, run] = useBusy();

  const act = () =>
    run(async () => {
      if (!isSignedIn()) return relaunch("pages/login/index", { from: "guard" });
      try {
        await checkIn(streak);
        toast(t("home.checkinSuccess"), { icon: "success" });
        void reload();
      } catch {
        await Promise.all([sign.load(), reload()]);
        toast(t("home.checkinFailed"));
      }
    });

  return { done: checkedIn !== undefined || sign.data === true, busy, checkIn: act };
}
