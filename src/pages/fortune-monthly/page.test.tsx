// @vitest-environment happy-dom
import { act } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { almanacApi } from "#/app/api/almanac";
import { fateBookApi } from "#/app/api/fateBook";
import { dailyFortuneApi } from "#/app/api/fortune";
import type { AlmanacMonthDay } from "#/contract/almanac";
import type { FortuneBook } from "#/contract/fateBook";
import type { AiDailyFortune } from "#/contract/fortune";
import { setCurrentLanguage } from "#/locales";
import { draw, find, tap } from "#/platform/testing";
import FortuneMonthly from "./index";

// Only hasUser is replaced; the rest of the session module stays real.
vi.mock("#/app/session/session", async (original) => ({
  ...(await original<object>()),
  hasUser: () => true,
}));
vi.mock("#/app/api/almanac");
vi.mock("#/app/api/fortune");
// No answer is set for books in the first test, so the mock returns undefined. readBooks passes
// that on as a book, and the optional chaining in adviceDay copes with it.
vi.mock("#/app/api/fateBook");
vi.mock("#/app/api/user", () => ({ userApi: { getMe: async () => ({ id: 1 }) } }));

/** Answers wait here until a test lets them arrive. */
const waiting = new Map<string, () => void>();
/**
 * The name is registered as soon as the request is made, and a second request under the same name
 * replaces the first.
 */
const later = <Answer,>(name: string, answer: Answer) =>
  new Promise<Answer>((done) => waiting.set(name, () => done(answer)));
/**
 * Wrapping the answer in act lets React finish the renders it causes before the test looks. A name
 * nobody asked for does nothing.
 */
const arrive = (name: string) => act(async () => waiting.get(name)?.());

beforeEach(async () => {
  // Months count from 0 here, so 11 is December.
  vi.setSystemTime(new Date(2026, 11, 23, 12));
  await setCurrentLanguage("zh");
  vi.mocked(almanacApi.month).mockImplementation((year, month) => {
    // Month 2 of 2027 gives 2027-02-01 to 2027-02-03. The 23rd is never among the days, so
    // December opens without a leaf.
    const days = [1, 2, 3].map((day) => ({ date: `${year}-${String(month).padStart(2, "0")}-0${day}`, day }));
    return later(`${month}`, days as AlmanacMonthDay[]);
  });
  // The score equals the day of the month, so the number on the page tells whose answer it is.
  vi.mocked(dailyFortuneApi.get).mockImplementation((date = "") =>
    later(date, { overall_score: Number(date.slice(-2)), content: `On ${date}` } as AiDailyFortune),
  );
});

const shown = () => find("main").textContent;

test("the month and the day chosen last stand there, whatever arrives after them", async () => {
  await draw(<FortuneMonthly />);
  await tap("下月 ›");
  await tap("下月 ›");
  // February answers first and the months passed on the way answer after it, so a late answer that
  // won would show here.
  await arrive("2");
  await arrive("1");
  await arrive("12");
  expect(find("[data-date]").dataset.date).toBe("2027-02-01");

  await tap(find("[data-date='2027-02-02']"));
  await tap(find("[data-date='2027-02-03']"));
  // The same reversed order for days: the third answers before the two left behind.
  await arrive("2027-02-03");
  await arrive("2027-02-02");
  await arrive("2027-02-01");
  expect(shown()).toContain("2月3日");
  expect(shown()).toContain("On 2027-02-03");

  // The last score stays until the next one is known, but never goes along into another month.
  await tap(find("[data-date='2027-02-01']"));
  // The first day would score 1, so a 3 can only be left from the day shown before.
  expect(shown()).toContain("3分");
  await tap("下月 ›");
  await arrive("3");
  expect(shown()).toContain("3月1日");
  // The reading of March 1 has not arrived, so any score here would have come along from February.
  expect(shown()).not.toMatch(/\d分/);
});

test("after December comes January of the next year, told by the book that reaches into it", async () => {
  vi.mocked(fateBookApi.getFortuneBook).mockImplementation(async (year) => {
    // Both months shown ask for the 2026 book alone. Asking for 2027 in January would be rejected,
    // and the advice expected below would lack its chapter.
    if (year !== 2026) throw new Error("Not written");
    const chapter = { month: 12, start_date: "2027-01-01", end_date: "2027-02-03", score: 50 };
    return { monthly_data: [chapter] } as FortuneBook;
  });
  await draw(<FortuneMonthly />);
  await tap("下月 ›");
  await arrive("1");
  expect(shown()).toContain("2027年1月");
  expect(shown()).toContain("本月宜守");
  await tap("‹ 上月");
  await arrive("12");
  expect(shown()).toContain("2026年12月");
});
