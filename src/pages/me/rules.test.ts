/*
 * Checks the birth texts in Chinese and English for a full card, a card without a year and an
 * empty card.
 */
import { expect, test } from "vitest";
import { setCurrentLanguage } from "#/locales";
import { birthTexts } from "./rules";

const whole = { birth_year: 1994, birth_month: 7, birth_day: 18, birth_zhi: "巳" };

test.each([
  [whole, ["1994年7月18日", "一九九四年六月初十", "巳时"], ["7/18/1994", "Lunar 1994/6/10", "Si hour"]],
  [{ ...whole, birth_year: undefined }, ["7月18日", "巳时"], ["7/18", "Si hour"]],
  [{}, ["未设"], ["Not set"]],
])("of the birth data %j only what is known shows", async (card, chinese, english) => {
  // The texts follow the language current at the moment of the call, so it must be set before each
  // one.
  await setCurrentLanguage("zh");
  expect(birthTexts(card)).toEqual(chinese);
  await setCurrentLanguage("en");
  expect(birthTexts(card)).toEqual(english);
});
