// npm start: install what is missing, build what has changed, serve pages and backend from one process.

// A signal to npm ends npm's shell but not this process: leave when the parent is gone.
const parent = process.ppid;
setInterval(() => {
  if (process.ppid !== parent) process.kill(process.pid, "SIGTERM");
}, 1000).unref();

await import("./setup.mjs");
const { build } = await import("./build.mjs");
await build();
process.env.NODE_ENV ??= "production";
await import("../dist/server/main.js");
