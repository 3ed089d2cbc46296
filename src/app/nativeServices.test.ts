// @vitest-environment happy-dom
import { afterEach, expect, test, vi } from "vitest";
import * as device from "#/platform/device";
import { closeQuestions, shownFeedback } from "#/platform/feedback";
import * as native from "#/platform/native";
import { leaveTo } from "#/platform/navigation";
import { call } from "./api/client";
import { checkAppUpdate } from "./appUpdate";
import { saveImage } from "./saveImage";
import { storePages } from "./settings";
import { maybePromptRateOnce, openStoreRating } from "./storeRating";

// By default this is an Android shell where each plugin call succeeds; the tests override just the
// answers they need.
vi.mock("#/platform/native", () => ({
  isNativeShell: vi.fn(() => true),
  nativePlatform: vi.fn(() => "android"),
  hasPlugin: vi.fn(() => true),
  writeCacheFile: vi.fn(async () => "file:///cache/lumivar.png"),
  saveToPhotos: vi.fn(async () => {}),
  shareFile: vi.fn(async () => {}),
  requestReview: vi.fn(async () => {}),
  updateBridge: vi.fn(() => null),
}));
vi.mock("#/platform/navigation", () => ({ leaveTo: vi.fn() }));
vi.mock("#/platform/download", () => ({ download: vi.fn(async () => {}), base64Of: async () => "AAAA" }));
vi.mock("#/platform/log", () => ({ log: { error: vi.fn(), warn: vi.fn(), info: vi.fn() } }));
// The empty iOS page stands for a store without the app. The object is shared with the code under
// test, so a test can change a page in place.
vi.mock("./settings", () => ({
  appPackageId: "app.test",
  storePages: { android: "https://store.test/android", ios: "" },
}));
vi.mock("./api/client", () => ({ call: vi.fn() }));

// This forgets the recorded calls, not the values set with `mockReturnValue`. Tests that change
// the platform, the shell or a store page therefore have to put it back for those that follow.
afterEach(() => vi.clearAllMocks());

const picture = "data:image/png;base64,AAAA";
/**
 * A function, so that the rejected promise comes into being only when the mock is called and has
 * someone to handle it.
 */
const refuse = () => Promise.reject(new Error("refused"));

test("a picture goes to the photo library, else to the share sheet", async () => {
  expect(await saveImage(picture)).toEqual({ ok: true, via: "media" });
  expect(native.writeCacheFile).toHaveBeenCalledWith("lumivar.png", "AAAA");
  vi.mocked(native.saveToPhotos).mockImplementationOnce(refuse);
  expect(await saveImage(picture)).toEqual({ ok: true, via: "share-sheet" });
  // A one-time refusal is used up by one call, so the photo library has to refuse again before the
  // share sheet can fail as well.
  vi.mocked(native.saveToPhotos).mockImplementationOnce(refuse);
  vi.mocked(native.shareFile).mockImplementationOnce(refuse);
  expect(await saveImage(picture)).toEqual({ ok: false, reason: "no-plugin" });
});

test("in a browser a picture is downloaded, an address is not", async () => {
  // Two one-time answers for the two saves below; after them the mock reports a native shell
  // again.
  vi.mocked(native.isNativeShell).mockReturnValueOnce(false).mockReturnValueOnce(false);
  expect(await saveImage(picture)).toEqual({ ok: true, via: "download" });
  expect(await saveImage("/pictures/1.png")).toEqual({ ok: false, reason: "unsupported" });
});

test("an iPhone is never sent to the other store", async () => {
  vi.mocked(native.nativePlatform).mockReturnValue("ios");
  vi.mocked(native.requestReview).mockImplementationOnce(refuse);
  await openStoreRating();
  // This has to come before the Android half, whose `market:` address would be among the recorded
  // calls too.
  for (const [address] of vi.mocked(leaveTo).mock.calls) expect(address).not.toContain("market:");
  vi.mocked(native.nativePlatform).mockReturnValue("android");
  vi.mocked(native.requestReview).mockImplementationOnce(refuse);
  await openStoreRating();
  expect(leaveTo).toHaveBeenCalledWith(expect.stringMatching(/^market:\/\/details\?id=/));
});

test("no address is copied of a store that doesn't have the app", async () => {
  const copied = vi.spyOn(device, "copy").mockResolvedValue();
  vi.mocked(native.isNativeShell).mockReturnValue(false);
  await openStoreRating();
  expect(copied).toHaveBeenCalledExactlyOnceWith("https://store.test/android");
  storePages.android = "";
  await openStoreRating();
  // The count covers both attempts, so the second one, with no store page left, copied nothing.
  expect(copied).toHaveBeenCalledOnce();
  expect(shownFeedback().toast?.text).toBe("me.rateNoStore");

  vi.mocked(native.isNativeShell).mockReturnValue(true);
  await maybePromptRateOnce();
  expect(shownFeedback().question).toBeNull();
  storePages.android = "https://store.test/android";
});

test("whether to rate the app is asked once, where its store is", async () => {
  vi.mocked(native.nativePlatform).mockReturnValueOnce("ios");
  await maybePromptRateOnce();
  expect(shownFeedback().question).toBeNull();
  // Not awaited yet, because the promise waits for the question to be closed, which happens two
  // lines further down. That the question appears at all shows that the call on iOS, where no page
  // is known, did not use up the single chance.
  const asked = maybePromptRateOnce();
  expect(shownFeedback().question).toMatchObject({ kind: "dialog" });
  closeQuestions();
  await asked;
  await maybePromptRateOnce();
  expect(shownFeedback().question).toBeNull();
});

test("an update is offered only when the backend asks for one", async () => {
  expect(await checkAppUpdate()).toBeNull();
  // The current version is blank, so the active one, 1.2.0, is sent in its place. With no pending
  // version known, the result takes 1.3.0 from the answer for both fields.
  vi.mocked(native.updateBridge).mockReturnValue({
    getCurrentVersion: () => " ",
    getActiveVersion: () => "1.2.0",
  });
  vi.mocked(call).mockResolvedValueOnce({ action_required: true, latest_version: "1.3.0" });
  expect(await checkAppUpdate()).toEqual({
    actionRequired: true,
    mandatory: false,
    pendingVersion: "1.3.0",
    latestVersion: "1.3.0",
  });
  // Index 0 also proves that the check without a bridge sent no request.
  expect(vi.mocked(call).mock.calls[0]?.[1]).toMatchObject({ query: { current: "1.2.0", pending: "" } });
  // A failed request gives null, just as when there is no update.
  vi.mocked(call).mockRejectedValueOnce(new Error("offline"));
  expect(await checkAppUpdate()).toBeNull();
});
