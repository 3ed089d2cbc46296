// @vitest-environment happy-dom
import { expect, test, vi } from "vitest";
import { cacheClear, cacheGet, cacheSet } from "./cache";

test("an answer is kept until its time is over, and cleared by the beginning of its key", () => {
  vi.useFakeTimers();
  cacheSet("cache:mirror:latest", { day: 1 }, 6);
  cacheSet("cache:home:almanac", [1]);
  // One ms short of six hours. The next one makes the time equal to `expiresAt`, which already
  // counts as expired.
  vi.advanceTimersByTime(6 * 3_600_000 - 1);
  expect(cacheGet("cache:mirror:latest")).toEqual({ day: 1 });
  vi.advanceTimersByTime(1);
  expect(cacheGet("cache:mirror:latest")).toBe(null);
  // Reading the expired entry has removed it; the other one still has its default 24 hours.
  expect(Object.keys(localStorage)).toEqual(["cache:home:almanac"]);
  cacheClear("cache:mirror");
  expect(cacheGet("cache:home:almanac")).toEqual([1]);
  cacheClear("cache:home");
  expect(localStorage).toHaveLength(0);
});

test("what was kept under an earlier day makes room for the new one", () => {
  vi.useFakeTimers();
  cacheSet("cache:daily:2026-03-05", 1);
  // Exactly the default lifetime, so the first entry has just expired when the second `cacheSet`
  // sweeps the store.
  vi.advanceTimersByTime(24 * 3_600_000);
  cacheSet("cache:daily:2026-03-06", 2);
  expect(Object.keys(localStorage)).toEqual(["cache:daily:2026-03-06"]);
  localStorage.clear();
});

// In turn: not an object, null, an expiry that is no number, and JSON that cannot be parsed.
test.each(['"a text"', "null", '{"expiresAt":"soon","data":1}', "{broken"])(
  "%s under a key of the cache counts as nothing",
  (text) => {
    localStorage.setItem("cache:daily:2026-03-05", text);
    expect(cacheGet("cache:daily:2026-03-05")).toBe(null);
  },
);
