// @vitest-environment happy-dom
import { act } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { setCurrentLanguage } from "#/locales";
import { draw, find, leave } from "#/platform/testing";
import { dailySignApi } from "./api/dailySign";
import { checkIn, useCheckedIn } from "./checkIn";
import { endSession } from "./session/session";

// Only the request is replaced; keeping, reading and drawing the result run for real.
vi.mock("./api/dailySign", () => ({ dailySignApi: { checkin: vi.fn() } }));
const answer = (given: object) => vi.mocked(dailySignApi.checkin).mockResolvedValue(given as never);

function Card({ day }: { day: string }) {
  const checkedIn = useCheckedIn(day);
  return <p>{checkedIn ? [checkedIn.points, checkedIn.streak, checkedIn.wish].join(" ") : "not yet"}</p>;
}
const shown = () => find("p").textContent;

beforeEach(async () => {
  localStorage.clear();
  // Local time, so that the day key is 2026-01-01 and the wish, picked by the day of the year,
  // stays the same.
  vi.useFakeTimers({ now: new Date(2026, 0, 1, 8) });
  await setCurrentLanguage("zh");
});

test("every tab shows what the check-in brought, until midnight and the end of the session", async () => {
  // Yesterday's result, which the next check-in has to clear away.
  localStorage.setItem("checkinResult_2025-12-31", "{}");
  await draw(<Card day="2026-01-01" />);
  answer({ points_reward: 5, signin_streak: 3 });
  await act(() => checkIn());
  expect(shown()).toBe("5 3 愿有人记得你爱吃什么");
  expect(Object.keys(localStorage)).toEqual(["checkinResult_2026-01-01"]);

  // Unmounting the card must not lose the result, which is held outside the component.
  await leave();
  await draw(<Card day="2026-01-01" />);
  expect(shown()).toContain("5 3");
  await draw(<Card day="2026-01-02" />);
  expect(shown()).toBe("not yet");
  // The hook falls back on the device store when nothing is in memory, so "not yet" requires both
  // to be emptied.
  await act(async () => endSession());
  await draw(<Card day="2026-01-01" />);
  expect(shown()).toBe("not yet");
});

// Missing points count as 0. A missing streak is the old one plus one: 4 gives 5, and none at all
// starts from 0 and gives 1.
test.each([
  [{}, 4, "0 5"],
  [{ points_reward: 3 }, undefined, "3 1"],
])("an answer of %j after a streak of %s", async (given, streak, text) => {
  answer(given);
  await draw(<Card day="2026-01-01" />);
  await act(() => checkIn(streak));
  expect(shown()).toContain(text);
});

// A stored result needs a wish or more than 0 points to count. With 4 points the empty wish stays
// empty, hence the blank at the end of "4 2 ".
test.each([
  [{ points: 0, wish: "" }, "not yet"],
  [{ points: 4, wish: "" }, "4 2 "],
  ["broken", "not yet"],
])("a stored check-in of %j", async (stored, text) => {
  // Clearing localStorage before each test leaves the result in memory, and that one, being of the
  // same day, would win over the stored value under test.
  await act(async () => endSession());
  const value = typeof stored === "string" ? stored : { ...stored, streak: 2, date: "2026-01-01" };
  localStorage.setItem("checkinResult_2026-01-01", JSON.stringify(value));
  await draw(<Card day="2026-01-01" />);
  expect(shown()).toBe(text);
});
