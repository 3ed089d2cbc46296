import { log } from "./log";
import type { Stop } from "./timers";

type Asking = { requestPermission?(): Promise<string> };

/**
 * Calls `fn` with how hard the phone is being moved, in m/s². Call it straight from a tap: only then does an
 * iPhone ask for its permission. Gives nothing where no movement can be felt.
 */
export async function feelMotion(fn: (force: number) => void): Promise<Stop | undefined> {
  if (typeof DeviceMotionEvent === "undefined") return;
  try {
    const answer = await (DeviceMotionEvent as Asking).requestPermission?.();
    if (answer && answer !== "granted") return;
  } catch (error) {
    log.warn("[motion]", error);
    return;
  }
  const listener = ({ acceleration: a }: DeviceMotionEvent) =>
    fn(Math.hypot(a?.x ?? 0, a?.y ?? 0, a?.z ?? 0));
  addEventListener("devicemotion", listener);
  return () => removeEventListener("devicemotion", listener);
}
