/*
 * Checks scores on both sides of each boundary: the colour changes at 80 and 60, the wording at
 * 85, 70 and 55.
 */
import { expect, test } from "vitest";
import { levelText, scoreColor } from "./rules";

test.each([
  [85, "#4CAF50", "高度契合"],
  [84, "#4CAF50", "较为契合"],
  [80, "#4CAF50", "较为契合"],
  [79, "#FF9800", "较为契合"],
  [70, "#FF9800", "较为契合"],
  [69, "#FF9800", "一般"],
  [60, "#FF9800", "一般"],
  [59, "#9E9E9E", "一般"],
  [55, "#9E9E9E", "一般"],
  [54, "#9E9E9E", "需要更多磨合"],
])("a score of %i", (score, color, text) =>
  expect([scoreColor(score), levelText(score)]).toEqual([color, text]),
);
