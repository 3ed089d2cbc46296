/*
 * Checks the counting of mourning days, including dates that reach back or forward over a month's
 * end.
 */
import { expect, test } from "vitest";
import { mourningDay } from "./mourningDays";

test.each([
  ["我爸头七是哪天,他20号走的", "2026-12-24", "12 月 26 日"],
  ["五七是几号,奶奶11月28号去世", "2026-12-24", "1 月 1 日"],
  ["外公28号走的,头七哪天", "2027-01-02", "1 月 3 日"],
  ["爷爷昨天走了,头七是哪天", "2026-12-24", "12 月 29 日"],
])("%s", (text, today, day) => {
  // In the third row the 28th is December's, and six days later is January 3.
  expect(mourningDay(text, today as never)?.[0]).toContain(day);
});
