/*
 * Runs the daily check-in for the home page and tells whether today is done. That answer joins two
 * sources, the sign loaded for the day and the check-in known to the app. A tap sends the
 * check-in, lets the seal fall for a moment and has the caller reload what it changed.
 */
import { useState } from "react";
import { checkIn, readSign, useCheckedIn } from "#/app/checkIn";
import { isSignedIn } from "#/app/session/session";
import { useLoaded } from "#/app/useLoaded";
import type { Day } from "#/contract/common";
import { t } from "#/locales";
import { useBusy } from "#/platform/busy";
import { toast } from "#/platform/feedback";
import { relaunch } from "#/platform/navigation";
import { usePage } from "#/platform/page";

/** How long the seal takes to come down. */
const sealMs = 320;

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
  const page = usePage();
  const [busy, run] = useBusy();
  const [falls, setFalls] = useState(false);

  // Guests are sent to the login page before anything is asked.
  const act = () =>
    run(async () => {
      if (!isSignedIn()) return relaunch("pages/login/index", { from: "guard" });
      try {
        await checkIn(streak);
        setFalls(true);
        page.after(sealMs, () => setFalls(false));
        toast(t("home.checkinSuccess"), { icon: "success" });
        // Not awaited, so the button is free again without waiting for the new figures.
        void reload();
      } catch {
        // Both are read again first, so that the page shows what the backend holds by the time the
        // failure is told.
        await Promise.all([sign.load(), reload()]);
        if (!page.isClosed()) toast(t("home.checkinFailed"));
      }
    });

  return { done: checkedIn !== undefined || Boolean(sign.data), busy, falls, checkIn: act };
}
