// Builds pages and server, unless the sources are the ones that were built last.
import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { promisify } from "node:util";
import { brotliCompress, constants, gzip } from "node:zlib";
import { root } from "./setup.mjs";

const sources = [
  "src",
  "contract",
  "lore",
  "backend",
  "public",
  "index.html",
  "vite.config.ts",
  "scripts/plugins.ts",
  "package-lock.json",
  ".env",
];
// Here it goes with any other build.
const stamp = `${root}dist/server/sources`;

function fingerprint() {
  const hash = createHash("sha256");
  const visit = (path) => {
    const info = statSync(path);
    if (info.isDirectory()) for (const name of readdirSync(path).sort()) visit(join(path, name));
    else hash.update(`${path} ${info.size} ${info.mtimeMs}\n`);
  };
  for (const name of sources) if (existsSync(root + name)) visit(root + name);
  // A build made for another backend address is another build.
  for (const [name, value] of Object.entries(process.env).sort())
    if (name.startsWith("VITE_")) hash.update(`${name}=${value}\n`);
  return hash.digest("hex");
}

/** Leaves smaller copies beside the files that have any: the server sends these. */
export async function compress(folder) {
  const names = readdirSync(folder, { recursive: true }).filter((name) =>
    /\.(html|m?js|css|json|webmanifest|txt|svg|wasm)$/.test(name),
  );
  const write = async (name) => {
    const content = readFileSync(join(folder, name));
    const params = { [constants.BROTLI_PARAM_QUALITY]: 9 };
    writeFileSync(join(folder, `${name}.br`), await promisify(brotliCompress)(content, { params }));
    writeFileSync(join(folder, `${name}.gz`), await promisify(gzip)(content));
  };
  await Promise.all(names.map(write));
}

export async function build() {
  const now = fingerprint();
  if (existsSync(stamp) && readFileSync(stamp, "utf8") === now) return;
  // A build that is broken off leaves nothing to rely on.
  rmSync(stamp, { force: true });
  console.log("Building …");
  const vite = await import("vite");
  await vite.build({ root, logLevel: "warn" });
  await compress(`${root}dist/pages`);
  await vite.build({ root, logLevel: "warn", build: { ssr: "backend/main.ts" } });
  writeFileSync(stamp, now);
}
