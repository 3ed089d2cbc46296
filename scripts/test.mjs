// npm test: everything that must hold, on a fresh clone too. Always ends with "N passed, N failed".
import { spawn } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

let passed = 0;
let failed = 0;
const temporary = mkdtempSync(join(tmpdir(), "lumivar-test-"));

process.on("exit", (code) => {
  rmSync(temporary, { recursive: true, force: true });
  // A step that ends the whole process, as a failed installation does, has failed too.
  if (code && !failed) failed++;
  console.log(`${passed} passed, ${failed} failed`);
  process.exitCode ||= failed > 0 || passed === 0 ? 1 : 0;
});

async function step(name, work) {
  const started = Date.now();
  let fault;
  try {
    fault = (await work()) === false;
  } catch (error) {
    console.error(error);
    fault = true;
  }
  if (fault) failed++;
  else passed++;
  console.log(`${fault ? "✗" : "✓"} ${name} (${((Date.now() - started) / 1000).toFixed(1)} s)`);
  return !fault;
}

const run = (bin, ...args) =>
  new Promise((done) => {
    // The build has set it for this process, and React's test helpers are left out of production.
    const env = { ...process.env, NODE_ENV: "test" };
    const child = spawn(process.execPath, [bin, ...args], { stdio: "inherit", env });
    child.on("close", (code) => done(code === 0));
  });

async function main() {
  if (!(await step("packages", () => import("./setup.mjs")))) return;
  const { build } = await import("./build.mjs");
  const { ensureBrowser } = await import("./browser.mjs");
  await step("lint", () => run("node_modules/@biomejs/biome/bin/biome", "check", "."));
  await step("layers", () => run("scripts/layers.mjs"));
  await step("types", () => run("node_modules/typescript/bin/tsc", "--noEmit"));
  const built = await step("build", () => build());
  const browser = await step("browser", async () => {
    process.env.CHROMIUM = (await ensureBrowser()) ?? "";
    if (!process.env.CHROMIUM) throw new Error("No Chromium found: install one, or name it in CHROMIUM.");
  });
  const report = join(temporary, "report.json");
  const projects = built && browser ? [] : ["--project", "unit-*"];
  const ok = await run(
    "node_modules/vitest/vitest.mjs",
    "run",
    ...projects,
    "--reporter=default",
    "--reporter=json",
    `--outputFile.json=${report}`,
  );
  const result = JSON.parse(readFileSync(report, "utf8"));
  passed += result.numPassedTests;
  // A file that fails to load counts no test of its own.
  failed += Math.max(result.numFailedTests, ok ? 0 : 1);
}

await main().catch((error) => {
  console.error(error);
  failed++;
});
