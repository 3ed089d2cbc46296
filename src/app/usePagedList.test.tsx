// @vitest-environment happy-dom
import { act } from "react";
import { expect, test } from "vitest";
import { draw } from "#/platform/testing";
import { type PagedList, usePagedList } from "./usePagedList";

/**
 * The tests build rows from nothing but ids, which is also the key by which `usePagedList` spots
 * duplicates.
 */
type Row = { id: number };
/**
 * Read anew by each request, so changing it between two calls plays a backend that moves on
 * meanwhile.
 */
let stored: Record<string, number[]>;
let offline = false;
/**
 * Set again on each render; the helpers below read it when called, not when defined, and so reach
 * the newest functions.
 */
let list: PagedList<Row>;

function Rows({ of = "all" }: { of?: string }) {
  list = usePagedList(
    async (page, size) => {
      if (offline) throw new Error("offline");
      const rows = stored[of] ?? [];
      return {
        list: rows.slice((page - 1) * size, page * size).map((id) => ({ id })),
        total: rows.length,
      };
    },
    { of, size: 3, guests: true },
  );
  return null;
}
const ids = () => list.data?.map(({ id }) => id);
const more = () => act(() => list.more());
const remove = (gone: number) => act(async () => list.change((rows) => rows.filter(({ id }) => id !== gone)));

test("pages follow each other while rows come, go and fail to come", async () => {
  stored = { all: [9, 8, 7, 6, 5, 4, 3, 2, 1], some: [8, 6] };
  await draw(<Rows />);
  // Page 2 now holds 7, 6, 5; the 7 is already shown and gets skipped, so only two rows join.
  stored.all?.unshift(10);
  await more();
  expect(ids()).toEqual([9, 8, 7, 6, 5]);

  offline = true;
  expect(await more()).toBe(false);
  expect([list.isStuck, ids()?.length]).toEqual([true, 5]);
  offline = false;
  await more();
  expect(ids()).toEqual([9, 8, 7, 6, 5, 4, 3, 2]);

  stored.all = stored.all?.filter((id) => id !== 9) ?? [];
  // Seven rows stay, so the next page becomes floor(7 / 3) + 1 = 3: it brings 3, 2, 1, of which
  // only 1 is new.
  await remove(9);
  await more();
  // The end is reached by now, so this call asks for nothing and must leave the rows alone.
  await more();
  expect(ids()).toEqual([8, 7, 6, 5, 4, 3, 2, 1]);
  expect(list.isEnd).toBe(true);

  stored.all = stored.all?.filter((id) => id !== 8) ?? [];
  await remove(8);
  // Loads pages until at least the seven rows shown before are back: three pages, eight rows, the
  // 10 among them.
  await act(() => list.load());
  expect(ids()).toEqual([10, 7, 6, 5, 4, 3, 2, 1]);
});

test("a late page of another filter is dropped", async () => {
  stored = { all: [9, 8, 7, 6, 5, 4], some: [8, 6, 4, 2] };
  await draw(<Rows />);
  // Left pending on purpose, so that the filter changes before its answer is taken in.
  const late = list.more();
  await draw(<Rows of="some" />);
  await act(() => late);
  expect(ids()).toEqual([8, 6, 4]);
});
