// @vitest-environment happy-dom
import { beforeAll, expect, test, vi } from "vitest";
import { systemLanguage } from "#/platform/device";
import {
  codeText,
  normalizeLanguageTag,
  onLanguageChanged,
  resolveLanguagePref,
  setCurrentLanguage,
  t,
  textList,
} from ".";

// With "" as the system's language, whatever follows the system falls back to "zh" unless a test
// says otherwise.
vi.mock("#/platform/device", () => ({ systemLanguage: vi.fn(() => "") }));
// Until a dictionary is loaded, `t` returns its key, so the texts must be there before the first
// test.
beforeAll(() => setCurrentLanguage("en"));

// A region counts only directly after "zh": "zh-Hans-HK" stays simplified although it ends in HK.
test.each([
  ["zh-Hans-HK", "zh"],
  ["ZH-tw", "zh-Hant"],
  ["zh-hant", "zh-Hant"],
  ["zh_MO", "zh-Hant"],
  ["EN", "en"],
  ["fr-FR", "zh"],
  ["", "zh"],
])("the tag %s means %s", (tag, language) => expect(normalizeLanguageTag(tag)).toBe(language));

test("without a choice the system's language holds", () => {
  vi.mocked(systemLanguage).mockReturnValue("en-US");
  expect([undefined, "auto", "zh-TW", "zh"].map(resolveLanguagePref)).toEqual(["en", "en", "zh-Hant", "zh"]);
});

test("what people typed comes out as they typed it", () => {
  // "$&" would turn into the matched blank if `fill` replaced with a string; its function puts
  // values in literally.
  for (const name of ["{{points}}", "$t(x)", "$&"])
    expect(t("home.greetingMorningWithName", { name })).toContain(name);
  expect(t("home.greetingMorningWithName")).toContain("{{name}}");
});

test("one is counted in the singular", () => {
  const days = (days: number) => t("fateBook.growthDays", { days });
  expect([days(1), days(12)].map((text) => text.match(/\d+ \w+/)?.[0])).toEqual(["1 day", "12 days"]);
  expect(t("kinStar.countPeople", { count: 1 })).toBe("1 person");
});

test("codes from outside find texts only", () => {
  expect(codeText("occupations", "doctor")).toBe("Doctor");
  // "constructor" is inherited by every plain object, so only the own-property check in `find`
  // keeps it out.
  expect(codeText("occupations", "constructor", "Mei")).toBe("Mei");
  expect(codeText("gamification.badges", "streak_3", "–")).toBe("–");
  // An empty code skips the search and goes straight to the fallback.
  expect(codeText("occupations", "", "–")).toBe("–");
  expect(textList("home.weekday")).toHaveLength(7);
});

test("the last choice of language wins, and is told once", async () => {
  let told = 0;
  const stop = onLanguageChanged(() => told++);
  // English is still current, so the second call returns early, but it has already raised the
  // counter. Only the third call finds its own number unchanged after loading, which makes one
  // notice.
  await Promise.all([setCurrentLanguage("zh"), setCurrentLanguage("en"), setCurrentLanguage("zh")]);
  stop();
  expect([told, t("common.cancel")]).toEqual([1, "取消"]);
});
