import { once } from "node:events";
import { createServer, type IncomingMessage } from "node:http";
import type { AddressInfo } from "node:net";

type Asked = { path: string; key: string; body: string };

const eventOf = (content: string) =>
  Buffer.from(`data: ${JSON.stringify({ choices: [{ delta: { content } }] })}\n\n`);

async function read(request: IncomingMessage) {
  const pieces: Buffer[] = [];
  for await (const piece of request) pieces.push(piece as Buffer);
  return Buffer.concat(pieces).toString("latin1");
}

/**
 * A server that speaks the protocols of language models and of speech. `say` sets what it answers next: texts
 * in pieces, a connection that breaks off after them, or a refusal.
 */
export async function startModels({ sound = "ID3 sound" }: { sound?: string | Uint8Array } = {}) {
  const asked: Asked[] = [];
  let next: { pieces: string[]; end: "done" | "break" | "refuse" } = { pieces: ["好。"], end: "done" };

  const server = createServer(async (request, response) => {
    const path = request.url ?? "";
    asked.push({ path, key: request.headers.authorization ?? "", body: await read(request) });
    if (next.end === "refuse") return response.writeHead(500).end();
    if (path === "/v1/audio/speech") return response.end(sound);
    if (path === "/v1/audio/transcriptions")
      return response.end(JSON.stringify({ text: ` ${next.pieces.join("")} ` }));
    response.writeHead(200, { "Content-Type": "text/event-stream" });
    const sent = Buffer.concat(next.pieces.map(eventOf));
    // In sevens, which cuts through events and through characters.
    for (let at = 0; at < sent.length; at += 7) {
      response.write(sent.subarray(at, at + 7));
      if (at % 21 === 0) await new Promise(setImmediate);
    }
    if (next.end === "break") return response.destroy();
    response.end("data: [DONE]\n\n");
  });
  server.listen(0, "127.0.0.1");
  await once(server, "listening");
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/v1`,
    asked,
    say(pieces: string[], end: "done" | "break" | "refuse" = "done") {
      next = { pieces, end };
    },
    close: () => server.close(),
  };
}
