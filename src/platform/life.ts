import { useEffect, useInsertionEffect, useRef } from "react";

interface Life {
  show?(): void;
  hide?(): void;
  close?(): void;
}

/**
 * React stops the effects of a covered page and starts them again when it shows, so its mount and
 * unmount are not opening and closing. Only an insertion effect lasts as long as the page. Its clean-up
 * comes before those of the other effects, yet callers count on hide before close: hence the wait.
 */
function useLife(life: Life) {
  const latest = useRef(life);
  latest.current = life;
  const state = useRef({ shown: false, visible: false, closing: false });

  useInsertionEffect(() => {
    const own = state.current;
    // Saving a file during development runs every effect anew, which closes no page.
    own.closing = false;
    return () => {
      own.closing = true;
      if (own.shown && !own.visible) queueMicrotask(() => own.closing && latest.current.close?.());
    };
  }, []);

  useEffect(() => {
    const own = state.current;
    own.shown = true;
    own.visible = true;
    latest.current.show?.();
    return () => {
      own.visible = false;
      latest.current.hide?.();
      if (own.closing) queueMicrotask(() => latest.current.close?.());
    };
  }, []);
}

/**
 * Once, when the page first shows. A function that `fn` returns runs when the page is closed for good.
 * What must go on while the page is covered (listeners, polls, uploads) starts here.
 */
export function useOpened(fn: () => unknown) {
  const end = useRef<{ run: unknown }>(null);
  useLife({
    show() {
      end.current ??= { run: fn() };
    },
    close() {
      if (typeof end.current?.run === "function") end.current.run();
    },
  });
}

/** Every show, the first included. */
export function useShown(fn: (first: boolean) => unknown) {
  const first = useRef(true);
  useLife({
    show() {
      const isFirst = first.current;
      first.current = false;
      fn(isFirst);
    },
  });
}

/** Every time the page is covered, left or closed. All refs are null by then. */
export const useHidden = (fn: () => unknown) => useLife({ hide: () => void fn() });

/** Once, after the last hide. */
export const useClosed = (fn: () => unknown) => useLife({ close: () => void fn() });
