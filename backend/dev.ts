import { resolve } from "node:path";
import { createApp } from "./app";
import { logToConsole } from "./log";
import { serveFiles } from "./pages";
import { readSettings } from "./settings";

// The development server listens by itself, checks for which host, and serves the pages.
const settings = { ...readSettings(process.env), host: "" };
export const { app, close } = createApp(settings, logToConsole);
app.get("/static/tarot/*", serveFiles(resolve("backend")));
