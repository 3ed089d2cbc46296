import { createHash } from "node:crypto";

// Those that the pages were built with.
const env = import.meta.env;
const backend = env.VITE_BACKEND_ORIGIN ?? "";
const apple = { script: "https://appleid.cdn-apple.com", frame: "https://appleid.apple.com" };
const google = "https://accounts.google.com/gsi/";

const hash = (code: string) => `'sha256-${createHash("sha256").update(code).digest("base64")}'`;

/** What a page may load and run: the scripts written into it, its own files, and what it was built to use. */
export function pagePolicy(html: string) {
  const written = html.matchAll(/<script(?![^>]*\ssrc=)[^>]*>([\s\S]*?)<\/script>/g);
  const withApple = Boolean(env.VITE_APPLE_CLIENT_ID);
  const withGoogle = Boolean(env.VITE_GOOGLE_CLIENT_ID);
  const rules: Record<string, (string | false)[]> = {
    "default-src": ["'self'"],
    "script-src": [
      "'self'",
      "'wasm-unsafe-eval'",
      ...Array.from(written, ([, code = ""]) => hash(code)),
      withApple && apple.script,
      withGoogle && google,
    ],
    // Google's question brings its looks along.
    "style-src": ["'self'", withGoogle && `'unsafe-inline' ${google}`],
    "img-src": ["'self'", "data:", "blob:", backend],
    "media-src": ["'self'", "data:", "blob:", backend],
    "connect-src": ["'self'", "data:", "blob:", backend, withGoogle && google],
    "worker-src": ["'self'", "blob:"],
    "frame-src": [withApple && apple.frame, withGoogle && google, !withApple && !withGoogle && "'none'"],
    "frame-ancestors": [env.VITE_DEMO_SITE_ORIGIN || "'none'"],
    "object-src": ["'none'"],
    "base-uri": ["'none'"],
    "form-action": ["'self'"],
  };
  return Object.entries(rules)
    .map(([rule, sources]) => [rule, ...sources.filter(Boolean)].join(" "))
    .join("; ");
}
