/*
 * Presses the back button three times in each situation and records where it leads. The platform
 * modules are mocked: the clock, the depth and the route come from one shared state, and each way
 * out adds its name to a list.
 */
import { beforeEach, expect, test, vi } from "vitest";

/**
 * Hoisted like the vi.mock calls, so that it exists whenever their factories run.
 */
const state = vi.hoisted(() => ({ now: 0, depth: 1, route: "pages/home/index", did: [] as string[] }));
const does = (what: string) => async () => void state.did.push(what);
let press: (canGoBack: boolean) => void = () => {};

vi.mock("#/platform/device", () => ({ now: () => state.now }));
vi.mock("#/platform/native", () => ({
  isNativeShell: () => true,
  exitApp: does("exit"),
  onBackButton: (fn: typeof press) => {
    press = fn;
  },
}));
vi.mock("#/platform/navigation", () => ({
  depth: () => state.depth,
  currentRoute: () => state.route,
  historyBack: does("history"),
  back: does("back"),
  switchTab: does("home"),
}));

beforeEach(async () => {
  state.did = [];
  // Each installation begins without an earlier press, so the first press of a case is never a
  // quick one.
  (await import("./backButton")).installBackButton();
});

test.each([
  [
    "the history first, but not twice in a hurry",
    true,
    3,
    "pages/about/index",
    ["history", "back", "history"],
  ],
  ["the stack where there is no history", false, 2, "pages/about/index", ["back", "back", "back"]],
  ["out of the app from a tab", false, 1, "pages/me/index", ["exit", "exit", "exit"]],
  ["home from a page alone", false, 1, "pages/login/index", ["home", "home", "home"]],
])("the back button leads through %s", (_, canGoBack, depth, route, did) => {
  Object.assign(state, { depth, route });
  // 1500 is 500 ms after the press before and counts as quick; 2400 is 900 ms after and doesn't.
  for (const now of [1000, 1500, 2400]) {
    state.now = now;
    press(canGoBack);
  }
  expect(state.did).toEqual(did);
});
