// @vitest-environment happy-dom
import { act } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { draw } from "#/platform/testing";
import { later } from "./later";

afterEach(() => vi.useRealTimers());

test("a part whose code can't be had comes once there is a connection, on a page left open", async () => {
  vi.useFakeTimers();
  let online = false;
  const Part = later(async () => {
    if (!online) throw new Error("offline");
    return { default: () => "here" };
  }, "waiting");
  await draw(<Part />);
  await act(() => vi.advanceTimersByTimeAsync(10_000));
  expect(document.body.textContent).toBe("waiting");
  online = true;
  await act(() => vi.advanceTimersByTimeAsync(20_000));
  expect(document.body.textContent).toBe("here");
});
