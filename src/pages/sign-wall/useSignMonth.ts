import { useState } from "react";
import { dailySignApi } from "#/app/api/dailySign";
import { readSign } from "#/app/checkIn";
import { useToday } from "#/app/dayChange";
import { handleGamificationReward } from "#/app/rewards/reward";
import { useLoaded } from "#/app/useLoaded";
import { useSend } from "#/app/useSend";
import type { Day } from "#/contract/common";
import { t } from "#/locales";
import { addDays, dayKey } from "#/lore/days";
import { useBusy } from "#/platform/busy";
import { confirm, toast } from "#/platform/feedback";
import { signedDaysOf } from "./rules";

const repairToastMs = 2200;

interface Told {
  onChoose(date: Day): void;
  onRepaired(): void;
}

/** The calendar of check-ins: the month in view, and the one missed day that can be made up for. */
export function useSignMonth({ onChoose, onRepaired }: Told) {
  const today = useToday({ toast: false });
  // Counted in months, since the year nought.
  const thisMonth = Number(today.slice(0, 4)) * 12 + Number(today.slice(5, 7)) - 1;
  const [back, setBack] = useState(0);
  const shown = thisMonth - back;
  const [year, month] = [Math.floor(shown / 12), (shown % 12) + 1];
  const prefix = `${year}-${String(month).padStart(2, "0")}`;

  const signed = useLoaded(() => signedDaysOf(prefix, dailySignApi.getHistory), { of: prefix });
  const missed = useLoaded(async () => {
    const sign = await readSign();
    return { date: sign?.need_repair ? sign.missed_date?.slice(0, 10) : undefined, isTold: sign !== null };
  });
  const [repaired, setRepaired] = useState<Day>();
  const [, once] = useBusy();
  const [send] = useSend();

  async function repair(date: Day) {
    const yes = await confirm({
      title: t("signWall.calendar.repairTitle"),
      content: t("signWall.calendar.repairBody", { date }),
      confirmText: t("signWall.calendar.repairConfirm"),
      cancelText: t("signWall.calendar.repairCancel"),
    });
    if (!yes) return;
    const sent = await send(dailySignApi.repair, {
      failed: t("signWall.calendar.repairFailed"),
      failedFor: 2600,
    });
    if (!sent) {
      // Without an answer it may have been done all the same.
      await Promise.all([signed.load(), missed.load()]);
      return;
    }
    const { streak_restored, signin_streak, message } = sent.answer;
    const streak = streak_restored ?? signin_streak;
    const text = streak === undefined ? message : t("signWall.calendar.repairSuccess", { streak });
    toast(text || t("signWall.calendar.repairSuccessPlain"), { duration: repairToastMs });
    handleGamificationReward(sent.answer, repairToastMs + 200);
    setRepaired(date);
    await Promise.all([signed.load(), missed.load()]);
    onRepaired();
  }

  return {
    today,
    year,
    month,
    prefix,
    signed,
    /** Made up for just now. */
    repaired,
    isThisMonth: back === 0,
    turn: (step: -1 | 1) => setBack((now) => Math.max(0, now - step)),
    toThisMonth: () => setBack(0),
    tap(date: Day) {
      if (signed.data?.has(date)) return onChoose(date);
      // Only after today's check-in is it known whether yesterday can be made up for.
      const isYesterday = date === dayKey(addDays(new Date(), -1));
      if (date === today || (isYesterday && missed.data?.isTold === false)) {
        return toast(t("signWall.calendar.notSignedToday"));
      }
      if (date !== missed.data?.date) return toast(t("signWall.calendar.repairOnlyLatest"));
      void once(() => repair(date));
    },
  };
}
