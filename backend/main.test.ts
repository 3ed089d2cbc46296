import { type ChildProcess, spawn } from "node:child_process";
import { once } from "node:events";
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { request } from "node:http";
import { join } from "node:path";
import { build } from "vite";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import type { LoginResult } from "#/contract/auth";

// Inside the project, so that the built server finds its packages.
mkdirSync("node_modules/.cache", { recursive: true });
const folder = mkdtempSync("node_modules/.cache/server-");
const port = 20_000 + (process.pid % 20_000);
const origin = `http://127.0.0.1:${port}`;
let server: ChildProcess;

async function start() {
  const env = { ...process.env, PORT: String(port), DATA_DIR: join(folder, "data"), TEST_CONTROL: "1" };
  server = spawn(process.execPath, [join(folder, "server/main.js")], { env });
  await new Promise<void>((resolve) => {
    server.stdout?.on("data", (text) => String(text).includes(origin) && resolve());
  });
}

beforeAll(async () => {
  await build({ logLevel: "error", build: { ssr: "backend/main.ts", outDir: join(folder, "server") } });
  mkdirSync(join(folder, "pages/assets"), { recursive: true });
  writeFileSync(join(folder, "pages/index.html"), "<title>Lumivar</title>");
  writeFileSync(join(folder, "pages/assets/main-1a2b.js"), "export const a = 1;\n".repeat(200));
  writeFileSync(join(folder, "secret.txt"), "secret");
  await start();
});
afterAll(() => {
  server.kill("SIGKILL");
  rmSync(folder, { recursive: true });
});

/** As it stands, without the tidying that `fetch` does. */
function read(path: string, headers: Record<string, string> = {}) {
  return new Promise<{ status?: number; headers: object; text: string }>((resolve, reject) => {
    const sent = request({ port, path, headers }, async (answer) => {
      let text = "";
      for await (const chunk of answer) text += chunk;
      resolve({ status: answer.statusCode, headers: answer.headers, text });
    });
    sent.on("error", reject).end();
  });
}

test("serves the built pages and nothing around them", async () => {
  for (const path of ["/", "/pages/me/index?x=1", "/packageShare/pages/share/index"]) {
    expect(await read(path)).toMatchObject({
      status: 200,
      headers: { "cache-control": "no-cache" },
      text: "<title>Lumivar</title>",
    });
  }
  const script = await read("/assets/main-1a2b.js", { "Accept-Encoding": "gzip, deflate, br" });
  expect(script).toMatchObject({
    headers: { "content-encoding": "br", "cache-control": "public, max-age=31536000, immutable" },
  });
  expect(script.text.length).toBeLessThan(200);

  const climbing = [
    "/../secret.txt",
    "/%2e%2e/secret.txt",
    "/..%2fsecret.txt",
    "/assets/..%2f..%2fsecret.txt",
  ];
  for (const path of [...climbing, "/static/tarot/..%2f..%2fmain.ts", "/%ff.txt", "/assets/old.js"]) {
    expect([400, 404], path).toContain((await read(path)).status);
  }
  expect((await read(`/api/v1/almanac/today?text=${"x".repeat(30_000)}`)).status).toBe(200);
});

test("a killed server keeps all it acknowledged, and nothing half-written", async () => {
  const send = async (method: string, path: string, body?: object, token = "") => {
    const headers = { Authorization: `Bearer ${token}`, "X-TZ-Offset": "0" };
    const answer = await fetch(origin + path, { method, headers, body: JSON.stringify(body) });
    return answer.json();
  };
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
  const write = async () => {
    for (;;) {
      const { message } = await send("POST", "/api/v1/push/test", { push_type: "recall" }, token);
      if (!message) messages++; // The clock may have passed the token.
    }
  };
  const checkIn = async () => {
    for (;;) {
      await send("POST", "/__test/clock", { now: new Date(begin + days * 86_400_000).toISOString() });
      ({ access_token: token } = await join());
      const { signin_streak } = await send("POST", "/api/v1/daily-sign/checkin", {}, token);
      if (signin_streak) days++;
    }
  };
  const writers = Promise.allSettled([write(), write(), write(), checkIn()]);
  await vi.waitUntil(() => days > 2 && messages > 0, 15_000);
  server.kill("SIGKILL");
  await writers;

  await start();
  ({ access_token: token } = await join());
  const { total: kept } = await send("GET", "/api/v1/push/logs", undefined, token);
  expect(kept).toBeGreaterThanOrEqual(messages);
  const { total } = await send("GET", "/api/v1/daily-sign/history", undefined, token);
  expect([days, days + 1]).toContain(total);
  const { level, xp_in_level } = await send("GET", "/api/v1/gamification/summary", undefined, token);
  expect(5 * (level * (level + 1) - 2) + xp_in_level).toBe(10 * total);
});

test("stops when asked to", async () => {
  server.kill("SIGTERM");
  expect(await once(server, "exit")).toEqual([0, null]);
});
