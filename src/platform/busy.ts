import { useRef, useState } from "react";

/** Ignores a second tap while the first one is still being worked on. */
export function useBusy() {
  const working = useRef(false);
  const [busy, setBusy] = useState(false);
  async function run(work: () => Promise<unknown>) {
    if (working.current) return;
    working.current = true;
    setBusy(true);
    try {
      await work();
    } finally {
      working.current = false;
      setBusy(false);
    }
  }
  return [busy, run] as const;
}

/** `const newest = begin()` before a request; after it, `newest()` says whether no later one has begun. */
export function useNewestOnly() {
  const last = useRef(0);
  return () => {
    const own = ++last.current;
    return () => own === last.current;
  };
}
