// Finds a Chromium for the browser tests, and installs one where that is possible.
import { spawnSync } from "node:child_process";
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";

// The shell has no windows of its own: a new page costs it a tenth of the time.
const names = [
  "chromium-headless-shell",
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
];
/**
 * Usual install paths on macOS and Windows, where browsers are often not on the PATH.
 */
const places = [
  "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
  "/Applications/Chromium.app/Contents/MacOS/Chromium",
  "C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe",
  "C:\\Program Files (x86)\\Microsoft\\Edge\\Application\\msedge.exe",
];

/**
 * CHROMIUM wins and is taken without a check that the file exists. After it come the PATH, folder
 * by folder, and then the fixed places; undefined means nothing was found.
 */
function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const onPath = (process.env.PATH ?? "")
    .split(delimiter)
    .flatMap((folder) => names.map((n) => join(folder, n)));
  return [...onPath, ...places].find((path) => existsSync(path));
}

export async function ensureBrowser() {
  const found = findBrowser();
  if (found) return found;
  // apt-get needs root. Windows has no getuid, hence the optional call.
  if (process.getuid?.() === 0 && existsSync("/usr/bin/apt-get")) {
    console.log("Installing Chromium for the browser tests …");
    const apt = (...args) =>
      spawnSync("apt-get", args, { stdio: ["ignore", "ignore", "inherit"] }).status === 0;
    const install = (name) => apt("install", "-y", "--no-install-recommends", name);
    apt("update");
    // The full browser is tried only when the shell could not be installed.
    install("chromium-headless-shell") || install("chromium");
  } else {
    spawnSync(process.execPath, ["node_modules/playwright-core/cli.js", "install", "chromium"], {
      stdio: "inherit",
    });
    const { chromium } = await import("playwright-core");
    // Playwright keeps its download in a folder of its own, which findBrowser does not search.
    if (existsSync(chromium.executablePath())) return chromium.executablePath();
  }
  // Searches again for what apt has installed; still undefined if that failed.
  return findBrowser();
}
