import { useSyncExternalStore } from "react";

/** How much of the window the phone's keyboard covers, in screen px; 0 where the window itself shrinks. */
function covered() {
  const view = window.visualViewport;
  if (!view || view.scale > 1.01) return 0;
  return Math.max(0, Math.round(window.innerHeight - view.height - view.offsetTop));
}

function subscribe(listener: () => void) {
  const view = window.visualViewport;
  view?.addEventListener("resize", listener);
  view?.addEventListener("scroll", listener);
  return () => {
    view?.removeEventListener("resize", listener);
    view?.removeEventListener("scroll", listener);
  };
}

/** For what comes up and needs the whole screen. */
export function closeKeyboard() {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
}

/** For what must stay in view while something is typed. */
export const useKeyboardHeight = () => useSyncExternalStore(subscribe, covered);
