import { expect, test } from "vitest";
import { excerpt, isLong, writtenAt } from "./rules";

test("a post of 60 characters stands there whole, a longer one is cut", () => {
  expect([excerpt("星".repeat(60)), isLong("星".repeat(60))]).toEqual(["星".repeat(60), false]);
  expect([excerpt("星".repeat(61)), isLong("星".repeat(61))]).toEqual([`${"星".repeat(60)}…`, true]);
});

test("the time of an entry is shown as it was written", () => {
  expect(writtenAt("2025-03-01T08:05:09+08:00")).toBe("2025-03-01 08:05");
  expect(writtenAt()).toBe("");
});
