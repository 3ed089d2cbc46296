/*
 * Checks the relation table as a whole by counting, then the pairs that belong to several
 * relations.
 */
import { expect, test } from "vitest";
import { animals, relOf } from "./relations";

test("of all pairs of animals so many stand in each relation", () => {
  const counts: Record<string, number> = {};
  for (const one of animals)
    for (const other of animals) counts[relOf(one, other)] = (counts[relOf(one, other)] ?? 0) + 1;
  // The counts add up to 144, as each pair is met in both orders and each animal also meets
  // itself.
  expect(counts).toEqual({ none: 68, san: 24, he: 12, chong: 12, hai: 12, xing: 10, po: 6 });
});

test.each([
  ["虎猪", "he"],
  ["蛇猴", "he"],
  ["牛羊", "chong"],
  ["虎蛇", "hai"],
  ["狗羊", "xing"],
])("%s: the stronger relation wins", ([one = "", other = ""], relation) =>
  expect(relOf(one, other)).toBe(relation),
);
