import { useRef, useState } from "react";
import type { Day } from "#/contract/common";
import { type Loaded, useLoaded } from "./useLoaded";

type Row = { id: string | number } | { sign_date: Day };
type Answer<R> = ({ list: R[] } | { items: R[] }) & { total?: number; has_more?: boolean };
type Pages<R, A> = { rows: R[]; answer?: A; next: number; isEnd: boolean };

/** `data` are the rows, missing until the first page is here. */
export interface PagedList<R, A = unknown> extends Pick<Loaded<R[]>, "data" | "state" | "load"> {
  /** The last one, for its total and whatever else it says. */
  answer?: A;
  isEnd: boolean;
  /** The next page did not come. */
  isStuck: boolean;
  /** Gives false when it does not come. */
  more(): Promise<boolean>;
  /** For rows that the user has added, changed or removed. */
  change(edit: (now: R[]) => R[]): void;
}

interface Options {
  /** The filter: each has a list of its own. */
  of?: string | number;
  size?: number;
  guests?: boolean;
  /** Stays as it is when the page shows again. */
  once?: boolean;
  /** The first page did not come anew, and the list stays as it was. */
  onFailure?(error: unknown): void;
}

const keyOf = (row: Row) => ("id" in row ? row.id : row.sign_date);

/**
 * A list that the backend gives page by page: `usePagedList((page, size) => journal.list(page, size))`.
 * `UserPage` takes it like other data, and `MoreRows` below its rows asks for the next ones.
 */
export function usePagedList<R extends Row, A extends Answer<R>>(
  ask: (page: number, size: number) => Promise<A & Answer<R>>,
  { size = 20, ...options }: Options = {},
): PagedList<R, A> {
  async function turn({ rows, next }: Pick<Pages<R, A>, "rows" | "next">): Promise<Pages<R, A>> {
    const answer = await ask(next, size);
    const list = "list" in answer ? answer.list : answer.items;
    const { total = Number.POSITIVE_INFINITY, has_more = next * size < total } = answer;
    // Rows added above the others meanwhile push some onto the next page a second time.
    const known = new Set(rows.map(keyOf));
    const all = [...rows, ...list.filter((row) => !known.has(keyOf(row)))];
    return { rows: all, answer, next: next + 1, isEnd: !has_more || !list.length };
  }

  // As many rows as are shown already: whoever comes back finds the place where they were.
  const loaded = useLoaded<Pages<R, A>>(async (shown) => {
    let pages = await turn({ rows: [], next: 1 });
    while (!pages.isEnd && pages.rows.length < (shown?.rows.length ?? 0)) pages = await turn(pages);
    return pages;
  }, options);

  const latest = useRef(loaded.data);
  latest.current = loaded.data;
  const turning = useRef<Pages<R, A>>(undefined);
  const [stuck, setStuck] = useState<Pages<R, A>>();

  async function more() {
    const shown = latest.current;
    if (!shown || shown.isEnd || turning.current === shown) return true;
    turning.current = shown;
    setStuck(undefined);
    try {
      const next = await turn(shown);
      if (latest.current === shown) loaded.change(() => next);
      return true;
    } catch {
      turning.current = undefined;
      setStuck(shown);
      return false;
    }
  }

  const { rows, answer, isEnd = true } = loaded.data ?? {};
  return {
    data: rows,
    answer,
    isEnd,
    isStuck: stuck !== undefined && stuck === loaded.data,
    state: loaded.state,
    load: loaded.load,
    more,
    change: (edit) =>
      loaded.change((now) => {
        const rows = edit(now.rows);
        // A removed row moves the next page up by one.
        return { rows, next: Math.floor(rows.length / size) + 1 };
      }),
  };
}
