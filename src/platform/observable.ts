/*
 * Keeps a value outside React: `set` stores it first, then tells the listeners, through which
 * `use` redraws components.
 */
import { useSyncExternalStore } from "react";

/** A value that components draw and plain functions change. */
export function observable<Value>(first: Value) {
  let value = first;
  const listeners = new Set<() => void>();
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  const get = () => value;
  return {
    get,
    set(next: Value) {
      value = next;
      // A copy, so listeners that come or go meanwhile don't alter this round.
      for (const listener of [...listeners]) listener();
    },
    use: () => useSyncExternalStore(subscribe, get),
  };
}
