// @vitest-environment happy-dom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { type PagedList, usePagedList } from "#/app/usePagedList";
import { draw } from "#/platform/testing";
import { MoreRows } from "./MoreRows";

/** A screen so tall that the end of the list is always in view. */
class TallScreen {
  constructor(private tell: (seen: object[]) => void) {}
  observe = () => queueMicrotask(() => this.tell([{ isIntersecting: true }]));
  disconnect() {}
}

let list: PagedList<{ id: number }> | undefined;
let giveSecond = () => {};
const second = new Promise<void>((done) => {
  giveSecond = done;
});

function Rows() {
  list = usePagedList(
    async (page) => {
      if (page === 2) await second;
      return { list: [{ id: page }], total: 3 };
    },
    { size: 1, guests: true },
  );
  return <MoreRows list={list} end="all" />;
}

test("a tall screen gets all rows, also when a reload has overtaken the next page", async () => {
  vi.stubGlobal("IntersectionObserver", TallScreen);
  await draw(<Rows />);
  await act(() => list?.load());
  await act(async () => giveSecond());
  expect(list?.data).toEqual([{ id: 1 }, { id: 2 }, { id: 3 }]);
  expect(document.body.textContent).toBe("all");
});
