// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from "vitest";
import { getCurrentLanguage, setCurrentLanguage } from "#/locales";
import { deviceStore } from "#/platform/stores";
import { userApi } from "./api/user";
import { adoptLanguage } from "./languageChoice";

// Adopting a language also stores it, and a stored choice makes `adoptLanguage` return at once, so
// a row must not inherit the one before.
beforeEach(() => localStorage.clear());

// An account in "zh" keeps a device on "zh-Hant", "auto" changes nothing, and a stored choice wins
// over the account.
test.each([
  { stored: undefined, shown: "zh", account: "en", after: "en" },
  { stored: undefined, shown: "zh-Hant", account: "zh", after: "zh-Hant" },
  { stored: undefined, shown: "en", account: "auto", after: "en" },
  { stored: "zh", shown: "zh", account: "en", after: "zh" },
] as const)(
  "signing in with an account in $account, the device's choice being $stored",
  async ({ stored, shown, account, after }) => {
    if (stored) deviceStore.set("lang_pref", stored);
    await setCurrentLanguage(shown);
    vi.spyOn(userApi, "getLanguage").mockResolvedValue({ language: account });
    await adoptLanguage();
    expect(getCurrentLanguage()).toBe(after);
  },
);
