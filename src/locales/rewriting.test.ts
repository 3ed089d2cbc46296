/*
 * Checks that rewriting leaves people's own words alone, first on given texts and then through
 * `t`.
 */
import { afterEach, expect, test } from "vitest";
import { setCurrentLanguage, t } from "./i18n";
import { forgetOwnWords, keepOwnWords } from "./ownWords";
import { rewrite } from "./rewriting";

// The kept words live in one map for the whole module; without this a name would leak into the
// next case.
afterEach(forgetOwnWords);

const letter = "后天去外婆家里，想吃干面。\n别担心";

// The last text shares only five characters with the letter, 后天去外婆, one short of the least
// excerpt, so it is rewritten in full.
test.each([
  ["a name", "云里", "云里"],
  ["a name that is called", "晚安，云里。家里的灯开着", "晚安，云里。家裡的燈開著"],
  ["a letter", letter, letter],
  ["a letter after its label", `所問：${letter}`, `所問：${letter}`],
  ["the beginning of a letter", "六爻 · 后天去外婆家里，想 · 剛剛", "六爻 · 后天去外婆家里，想 · 剛剛"],
  ["a text that begins like a letter", "后天去外婆那里，后面再说", "後天去外婆那裡，後面再說"],
])("%s of somebody's own stays, and all around it is rewritten", (_, text, written) => {
  for (const own of ["云里", letter]) keepOwnWords(own);
  expect(rewrite(text)).toBe(written);
});

test.each([
  ["里", "心里的话，写在纸上", "心裡的話，寫在紙上"],
  ["里", "里，你好", "里，你好"],
  ["日运", "今天的日运不错，适合说话", "今天的日運不錯，適合說話"],
  ["日运", "日运", "日运"],
])("for somebody called %s, %s is written %s", (name, text, written) => {
  keepOwnWords(name);
  expect(rewrite(text)).toBe(written);
});

test.each([
  ["里", "早上好，星主里"],
  ["日运", "早上好，星主日运"],
])("the app greets somebody called %s by that name", async (name, greeting) => {
  await setCurrentLanguage("zh-Hant");
  keepOwnWords(name);
  const title = t("common.starLord", { name });
  // In 星主里 the name touches another letter and no longer stands by itself. `t` therefore kept the
  // whole title as own words, and that is what protects it here.
  expect(rewrite(t("home.greetingMorningWithName", { name: title }))).toBe(greeting);
  expect(t("fateBook.seasonSuffix", { name: "发" })).toBe("發季");
});
