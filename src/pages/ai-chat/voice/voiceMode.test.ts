// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ApiError } from "#/app/api/ApiError";
import { aiChatApi } from "#/app/api/chat";
import { t } from "#/locales";
import { shownFeedback } from "#/platform/feedback";
import { fakeMicrophone } from "./fakeMicrophone";
import { createVoiceMode, type VoiceState } from "./voiceMode";

/**
 * What one recording is written down as, or the error that recognition throws for it.
 */
type Heard = string | Error;

let microphone: ReturnType<typeof fakeMicrophone>;
let heard: Heard[];
let quiet: boolean;
/**
 * Set by `whenQuiet`; calling it ends the reading aloud when `quiet` is false.
 */
let silence: () => void;
/**
 * True is a good answer, false a bad one, and undefined means that the chat doesn't take the text.
 * An empty list gives good answers.
 */
let answers: (boolean | undefined)[];
let asked: string[];

beforeEach(() => {
  vi.useFakeTimers();
  microphone = fakeMicrophone();
  heard = [];
  answers = [];
  asked = [];
  quiet = true;
  vi.spyOn(console, "warn").mockImplementation(() => {});
  vi.spyOn(aiChatApi, "asrApi").mockImplementation(async () => {
    // Once the list is used up, recordings come back empty, which counts as noise and leaves the
    // silence running.
    const next = heard.shift() ?? "";
    if (next instanceof Error) throw next;
    return { text: next, engine: "" };
  });
});
afterEach(async () => {
  await seconds(3);
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

function begin() {
  const voice = createVoiceMode({
    send(text, { ended }) {
      asked.push(text);
      const answer = answers.length ? answers.shift() : true;
      if (answer !== undefined) ended(answer);
      return answer !== undefined;
    },
    whenQuiet(fn) {
      silence = fn;
      if (quiet) fn();
    },
  });
  const states: VoiceState[] = [];
  // Wrapped before `start`, so that "starting" is recorded too; voice mode looks up `set` on the
  // same object at each change.
  const { set } = voice.state;
  voice.state.set = (state) => {
    states.push(state);
    set(state);
  };
  voice.start();
  return { voice, states };
}
const seconds = (count: number) => vi.advanceTimersByTimeAsync(count * 1000);
const said = () => shownFeedback().toast?.text;

test("speech becomes a question; the next one is heard once the answer has been read aloud", async () => {
  heard = ["今晚月亮好大"];
  quiet = false;
  const { voice, states } = begin();
  await seconds(20);
  expect(asked).toEqual(["今晚月亮好大"]);
  expect(states).toEqual(["starting", "listening", "transcribing", "thinking", "speaking"]);
  silence();
  // Together with the next step this puts the pause after reading between 0.7 and 0.9 seconds.
  await seconds(0.7);
  expect(voice.state.get()).toBe("speaking");
  await seconds(0.2);
  expect(voice.state.get()).toBe("listening");
});

const down = new ApiError("", undefined, 503);
const off = new ApiError("", undefined, 423);

test.each<[string, Heard[], (boolean | undefined)[], number, string | undefined]>([
  ["nobody speaks", ["", "嗯", "。"], [], 30, t("aiChat.voiceExitNoInput", { seconds: 30 })],
  ["nobody speaks after an answer", ["好的"], [], 35, t("aiChat.voiceExitNoInput", { seconds: 30 })],
  ["speech fails three times", [down, down, down], [], 12, t("aiChat.voiceExitErrors")],
  ["three answers fail", ["好的", "好的", "好的"], [false, false, false], 12, t("aiChat.voiceExitErrors")],
  ["the backend has no voice", [off], [], 4, undefined],
])("it ends when %s", async (_case, sounds, replies, end, text) => {
  heard = sounds;
  answers = replies;
  const { voice } = begin();
  await seconds(end - 1);
  expect(voice.state.get()).not.toBe("idle");
  await seconds(1.1);
  expect(voice.state.get()).toBe("idle");
  expect(microphone.isOn()).toBe(false);
  expect(said()).toBe(text);
});

// The good answer sets the count of errors back to zero, so the two failures after it make two,
// not four. A refused text is no failure either.
test("it goes on when an answer came between failures, and when the chat takes no text", async () => {
  heard = [down, down, "好的", down, down, "再说一次"];
  answers = [true, undefined];
  const { voice } = begin();
  await seconds(27);
  expect(asked).toEqual(["好的", "再说一次"]);
  expect(voice.state.get()).toBe("listening");
});

// The first run hangs in recognition until `answer` is called by hand. By then its signal is
// aborted and a second run has begun, so the late text is dropped.
test("what was on its way when it ended reaches neither the chat nor the next run", async () => {
  let answer = (_text: { text: string; engine: string }) => {};
  vi.mocked(aiChatApi.asrApi).mockImplementationOnce(() => new Promise((done) => (answer = done)));
  const { voice } = begin();
  voice.start();
  await seconds(4.5);
  expect(voice.state.get()).toBe("transcribing");
  voice.end();
  voice.start();
  answer({ text: "太晚了", engine: "" });
  await seconds(1);
  expect(asked).toEqual([]);
  expect(voice.state.get()).toBe("listening");
});
