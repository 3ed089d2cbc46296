// @vitest-environment happy-dom
import { expect, test, vi } from "vitest";
import { shownFeedback } from "#/platform/feedback";
import { draw, leave } from "#/platform/testing";
import { useCrossDayRefresh } from "./dayChange";

/**
 * One mock for the whole page, so its call count adds up over every step of the test below.
 */
const refresh = vi.fn();
function Today() {
  useCrossDayRefresh(refresh);
  return null;
}
function appIs(state: "visible" | "hidden") {
  // Without `configurable` the second call could not give the property another value and would
  // throw.
  Object.defineProperty(document, "visibilityState", { value: state, configurable: true });
  document.dispatchEvent(new Event("visibilitychange"));
}

test("a new day reloads the page once: within a minute, or when the app comes back", async () => {
  // The clock starts 30 seconds before midnight and a check comes every 60 seconds, so the first
  // falls at 00:00:30. After 59 seconds the date has changed, but nothing has looked yet.
  vi.useFakeTimers({ now: new Date(2026, 2, 5, 23, 59, 30) });
  await draw(<Today />);
  vi.advanceTimersByTime(59_000);
  expect(refresh).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1000);
  expect(shownFeedback().toast).not.toBe(null);
  vi.advanceTimersByTime(120_000);
  expect(refresh).toHaveBeenCalledTimes(1);

  appIs("hidden");
  vi.advanceTimersByTime(24 * 3_600_000);
  expect(refresh).toHaveBeenCalledTimes(1);
  appIs("visible");
  expect(refresh).toHaveBeenCalledTimes(2);

  await leave();
  vi.advanceTimersByTime(24 * 3_600_000);
  appIs("visible");
  expect(refresh).toHaveBeenCalledTimes(2);
});
