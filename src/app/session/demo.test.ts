// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from "vitest";

const site = "https://site.example";
vi.stubEnv("VITE_DEMO_SITE_ORIGIN", site);
const { bootstrapDemoSession, getDemoToken } = await import("./demo");

const embedding = { postMessage: vi.fn() };
const say = (accessToken: unknown, origin = site, source: unknown = embedding) =>
  window.dispatchEvent(
    new MessageEvent("message", {
      data: { type: "lumivar:demo-token", accessToken },
      origin,
      source,
    } as object),
  );

beforeEach(() => {
  sessionStorage.clear();
  vi.useFakeTimers({ now: 1_000_000_000 });
  Object.defineProperty(window, "parent", { value: embedding, configurable: true });
});

test("a demo token comes from the embedding website alone, and only as text", async () => {
  const asked = bootstrapDemoSession();
  expect(embedding.postMessage).toHaveBeenCalledExactlyOnceWith({ type: "lumivar:demo-ready" }, site);
  say("stolen", "https://site.example.evil");
  say("stolen", site, window);
  for (const nothing of ["", undefined, { toString: () => "object" }, 7]) say(nothing);
  expect(getDemoToken()).toBe("");
  say("demo");
  expect(await asked).toBe(true);
  expect(getDemoToken()).toBe("demo");

  vi.advanceTimersByTime(3_660_000);
  expect(getDemoToken()).toBe("demo");
  vi.advanceTimersByTime(1000);
  expect(getDemoToken()).toBe("");
  say("late");
  expect(getDemoToken()).toBe("");
});
