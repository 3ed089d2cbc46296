import { type ChildProcess, spawn } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { createServer } from "node:net";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Browser, BrowserContextOptions, Page } from "playwright-core";
import { afterAll } from "vitest";
import { launchBrowser } from "./browser";

export type App = {
  address: string;
  browser: Browser;
  /** A page of a phone of its own: storage of another one never shows. */
  phone(options?: BrowserContextOptions): Promise<Page>;
  /** Sets the backend's time; the browser's stays as it is. */
  clock(now: string | null): Promise<void>;
  /** The next requests whose path begins so are slow, fail, break off or are refused. */
  fault(path: string, kind: "slow" | "fail" | "cut" | "401", times?: number): Promise<void>;
  stopServer(): Promise<void>;
  startServer(): Promise<void>;
};

const freePort = () =>
  new Promise<number>((done, fail) => {
    const probe = createServer();
    probe.once("error", fail);
    probe.listen(0, "127.0.0.1", () => {
      const address = probe.address();
      probe.close(() => done(typeof address === "object" && address ? address.port : 0));
    });
  });

interface Start {
  /** Settings of the backend. */
  env?: Record<string, string>;
  /** Of the browser. */
  args?: string[];
}

/**
 * The built app with a backend and a data folder of its own, and a browser to use it with, for all tests of a
 * file: `const app = await startApp();`
 */
export async function startApp({ env = {}, args }: Start = {}): Promise<App> {
  const port = await freePort();
  const address = `http://127.0.0.1:${port}`;
  const data = mkdtempSync(join(tmpdir(), "lumivar-flow-"));
  let server: ChildProcess | undefined;

  async function startServer() {
    let log = "";
    const child = spawn(process.execPath, ["dist/server/main.js"], {
      env: {
        ...process.env,
        PORT: String(port),
        HOST: "127.0.0.1",
        DATA_DIR: data,
        TEST_CONTROL: "1",
        SHOW_PHONE_CODES: "1",
        ...env,
      },
      stdio: ["ignore", "pipe", "pipe"],
    });
    server = child;
    for (const stream of [child.stdout, child.stderr]) stream.on("data", (text) => (log += text));
    for (let tries = 0; tries < 200; tries++) {
      if (child.exitCode !== null) break;
      const answer = await fetch(`${address}/index.html`).catch(() => undefined);
      if (answer) return;
      await new Promise((next) => setTimeout(next, 50));
    }
    throw new Error(`The server did not start:\n${log}`);
  }

  async function stopServer() {
    const child = server;
    server = undefined;
    if (!child || child.exitCode !== null) return;
    const ended = new Promise((done) => child.once("exit", done));
    child.kill("SIGTERM");
    await ended;
  }

  async function control(path: string, body: unknown) {
    const answer = await fetch(`${address}/__test/${path}`, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      body: JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${path}: ${answer.status} ${await answer.text()}`);
  }

  await startServer();
  const browser = await launchBrowser(args);

  // Pages that load or run what the server's policy forbids look right in development alone.
  const forbidden = new Set<string>();

  afterAll(async () => {
    await browser.close();
    await stopServer();
    rmSync(data, { recursive: true, force: true });
    if (forbidden.size) throw new Error([...forbidden].join("\n"));
  });

  return {
    address,
    browser,
    async phone(options = {}) {
      const context = await browser.newContext({
        baseURL: address,
        viewport: { width: 375, height: 812 },
        deviceScaleFactor: 2,
        hasTouch: true,
        isMobile: true,
        locale: "zh-CN",
        timezoneId: "Asia/Shanghai",
        permissions: ["accelerometer"],
        ...options,
      });
      context.on("console", (message) => {
        if (message.text().includes("Content Security Policy")) forbidden.add(message.text());
      });
      return context.newPage();
    },
    clock: (now) => control("clock", { now }),
    fault: (path, kind, times = 1) => control("fault", { path, kind, times }),
    startServer,
    stopServer,
  };
}
