// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { clearStores, deviceStore, forgetUser, plainStore } from "./stores";

beforeEach(() => localStorage.clear());
// A `localStorage` left throwing would make the `clear()` before the next test fail.
afterEach(() => vi.restoreAllMocks());

test("values keep their type; what is not JSON is absent", () => {
  // False must survive reading: only null and undefined count as absent.
  deviceStore.set("splash_seen", false);
  deviceStore.set("fateBookReadKeys", ["1", "2"]);
  localStorage.setItem("token", "{broken");
  expect(deviceStore.get("splash_seen")).toBe(false);
  expect(deviceStore.get("fateBookReadKeys")).toEqual(["1", "2"]);
  expect(deviceStore.get("token")).toBeUndefined();
  expect(deviceStore.get("login_draft")).toBeUndefined();
});

test("blocked storage stops nobody, but tells that it kept nothing", () => {
  vi.spyOn(console, "warn").mockReturnValue();
  // The getter itself throws, which works because the stores look the storage up anew at each
  // call.
  vi.spyOn(window, "localStorage", "get").mockImplementation(() => {
    throw new DOMException("Blocked", "SecurityError");
  });
  expect([deviceStore.get("token"), deviceStore.keys(), plainStore.get("tts_voice")]).toEqual([
    undefined,
    [],
    undefined,
  ]);
  expect(deviceStore.set("token", "t")).toBe(false);
  // Does nothing here, since `keys()` turns the error into an empty list; `clearStores` lists the
  // keys without that guard and so throws.
  forgetUser();
  expect(clearStores).toThrow("Blocked");
});

function fill() {
  deviceStore.set("token", "t");
  deviceStore.set("refresh_token", "r");
  deviceStore.set("cache:daily:2026-03-05", { data: 1, expiresAt: 2 });
  deviceStore.set("checkinResult_2026-03-05", { points: 1, streak: 1, wish: "", date: "2026-03-05" });
  deviceStore.set("login_draft", { nicknameInput: "阿澈" });
  deviceStore.set("lang_pref", "en");
  // Both poster rows belong to the device, yet "custom" marks the user's own photo and goes with
  // the user, while "ink" stays.
  deviceStore.set("poster_template_sign", "custom");
  deviceStore.set("poster_template_book", "ink");
  plainStore.set("tts_voice", "zh-CN-YunxiNeural");
  // Matches no row of the key table, so neither way of clearing may touch it.
  localStorage.setItem("not ours", "1");
}
/**
 * Sorted, as the storage promises no order of its keys.
 */
const left = () => Object.keys(localStorage).sort();

test.each([
  ["a sign-out", false, []],
  ["an expired session", true, ["login_draft"]],
])("%s leaves only what belongs to the device", (_, expired, more) => {
  fill();
  forgetUser({ expired });
  expect(left()).toEqual([...more, "lang_pref", "not ours", "poster_template_book", "tts_voice"].sort());
});

// Device settings such as `lang_pref` go too, and `tts_voice` through the list of plain keys.
test("clearing the cache keeps the session alone", () => {
  fill();
  clearStores();
  expect(left()).toEqual(["not ours", "refresh_token", "token"]);
});
