/*
 * Follows a finger that pulls the page down and, when it lets go far enough, runs the page's
 * pullDown. The touch handlers share start, pulled and busy within one effect and move the sign
 * through a CSS variable, so a pull draws no component anew.
 */
import { useEffect, useRef } from "react";
import type { OpenPage } from "#/platform/openPages";
import styles from "./PullDown.module.css";

/**
 * Measured on the sign, which goes half as far as the finger: the finger must move 128 pixels.
 */
const enough = 64;

/** Pulling a page down at its top loads it anew, where the page offers that. */
export function PullDown({ own }: { own: OpenPage }) {
  const sign = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const { element } = own;
    const place = sign.current;
    if (!element || !place) return;
    let start: number | null = null;
    let pulled = 0;
    let busy = false;

    const show = (distance: number) => {
      pulled = distance;
      place.style.setProperty("--pull", String(Math.min(1, distance / enough)));
    };
    const begin = (touch: TouchEvent) => {
      const free = own.pullDown && !busy && touch.touches.length === 1 && element.scrollTop <= 0;
      // A null start makes move and end ignore the touch, as with two fingers, during a load or
      // when the page is scrolled.
      start = free ? (touch.touches[0]?.clientY ?? null) : null;
    };
    const move = (touch: TouchEvent) => {
      if (start === null) return;
      // Once the page scrolls, the pull is off until the next touch begins.
      if (element.scrollTop > 0) start = null;
      show(start === null ? 0 : Math.max(0, ((touch.touches[0]?.clientY ?? start) - start) / 2));
    };
    const end = async () => {
      if (start === null) return;
      start = null;
      if (pulled < enough || !own.pullDown) return show(0);
      // Set before the wait, so that no second load can begin during the first.
      busy = true;
      place.dataset.busy = "true";
      try {
        await own.pullDown();
      } catch {
        // The page tells what failed; here only the sign ends.
      } finally {
        busy = false;
        delete place.dataset.busy;
        show(0);
      }
    };

    const listeners = { touchstart: begin, touchmove: move, touchend: end, touchcancel: end } as const;
    const each = Object.entries(listeners) as [string, EventListener][];
    for (const [name, listener] of each) element.addEventListener(name, listener, { passive: true });
    return () => {
      for (const [name, listener] of each) element.removeEventListener(name, listener);
    };
  }, [own]);

  return (
    <div ref={sign} className={styles.sign} aria-hidden="true">
      ☯
    </div>
  );
}
