/*
 * Checks a charm's character and its tier label side by side, with their fallbacks.
 */
import { expect, test } from "vitest";
import { soulGlyph, tierStyle } from "./rules";

// The second row shows the tier winning over the key. In the fourth, neither luck nor bronze is in
// the tables, so both answers are fallbacks.
test.each([
  ["charm_wealth_coin", "gold", "财", "赤金"],
  ["charm_wealth_coin", "imperial", "令", "御赐"],
  ["wealth_coin", "jade", "财", "美玉"],
  ["charm_luck_coin", "bronze", "牌", "秘银"],
  [undefined, "gem", "牌", "珠玉"],
])("%s of %s bears %s and %s", (key, tier, glyph, label) => {
  expect(soulGlyph(key, tier)).toBe(glyph);
  expect(tierStyle(tier).label).toBe(label);
});
