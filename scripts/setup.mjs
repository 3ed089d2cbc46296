// Makes a fresh clone ready: the right Node version and the packages the lockfile asks for.
// Uses nothing but Node itself, since it runs before anything is installed.
import { spawnSync } from "node:child_process";
import { existsSync, mkdirSync, readFileSync, rmSync } from "node:fs";
import { setTimeout as wait } from "node:timers/promises";
import { fileURLToPath } from "node:url";

/**
 * Ends with a slash, so paths are simply appended to it.
 */
export const root = fileURLToPath(new URL("..", import.meta.url));

function json(path) {
  try {
    return JSON.parse(readFileSync(root + path, "utf8"));
  } catch {
    // A missing file and a broken one count alike: as not installed.
    return undefined;
  }
}

export function installed(folder = "") {
  const want = json(`${folder}package-lock.json`)?.packages;
  const have = json(`${folder}node_modules/.package-lock.json`)?.packages;
  // Compares the lockfile with the record npm keeps in node_modules. The empty key is the project
  // itself; optional packages may be absent, and links are not compared. A package that is missing
  // has no integrity and so differs.
  return (
    !!want &&
    !!have &&
    Object.entries(want).every(([k, p]) => !k || p.optional || p.link || have[k]?.integrity === p.integrity)
  );
}

function checkNode() {
  const [major, minor] = process.versions.node.split(".").map(Number);
  // Lets 20.19 and 22.12 pass, but neither 20.18 nor any 21.
  if ((major === 20 && minor >= 19) || (major === 22 && minor >= 12) || major > 22) return;
  console.error(
    `Lumivar needs Node.js 20.19 or newer (or 22.12 or newer); this is ${process.versions.node}.`,
  );
  process.exit(1);
}

export async function install(folder = "") {
  if (installed(folder)) return;
  const lock = `${root}${folder}.install-lock`;
  const started = Date.now();
  for (;;) {
    try {
      // Creating a folder either succeeds or fails with EEXIST, so of several processes started
      // together only one gets the lock; the others try again every half second for five minutes.
      mkdirSync(lock);
      break;
    } catch (error) {
      if (error.code !== "EEXIST") throw error;
      if (Date.now() - started > 300_000) {
        console.error(`Another installation seems to be running. If none is, delete ${lock} and try again.`);
        process.exit(1);
      }
      await wait(500);
    }
  }
  const free = () => rmSync(lock, { recursive: true, force: true });
  const stop = () => {
    free();
    process.exit(130);
  };
  process.once("SIGINT", stop);
  process.once("SIGTERM", stop);
  try {
    // Another process may have installed everything while this one waited for the lock.
    if (installed(folder)) return;
    console.log(`Installing packages${folder ? ` for ${folder}` : ""} …`);
    const npm = process.env.npm_execpath;
    const args = ["ci", "--include=dev", "--no-fund", "--no-audit", "--loglevel=error"];
    // When npm's own script is known, it runs with this same Node; otherwise npm is looked up, on
    // Windows through the shell.
    const run = npm?.endsWith("js")
      ? spawnSync(process.execPath, [npm, ...args], { cwd: root + folder, stdio: "inherit" })
      : spawnSync("npm", args, { cwd: root + folder, stdio: "inherit", shell: process.platform === "win32" });
    if (run.status !== 0 || !existsSync(`${root}${folder}node_modules`)) {
      console.error(
        "The packages could not be installed. The first start needs the network; then run it again.",
      );
      // process.exit skips the finally block, so the lock must go first.
      free();
      process.exit(1);
    }
  } finally {
    free();
    process.off("SIGINT", stop);
    process.off("SIGTERM", stop);
  }
}

// Runs on import as well: whoever takes root from here waits until the packages are in place.
checkNode();
await install();
