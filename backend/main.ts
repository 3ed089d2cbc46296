/*
 * Creates the app from the environment, then does one of two things. With arguments it runs them
 * as a command on the service and closes; without, it serves the API, static files and pages until
 * a signal stops it. Both ways share the one service made while the module loads.
 */
import { createServer } from "node:http";
import { networkInterfaces } from "node:os";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { serve } from "@hono/node-server";
import { createApp } from "./app";
import { logToConsole as log } from "./log";
import { outboxOf } from "./outbox";
import { serveFiles, servePages } from "./pages";
import { readSettings, SetupError } from "./settings";
import { runCommand } from "./support";

function prepare() {
  try {
    return createApp(readSettings(process.env), log);
  } catch (error) {
    // Only a mistake in the settings ends with a single plain line; other errors keep their stack.
    if (!(error instanceof SetupError)) throw error;
    log(error.message);
    process.exit(1);
  }
}
const { app, close, service } = prepare();
const { settings } = service;

/** A server open to the network tells the address that a phone needs. */
function hostsOf(address: string) {
  // An IPv6 address needs brackets before a port can follow: ::1 becomes [::1].
  if (address !== "0.0.0.0" && address !== "::") return [address.includes(":") ? `[${address}]` : address];
  const cards = Object.values(networkInterfaces()).flatMap((addresses) => addresses ?? []);
  return cards.filter(({ family }) => family === "IPv4").map((card) => card.address);
}

function start() {
  // Built, this file is dist/server/main.js.
  const here = dirname(fileURLToPath(import.meta.url));
  app.get("/static/tarot/*", serveFiles(join(here, "../../backend")));
  // Must be registered last: Hono tries routes in order, and this one matches any GET.
  app.get("*", servePages(join(here, "../pages")));

  const server = serve(
    {
      fetch: app.fetch,
      port: settings.port,
      hostname: settings.host,
      createServer,
      // Spoken messages travel whole in their address.
      serverOptions: { maxHeaderSize: 32 * 1024 },
    },
    ({ address, port }) => {
      log(`No mail or text message can be sent: links and sign-in codes are in ${outboxOf(settings)}`);
      if (settings.showsPhoneCodes)
        log("SHOW_PHONE_CODES is on: anybody can sign in by phone as anybody. For tests only.");
      if (settings.isTestControlled) log("Test control is on: anybody can set the clock and break requests.");
      for (const host of hostsOf(address)) log(`Lumivar is ready: http://${host}:${port}`);
    },
  );
  server.on("error", (error: NodeJS.ErrnoException) => {
    log(error.code === "EADDRINUSE" ? "The port is taken. Set PORT to another one." : String(error));
    process.exit(1);
  });

  // `close` runs only after the last connection has ended, so that requests under way can still
  // use the service.
  const stop = () => {
    server.close(() => {
      close();
      process.exit(0);
    });
    // Connections outlive their answers, and each would hold up the end for seconds.
    if ("closeIdleConnections" in server) setInterval(() => server.closeIdleConnections(), 50);
    // The limit for a connection that doesn't end. Without unref the timer itself would keep the
    // process alive.
    setTimeout(() => process.exit(0), 5000).unref();
  };
  process.once("SIGTERM", stop);
  process.once("SIGINT", stop);
}

const command = process.argv.slice(2);
// The first two arguments are Node and this script. A command opens no port.
if (command.length) {
  runCommand(service, command);
  close();
} else {
  start();
}
