import { expect, test } from "vitest";
import { daysUntilBirthday } from "./birthday";

test.each([
  ["2027-02-28", 2, 29, 0],
  ["2027-02-27", 2, 29, 1],
  ["2028-02-28", 2, 29, 1],
  ["2026-12-31", 1, 1, 1],
  ["2026-07-18", 7, 18, 0],
  ["2026-07-19", 7, 18, 364],
])("on %s the birthday %i/%i is %i days away", (today, month, day, days) =>
  expect(daysUntilBirthday(new Date(`${today}T23:30`), month, day)).toBe(days),
);
