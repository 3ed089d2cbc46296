import { useEffect, useRef, useState } from "react";
import { frames, now, reducedMotion } from "#/platform/device";

/** The number to show now, on its way from 0 to the target. Not rounded. */
export function useCountUp(target: number, duration = 600, enabled = true) {
  const goal = Number.isFinite(target) ? target : 0;
  const [value, setValue] = useState(enabled ? 0 : goal);
  // Effects start anew each time a covered page shows again; the number is there by then.
  const reached = useRef<number>(null);

  useEffect(() => {
    if (!enabled || duration <= 0 || goal === 0 || reached.current === goal || reducedMotion()) {
      setValue(goal);
      return;
    }
    setValue(0);
    const start = now();
    const stop = frames(() => {
      const part = Math.min(1, (now() - start) / duration);
      setValue(part === 1 ? goal : goal * (1 - (1 - part) ** 3));
      if (part < 1) return;
      reached.current = goal;
      stop();
    });
    return stop;
  }, [goal, duration, enabled]);

  return value;
}
