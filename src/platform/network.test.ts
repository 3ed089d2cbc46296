/*
 * Runs the network calls against a real HTTP server on this machine, where the path of a request
 * picks the way it is answered: whole, refused, cut off, silent or in pieces. The tests share that
 * server, its address and the count of closed responses, so a test that uses the count compares it
 * with an earlier reading.
 */
import { createServer, type Server, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { fetchBytes, sendForm, sendJson, streamText } from "./network";

let server: Server;
let address = "";
let gone = 0;
const answers: Record<string, (response: ServerResponse) => void> = {
  "/json": (response) => response.end('{"ok":true}'),
  "/text": (response) => response.writeHead(502).end("<h1>Bad gateway</h1>"),
  "/none": (response) => response.writeHead(204).end(),
  "/refused": (response) => response.writeHead(423).end('{"message":"no"}'),
  "/bytes": (response) => response.end(Buffer.from([1, 2, 3])),
  "/silent": (response) => response.write("好"),
  "/cut": (response) => {
    // Promises 100 bytes and sends one, so the headers arrive and it is the reading of the body
    // that fails.
    response.writeHead(200, { "Content-Length": 100 });
    response.write("{");
    setTimeout(() => response.destroy(), 10);
  },
  "/pieces": async (response) => {
    // One byte per write: the characters take 3, 3 and 4 bytes, so each is split over several
    // writes.
    for (const byte of Buffer.from("云篆🎐")) {
      response.write(Buffer.from([byte]));
      await new Promise((next) => setTimeout(next, 2));
    }
    response.end();
  },
};

beforeAll(async () => {
  server = createServer((request, response) => {
    // Counts finished answers as well as broken ones.
    response.on("close", () => gone++);
    // "end" comes only once the request's body has been read, hence `resume`.
    request.resume().on("end", () => answers[request.url ?? ""]?.(response));
  });
  // Port 0 lets the system pick a free one.
  await new Promise<void>((done) => server.listen(0, "127.0.0.1", done));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

test.each([
  ["/json", { status: 200, body: { ok: true } }],
  ["/text", { status: 502, body: "<h1>Bad gateway</h1>" }],
  ["/none", { status: 204, body: "" }],
])("%s is an answer", async (path, answer) => {
  expect(await sendJson(address + path)).toEqual(answer);
});

test("bytes come as a blob, a refusal as its reason", async () => {
  const { blob } = await fetchBytes(`${address}/bytes`);
  expect([...new Uint8Array((await blob?.arrayBuffer()) ?? [])]).toEqual([1, 2, 3]);
  expect(await fetchBytes(`${address}/refused`)).toEqual({
    status: 423,
    blob: null,
    body: { message: "no" },
  });
  expect((await sendForm(`${address}/refused`, { lang: "zh" })).status).toBe(423);
});

test("a stream hands over whole characters, whatever its pieces are", async () => {
  const pieces: string[] = [];
  const answer = await streamText(`${address}/pieces`, {}, (text) => pieces.push(text));
  expect(answer.status).toBe(200);
  // The decoder gives "" until a character's last byte is in, and empty text is not handed over.
  expect(pieces).toEqual(["云", "篆", "🎐"]);
});

test("no answer says why: cut off, too slow, given up", async () => {
  await expect(sendJson(`${address}/cut`)).rejects.toMatchObject({ kind: "offline", text: "" });
  await expect(sendJson(`${address}/silent`, { timeout: 30 })).rejects.toMatchObject({ kind: "timeout" });
  const caller = new AbortController();
  const before = gone;
  const stream = streamText(`${address}/silent`, { signal: caller.signal }, () => caller.abort());
  await expect(stream).rejects.toMatchObject({ kind: "aborted" });
  // The server learns of the broken connection a little later than the caller.
  await vi.waitFor(() => expect(gone).toBe(before + 1));
});

test("what the reader of a stream throws ends it and reaches the caller", async () => {
  const stop = new TypeError("enough");
  await expect(
    streamText(`${address}/pieces`, {}, () => {
      // Wrapped on its way through `exchange` and unwrapped there, so the very same object must
      // come out.
      throw stop;
    }),
  ).rejects.toBe(stop);
});

test("a stream that falls silent fails after a minute", async () => {
  // `setImmediate` stays real, so the loop below can let the network go on.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  try {
    let heard = "";
    const stream = streamText(`${address}/silent`, {}, (text) => {
      heard = text;
    });
    // Attached before the clock moves, so that the rejection finds a handler.
    const failed = expect(stream).rejects.toMatchObject({ kind: "timeout" });
    while (!heard) await new Promise((next) => setImmediate(next));
    // The first text restarted the wait of 60,000 ms; 59,000 and 1,500 together pass it.
    vi.advanceTimersByTime(59_000);
    vi.advanceTimersByTime(1_500);
    await failed;
  } finally {
    vi.useRealTimers();
  }
});
