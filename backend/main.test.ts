/*
 * Builds the server with Vite into a temporary folder, runs it as a child process and speaks real
 * HTTP to it. The tests share that process and its data folder, so their order counts. The kill
 * test replaces `server` with a second process on the same data, and the last test ends that one
 * with SIGTERM.
 */
import { type ChildProcess, spawn } from "node:child_process";
import { createHash } from "node:crypto";
import { once } from "node:events";
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { type IncomingHttpHeaders, request } from "node:http";
import { dirname, join } from "node:path";
import { build } from "vite";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import type { LoginResult } from "#/contract/auth";

// Laid out like the project, and inside it, so that the built server finds its packages.
mkdirSync("node_modules/.cache", { recursive: true });
const folder = mkdtempSync("node_modules/.cache/server-");
/**
 * The short texts tell which file was sent. The .br copy holds plain "smaller" and isn't really
 * compressed, so that a test can recognize it without unpacking.
 */
const files = {
  "dist/pages/index.html": "<title>Lumivar</title><script>start()</script>",
  "dist/pages/assets/main-1a2b.js": "export const a = 1;",
  "dist/pages/assets/main-1a2b.js.br": "smaller",
  "dist/pages/.vite/manifest.json": "secret",
  "dist/pages/sound.mp3": "0123456789",
  "backend/static/tarot/major_00.jpg": "a fool",
  "backend/main.ts": "secret",
  "secret.txt": "secret",
};
/**
 * Gives a port from 20,000 to 39,999, so that runs side by side seldom collide: process 45,123
 * gets 25,123.
 */
const port = 20_000 + (process.pid % 20_000);
const origin = `http://127.0.0.1:${port}`;
let server: ChildProcess;

/**
 * Resolves once the server has printed its address, which main.ts does only when it is listening.
 * It runs again after the kill, with the same folder and port, so the new process finds the old
 * data.
 */
async function start() {
  const own = {
    PORT: String(port),
    DATA_DIR: join(folder, "data"),
    TEST_CONTROL: "1",
    SHOW_PHONE_CODES: "1",
  };
  // `own` comes last so that its values win over the same names in the shell that runs the tests.
  const env = { ...process.env, ...own };
  server = spawn(process.execPath, [join(folder, "dist/server/main.js")], { env });
  await new Promise<void>((resolve) => {
    server.stdout?.on("data", (text) => String(text).includes(origin) && resolve());
  });
}

beforeAll(async () => {
  // The output has to be dist/server/main.js inside the folder: main.ts finds dist/pages and
  // backend relative to its own place.
  await build({ logLevel: "error", build: { ssr: "backend/main.ts", outDir: join(folder, "dist/server") } });
  for (const [name, content] of Object.entries(files)) {
    mkdirSync(join(folder, dirname(name)), { recursive: true });
    writeFileSync(join(folder, name), content);
  }
  await start();
});
afterAll(() => {
  // After a full run the last test has already ended the process, and this does nothing. It
  // matters when a test failed earlier.
  server.kill("SIGKILL");
  rmSync(folder, { recursive: true });
});

/** As it stands, without the tidying that `fetch` does. */
function read(path: string, headers: Record<string, string> = {}) {
  return new Promise<{ status?: number; headers: IncomingHttpHeaders; text: string }>((resolve, reject) => {
    const sent = request({ port, path, headers }, async (answer) => {
      let text = "";
      for await (const chunk of answer) text += chunk;
      resolve({ status: answer.statusCode, headers: answer.headers, text });
    });
    sent.on("error", reject).end();
  });
}

test("serves the built pages and nothing around them", async () => {
  const page = files["dist/pages/index.html"];
  // The last two are no files but addresses within the app, and get the same index.html as "/".
  for (const path of ["/", "/pages/me/index?x=1", "/packageShare/pages/share/index"]) {
    expect(await read(path)).toMatchObject({
      status: 200,
      headers: { "cache-control": "no-cache" },
      text: page,
    });
  }
  // The text "smaller" proves that the .br copy was chosen for a browser that accepts it.
  expect(await read("/assets/main-1a2b.js", { "Accept-Encoding": "gzip, deflate, br" })).toMatchObject({
    headers: { "content-encoding": "br", "cache-control": "public, max-age=31536000, immutable" },
    text: "smaller",
  });
  expect(await read("/static/tarot/major_00.jpg")).toMatchObject({ status: 200, text: "a fool" });

  // These climb out of the folder with plain, half-encoded and fully encoded dots and slashes, or
  // ask for a dot folder. %ff is no valid UTF-8, and a missing asset must not be answered with
  // index.html as a page address is.
  const hidden = [
    "/../../secret.txt",
    "/%2e%2e/%2e%2e/secret.txt",
    "/..%2f..%2fsecret.txt",
    "/assets/..%2f..%2f..%2fsecret.txt",
    "/static/tarot/../../main.ts",
    "/static/tarot/..%2f..%2fmain.ts",
    "/static/tarot/%2e%2e/%2e%2e/main.ts",
    "/.vite/manifest.json",
    "/%2evite/manifest.json",
    "/%ff.txt",
    "/assets/old.js",
  ];
  for (const path of hidden) expect([400, 404], path).toContain((await read(path)).status);
  // Some 30,000 characters fit only because main.ts raises the header limit to 32 KiB; Node's
  // usual 16 KiB would refuse them.
  expect((await read(`/api/v1/almanac/today?text=${"x".repeat(30_000)}`)).status).toBe(200);
});

test("sends only what a browser lacks of a file", async () => {
  const { headers } = await read("/sound.mp3");
  const tag = String(headers.etag);
  expect(await read("/sound.mp3", { "If-None-Match": tag })).toMatchObject({ status: 304, text: "" });
  // Both ends of a range count: bytes 2 to 4 of "0123456789" are "234".
  expect(await read("/sound.mp3", { Range: "bytes=2-4" })).toMatchObject({ status: 206, text: "234" });
  // The browser holds part of a file with another tag. A piece of this one wouldn't fit to it, so
  // the whole file comes with 200.
  const ofAnother = { Range: "bytes=2-4", "If-Range": '"old"' };
  expect(await read("/sound.mp3", ofAnother)).toMatchObject({ status: 200, text: "0123456789" });
});

test("a page runs its own scripts alone, and shows in no other site", async () => {
  const policy = String((await read("/")).headers["content-security-policy"]);
  // Must be the exact text between the script tags of index.html in `files`; one more space there
  // gives another hash.
  const hash = createHash("sha256").update("start()").digest("base64");
  expect(policy).toContain(`script-src 'self' 'wasm-unsafe-eval' 'sha256-${hash}';`);
  expect(policy).toContain("frame-ancestors 'none'");
});

test("a server for this machine alone answers to the machine's own names", async () => {
  const table = { [`localhost:${port}`]: 200, "rebound.example.com": 400, [`${"a".repeat(300)}`]: 400 };
  for (const [Host, status] of Object.entries(table))
    expect((await read("/api/v1/ads/slots", { Host })).status, Host).toBe(status);
});

test("a killed server keeps all it acknowledged, and nothing half-written", async () => {
  // Once the server is killed, fetch rejects here. That is the only way out of the endless loops
  // below.
  const send = async (method: string, path: string, body?: object, token = "") => {
    const headers = { Authorization: `Bearer ${token}`, "X-TZ-Offset": "0" };
    const answer = await fetch(origin + path, { method, headers, body: JSON.stringify(body) });
    return answer.json();
  };
  // The same phone number leads back to the same account, also after the restart. The answer
  // carries the code because SHOW_PHONE_CODES is set.
  const join = async (): Promise<LoginResult> => {
    const phone = "13800000000";
    const { dev_code: code } = await send("POST", "/api/v1/auth/send-code", { phone });
    const birth = { birth_year: 1990, birth_month: 6, birth_day: 15 };
    return send("POST", "/api/v1/auth/login-phone", { phone, code, nickname: "小满", ...birth });
  };

  const begin = Date.UTC(2026, 0, 1);
  let { access_token: token } = await join();
  let days = 0;
  let messages = 0;
  // Counts a message only after its answer has arrived, so `messages` never exceeds what the
  // server acknowledged.
  const write = async () => {
    for (;;) {
      const { message } = await send("POST", "/api/v1/push/test", { push_type: "recall" }, token);
      if (!message) messages++; // The clock may have passed the token.
    }
  };
  // Moves the clock one day on for each acknowledged check-in: with `days` at 2 it stands at
  // January 3. The new sign-in replaces a token that the jump may have ended, for the writers too,
  // since they share `token`.
  const checkIn = async () => {
    for (;;) {
      await send("POST", "/__test/clock", { now: new Date(begin + days * 86_400_000).toISOString() });
      ({ access_token: token } = await join());
      const { signin_streak } = await send("POST", "/api/v1/daily-sign/checkin", {}, token);
      if (signin_streak) days++;
    }
  };
  // Nobody waits for these yet: they run until the kill makes them reject, and allSettled takes
  // that as an ordinary end.
  const writers = Promise.allSettled([write(), write(), write(), checkIn()]);
  await vi.waitUntil(() => days > 2 && messages > 0, 15_000);
  server.kill("SIGKILL");
  await writers;

  await start();
  ({ access_token: token } = await join());
  const { total: kept } = await send("GET", "/api/v1/push/logs", undefined, token);
  // There may be more than were counted, since the kill can fall between storing a message and
  // answering.
  expect(kept).toBeGreaterThanOrEqual(messages);
  const { total } = await send("GET", "/api/v1/daily-sign/history", undefined, token);
  // Check-ins run one after another, so at most one can have been stored without its answer.
  expect([days, days + 1]).toContain(total);
  const { level, xp_in_level } = await send("GET", "/api/v1/gamification/summary", undefined, token);
  // Level n begins at 5 * (n * (n + 1) - 2) points, and a check-in brings 10. Three check-ins make
  // 30: level 2 begins at 20, and 10 are left over. A check-in stored without its points would
  // break the sum.
  expect(5 * (level * (level + 1) - 2) + xp_in_level).toBe(10 * total);
});

test("stops when asked to", async () => {
  server.kill("SIGTERM");
  // Code 0 and no signal mean that the process left by its own process.exit and wasn't cut off by
  // SIGTERM.
  expect(await once(server, "exit")).toEqual([0, null]);
});
