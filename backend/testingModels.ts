import { once } from "node:events";
import { createServer, type IncomingMessage } from "node:http";
import type { AddressInfo } from "node:net";

type Asked = { path: string; key: string; body: string };

const eventOf = (content: unknown) =>
  Buffer.from(`data: ${JSON.stringify({ choices: [{ delta: { content } }] })}\n\n`);

async function read(request: IncomingMessage) {
  const pieces: Buffer[] = [];
  for await (const piece of request) pieces.push(piece as Buffer);
  return Buffer.concat(pieces).toString("latin1");
}

/** "again": the last piece comes again and again. "silence": nothing more comes. */
type End = "done" | "break" | "refuse" | "redirect" | "again" | "silence";

/**
 * A server that speaks the protocols of language models and of speech. `say` sets what it answers next, in pieces,
 * and how that ends.
 */
export async function startModels({ sound = "ID3 sound" }: { sound?: string | Uint8Array } = {}) {
  const asked: Asked[] = [];
  let next: { pieces: readonly unknown[]; end: End } = { pieces: ["好。"], end: "done" };

  const server = createServer(async (request, response) => {
    const path = request.url ?? "";
    asked.push({ path, key: request.headers.authorization ?? "", body: await read(request) });
    const { pieces, end } = next;
    if (end === "refuse") return response.writeHead(500).end();
    if (end === "redirect" && !path.endsWith("?"))
      return response.writeHead(307, { Location: `${path}?` }).end();
    if (path === "/v1/audio/speech") return response.end(sound);
    if (path === "/v1/audio/transcriptions")
      return response.end(JSON.stringify({ text: ` ${pieces.join("")} ` }));
    response.writeHead(200, { "Content-Type": "text/event-stream" });
    const sent = Buffer.concat(pieces.map(eventOf));
    // In sevens, which cuts through events and through characters.
    for (let at = 0; at < sent.length; at += 7) {
      response.write(sent.subarray(at, at + 7));
      if (at % 21 === 0) await new Promise(setImmediate);
    }
    if (end === "break") return response.destroy();
    while (end === "again" && !response.destroyed) {
      if (!response.writableNeedDrain) response.write(Buffer.concat(Array(200).fill(eventOf(pieces.at(-1)))));
      await new Promise(setImmediate);
    }
    if (end === "silence") return;
    response.end("data: [DONE]\n\n");
  });
  server.listen(0, "127.0.0.1");
  await once(server, "listening");
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/v1`,
    asked,
    say(pieces: readonly unknown[], end: End = "done") {
      next = { pieces, end };
    },
    close: () => server.close(),
  };
}
