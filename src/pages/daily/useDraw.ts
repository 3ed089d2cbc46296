/*
 * Runs the draw request and the card's animation side by side and gives the caller the phase to
 * show. A record that comes back goes into the `drawn` load of the daily data; an error becomes a
 * toast, unless the page has been closed.
 */
import { useState } from "react";
import { divinationApi } from "#/app/api/divination";
import { toastFailure } from "#/app/toastFailure";
import { t } from "#/locales";
import { useBusy } from "#/platform/busy";
import { vibrate } from "#/platform/device";
import { usePage } from "#/platform/page";
import { wait } from "#/platform/timers";
import type { Daily } from "./useDaily";
import { signIn } from "./useStreak";

const shakeMs = 400;
const turnMs = 600;

/** Draws today's stick on the spot: the card shakes, turns, and shows it as soon as it has come. */
export function useDraw({ signedIn, loads: { drawn } }: Daily) {
  const page = usePage();
  const [isDrawing, run] = useBusy();
  const [phase, setPhase] = useState<"shaking" | "turning">();

  const draw = () =>
    run(async () => {
      if (!signedIn) return signIn();
      setPhase("shaking");
      vibrate("light");
      const turning = wait(shakeMs).then(() => {
        setPhase("turning");
        vibrate("medium");
        return wait(turnMs);
      });
      // Both must end: an answer after 200 ms is held until 400 + 600 = 1000 ms, and a slow one
      // leaves the card "turning" until it comes.
      const [answer] = await Promise.allSettled([divinationApi.draw(), turning]);
      setPhase(undefined);
      if (answer.status === "rejected") {
        if (!page.isClosed()) toastFailure(answer.reason, t("divination.drawFailed"));
      } else if (answer.value.record_id) drawn.change(() => ({ stick: answer.value }));
    });

  return { draw, isDrawing, phase };
}
