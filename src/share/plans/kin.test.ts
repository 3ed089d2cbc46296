/*
 * Checks that kinQuote names an author for the default quote, whether filled in or given word for
 * word, and otherwise only when a source is known.
 */
import { expect, test } from "vitest";
import type { KinShareData } from "#/app/share/records";
import { type InterfaceLanguage, setCurrentLanguage } from "#/locales";
import { kinQuote } from "./kin";

test.each<[InterfaceLanguage, string, string | undefined, string]>([
  ["zh", "", undefined, "「道法自然」 —— 老子"],
  ["en", "The Tao follows nature", undefined, "「The Tao follows nature」 — Laozi"],
  ["zh", "明月几时有", "《水调歌头》", "「明月几时有」 —— 《水调歌头》"],
  ["zh", "明月几时有", undefined, "「明月几时有」"],
])("in %s, the words %j from %j stand with whose they are", async (language, celebQuote, from, shown) => {
  // The expected words depend on the language, so it must be set first.
  await setCurrentLanguage(language);
  expect(kinQuote({ celebQuote, celebQuoteFrom: from } as KinShareData)).toBe(shown);
});
