import { useRef } from "react";
import { type Loaded, useLoaded } from "./useLoaded";

type Row = { id: string | number };
type Answer<R> = { list: R[]; total?: number; has_more?: boolean };
type Pages<R> = { rows: R[]; next: number; isEnd: boolean; isStuck: boolean };

export interface PagedList<R> extends Pick<Loaded<unknown>, "state" | "load"> {
  /** Missing until the first page is here. */
  rows?: R[];
  isEnd: boolean;
  /** The next page did not come. */
  isStuck: boolean;
  more(): Promise<void>;
  /** After rows were added, changed or removed. */
  change(rows: R[]): void;
}

interface Options {
  /** The filter: another one begins a list of its own. */
  of?: string | number;
  size?: number;
  guests?: boolean;
  /** The first page did not come anew, and the list stays as it was. */
  onFailure?(error: unknown): void;
}

const none = { rows: [], next: 1, isEnd: false, isStuck: false };

/**
 * A list that the backend gives page by page: `usePagedList((page, size) => journal.list(page, size))`.
 * `MoreRows` below its rows asks for the next one.
 */
export function usePagedList<R extends Row>(
  ask: (page: number, size: number) => Promise<Answer<R>>,
  { size = 20, ...options }: Options = {},
): PagedList<R> {
  async function turn({ rows, next }: Pages<R>): Promise<Pages<R>> {
    const { list, total = Number.POSITIVE_INFINITY, has_more = next * size < total } = await ask(next, size);
    // Rows added above the others meanwhile push some onto the next page a second time.
    const known = new Set(rows.map(({ id }) => id));
    const all = [...rows, ...list.filter(({ id }) => !known.has(id))];
    return { rows: all, next: next + 1, isEnd: !has_more || !list.length, isStuck: false };
  }

  // As many pages as are shown already: whoever comes back finds the place where they were.
  const loaded = useLoaded<Pages<R>>(async (shown) => {
    let pages = await turn(none);
    while (!pages.isEnd && pages.next < (shown?.next ?? 0)) pages = await turn(pages);
    return pages;
  }, options);

  const latest = useRef(loaded.data);
  latest.current = loaded.data;
  const turning = useRef<Pages<R>>(undefined);

  async function more() {
    const shown = latest.current;
    if (!shown || shown.isEnd || turning.current === shown) return;
    turning.current = shown;
    const next = await turn(shown).catch(() => ({ isStuck: true }));
    if (latest.current === shown) loaded.change(next);
  }

  const { rows, isEnd = true, isStuck = false } = loaded.data ?? {};
  return {
    rows,
    isEnd,
    isStuck,
    state: loaded.state,
    load: loaded.load,
    more,
    // A removed row moves the next page up by one.
    change: (rows) => loaded.change({ rows, next: Math.floor(rows.length / size) + 1 }),
  };
}
