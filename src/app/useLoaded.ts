import { useEffect, useReducer, useRef } from "react";
import { useNewestOnly } from "#/platform/busy";
import { usePage } from "#/platform/page";
import { type CacheKey, cacheGet, cacheSet } from "./cache";
import { hasUser } from "./session/session";
import { tokens } from "./session/tokens";

interface Held<Data> {
  of: string | number;
  /** What came last; it stays while newer data are on their way, and when they fail to come. */
  data?: Data;
  state: "loading" | "ready" | "failed" | "signedOut";
}

export interface Loaded<Data> extends Held<Data> {
  load(): Promise<void>;
  /** For what the user has changed meanwhile. */
  change(part: Partial<Data>): void;
}

interface Options {
  /** What the data are about, such as a month: for another one the page begins anew. */
  of?: string | number;
  /** Loads for guests too. */
  guests?: boolean;
  /** Loads once, not at every show. */
  once?: boolean;
  /** Shows what is stored here until the answer comes. */
  cache?: CacheKey;
  /** For how long it may be shown. */
  hours?: number;
  /** Newer data failed to come, and the page keeps the older ones. */
  onFailure?(error: unknown): void;
}

/**
 * The data of a page. `ask` is handed what is shown already. An answer that is late, because a newer one
 * was asked for or another user has come, changes nothing.
 */
export function useLoaded<Data>(
  ask: (shown: Data | undefined) => Promise<Data>,
  { of = "", guests = false, once = false, cache, hours, onFailure }: Options = {},
): Loaded<Data> {
  const page = usePage();
  const begin = useNewestOnly();
  const [, redraw] = useReducer((times: number) => times + 1, 0);
  const mayLoad = () => guests || hasUser();

  function start(): Held<Data> {
    if (!mayLoad()) return { of, state: "signedOut" };
    return { of, state: "loading", data: (cache && cacheGet<Data>(cache)) ?? undefined };
  }
  const held = useRef<Held<Data>>(null);
  if (held.current?.of !== of) held.current = start();
  const shown = held.current;

  function hold(next: Partial<Held<Data>>) {
    held.current = { ...(held.current ?? shown), ...next };
    redraw();
  }
  function keep(data: Data) {
    if (cache) cacheSet(cache, data, hours);
    hold({ data });
  }

  async function load() {
    const isNewest = begin();
    if (!mayLoad()) return hold({ data: undefined, state: "signedOut" });
    hold({ state: "loading" });
    const session = tokens.session();
    const isLate = () =>
      !isNewest() || page.isClosed() || held.current?.of !== of || session !== tokens.session();
    try {
      const data = await ask(held.current?.data);
      if (isLate()) return;
      keep(data);
      hold({ state: "ready" });
    } catch (error) {
      if (isLate()) return;
      hold({ state: "failed" });
      if (held.current?.data !== undefined) onFailure?.(error);
    }
  }

  // React runs this at every show of the page, and when `of` changes.
  // biome-ignore lint/correctness/useExhaustiveDependencies: nothing else asks anew
  useEffect(() => {
    if (!once || shown.state !== "ready") void load();
  }, [of]);

  return {
    ...shown,
    load,
    change(part) {
      const now = held.current;
      if (now?.data === undefined) return;
      keep({ ...now.data, ...part });
      // The answer on its way was given before the change.
      if (now.state === "loading") void load();
    },
  };
}
