import { checkIn, readSign, useCheckedIn } from "#/app/checkIn";
import { isSignedIn } from "#/app/session/session";
import { useLoaded } from "#/app/useLoaded";
import type { Day } from "#/contract/common";
import { t } from "#/locales";
import { useBusy } from "#/platform/busy";
import { toast } from "#/platform/feedback";
import { relaunch } from "#/platform/navigation";

interface CheckIn {
  today: Day;
  /** Until now. */
  streak: number;
  /** Brings what a check-in changes: streak, experience, badges and points. */
  reload(): Promise<void>;
}

export function useCheckIn({ today, streak, reload }: CheckIn) {
  const sign = useLoaded(readSign, { of: today });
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

  return { done: checkedIn !== undefined || Boolean(sign.data), busy, checkIn: act };
}
