/*
 * Checks which sections start folded and how section keys become anchors.
 */
import { expect, test } from "vitest";
import { anchorOf, foldedAtFirst } from "./rules";

// The limit itself still counts as short: 12,000 folds nothing, and one character more does.
test("a long chapter opens with its first section", () => {
  const sections = [{ key: "a" }, { key: "b" }, { key: "c" }];
  expect([...foldedAtFirst(12_000, sections)]).toEqual([]);
  expect([...foldedAtFirst(12_001, sections)]).toEqual(["b", "c"]);
});

// Dots turn into hyphens while Chinese characters stay.
test.each([
  ["calendar.1.1", "sec-calendar-1-1"],
  ["guide.一", "sec-guide-一"],
])("%s", (key, anchor) => expect(anchorOf(key)).toBe(anchor));
