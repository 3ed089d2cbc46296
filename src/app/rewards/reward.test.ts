import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { events } from "#/platform/events";
import { toast } from "#/platform/feedback";
import { levelToRealm } from "./realms";
import { handleGamificationReward } from "./reward";

vi.mock("#/platform/feedback", () => ({ toast: vi.fn() }));
beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

test.each([
  [0, "realm_01"],
  [5.9, "realm_01"],
  [6, "realm_02"],
  [26, "realm_05"],
  [59, "realm_11"],
  [99, "realm_12"],
  [Number.NaN, "realm_01"],
])("level %s lies in %s", (level, realm) => expect(levelToRealm(level)).toBe(realm));

test("only a new realm is celebrated; badges are named one after the other", () => {
  const heard: string[] = [];
  const stops = [
    events.on("gamification:levelup", () => heard.push("levelup")),
    events.on("gamification:updated", () => heard.push("updated")),
  ];
  handleGamificationReward({ level_up: { from: 6, to: 7, realm_code: "realm_02" } });
  handleGamificationReward({ level_up: { from: 5, to: 6, realm_code: "realm_02" } });
  expect(heard).toEqual(["updated", "levelup", "updated"]);
  for (const stop of stops) stop();

  handleGamificationReward({ new_badges: ["streak_3", "streak_7", "kin_first"] }, 600);
  const shown = [600, 2200, 3800].map((at, i) => {
    vi.advanceTimersByTime(i === 0 ? at : 1600);
    return vi.mocked(toast).mock.calls.length;
  });
  expect(shown).toEqual([1, 2, 3]);
});
