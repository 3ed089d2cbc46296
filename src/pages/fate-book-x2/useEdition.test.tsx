// @vitest-environment happy-dom
import { act } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ApiError } from "#/app/api/ApiError";
import { dayunCurveApi } from "#/app/api/chart";
import { fateBookX2Api } from "#/app/api/collectorsEdition";
import { userApi } from "#/app/api/user";
import { beginSession } from "#/app/session/session";
import { failureCodes } from "#/contract/codes";
import type { FateBookX2 } from "#/contract/collectorsEdition";
import { setCurrentLanguage } from "#/locales";
import { shownFeedback } from "#/platform/feedback";
import { draw, find, tap } from "#/platform/testing";
import FateBookX2Page from "./index";
import { isChapterHealing } from "./rules";
import { useEdition } from "./useEdition";

// The hook reports a view when the page opens; the stub keeps that from leaving the test.
vi.mock("#/app/analytics", () => ({ track: vi.fn() }));

/**
 * The defaults describe a finished teaser, so each test names just the fields it is about. The id
 * 7 comes back in the last test's expected call.
 */
const book = (fields: Partial<FateBookX2>) =>
  ({ id: 7, lang: "zh", tier: "teaser", gen_status: "done", report_complete: true, ...fields }) as FateBookX2;
/**
 * Full, pending and incomplete together satisfy isChapterHealing, so the hook follows this book
 * quietly without showing a job.
 */
const half = book({ tier: "full", gen_status: "pending", report_complete: false });
const refused = (message: string, code?: number) => new ApiError(message, code);
/**
 * These three spies have no answer of their own yet; each test sets the ones it reaches.
 */
const read = vi.spyOn(fateBookX2Api, "getX2");
const status = vi.spyOn(fateBookX2Api, "getX2Status");
const start = vi.spyOn(fateBookX2Api, "generateX2Lang");
vi.spyOn(dayunCurveApi, "get").mockResolvedValue({ da_yun: [] } as never);
vi.spyOn(userApi, "getMe").mockResolvedValue({} as never);
vi.spyOn(fateBookX2Api, "prewarmStatus").mockResolvedValue({ generating: [], states: {} });

beforeEach(() => {
  // The clock must be fake before anything is drawn, or the polling delays would run in real time
  // and later() couldn't move them.
  vi.useFakeTimers();
  beginSession({ access_token: "a", refresh_token: "r" });
});
afterEach(() => void vi.useRealTimers());

/**
 * Puts the hook's state into one line of text, and makes the whole button a trigger for writeFull.
 */
function Edition() {
  const { book, isJobRunning, writeFull } = useEdition();
  return (
    <button type="button" onClick={writeFull}>
      {[book?.tier, isChapterHealing(book) && "chapters coming", isJobRunning && "writing"]
        .filter(Boolean)
        .join(", ")}
    </button>
  );
}
const shown = () => find("button").textContent;
const said = () => shownFeedback().toast?.text;
/**
 * The async variant lets promises settle between timers, and act applies the state changes they
 * cause before the next expectation.
 */
const later = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test("chapters that failed to come are no longer on their way", async () => {
  read.mockResolvedValueOnce(half).mockResolvedValue({ ...half, gen_status: "done" });
  status.mockResolvedValue({ status: "failed" });
  await draw(<Edition />);
  expect(shown()).toBe("full, chapters coming");
  // The poll reports the failure, and the hook then loads the book again; its second answer is
  // "done", which removes the note.
  await later(5000);
  expect(shown()).toBe("full");
});

test("a job that runs already is waited for, and called done once its book is there", async () => {
  read.mockResolvedValueOnce(book({})).mockRejectedValueOnce(refused("断线了"));
  // A refusal because a report is in progress sends writeFull to polling instead of to its failure
  // message.
  start.mockRejectedValue(refused("正在生成", failureCodes.reportInProgress));
  status.mockResolvedValue({ status: "ready" });
  await draw(<Edition />);
  await tap(find("button"));
  expect(shown()).toBe("teaser, writing");
  await later(5000);
  // The job was ready but reading the book failed, so the old teaser stays and the read error is
  // told, not success.
  expect([shown(), said()]).toEqual(["teaser", "断线了"]);

  read.mockResolvedValue(book({ tier: "full" }));
  await tap(find("button"));
  await later(5000);
  expect([shown(), said()]).toEqual(["full", "fateBookX2.unlockSuccess"]);
});

test.each([
  ["zh", "Generate English edition", "en"],
  ["en", "用当前语言重新生成", "zh"],
] as const)("a book in %s: %s", async (lang, offer, wanted) => {
  await setCurrentLanguage(wanted);
  // The English book has can_generate_en false, so its offer can come only from the notice, not
  // from the page's own row.
  read.mockResolvedValue(book({ lang, tier: "full", can_generate_en: lang === "zh" }));
  // An immediate "ready" skips polling, so no time has to pass here.
  start.mockResolvedValue({ status: "ready" });
  await draw(<FateBookX2Page />);
  await tap(offer);
  expect(start).toHaveBeenLastCalledWith(7, "full", wanted);
});
