/*
 * Plays through the queue of questions and the overlapping loadings by reading shownFeedback after
 * each step, with no component drawn. Fake timers let the sign's delay pass at once. The state is
 * kept in the module, so each test closes all that it opens.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { choose, closeQuestions, confirm, loading, setDialogTexts, shownFeedback } from "./feedback";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const question = () => shownFeedback().question;

test("one question at a time: the next one waits for the answer", async () => {
  setDialogTexts(() => ({ confirm: "确认", cancel: "取消" }));
  const first = confirm({ title: "one", cancelText: "不" });
  const second = choose(["a", "b"]);
  expect(question()).toMatchObject({ title: "one", confirmText: "确认", cancelText: "不" });
  question()?.answer(null);
  expect(await first).toBe(null);
  const sheet = question();
  if (sheet?.kind === "sheet") sheet.answer(1);
  expect(await second).toBe(1);
  expect(question()).toBe(null);

  const left = Promise.all([confirm({ cancel: false }), confirm({})]);
  expect(question()).toMatchObject({ cancelText: undefined });
  closeQuestions();
  expect(await left).toEqual([null, null]);
  expect(question()).toBe(null);
});

test("loading masks at once, shows its sign later, and each call ends only its own", () => {
  const first = loading("one");
  expect(shownFeedback().loading).toMatchObject({ text: "one", mask: true, sign: false });
  vi.advanceTimersByTime(250);
  expect(shownFeedback().loading).toMatchObject({ text: "one", sign: true });
  const second = loading("two", { mask: false });
  // The text is that of the newest call, while mask and sign still come from the first.
  expect(shownFeedback().loading).toEqual({ text: "two", mask: true, sign: true });
  first();
  // A second end finds its entry gone already and leaves the other loading alone.
  first();
  expect(shownFeedback().loading).toMatchObject({ text: "two", mask: false });
  second();
  expect(shownFeedback().loading).toBe(null);
});
