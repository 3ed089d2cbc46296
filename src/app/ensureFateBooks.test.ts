// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from "vitest";
import { deviceStore } from "#/platform/stores";
import { fateBookX2Api } from "./api/collectorsEdition";
import { fateBookApi } from "./api/fateBook";
import { ensureFateBooks } from "./ensureFateBooks";
import { beginSession, endSession } from "./session/session";

const pair = { access_token: "a", refresh_token: "r" };
const lite = vi.spyOn(fateBookApi, "generateFateBook");
const x2 = vi.spyOn(fateBookX2Api, "generateX2Teaser");

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 0, 5, 9), toFake: ["Date"] });
  // Ends the session that the test before left open, which empties the module's set of tried
  // kinds.
  endSession();
  lite.mockReset().mockRejectedValue(new Error("busy"));
  x2.mockReset().mockResolvedValue({} as never);
});

test("each missing book is started once, one after the other, and a failed one may be tried tomorrow", async () => {
  expect((await ensureFateBooks({ x2: true })).triggered).toBe(false);
  beginSession(pair);
  // The first call marks both kinds before its first `await`, so the second finds nothing wanted
  // and starts no request.
  const [first, second] = await Promise.all([
    ensureFateBooks({ x2: true, lite: true }),
    ensureFateBooks({ x2: true, lite: true }),
  ]);
  expect(first).toEqual({ triggered: true, ready: { x2: true, lite: false, annual: false } });
  expect([second.triggered, x2.mock.calls.length, lite.mock.calls.length]).toEqual([false, 1, 1]);
  expect(deviceStore.get("fate_book_bootstrap_day_x2")).toBe("2026-1-5");
  // A refused request takes its stored day back, while the set of tried kinds still blocks another
  // attempt in this session.
  expect(deviceStore.get("fate_book_bootstrap_day_lite")).toBe(undefined);
});

test("the next person's books are not those of the one before", async () => {
  beginSession(pair);
  await ensureFateBooks({ x2: true });
  // Both the set and the stored day must be gone by now: either of them alone would filter `x2`
  // out on the same date.
  endSession();
  beginSession(pair);
  expect((await ensureFateBooks({ x2: true })).triggered).toBe(true);
});
