import { beforeAll, expect, test, vi } from "vitest";
import { startTexts } from "#/locales";
import { byMonth, moodOf, type SignItem, signedDaysOf, slotTitle, splitSignTitle } from "./rules";

test.each([
  [90, "superior_plus"],
  [89.9, "superior"],
  [75, "superior"],
  [60, "middle"],
  [59.99, "inferior"],
  [Number.NaN, undefined],
  [undefined, undefined],
])("a score of %s gives the mood %s", (score, mood) => expect(moodOf(score)).toBe(mood));

test("signs stand by month, in the order of the list", () => {
  const items = ["2026-03-02", "2026-03-01", "2026-02-28", "2024-7-03"].map(
    (sign_date) => ({ sign_date }) as SignItem,
  );
  expect(byMonth(items).map(({ year, month, items }) => [year, month, items.length])).toEqual([
    [2026, 3, 2],
    [2026, 2, 1],
  ]);
});

test("a month is read from the history as far back as it reaches, and no further", async () => {
  // Every day from 2026-06-30 backwards.
  const dayAt = (index: number) => new Date(Date.UTC(2026, 5, 30 - index)).toISOString().slice(0, 10);
  const ask = vi.fn(async (page: number, size: number) => ({
    list: Array.from({ length: size }, (_, index) => ({
      sign_date: dayAt((page - 1) * size + index),
      fortune_score: 80,
      repaired: index === 0,
    })),
    total: 1000,
    has_more: true,
  }));
  const days = await signedDaysOf("2026-04", ask);
  expect([...days.keys()]).toHaveLength(30);
  expect(days.get("2026-04-30")).toEqual({ mood: "superior", repaired: false });
  expect(ask).toHaveBeenCalledTimes(2);
});

test.each([
  ["第12签 上上", { number: "第12签", luck: "上上" }],
  ["第 三十 签 中平", { number: "第 三十 签", luck: "中平" }],
  ["Sign No. 12 · Excellent", { number: "Sign No. 12", luck: "Excellent" }],
  ["no.7: Fair", { number: "no.7", luck: "Fair" }],
  ["姜公垂钓", undefined],
])("%s is split", (title, parts) => expect(splitSignTitle(title)).toEqual(parts));

beforeAll(startTexts);

test("a slot's number is written as on the stick, unless its id is no number of a stick", () => {
  expect(slotTitle({ title: "第12签 上上", poem_id: 12 })).toEqual({ number: "第12签", luck: "上上" });
  expect(slotTitle({ title: "第12签 上上", poem_id: 1234 })).toEqual({ number: "第12签", luck: "上上" });
  expect(slotTitle({ title: "姜公垂钓", poem_id: 12 })).toEqual({ luck: "姜公垂钓" });
});
