// @vitest-environment happy-dom
import { act, useState } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { dayKey, daysInMonth } from "#/lore/days";
import { draw, press, tap } from "#/platform/testing";
import { type MonthDay, MonthGrid } from "./MonthGrid";

afterEach(() => vi.useRealTimers());

const chosen: string[] = [];

function Calendar() {
  const [month, setMonth] = useState(1);
  const days = Array.from({ length: daysInMonth(2026, month) }, (_, index): MonthDay => {
    const date = dayKey(new Date(2026, month - 1, index + 1));
    return { date, state: date > "2026-01-31" ? "future" : "missed" };
  });
  return (
    <MonthGrid
      label=""
      days={days}
      onChoose={(date) => chosen.push(date)}
      onTurn={(step) => setMonth(month + step)}
    />
  );
}

test("a month is walked through by keyboard, and the next one is entered on the same day", async () => {
  vi.setSystemTime(new Date(2026, 0, 22, 12));
  await draw(<Calendar />);

  // 1 January 2026 is a Thursday.
  const first = document.querySelector("tbody tr");
  expect([...(first?.children ?? [])].map((cell) => cell.textContent)).toEqual([
    "",
    "",
    "",
    "",
    "1",
    "2",
    "3",
  ]);

  const reachable = document.querySelectorAll<HTMLElement>("[data-date][tabindex='0']");
  expect([...reachable].map((day) => day.dataset.date)).toEqual(["2026-01-22"]);
  act(() => reachable[0]?.focus());
  const path = [
    ["ArrowDown", "2026-01-29"],
    ["ArrowDown", "2026-01-29"],
    ["ArrowRight", "2026-01-30"],
    ["PageDown", "2026-02-28"],
    ["ArrowUp", "2026-02-21"],
    ["PageUp", "2026-01-21"],
  ] as const;
  for (const [key, date] of path) {
    await press(key);
    const here = document.activeElement as HTMLElement;
    expect(here.dataset.date, key).toBe(date);
    await tap(here);
  }
  expect(chosen).toEqual(["2026-01-29", "2026-01-29", "2026-01-30", "2026-01-21"]);
});

test("whoever says aloud what stands in a day finds it", async () => {
  const days: MonthDay[] = [
    { date: "2026-12-22", lunar: "十四", term: "冬至" },
    { date: "2026-12-24", lunar: "十六", badge: "补" },
  ];
  for (const look of ["plain", "ruled"] as const) {
    await draw(<MonthGrid label="" days={days} look={look} onChoose={() => {}} />);
    for (const day of document.querySelectorAll("[data-date]")) {
      const seen = [...day.querySelectorAll("span")].map((span) => span.textContent).join(" ");
      expect(day.getAttribute("aria-label")).toContain(seen);
    }
  }
});
