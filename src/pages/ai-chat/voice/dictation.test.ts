// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { aiChatApi } from "#/app/api/chat";
import { shownFeedback } from "#/platform/feedback";
import { createDictation } from "./dictation";
import { fakeMicrophone } from "./fakeMicrophone";

let microphone: ReturnType<typeof fakeMicrophone>;
let texts: string[];
beforeEach(() => {
  vi.useFakeTimers();
  microphone = fakeMicrophone();
  texts = [];
  // Padded with spaces, so the cases also show that the text is trimmed.
  vi.spyOn(aiChatApi, "asrApi").mockResolvedValue({ text: " 天气怎么样 ", engine: "" });
});
afterEach(async () => {
  // Outlasts toasts of 2000 and 2500 ms, so that they don't reach the next case.
  await vi.advanceTimersByTimeAsync(3000);
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

type Dictation = ReturnType<typeof createDictation>;
const after = (ms: number) => vi.advanceTimersByTimeAsync(ms);
const tooShort = "aiChat.asrTooShort";

// Each row gives what happens after the press, the texts then written and the toast then shown.
// Holding for a minute needs no release: the tick at 60,000 ms stops the recording by itself. In
// the last row the release comes in the same step as the press, while the state is still
// "starting".
test.each<[string, (dictation: Dictation) => unknown, string[], string | undefined]>([
  ["held for two seconds", (talk) => after(2000).then(talk.release), ["天气怎么样"], undefined],
  ["held for a minute", () => after(60_000), ["天气怎么样"], undefined],
  ["held too briefly", (talk) => after(600).then(talk.release), [], tooShort],
  ["canceled", (talk) => after(2000).then(talk.cancel), [], undefined],
  ["let go before the microphone opens", (talk) => talk.release(), [], tooShort],
])("a button %s", async (_case, act, written, text) => {
  const dictation = createDictation({ add: (said) => texts.push(said), isClosed: () => false });
  dictation.press();
  await act(dictation);
  await after(100);
  expect(texts).toEqual(written);
  expect(shownFeedback().toast?.text).toBe(text);
  expect(dictation.state.get()).toBe("idle");
  expect(microphone.isOn()).toBe(false);
});
