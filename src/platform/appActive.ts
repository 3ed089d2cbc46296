import { isNativeShell, onNativeState } from "./native";
import type { Stop } from "./timers";

/** The whole app comes to the front or goes to the back. This is no show or hide of a page. */
export function onAppActive(fn: (active: boolean) => void): Stop {
  if (isNativeShell()) return onNativeState(fn);
  const listener = () => fn(document.visibilityState === "visible");
  document.addEventListener("visibilitychange", listener);
  return () => document.removeEventListener("visibilitychange", listener);
}
