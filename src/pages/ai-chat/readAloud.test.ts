import { expect, test } from "vitest";
import { cutSentence, replyReader, spokenOf } from "./readAloud";

/** A voice whose sounds are ready, and end, when the test says so. */
function voice() {
  const asked = new Map<string, { ready(): void; fail(): void }>();
  const heard: string[] = [];
  const sounds = new Map<Blob, string>();
  let end: (() => void) | undefined;
  const reader = replyReader({
    speak: (text) =>
      new Promise((done, fail) => {
        const sound = new Blob();
        sounds.set(sound, text);
        asked.set(text, { ready: () => done(sound), fail: () => fail(new Error("no voice")) });
      }),
    player: {
      wake() {},
      play(sound, ended) {
        heard.push(sounds.get(sound) ?? "");
        end = ended;
      },
      stop() {
        end = undefined;
      },
    },
  });
  const settle = (act?: () => void) => {
    act?.();
    return new Promise((done) => setTimeout(done));
  };
  return {
    reader,
    heard,
    asked,
    ready: (text: string) => settle(asked.get(text)?.ready),
    fail: (text: string) => settle(asked.get(text)?.fail),
    ended: () => end?.(),
  };
}

test.each([
  ["你好。今天", ["你好。", "今天"]],
  ["等等……然后", ["等等……", "然后"]],
  ["好，走—now. ok!", undefined],
  ["（没有模型。听岔了", undefined],
  ["（笑）好啊。", ["（笑）", "好啊。"]],
])("%s is cut after its first sentence", (text, cut) => expect(cutSentence(text)).toEqual(cut));

test("sentences are heard in their order, however late their sounds come", async () => {
  const { reader, heard, asked, ready, fail, ended } = voice();
  let isQuiet = false;
  reader.begin();
  reader.feed("一。二。三");
  expect([...asked.keys()]).toEqual(["一。", "二。"]);
  await ready("二。");
  expect(heard).toEqual([]);
  await ready("一。");
  expect(heard).toEqual(["一。"]);
  ended();
  reader.feed("！）\n");
  reader.finish();
  reader.whenQuiet(() => {
    isQuiet = true;
  });
  expect(heard).toEqual(["一。", "二。"]);
  ended();
  expect(isQuiet).toBe(false);
  await fail("三！");
  expect(isQuiet).toBe(true);
  expect(asked.size).toBe(3);
});

test("notes in brackets are not read aloud", async () => {
  const { reader, asked } = voice();
  const text = "你好。\n\n（没有模型。听岔了别见怪。）";
  reader.begin();
  for (const piece of text) reader.feed(piece);
  reader.finish();
  expect([...asked.keys()]).toEqual(["你好。"]);
  expect(spokenOf(text)).toBe("你好。");
});

test("a stop silences the rest of the reply, not the next one", async () => {
  const { reader, heard, asked, ready } = voice();
  reader.begin();
  reader.feed("一。");
  reader.stop();
  await ready("一。");
  reader.feed("二。");
  reader.finish();
  expect([heard, asked.size]).toEqual([[], 1]);
  reader.begin();
  reader.feed("三。");
  await ready("三。");
  expect(heard).toEqual(["三。"]);
});
