// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from "vitest";
import type { AnalyticsEvent } from "#/contract/appService";
import { sendJson } from "#/platform/network";
import { deviceStore } from "#/platform/stores";
import { endSession } from "./session/session";

vi.mock("#/platform/network", async (original) => ({
  ...(await original<typeof import("#/platform/network")>()),
  sendJson: vi.fn(),
}));

let reachable: boolean;
let batches: AnalyticsEvent[][];

/** The module as after a start of the app. */
async function start() {
  vi.resetModules();
  return import("./analytics");
}

beforeEach(() => {
  vi.useFakeTimers();
  localStorage.clear();
  reachable = true;
  batches = [];
  vi.mocked(sendJson).mockImplementation(async (_, call = {}) => {
    if (!reachable) throw new Error("offline");
    batches.push((call.body as { events: AnalyticsEvent[] }).events);
    return { status: 200, body: {} };
  });
});

test("events leave in batches of 20, the rest half a second later", async () => {
  const { track } = await start();
  for (let i = 0; i < 45; i++) track("daily_view", null);
  expect(batches.map((batch) => batch.length)).toEqual([20, 20]);
  await vi.advanceTimersByTimeAsync(500);
  expect(batches.map((batch) => batch.length)).toEqual([20, 20, 5]);
  expect(new Set(batches.flat().map((event) => event.event_id)).size).toBe(45);
});

test("what could not be sent is sent once after the next start, with its ids", async () => {
  reachable = false;
  const first = await start();
  first.track("daily_view");
  first.track("report_view", { report_type: "fate" });
  await vi.advanceTimersByTimeAsync(500);
  const kept = deviceStore.get("analytics_pending_events");
  expect(kept).toHaveLength(2);

  reachable = true;
  const second = await start();
  second.flushPending();
  await vi.advanceTimersByTimeAsync(1000);
  expect(batches).toEqual([kept]);
  expect(deviceStore.get("analytics_pending_events")).toBeUndefined();
});

test("nothing of one user is sent for the next", async () => {
  reachable = false;
  const { track } = await start();
  track("daily_view");
  const session = await import("./session/session");
  session.endSession();
  endSession();
  reachable = true;
  await vi.advanceTimersByTimeAsync(1000);
  expect(batches).toEqual([]);
});
