import { expect, test } from "vitest";
import type { AlmanacMonthDay } from "#/contract/almanac";
import type { FortuneBook, FortuneBookMonth } from "#/contract/fateBook";
import { adviceDay, firstChoice, monthOfRoute, turned } from "./rules";

test.each([
  [{}, 2026, 12],
  [{ year: "2025", month: "7" }, 2025, 7],
  [{ year: "2025年", month: "07" }, 2025, 7],
  [{ year: "next", month: "13" }, 2026, 12],
  [{ year: "2027", month: "0" }, 2027, 12],
])("%o opens %i, month %i", (values, year, month) =>
  expect(monthOfRoute(values, new Date(2026, 11, 24))).toEqual({ year, month }),
);

test("the months of a year go round", () =>
  expect([turned(1, -1), turned(12, 1), turned(6, 1)]).toEqual([12, 1, 7]));

test("today is chosen in its own month alone", () => {
  expect(firstChoice(2026, 3, "2026-03-05")).toBe("2026-03-05");
  expect(firstChoice(2026, 4, "2026-03-05")).toBe("2026-04-01");
  expect(firstChoice(2025, 3, "2026-03-05")).toBe("2025-03-01");
});

test("a day takes its score from the chapter that holds it, on its first and last day too", () => {
  const chapter = (month: number, start_date: string, end_date: string, score: number) =>
    ({ month, start_date, end_date, score }) as FortuneBookMonth;
  const book = {
    monthly_data: [chapter(1, "2026-02-04", "2026-03-04", 72), chapter(2, "2026-03-05", "2026-04-04", 80)],
    yearly_overview: { challenge_months: [2] } as FortuneBook["yearly_overview"],
    key_dates: [{ date: "2026-03-05", type: "opportunity", title: "天乙", desc: "" } as const],
  };
  const on = (date: string) => adviceDay({ date } as AlmanacMonthDay, { book });
  expect(on("2026-01-20")).toMatchObject({ monthScore: undefined, keyDate: undefined });
  expect(on("2026-03-04")).toMatchObject({ monthScore: 72, isChallengeMonth: false });
  expect(on("2026-03-05")).toMatchObject({
    monthScore: 80,
    isChallengeMonth: true,
    keyDate: { title: "天乙" },
  });
});
