import { expect, test } from "vitest";
import { coverDate } from "./coverDate";

test("a day without a time is that day everywhere", () => {
  expect([coverDate("2026-02-04", "en"), coverDate("2026-02-04", "zh"), coverDate("soon", "zh")]).toEqual([
    "Feb 4, 2026",
    "2026年2月4日",
    "",
  ]);
});
