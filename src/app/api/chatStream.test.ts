/*
 * Feeds the stream reader whole and broken replies in pieces of a given size and checks what is
 * shown and how it ends.
 */
import { expect, test } from "vitest";
import { chatStreamReader } from "./chatStream";

const block = (event: string, data: unknown) => `event: ${event}\ndata: ${JSON.stringify(data)}\n\n`;
const reply = { assistant_message: { id: 1 } };
/**
 * Between the good blocks stand one without an event and one with broken JSON; both must be
 * skipped without ending the reply.
 */
const stream = `${block("delta", { t: "你好" })}data: {}\n\n${block("delta", { t: ", Mei" })}event: delta\ndata: {x\n\n${block("done", reply)}`;

function readInPieces(text: string, size: number) {
  let shown = "";
  const reader = chatStreamReader((piece) => {
    shown += piece;
  });
  for (let at = 0; at < text.length; at += size) reader.read(text.slice(at, at + size));
  return { shown, done: reader.end() };
}

test("a reply reads the same wherever it is cut", () => {
  for (let size = 1; size <= stream.length; size++)
    expect(readInPieces(stream, size)).toEqual({ shown: "你好, Mei", done: reply });
});

test("a reply that breaks off or reports an error fails", () => {
  // Without its last newline the "done" block is never closed, so `end()` has no reply to give.
  expect(() => readInPieces(stream.slice(0, -1), 9)).toThrow();
  expect(() => readInPieces(block("error", { message: "Too many questions" }), 9)).toThrow(
    "Too many questions",
  );
});
