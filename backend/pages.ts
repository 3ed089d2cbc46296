import { createHash } from "node:crypto";
import { readFile } from "node:fs/promises";
import { serveStatic } from "@hono/node-server/serve-static";
import type { Context } from "hono";
import { pagePolicy } from "./pagePolicy";

/** Files stay as they are while the server runs: what was worked out of one holds. */
function once(work: (path: string) => Promise<string>) {
  const known = new Map<string, Promise<string>>();
  return (path: string) => {
    const result = known.get(path) ?? work(path);
    known.set(path, result);
    return result;
  };
}
const tagOf = once(async (path) => {
  const hash = createHash("sha256").update(await readFile(path));
  return `"${hash.digest("base64url").slice(0, 20)}"`;
});
const policyOf = once(async (path) => pagePolicy(await readFile(path, "utf8")));

async function describe(path: string, context: Context) {
  // Names of built files hold a hash of their content; all others may change under the same name.
  const isForGood = context.req.path.startsWith("/assets/");
  context.header("Cache-Control", isForGood ? "public, max-age=31536000, immutable" : "no-cache");
  context.header("ETag", await tagOf(path));
  context.header("Vary", "Accept-Encoding");
  const page = path.replace(/\.(br|gz)$/, "");
  if (page.endsWith(".html")) context.header("Content-Security-Policy", await policyOf(page));
}

/** Serves the files of a folder, and the compressed ones beside them to whoever takes these. */
export function serveFiles(root: string, path?: string) {
  const serve = serveStatic({ root, path, precompressed: true, onFound: describe });
  return async (context: Context) => {
    const { headers } = context.req.raw;
    // A piece is only wanted of the very file that the rest came from: better all of it than a mixture.
    if (headers.has("if-range")) headers.delete("range");
    const isHidden = context.req.path.includes("/.");
    const answer = isHidden ? undefined : await serve(context, async () => {});
    if (!answer) return context.text("Not found", 404);
    if (!headers.get("if-none-match")?.includes(answer.headers.get("etag") ?? "-")) return answer;
    await answer.body?.cancel();
    return context.body(null, 304);
  };
}

/** Serves the built app; every address without a file name is a page of it. */
export function servePages(root: string) {
  const [file, page] = [serveFiles(root), serveFiles(root, "index.html")];
  return (context: Context) => (/\.[^/]*$/.test(context.req.path) ? file : page)(context);
}
