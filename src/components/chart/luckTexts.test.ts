import { expect, it } from "vitest";
import type { DayunStep } from "#/share/luckSteps";
import { rangeText, trendKey } from "./luckTexts";

it.each([
  [70, "dayunDetail.trendHigh"],
  [69, "dayunDetail.trendMidhigh"],
  [55, "dayunDetail.trendMidhigh"],
  [40, "dayunDetail.trendMid"],
  [39, "dayunDetail.trendLow"],
])("puts a score of %i into words", (score, key) => expect(trendKey(score)).toBe(key));

it("gives the years of the current period, and its ages alone without them", () => {
  const step = { start_age: 5 } as DayunStep;
  const current = {
    pillar: "甲子",
    start_year: 1990,
    end_year: 1999,
    start_age: 5,
    end_age: 14,
    ten_god: "",
  };
  expect(rangeText(step, current, "岁")).toBe("1990-1999 · 5-14岁");
  expect(rangeText(step, null, "岁")).toBe("5-14岁");
});
