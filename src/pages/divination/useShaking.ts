import { useRef } from "react";
import { t } from "#/locales";
import { toast } from "#/platform/feedback";
import { feelMotion } from "#/platform/motion";
import { useClosed, usePage } from "#/platform/page";
import type { Stop } from "#/platform/timers";

/** m/s²: a flick of the wrist, no step of somebody walking on. */
const shakeForce = 2.5;
const pauseMs = 2000;

/** From `start` on, called in a tap, shaking the phone draws, until `stop`. */
export function useShaking(draw: () => void) {
  const page = usePage();
  const latest = useRef(draw);
  latest.current = draw;
  const listening = useRef<{ stop?: Stop }>(undefined);

  function stop() {
    listening.current?.stop?.();
    listening.current = undefined;
  }
  useClosed(stop);

  async function start() {
    if (listening.current) return;
    const own: { stop?: Stop } = {};
    listening.current = own;
    let last = Number.NEGATIVE_INFINITY;
    const end = await feelMotion((force) => {
      if (force <= shakeForce || Date.now() - last <= pauseMs || !page.onTop()) return;
      last = Date.now();
      latest.current();
    });
    // Something was drawn with a tap, or the page was left, while the phone asked for permission.
    if (listening.current !== own) return end?.();
    if (!end) listening.current = undefined;
    own.stop = end;
    toast(t(end ? "divination.shakeHint" : "divination.shakeUnsupported"));
  }

  return { start, stop };
}
