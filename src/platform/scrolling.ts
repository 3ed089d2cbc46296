/*
 * Scrolls an element to a position or to something inside it, at once or eased over time, and
 * measures against the part of the view that a title bar leaves free. Element targets are first
 * turned into a position through their box. A map keeps the stop function of each scroller's
 * running animation, so a new scroll, a touch, the wheel or a mouse press ends it.
 */
import { frames, now, reducedMotion } from "./device";
import type { Stop } from "./timers";

/** Relative to the view; screen px. */
export interface Box {
  top: number;
  left: number;
  width: number;
  height: number;
}

export interface ScrollOptions {
  /** Room left free above the target. */
  offset?: number;
  /** In ms; 0 jumps. */
  duration?: number;
}

// What lies behind a sticky title bar is not in view.
function viewTop(scroller: HTMLElement) {
  const bar = scroller.querySelector("[data-title-bar]");
  return bar ? bar.getBoundingClientRect().bottom : scroller.getBoundingClientRect().top;
}

export function boxOf(scroller: HTMLElement, element: Element): Box {
  const { top, left, width, height } = element.getBoundingClientRect();
  return { top: top - viewTop(scroller), left: left - scroller.getBoundingClientRect().left, width, height };
}

export const viewHeight = (scroller: HTMLElement) =>
  Math.max(0, scroller.getBoundingClientRect().bottom - viewTop(scroller));

const running = new WeakMap<HTMLElement, Stop>();

export function scrollTo(
  scroller: HTMLElement,
  target: number | Element,
  { offset = 0, duration = 0 }: ScrollOptions,
) {
  running.get(scroller)?.();
  const from = scroller.scrollTop;
  // The box is relative to the view, so the current scroll position is added: scrolled to 300, a
  // target 120 below the title bar with offset 20 gives 400.
  const wanted = typeof target === "number" ? target : from + boxOf(scroller, target).top - offset;
  const to = Math.min(Math.max(0, wanted), scroller.scrollHeight - scroller.clientHeight);
  if (duration <= 0 || reducedMotion()) {
    scroller.scrollTop = to;
    return;
  }
  const start = now();
  const stopFrames = frames(() => {
    const part = Math.min(1, (now() - start) / duration);
    // Starts fast and slows down: at half the time 1 - 0.5³ = 0.875 of the way is done.
    scroller.scrollTop = from + (to - from) * (1 - (1 - part) ** 3);
    if (part === 1) stop();
  });
  const touches = ["touchstart", "wheel", "mousedown"] as const;
  const stop = () => {
    stopFrames();
    running.delete(scroller);
    for (const touch of touches) scroller.removeEventListener(touch, stop);
  };
  for (const touch of touches) scroller.addEventListener(touch, stop, { passive: true });
  running.set(scroller, stop);
}
