/*
 * Checks how a birth date becomes a sun sign and an animal, how the signs of two people become an
 * index, and whose language the texts follow. The index is computed from what `signsOf` and
 * `signsOfUser` return, so its cases also depend on the sign tables. Labels are compared in
 * Chinese, which is why the language is set before everything else.
 */
import { beforeAll, expect, test } from "vitest";
import type { Celebrity } from "#/contract/celebrity";
import type { Animal, SunSign } from "#/contract/common";
import type { UserProfile } from "#/contract/user";
import { setCurrentLanguage } from "#/locales";
import { birthdayOf, quoteOf, resonanceIndex, signsOf, signsOfUser, storyOf, tierLabel } from "./celebrity";

beforeAll(() => setCurrentLanguage("zh"));

const person = (facts: Partial<Celebrity>) => facts as Celebrity;
const user = (zodiac?: SunSign, chinese_zodiac?: Animal) =>
  signsOfUser({ zodiac, chinese_zodiac } as UserProfile);

test.each([
  ["1990-03-14", "03", "14"],
  ["0314", "03", "14"],
  ["1990-3-14", "03", "14"],
  ["314", "?", "?"],
  ["", "?", "?"],
  [undefined, "?", "?"],
])("the birthday in %s", (date, month, day) => {
  expect(birthdayOf(date)).toEqual({ month, day });
});

test.each<[Partial<Celebrity>, SunSign | undefined, Animal | undefined]>([
  // The first day of the sign, as in the profile of a reader who was born on it.
  [{ birth_date: "1900-10-23", birth_year: 1900 }, "Scorpio", "Rat"],
  [{ birth_date: "2000-03-14", birth_year: 2000 }, "Pisces", "Dragon"],
  // The new year of 1775 was on 31 January, that of 1985 on 20 February.
  [{ birth_date: "1775-01-20", birth_year: 1775 }, "Aquarius", "Horse"],
  [{ birth_date: "1985-02-19", birth_year: 1985 }, "Pisces", "Rat"],
  [{ birth_date: "0551-09-28", birth_year: -551 }, "Libra", "Rooster"],
  [{ birth_date: "", birth_year: 0 }, undefined, undefined],
])("the signs of %o", (facts, sun, animal) => {
  expect(signsOf(person(facts))).toMatchObject({ sun, animal });
});

// Someone born on 1 December 1984 is a fire sign and a Rat. Leo with Rat gives 30 + 40 + 30 = 100,
// cut to 99; Leo with Ox loses the 30 for the animal, Cancer with Rat the 40 for the element. Two
// unknown elements do not count as the same, so the last case stays at 30.
test("the index rises with what two people share, and never reaches 100", () => {
  const archer = signsOf(person({ birth_date: "1984-12-01", birth_year: 1984 }));
  expect(resonanceIndex(user("Leo", "Rat"), archer)).toBe(99);
  expect(resonanceIndex(user("Leo", "Ox"), archer)).toBe(70);
  expect(resonanceIndex(user("Cancer", "Rat"), archer)).toBe(60);
  expect(resonanceIndex(user(), archer)).toBe(30);
  expect(resonanceIndex(user(), signsOf(person({ birth_date: "" })))).toBe(30);
});

test("words come in the reader's language or not at all, the longer story first", () => {
  const life = person({
    quote_cn: "道法自然",
    quote_en: "  ",
    biography_cn: "一二三\n\n四五六",
    desc_cn: "一二",
    biography_en: " ",
    desc_en: "abc",
  });
  // A text of blanks counts as none, and the other language does not stand in for it.
  expect([quoteOf(life, true), quoteOf(life, false)]).toEqual([undefined, "道法自然"]);
  expect([storyOf(life, true), storyOf(life, false)]).toEqual([["abc"], ["一二三", "四五六"]]);
  expect(storyOf(person({ biography_cn: "长", desc_cn: "很长" }), false)).toEqual(["很长"]);
  expect(storyOf(person({ biography_cn: "有" }), true)).toEqual([]);
});

test("a tier unheard of keeps its name", () => {
  expect(tierLabel("mythic" as never)).toBe("mythic");
  expect(tierLabel("king")).toBe("王者级");
});
