/*
 * Checks how a person's years, trade and tagline are put into words when some of them are missing.
 */
import { beforeEach, expect, test } from "vitest";
import { setCurrentLanguage } from "#/locales";
import { factsOf } from "./rules";

const person = {
  celeb_id: 1,
  name_cn: "洛伦兹",
  name_en: "Hendrik Lorentz",
  occupation_str: "物理学家",
  occupation_str_en: "physicist",
  birth_year: 1853,
  death_year: 1928,
  tagline_cn: "荷兰物理学家",
  tagline_en: "",
  image_url: "",
  created_at: "2026-03-05T08:07:00+08:00",
};

// The language is shared by the whole module and the test below leaves it at English, so it is set
// back before each one.
beforeEach(() => setCurrentLanguage("zh"));

// The flag given to factsOf picks the person's fields, while the current language picks the words
// around the years. The two are separate, which is why the language is switched before the English
// case.
test("what is not known is left out or said, and Chinese stands in for missing English", async () => {
  expect(factsOf(person, false).facts).toBe("1853 – 1928\u00a0· 物理学家");
  expect(factsOf({ ...person, death_year: undefined, occupation_str: "" }, false).facts).toBe("1853 – 至今");
  expect(factsOf({ ...person, birth_year: undefined }, false).facts).toBe("生卒年不详\u00a0· 物理学家");
  await setCurrentLanguage("en");
  expect(factsOf({ ...person, occupation_str_en: "" }, true)).toEqual({
    name: "Hendrik Lorentz",
    facts: "1853 – 1928\u00a0· 物理学家",
    tagline: "荷兰物理学家",
  });
});
