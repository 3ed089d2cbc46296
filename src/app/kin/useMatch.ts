import { useEffect, useRef } from "react";
import { celebrityApi } from "#/app/api/celebrity";
import { orNothing } from "#/app/api/orNothing";
import { useSend } from "#/app/useSend";
import type { CelebrityMatch } from "#/contract/celebrity";
import { useNewestOnly } from "#/platform/busy";
import { events } from "#/platform/events";
import { useOpened, usePage } from "#/platform/page";
import { wait } from "#/platform/timers";

interface Wanted {
  /** Somebody else than the one shown. */
  refresh?: boolean;
  id?: number;
  /** Without the texts about the match, which take longer. */
  fast?: boolean;
  /** For how long the answer is held back, in ms. */
  settle?: number;
}

/**
 * Asks who was born on the reader's day. One number counts all requests of the page, whatever they are for:
 * an answer gives nothing once another was asked for, so a late one never covers who was chosen since. What
 * the page asks for by itself gives way to what the reader asks for.
 */
export function useMatchRequests() {
  const page = usePage();
  const begin = useNewestOnly();
  const wishes = useRef(0);
  return async ({ refresh = false, id, fast, settle = 0 }: Wanted = {}) => {
    const isWish = refresh || id !== undefined;
    if (!isWish && wishes.current) return;
    const isNewest = begin();
    if (isWish) wishes.current++;
    try {
      const match = await celebrityApi.match(refresh, id, fast);
      if (settle) await wait(settle);
      return isNewest() && !page.isClosed() ? match : undefined;
    } finally {
      if (isWish) wishes.current--;
    }
  };
}

/** The texts of an answer, for the person who is shown by then. */
function withTexts(shown: CelebrityMatch, full: CelebrityMatch): CelebrityMatch {
  if (full.celebrity?.id !== shown.celebrity?.id) return full;
  // Whether somebody is collected may have changed since it was asked for.
  const { celebrity, match_score, all_siblings } = shown;
  return { ...full, celebrity, match_score, all_siblings };
}

interface Place {
  ask: ReturnType<typeof useMatchRequests>;
  match?: CelebrityMatch;
  /** Changes what the page shows and keeps. */
  change(edit: (shown: CelebrityMatch) => CelebrityMatch): void;
  /** See `Wanted`. */
  settle?: number;
}

/** Fills in the texts that a fast answer came without, and changes the person on the reader's wish. */
export function useMatch({ ask, match, change, settle }: Place) {
  const [send, isSwitching] = useSend();

  // The other page with the person of the day may be open below this one.
  const latest = useRef(change);
  latest.current = change;
  useOpened(() => events.on("match:chosen", (next) => latest.current(() => next)));

  const person = match?.celebrity?.id;
  const lacksTexts = person !== undefined && match?.compliment === undefined;
  // Asked again when the page shows anew, and after a change that failed.
  // biome-ignore lint/correctness/useExhaustiveDependencies: nothing else asks for them
  useEffect(() => {
    if (!lacksTexts) return;
    void orNothing(ask()).then((full) => full && change((shown) => withTexts(shown, full)));
  }, [person, lacksTexts, isSwitching]);

  const switchTo = (wanted: Wanted, failed: string) =>
    send(
      async () => {
        const next = await ask({ ...wanted, settle });
        if (next && !next.celebrity) throw new Error("Nobody else was born on this day");
        if (next) events.emit("match:chosen", next);
      },
      { failed },
    );

  return { switchTo, isSwitching };
}
