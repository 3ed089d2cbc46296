/*
 * Checks that languages starting with a lowercase "en" get the English side, others the Chinese,
 * and a missing entry an empty text.
 */
import { expect, test } from "vitest";
import { pickByLang } from "./language";

test("both Chinese interfaces read the Chinese side", () => {
  const entry = { zh: "金", en: "Metal" };
  const languages = ["en", "en-GB", "EN", "zh", "zh-Hant"];
  expect(languages.map((language) => pickByLang(entry, language))).toEqual([
    "Metal",
    "Metal",
    "金",
    "金",
    "金",
  ]);
  expect(pickByLang(undefined, "en")).toBe("");
});
