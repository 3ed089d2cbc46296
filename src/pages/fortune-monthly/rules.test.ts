/*
 * Pins down the rules behind the monthly page with plain data and no rendering: which month opens,
 * which day is chosen, which book chapter a day belongs to, and which advice is held back on a
 * quiet day.
 */
import { expect, test } from "vitest";
import type { AlmanacMonthDay } from "#/contract/almanac";
import type { FortuneBook, FortuneBookMonth } from "#/contract/fateBook";
import { adviceDay, counselOf, firstChoice, monthOfRoute } from "./rules";

// Year and month fall back separately. "2025年" still parses as 2025, "next" gives no number, and
// months 13 and 0 are out of range, so year 2027 with month 0 keeps its year and takes December
// from the clock.
test.each([
  [{}, 2026, 12],
  [{ year: "2025", month: "7" }, 2025, 7],
  [{ year: "2025年", month: "07" }, 2025, 7],
  [{ year: "next", month: "13" }, 2026, 12],
  [{ year: "2027", month: "0" }, 2027, 12],
])("%o opens %i, month %i", (values, year, month) =>
  expect(monthOfRoute(values, new Date(2026, 11, 24))).toEqual({ year, month }),
);

test("today is chosen in its own month alone", () => {
  expect(firstChoice(2026, 3, "2026-03-05")).toBe("2026-03-05");
  expect(firstChoice(2026, 4, "2026-03-05")).toBe("2026-04-01");
  // The same month of another year must not match: "2026-03-05" does not start with "2025-03-".
  expect(firstChoice(2025, 3, "2026-03-05")).toBe("2025-03-01");
});

test("a day takes its score from the chapter that holds it, in whichever year's book", () => {
  const chapter = (month: number, start_date: string, end_date: string, score: number) =>
    ({ month, start_date, end_date, score }) as FortuneBookMonth;
  // Every book carries a key date on the same day, so the title reveals which book was used.
  const bookOf = (challenge_months: number[], title: string, ...monthly_data: FortuneBookMonth[]) => ({
    monthly_data,
    yearly_overview: { challenge_months } as FortuneBook["yearly_overview"],
    key_dates: [{ date: "2027-02-04", type: "opportunity", title, desc: "" } as const],
  });
  // The old book runs to 2027-02-03 and the new one starts the day after, so the lookup has to
  // change books between those two dates.
  const books = [
    bookOf(
      [12],
      "旧",
      chapter(11, "2026-12-07", "2027-01-04", 72),
      chapter(12, "2027-01-05", "2027-02-03", 80),
    ),
    bookOf([], "新", chapter(1, "2027-02-04", "2027-03-05", 66)),
  ];
  const on = (date: string) => adviceDay({ date } as AlmanacMonthDay, { books });
  // This day lies before the first chapter, so no book is found and there is no key date either.
  expect(on("2026-12-06")).toMatchObject({ monthScore: undefined, keyDate: undefined });
  // Both ends of a chapter count: this is the last day of chapter 11, which is not among the
  // challenge months.
  expect(on("2027-01-04")).toMatchObject({ monthScore: 72, isChallengeMonth: false });
  expect(on("2027-02-03")).toMatchObject({ monthScore: 80, isChallengeMonth: true });
  expect(on("2027-02-04")).toMatchObject({
    monthScore: 66,
    isChallengeMonth: false,
    keyDate: { title: "新" },
  });
});

test("nobody is told to take up what the almanac favors, and below it to stay quiet", () => {
  const day = { userId: 1024, date: "2026-03-05", monthScore: 72, yi: ["祭祀"] };
  const keys = (more: object, isYoung = false) => {
    const { lines, caution } = counselOf({ ...day, ...more }, isYoung);
    // The caution goes last, after the lines.
    return [...lines, ...(caution ? [caution] : [])].map(({ key }) => key.replace("fortuneMonthly.", ""));
  };
  const quiet = { luckLevel: "inauspicious" };
  expect(keys({})).toEqual(["advMid3", "advYiji2"]);
  // The caution about bad luck takes the advYiji line away.
  expect(keys(quiet)).toEqual(["advMid3", "avoidBadLuck"]);
  expect(keys({ keyDate: { type: "challenge" } })).toEqual(["advMid3", "avoidYuepo"]);
  // A young reader gets no such caution, so the line it would have removed stays.
  expect(keys(quiet, true)).toEqual(["advMid3", "advYiji2"]);
});
