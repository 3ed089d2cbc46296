/*
 * Checks the user in, offers to mend a missed day and keeps the view state around both, such as
 * the falling seal and the open badges. A check-in and a mending both end in `celebrate`, which
 * opens the badges if a streak badge was earned and loads the page's data again. The offer can
 * come from the loaded sign or from a check-in's result; both pass through `offerRepair`, which
 * remembers the days it has asked about.
 */
import { useEffect, useRef, useState } from "react";
import { ApiError } from "#/app/api/ApiError";
import { dailySignApi } from "#/app/api/dailySign";
import { checkIn } from "#/app/checkIn";
import { handleGamificationReward } from "#/app/rewards/reward";
import { useSend } from "#/app/useSend";
import { failureCodes } from "#/contract/codes";
import type { MissedDay } from "#/contract/dailySign";
import type { GamificationReward } from "#/contract/gamification";
import { t } from "#/locales";
import { useBusy } from "#/platform/busy";
import { vibrate } from "#/platform/device";
import { confirm, toast } from "#/platform/feedback";
import { relaunch } from "#/platform/navigation";
import { usePage } from "#/platform/page";
import { isStreakBadge } from "./rules";
import type { Daily } from "./useDaily";

/** How long the seal takes to come down. */
const sealMs = 320;
/** The seal and what it brought are looked at before the page asks for anything else. */
const questionAfterMs = 2600;
const repairToastMs = 2200;

export const signIn = () => relaunch("pages/login/index", { from: "guard" });

/** Checking in, and mending yesterday. */
export function useStreak({ signedIn, streak, sign, loads }: Daily) {
  const page = usePage();
  const [isPressing, press] = useBusy();
  const [sendRepair, isRepairing] = useSend();
  const [falls, setFalls] = useState(false);
  const [showsBadges, setShowsBadges] = useState(false);
  const asked = useRef(new Set<string>());

  function readAnew() {
    const { person, main, streak, badges } = loads;
    for (const { load } of [person, main, streak, badges]) void load();
  }

  function celebrate({ new_badges: earned }: Partial<GamificationReward>) {
    if (earned?.some(isStreakBadge)) setShowsBadges(true);
    readAnew();
  }

  /** Once for each missed day, whatever the answer. */
  function offerRepair({ need_repair, missed_date = "" }: Partial<MissedDay>, afterMs = 0) {
    // The day is noted before the wait, so a second call during the 2600 ms after a check-in
    // doesn't ask twice. A missing date counts as "" and is asked about once like any other.
    if (need_repair !== true || asked.current.has(missed_date)) return;
    asked.current.add(missed_date);
    page.after(afterMs, async () => {
      // With the page not on top, nothing was asked, so the day is taken out again and a later
      // call may still offer it.
      if (!page.onTop()) return void asked.current.delete(missed_date);
      const yes = await confirm({
        content: t("daily.repairMissed"),
        confirmText: t("daily.repairMissedDo"),
        cancelText: t("daily.repairLater"),
      });
      if (yes) await repair();
    });
  }
  // A stored sign may tell of a day that was mended since.
  const isFresh = loads.main.state === "ready";
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked when the sign has come, and at each show
  useEffect(() => {
    if (sign && isFresh) offerRepair(sign);
  }, [sign, isFresh]);

  const checkInNow = () =>
    press(async () => {
      if (!signedIn) return signIn();
      try {
        const result = await checkIn(streak);
        setFalls(true);
        page.after(sealMs, () => vibrate("light"));
        // 4 × 320 = 1280 ms: after the vibration at 320 ms, and over before the question at 2600
        // ms.
        page.after(4 * sealMs, () => setFalls(false));
        offerRepair(result, questionAfterMs);
        celebrate(result);
      } catch (error) {
        // This code means the page's data is behind, so the main data is read again before the
        // toast. Other errors leave the data as it is.
        const isDone = error instanceof ApiError && error.code === failureCodes.alreadyCheckedIn;
        if (isDone) await loads.main.load();
        if (!page.isClosed()) toast(t(isDone ? "home.checkinAlready" : "home.checkinFailed"));
      }
    });

  async function repair() {
    const sent = await sendRepair(dailySignApi.repair, { failed: t("repair.failed") });
    // Without an answer it may have been done all the same.
    if (!sent) return readAnew();
    const { streak_restored, signin_streak, message } = sent.answer;
    // `??` keeps a streak of 0. With neither number the message is shown, and if that is empty
    // too, the plain sentence.
    const restored = streak_restored ?? signin_streak;
    const text = restored === undefined ? message : t("repair.success", { streak: restored });
    toast(text || t("signWall.calendar.repairSuccessPlain"), { duration: repairToastMs });
    // Passes 2200 + 200 = 2400 ms, a little more than the toast lasts.
    handleGamificationReward(sent.answer, repairToastMs + 200);
    celebrate(sent.answer);
  }

  async function askToRepair() {
    const yes = await confirm({
      content: t("daily.repairYesterday"),
      confirmText: t("daily.repairYesterdayDo"),
      cancelText: t("daily.repairLater"),
      confirmColor: "#C0392B",
    });
    if (yes) await repair();
  }

  return {
    checkIn: checkInNow,
    isPressing,
    /** The seal is coming down at this moment. */
    falls,
    repair,
    askToRepair,
    isRepairing,
    showsBadges,
    toggleBadges: () => setShowsBadges(!showsBadges),
  };
}

export type Streak = ReturnType<typeof useStreak>;
