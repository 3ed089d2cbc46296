import { setTimeout as wait } from "node:timers/promises";
import type { ChatStreamEvent } from "#/contract/chat";

type Pace = { least: number; most: number };

/** Said before a text that can't wait, since somebody is in danger: it is sent without pauses. */
export const urgently = Symbol("urgently");
export type Piece = string | typeof urgently;

const shortest = 2;
const longest = 8;
const between = (least: number, most: number) => least + Math.floor(Math.random() * (most - least + 1));

/**
 * Cuts a text into small pieces, whatever pieces it comes in, and never through a character. After the first
 * words something is held back for the last piece, so that no single character comes alone.
 */
class Cutter {
  #rest: string[] = [];
  #hasBegun = false;

  add(text: string) {
    this.#rest = Array.from(this.#rest.join("") + text);
  }

  next(isEnd: boolean) {
    const { length } = this.#rest;
    if (isEnd && length <= longest) return this.#rest.splice(0).join("");
    const most = Math.min(longest, this.#hasBegun ? length - shortest : length);
    if (most < shortest) return undefined;
    this.#hasBegun = true;
    return this.#rest.splice(0, between(shortest, most)).join("");
  }
}

const block = ({ event, data }: ChatStreamEvent) => `event: ${event}\ndata: ${JSON.stringify(data)}\n\n`;

/**
 * Sends a text while it is written, and at last the event that the writing ends with. The work goes on to its end,
 * without pauses, when nobody listens any more: `signal` tells it to hurry.
 */
export function eventStream(
  pace: Pace,
  write: (signal: AbortSignal) => AsyncGenerator<Piece, ChatStreamEvent>,
  fail: (error: unknown) => ChatStreamEvent,
) {
  const left = new AbortController();
  const encoder = new TextEncoder();
  const body = new ReadableStream<Uint8Array>({
    async start(controller) {
      const send = (event: ChatStreamEvent) => {
        if (!left.signal.aborted) controller.enqueue(encoder.encode(block(event)));
      };
      const cutter = new Cutter();
      let isUrgent = false;
      const sendPieces = async (isEnd: boolean) => {
        for (let t = cutter.next(isEnd); t && !left.signal.aborted; t = cutter.next(isEnd)) {
          send({ event: "delta", data: { t } });
          if (!isUrgent)
            await wait(between(pace.least, pace.most), undefined, { signal: left.signal }).catch(() => {});
        }
      };
      try {
        const text = write(left.signal);
        let step = await text.next();
        for (; !step.done; step = await text.next()) {
          if (step.value === urgently) isUrgent = true;
          else cutter.add(step.value);
          await sendPieces(false);
        }
        await sendPieces(true);
        send(step.value);
      } catch (error) {
        send(fail(error));
      }
      if (!left.signal.aborted) controller.close();
    },
    cancel: () => left.abort(),
  });
  return new Response(body, {
    headers: { "Content-Type": "text/event-stream; charset=utf-8", "X-Accel-Buffering": "no" },
  });
}
