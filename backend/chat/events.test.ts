/*
 * Checks the timing of eventStream against a real clock: short pauses between pieces, none for
 * urgent text, and none once the reader has gone. Each test brings its own generator as the writer
 * and reads the response body as a client would.
 */
import { expect, test } from "vitest";
import type { ChatStreamEvent } from "#/contract/chat";
import { eventStream, type Piece, urgently } from "./events";

const failed = (): ChatStreamEvent => ({ event: "error", data: { message: "" } });
const decoder = new TextDecoder();

test("the first words don't wait for more, and pieces come at least 40 ms apart", async () => {
  let hear = () => {};
  const heard = new Promise<void>((done) => {
    hear = done;
  });
  async function* write(): AsyncGenerator<string, ChatStreamEvent> {
    yield "你好";
    // The writer stays here until the first piece has been read. If 你好 were held back to wait for
    // more text, neither side could go on and the test would time out.
    await heard;
    yield "，今天想从哪里说起都可以，我在听。";
    return failed();
  }
  const times: number[] = [];
  const texts: string[] = [];
  for await (const bytes of eventStream({ least: 40, most: 120 }, write, failed).body ?? []) {
    hear();
    times.push(performance.now());
    texts.push(decoder.decode(bytes));
  }
  expect(texts[0]).toBe('event: delta\ndata: {"t":"你好"}\n\n');
  // A busy machine may hand over two pieces at once, so the whole has to do.
  expect((times.at(-1) ?? 0) - (times[0] ?? 0)).toBeGreaterThan(39 * (texts.length - 2));
});

test("what somebody in danger reads comes at once", async () => {
  async function* write(): AsyncGenerator<Piece, ChatStreamEvent> {
    yield urgently;
    yield "Keep the door shut. Call now, and give the address.";
    return failed();
  }
  const begun = performance.now();
  // A single pause would already take two seconds, so less than one second in all means that none
  // was made.
  await new Response(eventStream({ least: 2000, most: 2000 }, write, failed).body).text();
  expect(performance.now() - begun).toBeLessThan(1000);
});

test("whoever leaves ends the sending, not the writing", async () => {
  let isWhole = false;
  const seen: boolean[] = [];
  async function* write(signal: AbortSignal): AsyncGenerator<string, ChatStreamEvent> {
    // 450 characters in pieces of at most 8 need over 55 pauses of at least 40 ms, more than the
    // two seconds that the poll allows. It passes only if the pauses stop after the cancel.
    for (let at = 0; at < 50; at++) yield "一段很长很长的话，";
    seen.push(signal.aborted);
    isWhole = true;
    return failed();
  }
  const reader = eventStream({ least: 40, most: 120 }, write, failed).body?.getReader();
  await reader?.read();
  await reader?.cancel();
  await expect.poll(() => isWhole, { timeout: 2000 }).toBe(true);
  expect(seen).toEqual([true]);
});
