/*
 * Guards the shape of the quotes, so that they fit where they are shown, and pins two picks to
 * fixed positions, so that a change to the list or the seeding is noticed.
 */
import { expect, test } from "vitest";
import { pickNatalQuote, pickSplashQuote, splashQuotes } from "./natalQuotes";

test("every quote fits its line in both languages", () => {
  // The length takes part in every pick, so one line more or less moves people to other quotes.
  expect(splashQuotes).toHaveLength(48);
  for (const { zh, en } of splashQuotes) {
    // One full-width comma divides the line in two, and one full stop or exclamation mark ends it.
    // The text is passed as the message too, so a failure names its quote.
    expect(zh, zh).toMatch(/^[^，。！]+，[^，。！]+[。！]$/);
    // Punctuation counts: the first quote has 9 characters, a comma, 10 characters and a full
    // stop, which makes 21.
    expect(zh.length, zh).toBeGreaterThanOrEqual(20);
    expect(zh.length, zh).toBeLessThanOrEqual(23);
    expect(en.length, en).toBeGreaterThanOrEqual(55);
    expect(en.length, en).toBeLessThanOrEqual(90);
  }
});

test("the same day and the same sign-in always bring the same quote", () => {
  // Months count from 0, so this is January 5. The expected text also shows that "zh-Hant" is
  // served from zh.
  expect(pickNatalQuote("abc", "zh-Hant", new Date(2024, 0, 5))).toBe(splashQuotes[18]?.zh);
  expect(pickSplashQuote("", "en", 1700000000000)).toBe(splashQuotes[37]?.en);
});
