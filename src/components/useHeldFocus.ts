import { type KeyboardEvent, useEffect, useRef } from "react";

const reachable =
  "button:not(:disabled), input:not(:disabled), textarea:not(:disabled), a[href], [tabindex='0']";

/**
 * Keeps the keyboard's focus inside a sheet or dialog while `held`, and gives it back afterwards.
 * The element gets `tabIndex={-1}`.
 */
export function useHeldFocus<Box extends HTMLElement>(held: boolean, onEscape: () => void) {
  const box = useRef<Box>(null);

  useEffect(() => {
    const element = box.current;
    if (!held || !element) return;
    const before = element.ownerDocument.activeElement;
    element.focus({ preventScroll: true });
    return () => {
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [held]);

  function onKeyDown(event: KeyboardEvent<Box>) {
    event.stopPropagation();
    if (event.key === "Escape") return onEscape();
    if (event.key !== "Tab") return;
    const all = [...event.currentTarget.querySelectorAll<HTMLElement>(reachable)].filter(
      (element) => element.tabIndex >= 0,
    );
    const [first, last] = [all[0], all.at(-1)];
    const edge = event.shiftKey ? first : last;
    if (event.target !== edge && event.target !== event.currentTarget) return;
    event.preventDefault();
    (event.shiftKey ? last : first)?.focus();
  }

  return { ref: box, tabIndex: -1, onKeyDown };
}
