// @vitest-environment happy-dom
import { act } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { userApi } from "#/app/api/user";
import { getCurrentLanguage, type InterfaceLanguage, setCurrentLanguage } from "#/locales";
import { deviceStore } from "#/platform/stores";
import { draw, tap } from "#/platform/testing";
import { LanguageGroup } from "./LanguageGroup";
import { StyleGroup } from "./StyleGroup";

vi.mock("#/app/session/session", () => ({ isSignedIn: () => true }));
vi.mock("#/app/api/user", () => ({
  userApi: {
    getLanguage: vi.fn(),
    updateLanguage: vi.fn(async () => ({})),
    getFortuneStyle: vi.fn(),
    updateFortuneStyle: vi.fn(async () => ({})),
  },
}));

beforeEach(async () => {
  localStorage.clear();
  vi.clearAllMocks();
  await setCurrentLanguage("zh");
});

const chosen = () => document.querySelector("[aria-pressed=true]")?.textContent;
const loaded = (language: InterfaceLanguage) =>
  act(() => vi.waitFor(() => expect(getCurrentLanguage()).toBe(language), 10_000));

function later<Answer>() {
  let arrive = (_: Answer) => {};
  const answer = new Promise<Answer>((done) => {
    arrive = done;
  });
  return { answer, arrive: (value: Answer) => act(async () => arrive(value)) };
}

test("a language chosen meanwhile is newer than the backend's answer", async () => {
  const { answer, arrive } = later<{ language: "zh" }>();
  vi.mocked(userApi.getLanguage).mockReturnValue(answer);
  await draw(<LanguageGroup />);
  await tap("English");
  await loaded("en");
  await arrive({ language: "zh" });
  expect(getCurrentLanguage()).toBe("en");
  expect(deviceStore.get("lang_pref")).toBe("en");
  expect(chosen()).toContain("English");
});

test.each([
  // The home tab changes the language even when the backend could not be told.
  { stored: "en", shown: "en", known: "zh", after: "en", told: "en" },
  { stored: "zh-Hant", shown: "zh-Hant", known: "zh", after: "zh-Hant", told: undefined },
  { stored: undefined, shown: "zh", known: "en", after: undefined, told: undefined },
] as const)(
  "stored $stored, the backend knows $known: $after",
  async ({ stored, shown, known, after, told }) => {
    if (stored) deviceStore.set("lang_pref", stored);
    await setCurrentLanguage(shown);
    vi.mocked(userApi.getLanguage).mockResolvedValue({ language: known });
    await draw(<LanguageGroup />);
    await loaded(shown);
    expect(deviceStore.get("lang_pref")).toBe(after);
    expect(vi.mocked(userApi.updateLanguage).mock.calls).toEqual(told ? [[told]] : []);
  },
);

test("a language that the backend refuses changes nothing", async () => {
  deviceStore.set("lang_pref", "zh");
  vi.mocked(userApi.getLanguage).mockResolvedValue({ language: "zh" });
  vi.mocked(userApi.updateLanguage).mockRejectedValueOnce(new Error("offline"));
  await draw(<LanguageGroup />);
  await tap("English");
  expect([getCurrentLanguage(), deviceStore.get("lang_pref")]).toEqual(["zh", "zh"]);
});

test("a style shows at once, outlives a late answer, and goes back when it was not saved", async () => {
  const { answer, arrive } = later<{ fortune_style: "warm" }>();
  vi.mocked(userApi.getFortuneStyle).mockReturnValue(answer);
  await draw(<StyleGroup />);
  await tap("毒舌");
  await arrive({ fortune_style: "warm" });
  expect(chosen()).toContain("毒舌");
  expect(deviceStore.get("fortune_style")).toBe("savage");

  const saving = later<never>();
  vi.mocked(userApi.updateFortuneStyle).mockReturnValueOnce(saving.answer);
  await tap("禅意");
  expect(chosen()).toContain("禅意");
  await saving.arrive(Promise.reject(new Error("offline")) as never);
  expect(chosen()).toContain("毒舌");
  expect(deviceStore.get("fortune_style")).toBe("savage");
});
