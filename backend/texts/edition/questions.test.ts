/*
 * Checks the `asked` texts of `chapterQuestions` against the app's own locale files, once per
 * language, so neither side can be reworded alone.
 */
import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { inLang } from "#/backend/texts/choose";
import { chapterQuestions } from "./questions";

test.each(["zh", "en"] as const)("the questions are those that the app suggests in %s", (lang) => {
  const texts: Record<string, string> = JSON.parse(
    readFileSync(`${import.meta.dirname}/../../../src/locales/${lang}/reportQa.json`, "utf8"),
  );
  // A small s and then a capital, as in `sCareer2`, marks a question; a key like `send` would be
  // passed over.
  const suggested = Object.entries(texts).filter(([key]) => /^s[A-Z]/.test(key));
  const known = Object.entries(chapterQuestions).map(([key, { asked }]) => [key, inLang(asked, lang)]);
  // Arrays compare by position, so the record must also list its keys in the order of the JSON.
  expect(known).toEqual(suggested);
});
