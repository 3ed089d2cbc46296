import { useEffect, useReducer, useRef, useState } from "react";
import { useTranslation } from "#/locales";
import { useNewestOnly } from "#/platform/busy";
import { usePage } from "#/platform/page";
import { readAs } from "./api/shared";
import { birthChanges } from "./birthChange";
import { type CacheKey, cacheGet, cacheSet } from "./cache";
import { hasUser } from "./session/session";
import { tokens } from "./session/tokens";
import { Incomplete } from "./together";

export interface Loaded<Data> {
  /** What came last; it stays while newer data are on their way, and when they fail to come. */
  data?: Data;
  /** "failed" also when only some of several answers came. */
  state: "loading" | "ready" | "failed" | "signedOut";
  /** Asks anew for what the page shows by then. */
  load(): Promise<void>;
  /**
   * For what the user has changed: `change(({ likes }) => ({ likes: likes + 1 }))`. Only what `now` says is
   * sure to be current after a wait.
   */
  change(edit: (now: Data) => Partial<Data>): void;
}

interface Held<Data> extends Pick<Loaded<Data>, "data" | "state"> {
  /** In which they came. */
  language?: string;
  /** See `birthChanges`. */
  birth?: number;
}

interface Options<Data> {
  /** What the data are about, such as a month: each has its own, there at once when the user turns back. */
  of?: string | number;
  /** Loads for guests too. */
  guests?: boolean;
  /** Loads once, not at every show, unless language or birth data have changed. */
  once?: boolean;
  /** Shows what is stored here until the answer comes. */
  cache?: CacheKey;
  /** For how long it may be shown. */
  hours?: number;
  /** The data failed to come. The page keeps the older ones, if it has any. */
  onFailure?(error: unknown, kept: Data | undefined): void;
}

/**
 * The data of a page. `ask` is handed what is shown already. An answer that is late, because a newer one
 * was asked for or another user has come, changes nothing. Parts of pages that ask for the same thing within a
 * moment share one answer, but none is given the same one twice.
 */
export function useLoaded<Data>(
  ask: (shown: Data | undefined) => Promise<Data>,
  { of = "", guests = false, once = false, cache, hours, onFailure }: Options<Data> = {},
): Loaded<Data> {
  const page = usePage();
  const { language } = useTranslation();
  const begin = useNewestOnly();
  const changes = useRef(0);
  const lastSession = useRef(tokens.session());
  const [, redraw] = useReducer((times: number) => times + 1, 0);
  const mayLoad = () => guests || hasUser();

  function start(): Held<Data> {
    if (!mayLoad()) return { state: "signedOut" };
    return { state: "loading", data: (cache && cacheGet<Data>(cache)) ?? undefined };
  }
  const [all] = useState(() => new Map<string | number, Held<Data>>());
  const shown = all.get(of) ?? start();
  all.set(of, shown);
  const now = () => all.get(of) ?? shown;

  function hold(next: Partial<Held<Data>>) {
    all.set(of, { ...now(), ...next });
    redraw();
  }
  function keep(data: Data) {
    if (cache) cacheSet(cache, data, hours);
    hold({ data });
  }

  async function load(): Promise<void> {
    const isNewest = begin();
    if (!mayLoad()) return hold({ data: undefined, state: "signedOut" });
    hold({ state: "loading" });
    const before = changes.current;
    const birth = birthChanges();
    const session = tokens.session();
    lastSession.current = session;
    const isLate = () => !isNewest() || page.isClosed() || session !== tokens.session();
    let isWhole = true;
    try {
      const data = await readAs(all, () => ask(now().data)).catch((error) => {
        if (!(error instanceof Incomplete)) throw error;
        isWhole = false;
        return error.data as Data;
      });
      if (isLate()) return;
      // Given before the change, it would take it back.
      if (before !== changes.current || birth !== birthChanges()) return load();
      keep(data);
      hold(isWhole ? { state: "ready", language, birth } : { state: "failed" });
    } catch (error) {
      if (isLate()) return;
      hold({ state: "failed" });
      onFailure?.(error, now().data);
    }
  }
  // Listeners made when the page opened keep the functions of then.
  const latest = useRef(load);
  latest.current = load;

  // React runs this at every show of the page, and when one of the two changes.
  // biome-ignore lint/correctness/useExhaustiveDependencies: nothing else asks anew
  useEffect(() => {
    const isCurrent = shown.language === language && shown.birth === birthChanges();
    if (!once || shown.state !== "ready" || !isCurrent) void load();
  }, [of, language]);

  return {
    data: shown.data,
    state: shown.state,
    load: () => latest.current(),
    change(edit) {
      // The answer to somebody who has left since.
      if (lastSession.current !== tokens.session()) return;
      changes.current++;
      const { data } = now();
      if (data !== undefined) keep({ ...data, ...edit(data) });
    },
  };
}
