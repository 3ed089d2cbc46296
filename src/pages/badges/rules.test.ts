/*
 * Checks the order and number of recent unlocks, and that the share of a milestone stays between 0
 * and 1.
 */
import { expect, test } from "vitest";
import { recentlyUnlocked, shareOf } from "./rules";

test("the five newest unlocks, whatever their order and offset", () => {
  // The offsets matter: 01:00 on the 5th at +08:00 is 17:00 on the 4th in UTC, three hours before
  // the last time in the list. Sorting the strings would swap the two. The empty time must drop
  // out.
  const times = ["2026-03-01T08:00:00+08:00", "", "2026-03-05T01:00:00+08:00", "2026-03-04T20:00:00+00:00"];
  const older = ["2026-02-01", "2026-02-02", "2026-02-03"].map((day) => `${day}T08:00:00+08:00`);
  const unlocked = [...older, ...times].map((unlocked_at) => ({ code: "streak_3" as const, unlocked_at }));
  expect(recentlyUnlocked(unlocked).map(({ unlocked_at }) => unlocked_at)).toEqual([
    times[3],
    times[2],
    times[0],
    older[2],
    older[1],
  ]);
  expect(recentlyUnlocked()).toEqual([]);
});

// 14 of 7 days is capped at 1 and -1 is raised to 0. A goal of 0 is taken as 1, so half a day
// gives 0.5 instead of a division by zero.
test.each([
  [3, 12, 0.25],
  [14, 7, 1],
  [-1, 7, 0],
  [0.5, 0, 0.5],
])("%d of %d days fill %d of the bar", (current_days, goal, share) => {
  expect(shareOf({ code: "streak_7", current_days, goal, need_days: 0 })).toBe(share);
});
