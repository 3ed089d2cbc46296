import type { Stop } from "./timers";

/** The app runs inside a frame of another page. */
export function isFramed() {
  try {
    return window.parent !== window;
  } catch {
    return false;
  }
}

export function postToHost(message: unknown, origin: string) {
  try {
    if (origin) window.parent.postMessage(message, origin);
  } catch {}
}

/** Only the embedding window is heard, and only from that very origin. */
export function onHostMessage(origin: string, fn: (message: unknown) => void): Stop {
  const listener = (event: MessageEvent) => {
    if (origin && event.origin === origin && event.source === window.parent) fn(event.data);
  };
  window.addEventListener("message", listener);
  return () => window.removeEventListener("message", listener);
}
