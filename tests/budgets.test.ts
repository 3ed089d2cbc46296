/*
 * Holds the built app to size budgets, so dist/pages must have been built before. The manifest
 * gives the graph of chunks, from which growing sets are made: what the entry loads, that plus
 * home, and that plus what the pages share. The later budgets count only what the set before
 * doesn't hold yet. Scripts and styles are measured after Brotli, fonts by their size on disk.
 */
import { readdirSync, readFileSync, statSync } from "node:fs";
import { brotliCompressSync } from "node:zlib";
import { expect, test } from "vitest";

type Chunk = { file: string; src?: string; imports?: string[]; dynamicImports?: string[]; css?: string[] };

const pages = "dist/pages/";
const manifest: Record<string, Chunk> = JSON.parse(readFileSync(`${pages}.vite/manifest.json`, "utf8"));
const kib = (files: Iterable<string>) =>
  [...files].reduce((sum, file) => sum + brotliCompressSync(readFileSync(pages + file)).length, 0) / 1024;

/** A chunk and all that is loaded with it. */
function withImports(key: string, seen = new Set<string>()): Set<string> {
  // Ends cycles and skips what a set passed in already holds. That set itself grows, which is why
  // callers hand over a copy.
  if (seen.has(key)) return seen;
  seen.add(key);
  // Dynamic imports are left out, as they load later.
  for (const next of manifest[key]?.imports ?? []) withImports(next, seen);
  return seen;
}
/**
 * A key that the manifest lacks becomes a file name that cannot be read, so the test fails instead
 * of counting nothing.
 */
const filesOf = (keys: Iterable<string>) =>
  new Set([...keys].map((key) => manifest[key]?.file ?? `missing: ${key}`));
const stylesOf = (keys: Iterable<string>) => new Set([...keys].flatMap((key) => manifest[key]?.css ?? []));
const pageKeys = Object.keys(manifest).filter((key) => /^src\/pages\/.*(index|Page)\.tsx$/.test(key));

const start = withImports("index.html");
const home = manifest["src/pages/home/index.tsx"] ? "src/pages/home/index.tsx" : undefined;
const first = home ? withImports(home, new Set(start)) : start;
// What all pages share comes with the lower part of home, right after the first paint.
const shared = withImports("src/pages/home/Below.tsx", new Set(first));

test("what is loaded before the first page stays small", () => {
  expect(kib(filesOf(first)), "script, KiB").toBeLessThan(100);
  expect(kib(stylesOf(first)), "style sheets, KiB").toBeLessThan(20);
});

test.each(["zh", "zh-Hant", "en"])("the texts of %s stay small", (language) => {
  const file = manifest[`src/locales/${language}.ts`]?.file ?? `missing: ${language}`;
  expect(kib([file]), "KiB").toBeLessThan(80);
});

test("what all pages share stays small", () => {
  const own = [...shared].filter((part) => !first.has(part));
  expect(kib([...filesOf(own), ...stylesOf(own)]), "KiB").toBeLessThan(80);
});

test("every further page stays small", () => {
  // Without any page the list of large ones would be empty too, and the test would pass for
  // nothing.
  expect(pageKeys.length).toBeGreaterThan(0);
  const large = pageKeys.flatMap((key) => {
    const own = [...withImports(key)].filter((part) => !shared.has(part));
    const size = kib([...filesOf(own), ...stylesOf(own)]);
    return size > 40 ? [`${key}: ${size.toFixed(1)} KiB`] : [];
  });
  expect(large).toEqual([]);
});

test.each(["simplified", "traditional"])("the fonts of a reader of %s Chinese stay small", (script) => {
  const folder = `${pages}static/fonts/`;
  const other = script === "simplified" ? "traditional" : "simplified";
  // What comes only where a page needs it is counted on the pages.
  const own = readdirSync(folder).filter((name) => !name.includes(other) && !name.includes("-more-"));
  // Guards against renamed files, with which the sum could be small for the wrong reason.
  expect(own.some((name) => name.includes(script))).toBe(true);
  expect(
    own.reduce((sum, name) => sum + statSync(folder + name).size, 0),
    "bytes",
  ).toBeLessThan(200_000);
});
