/*
 * Checks how two-digit numbers are written in Chinese numerals, and that the language decides
 * between these and plain figures.
 */
import { expect, test } from "vitest";
import { numeral, numeralIn } from "./numerals";

// 10 and 12 take no 一 before 十, since a tens digit is written only above one. 20 ends in the blank
// that stands for zero among the digits, and trimming removes it.
test.each([
  [2, "二"],
  [10, "十"],
  [12, "十二"],
  [20, "二十"],
  [99, "九十九"],
])("%i is %s", (n, written) => expect(numeral(n)).toBe(written));

test("readers of English get figures", () => {
  expect([numeralIn(12, "en-GB"), numeralIn(12, "zh-Hant")]).toEqual(["12", "十二"]);
});
