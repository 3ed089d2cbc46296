import { expect, test } from "vitest";
import type { ChatStreamEvent } from "#/contract/chat";
import { eventStream } from "./events";

const failed = (): ChatStreamEvent => ({ event: "error", data: { message: "" } });
const decoder = new TextDecoder();

test("pieces come 40 to 120 ms apart, and a slow writer's first words at once", async () => {
  const times: number[] = [];
  async function* write(): AsyncGenerator<string, ChatStreamEvent> {
    yield "你好";
    await new Promise((done) => setTimeout(done, 300));
    yield "，今天想从哪里说起都可以，我在听。";
    return failed();
  }
  const begin = performance.now();
  const { body } = eventStream({ least: 40, most: 120 }, write, failed);
  const texts: string[] = [];
  for await (const bytes of body ?? []) {
    times.push(performance.now() - begin);
    texts.push(decoder.decode(bytes));
  }
  expect(texts[0]).toBe('event: delta\ndata: {"t":"你好"}\n\n');
  expect(times[0]).toBeLessThan(200);
  const pauses = times.slice(2, -1).map((time, at) => time - (times[at + 1] ?? 0));
  // Timers are late at times, and early by less than a millisecond.
  expect(Math.min(...pauses)).toBeGreaterThan(38);
});

test("whoever leaves ends the sending, not the writing", async () => {
  let isWhole = false;
  const seen: boolean[] = [];
  async function* write(signal: AbortSignal): AsyncGenerator<string, ChatStreamEvent> {
    for (let at = 0; at < 50; at++) yield "一段很长很长的话，";
    seen.push(signal.aborted);
    isWhole = true;
    return failed();
  }
  const reader = eventStream({ least: 40, most: 120 }, write, failed).body?.getReader();
  await reader?.read();
  await reader?.cancel();
  await expect.poll(() => isWhole, { timeout: 500 }).toBe(true);
  expect(seen).toEqual([true]);
});
