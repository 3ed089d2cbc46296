/*
 * Checks which deed and which pronoun are found in short English and Chinese sentences, the former
 * after they have passed through heard.
 */
import { expect, test } from "vitest";
import { deedIn, pronounsIn } from "./deeds";
import { heard } from "./talk";

test.each<[text: string, deed: string | undefined]>([
  ["she cried the whole way home", "cried"],
  ["i cried", undefined],
  ["everyone laughed at me in spanish", "laughedAtMe"],
  ["my sister says hes just fat", "said"],
  ["i said nothing", undefined],
  ["my son wants me to come to Ohio", "wantsMe"],
  ["so i told my roommate", "iTold"],
  ["i called my teacher mom once", undefined],
  ["the chocolate is like concrete", undefined],
  ["他哭了", "cried"],
  ["他居然不哭了", undefined],
  ["我妈说吃了没", "said"],
  ["女儿叫我去她那儿住", "wantsMe"],
  ["她叫我小姑娘", "callsMe"],
  ["我跟她说了", "iTold"],
])("“%s” tells that somebody %s", (text, deed) => {
  // One Han character is enough to make a sentence Chinese. The same language then goes to heard
  // and to deedIn, which picks its pattern by it.
  const lang = /\p{Script=Han}/u.test(text) ? "zh" : "en";
  expect(deedIn(heard(text, lang).text, lang)).toBe(deed);
});

test("whoever did it is called by the right pronoun, and two of them by none", () => {
  expect(pronounsIn("my sister says so").they).toBe("she");
  // One word is found in each list, so neither pronoun wins.
  expect(pronounsIn("my sister told my brother").they).toBe("they");
});
