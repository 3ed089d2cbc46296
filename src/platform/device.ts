import { after, type Stop } from "./timers";

/** Puts a text on the clipboard; call it straight from the tap. Rejects when nothing could be copied. */
export async function copy(text: string) {
  try {
    // Missing on plain http from another machine, refused in some web views.
    await navigator.clipboard.writeText(text);
  } catch {
    copyFromField(text);
  }
}

function copyFromField(text: string) {
  const field = document.createElement("textarea");
  field.value = text;
  field.readOnly = true;
  field.style.cssText = "position:fixed;top:0;opacity:0;font-size:16px";
  const focused = document.activeElement;
  document.body.append(field);
  field.select();
  // An iPhone selects nothing with select() alone.
  field.setSelectionRange(0, text.length);
  const copied = document.execCommand?.("copy") ?? false;
  field.remove();
  if (focused instanceof HTMLElement) focused.focus({ preventScroll: true });
  if (!copied) throw new Error("Nothing was copied");
}

/** Nobody can guess it. */
export const secretText = () =>
  Array.from(crypto.getRandomValues(new Uint8Array(32)), (byte) => byte.toString(16).padStart(2, "0")).join(
    "",
  );

export function vibrate(strength: "light" | "medium") {
  try {
    navigator.vibrate?.(strength === "light" ? 10 : 20);
  } catch {}
}

export function reducedMotion() {
  try {
    return window.matchMedia("(prefers-reduced-motion: reduce)").matches;
  } catch {
    return false;
  }
}

/** A clock that only goes forward, in ms. */
export const now = () => globalThis.performance?.now() ?? Date.now();

/** Calls `fn` once for each screen refresh. */
export function frames(fn: (now: number) => void): Stop {
  const next = (step: () => void): Stop => {
    if (!globalThis.requestAnimationFrame) return after(16, step);
    const request = requestAnimationFrame(step);
    return () => cancelAnimationFrame(request);
  };
  let stopped = false;
  const step = () => {
    fn(now());
    if (!stopped) stopNext = next(step);
  };
  let stopNext = next(step);
  return () => {
    stopped = true;
    stopNext();
  };
}

/** Calls `fn` once what is drawn now has reached the screen. */
export function afterPaint(fn: () => void): Stop {
  let stop = frames(() => {
    stop();
    stop = after(0, fn);
  });
  return () => stop();
}

/** The language tag of the system, "" when it names none. */
export const systemLanguage = () => globalThis.navigator?.language ?? "";

/** The system's text size, 1 to 1.4. An iPhone tells it by its own text style, Chrome by a value for styles. */
export function textScale() {
  const probe = document.createElement("div");
  try {
    probe.style.cssText = "position:absolute;width:calc(100px * env(preferred-text-scale, 1))";
    document.body.append(probe);
    let scale = probe.offsetWidth / 100;
    if (CSS.supports("font", "-apple-system-body")) {
      probe.style.font = "-apple-system-body";
      scale = Number.parseFloat(getComputedStyle(probe).fontSize) / 17;
    }
    return Math.min(1.4, Math.max(1, scale || 1));
  } catch {
    return 1;
  } finally {
    probe.remove();
  }
}
