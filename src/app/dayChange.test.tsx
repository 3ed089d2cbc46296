// @vitest-environment happy-dom
import { act } from "react";
import { createRoot } from "react-dom/client";
import { expect, test, vi } from "vitest";
import { shownFeedback } from "#/platform/feedback";
import { useCrossDayRefresh } from "./dayChange";

(globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = true;

const refresh = vi.fn();
function Today() {
  useCrossDayRefresh(refresh);
  return null;
}
function appIs(state: "visible" | "hidden") {
  Object.defineProperty(document, "visibilityState", { value: state, configurable: true });
  document.dispatchEvent(new Event("visibilitychange"));
}

test("a new day reloads the page once: within a minute, or when the app comes back", async () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 5, 23, 59, 30) });
  const root = createRoot(document.createElement("div"));
  await act(async () => root.render(<Today />));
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

  await act(async () => root.unmount());
  vi.advanceTimersByTime(24 * 3_600_000);
  appIs("visible");
  expect(refresh).toHaveBeenCalledTimes(2);
});
