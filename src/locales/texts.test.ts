/*
 * Holds the dictionaries of the three languages against each other and against the rules for their
 * script. Each tree is flattened once into pairs of key and text, and the tests share these lists
 * without changing them. Failures therefore show the dotted keys to look for.
 */
import { expect, test } from "vitest";
import { texts as en } from "./en";
import { texts as zh } from "./zh";
import { texts as traditional } from "./zh-Hant";

/** Every single text with its key; items of a list are numbered. */
const flat = (tree: object, before = ""): [key: string, text: string][] =>
  Object.entries(tree).flatMap(([key, value]) =>
    typeof value === "string" ? [[before + key, value]] : flat(value, `${before}${key}.`),
  );
const languages = { zh: flat(zh), "zh-Hant": flat(traditional), en: flat(en) };
const each = Object.entries(languages);

test("the three languages hold the same keys and lists of the same length", () => {
  // List items carry their place in the key, so a list that is one short shows up as a missing
  // key: seven weekdays end at "home.weekday.6". Sorting makes the order within the files
  // irrelevant.
  const keys = each.map(([, texts]) => texts.map(([key]) => key).sort());
  expect(keys[1]).toEqual(keys[0]);
  expect(keys[2]).toEqual(keys[0]);
});

// The last two counts depend on each other: twelve signs with 24 texts each make 288.
test.each([
  ["weekdays", zh.home.weekday, 7],
  ["good wishes", zh.home.goodWishes, 16],
  ["images of an empty net", zh.drift.missLines, 8],
  ["help lines", zh.drift.helpLines, 7],
  ["items of a sign", flat(zh.zodiac.data.Aries), 24],
  ["items of all signs", flat(zh.zodiac.data), 288],
])("there are all %s", (_, list, length) => expect(list).toHaveLength(length));

test("only words that a language doesn't need are empty", () => {
  const empty = each.flatMap(([language, texts]) =>
    texts.filter(([, text]) => !text.trim()).map(([key]) => `${language} ${key}`),
  );
  // Sorted like the list above it, by language and then key; a new empty text has to be entered in
  // its place.
  expect(empty.sort()).toEqual([
    "en content.zodiacNameSuffix",
    "en jieqi.seasonSuffix",
    "en login.daySuffix",
    "en login.monthSuffix",
    "en login.yearSuffix",
    "en reveal.zodiacPrefix",
    "en reveal.zodiacSuffix",
    "en share.sealLife",
    "zh reveal.zodiacSuffix",
    "zh-Hant reveal.zodiacSuffix",
  ]);
});

test("blanks to fill in are the same in all languages, and none is mistyped", () => {
  // Sorted, because word order differs between languages; a blank used twice must still appear
  // twice in both.
  const blanks = (text = "") => (text.match(/\{\{[a-zA-Z]+\}\}/g) ?? []).sort().join();
  const english = new Map(languages.en);
  const differing = languages.zh.filter(([key, text]) => blanks(text) !== blanks(english.get(key)));
  // Their callers pass the values of both.
  expect(differing.map(([key]) => key)).toEqual(["me.infoLunarNumeric", "reveal.termGanTitle"]);
  // Whatever brace is left once the proper blanks are gone belongs to a broken one, such as
  // "{{day}". The key is passed along so that the failure names it.
  for (const [, texts] of each)
    for (const [key, text] of texts) expect(text.replace(/\{\{[a-zA-Z]+\}\}/g, ""), key).not.toMatch(/[{}]/);
});

test("no simplified character is left in a traditional text", () => {
  const simplified =
    /[这们个说时为会对开关无话语读书写头见观众运势气点样与东车马鸟鱼龙风云飞门问间闻阳阴爱亲双签历认请谢选边过还进远连钱银图团园处备复变听号叶]/;
  const name = /云篆观星/g;
  // 云篆观星 is taken out first, since it keeps its simplified form in traditional texts too.
  const left = languages["zh-Hant"].filter(([, text]) => simplified.test(text.replace(name, "")));
  expect(left).toEqual([]);
});

test("an English text is English, but for names and seals", () => {
  const chinese =
    /云篆观星|简体中文|繁體中文|中文|英文|语言|跟随系统|云希|云扬|云健|晓晓|晓伊|生辰|玄鉴|契宿|契合|五行|能量|今日|择日|六爻|^[妙天厄]$/g;
  // The single characters at the end of the pattern are excused only where they are the entire
  // text.
  const left = languages.en.filter(([, text]) => /\p{Script=Han}/u.test(text.replace(chinese, "")));
  expect(left).toEqual([]);
});
