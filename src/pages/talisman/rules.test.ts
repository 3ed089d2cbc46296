import { expect, test } from "vitest";
import { noDate } from "#/components/birthTime/typedDate";
import { setCurrentLanguage } from "#/locales";
import { getTalismanPaperImage } from "#/share/talismanPaper";
import { patternOf, recipientOf, type Template, themeLine } from "./rules";

test("an address chooses only a theme that exists", () =>
  expect(["love", "fortune", "curse", undefined].map(patternOf)).toEqual([
    "love",
    "fortune",
    undefined,
    undefined,
  ]));

test.each([
  ["love", "wood", "「桃花」之符\u00a0· 木命", "love"],
  ["fortune", "water", "「平安」之符\u00a0· 水命", "fortune-fu"],
  ["fortune", "earth", "「平安」之符\u00a0· 土命", "fortune-bagua"],
  ["other", undefined, "「平安」之符", "generic-light"],
])("a talisman of %s and %s reads %s, on the paper %s", async (pattern_type, element, line, paper) => {
  await setCurrentLanguage("zh");
  expect(themeLine({ pattern_type, element } as Template)).toBe(line);
  expect(getTalismanPaperImage(pattern_type, element)).toContain(`paper-${paper}.jpg`);
});

test("a date of birth is given whole or not at all", () => {
  expect(recipientOf(" 阿宁 ", noDate)).toEqual({ recipient_name: "阿宁" });
  expect(recipientOf("阿宁", { ...noDate, year: "1990" })).toBeUndefined();
  expect(recipientOf("阿宁", { year: "1990", month: "2", day: "3" })).toEqual({
    recipient_name: "阿宁",
    recipient_birth_year: 1990,
    recipient_birth_month: 2,
    recipient_birth_day: 3,
  });
});
