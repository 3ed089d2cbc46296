/*
 * Checks the pure functions behind the sign page: titles, luck, readings, and typed birth data on
 * its way to a recipient and a line of text. Tests that compare translated text set the current
 * language first, because `t` isn't given one.
 */
import { expect, test } from "vitest";
import type { SignPoem } from "#/contract/divination";
import { setCurrentLanguage } from "#/locales";
import { birthText, noDraft, recipientOf } from "./others";
import { isRead, luckOf, titleOf } from "./rules";

/**
 * Months count from 0, so this is 23 December 2026; being fixed, it keeps 2027 in the future.
 */
const now = new Date(2026, 11, 23);

test.each([
  ["zh", "云开见月", "上", "第27签|云开见月 上"],
  ["zh", "上上大吉", "上上", "第27签|上上大吉"],
  ["en", "Moon after Clouds", "上", "Stick No. 27|Moon after Clouds\u00a0· Good"],
  ["en", "A Good FORTUNE", "上", "Stick No. 27|A Good FORTUNE"],
])("in %s the sign %s (%s) says its luck once", async (language, title, luck_level, whole) => {
  await setCurrentLanguage(language as "zh");
  const { number, name } = titleOf({ number: 27, title, luck_level } as SignPoem, language);
  expect(`${number}|${name}`).toBe(whole);
});

// A missing score counts as 0, and "mid" begins at exactly 3.
test("a sign without a score promises little", () =>
  expect([undefined, 2.9, 3, 5].map(luckOf)).toEqual(["bad", "bad", "mid", "good"]));

test.each([
  ["水到渠成", "zh", true],
  ["水到渠成", "en", false],
  ["Water finds its way", "en", true],
  ["", "en", false],
])("the reading %j serves a page in %s: %s", (interpretation_ai, language, serves) =>
  expect(isRead({ is_interpreted: true, interpretation_ai }, language)).toBe(serves),
);

/**
 * A valid birth; each row below spoils one field, so that field alone causes the refusal.
 */
const born = { ...noDraft, year: "1960", month: "3", day: "2" };

test.each([
  { year: "1899" },
  { year: "2027" },
  { month: "13" },
  { day: "32" },
  { day: "" },
  { hour: "24" },
  { hour: "x" },
])("nobody is born at %j", (wrong) => expect(recipientOf({ ...born, ...wrong }, now)).toBeUndefined());

test("a stick for somebody else says of them what was typed, and no more", () => {
  const date = { recipient_birth_year: 1960, recipient_birth_month: 3, recipient_birth_day: 2 };
  // `toEqual` ignores keys that are undefined, so the unset hour, gender and name don't count.
  expect(recipientOf({ ...born, name: "  " }, now)).toEqual(date);
  expect(recipientOf({ ...born, hour: "0", name: " 阿宁 ", gender: "female" }, now)).toEqual({
    ...date,
    recipient_birth_hour: 0,
    recipient_gender: "female",
    recipient_name: "阿宁",
  });
});

// A branch stands for its first hour, so 子 is 23, not 0.
test.each([
  ["5", 5],
  ["卯", 5],
  ["子时", 23],
])("the hour %s is understood", (hour, recipient_birth_hour) =>
  expect(recipientOf({ ...born, hour }, now)).toMatchObject({ recipient_birth_hour }),
);

test("midnight is an hour, and what is unknown leaves no mark", async () => {
  await setCurrentLanguage("zh");
  const date = { recipient_birth_year: 1960, recipient_birth_month: 3, recipient_birth_day: 2 };
  expect(birthText(date)).toBe("生辰：1960年3月2日");
  expect(birthText({ ...date, recipient_birth_hour: 0, recipient_gender: "male" })).toBe(
    "生辰：1960年3月2日\u00a0· 0时\u00a0· 男",
  );
});
