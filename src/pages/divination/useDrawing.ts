import { useRef, useState } from "react";
import { reducedMotion, vibrate } from "#/platform/device";
import { after, wait } from "#/platform/timers";

/** The stick stays out until the answer has come; without one it sinks back. */
export type Phase = "shaking" | "revealing" | "sinking";

const shakingMs = 1200;
const revealingMs = 1050;
const sinkingMs = 280;

/** What the tube does while a stick is drawn. */
export function useDrawing() {
  const [phase, setPhase] = useState<Phase>();
  const skipped = useRef(false);
  const skipWait = useRef<() => void>(undefined);

  const play = (next: Phase, ms: number) =>
    new Promise<void>((done) => {
      if (reducedMotion()) return done();
      setPhase(next);
      // The stick comes out all the same, but nothing waits for it.
      if (skipped.current) return done();
      const stop = after(ms, done);
      skipWait.current = () => {
        stop();
        done();
      };
    });

  return {
    phase,

    /** Settles once the stick is out. */
    async rise() {
      skipped.current = false;
      await play("shaking", shakingMs);
      await play("revealing", revealingMs);
      vibrate("light");
    },

    skip() {
      skipped.current = true;
      skipWait.current?.();
    },

    async sink() {
      if (!reducedMotion()) {
        setPhase("sinking");
        await wait(sinkingMs);
      }
      setPhase(undefined);
    },

    end: () => setPhase(undefined),
  };
}
