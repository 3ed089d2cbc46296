import { createHash } from "node:crypto";
import { readFile } from "node:fs/promises";
import { extname, join, sep } from "node:path";
import { promisify } from "node:util";
import { brotliCompress, constants, gzip } from "node:zlib";
import type { Context } from "hono";

const types: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".mjs": "text/javascript; charset=utf-8",
  ".css": "text/css; charset=utf-8",
  ".json": "application/json",
  ".webmanifest": "application/manifest+json",
  ".txt": "text/plain; charset=utf-8",
  ".svg": "image/svg+xml",
  ".png": "image/png",
  ".jpg": "image/jpeg",
  ".webp": "image/webp",
  ".ico": "image/x-icon",
  ".woff2": "font/woff2",
  ".wasm": "application/wasm",
  ".mp3": "audio/mpeg",
  ".onnx": "application/octet-stream",
};
const compressible = new Set([
  ".html",
  ".js",
  ".mjs",
  ".css",
  ".json",
  ".webmanifest",
  ".txt",
  ".svg",
  ".wasm",
]);

type Encoding = "br" | "gzip" | "";
type Shape = { body: Buffer; tag: string };

const compress: Record<Encoding, (content: Buffer) => Promise<Buffer>> = {
  br: (content) => promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: (content) => promisify(gzip)(content),
  "": async (content) => content,
};

function chooseEncoding(accepted: string, extension: string): Encoding {
  if (!compressible.has(extension)) return "";
  const named = accepted.split(",").map((part) => part.trim().split(";")[0]);
  return named.includes("br") ? "br" : named.includes("gzip") ? "gzip" : "";
}

/** The path of a file inside the folder, whatever the address says; nothing when it leads out. */
function pathInside(folder: string, address: string) {
  try {
    const path = join(folder, decodeURIComponent(address));
    return path.startsWith(folder + sep) && !path.includes("\0") ? path : undefined;
  } catch {
    return undefined;
  }
}

/** Serves the files of the built app; every address without a file name is a page of it. */
export function servePages(folders: { built: string; pictures: string }) {
  const shapes = new Map<string, Promise<Shape | undefined>>();

  async function load(path: string, encoding: Encoding): Promise<Shape | undefined> {
    const content = await readFile(path).catch(() => undefined);
    if (!content) return undefined;
    const tag = createHash("sha256").update(content).digest("base64url").slice(0, 20);
    return { body: await compress[encoding](content), tag: `"${tag}${encoding}"` };
  }

  function shapeOf(path: string, encoding: Encoding) {
    const key = `${encoding} ${path}`;
    const known = shapes.get(key);
    if (known) return known;
    const shape = load(path, encoding);
    // Only what exists is kept, so that made-up addresses cannot fill the memory.
    shapes.set(key, shape);
    void shape.then((found) => found ?? shapes.delete(key));
    return shape;
  }

  return async (context: Context) => {
    const { method, path: address } = context.req;
    if (method !== "GET" && method !== "HEAD") return context.notFound();
    const isPage = !/\.[^/]*$/.test(address);
    const folder = address.startsWith("/static/tarot/") ? folders.pictures : folders.built;
    const path = pathInside(folder, isPage ? "index.html" : address);
    const extension = extname(path ?? "");
    const encoding = chooseEncoding(context.req.header("accept-encoding") ?? "", extension);
    const shape = path && (await shapeOf(path, encoding));
    if (!shape) return context.text("Not found", 404);

    // Names of built files hold a hash of their content; all others may change under the same name.
    const isForGood = address.startsWith("/assets/");
    context.header("Cache-Control", isForGood ? "public, max-age=31536000, immutable" : "no-cache");
    context.header("ETag", shape.tag);
    context.header("Vary", "Accept-Encoding");
    context.header("X-Content-Type-Options", "nosniff");
    if (context.req.header("if-none-match") === shape.tag) return context.body(null, 304);
    context.header("Content-Type", types[extension] ?? "application/octet-stream");
    if (encoding) context.header("Content-Encoding", encoding);
    return context.body(new Uint8Array(shape.body));
  };
}
