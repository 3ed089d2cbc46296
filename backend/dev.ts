import { resolve } from "node:path";
import { createApp } from "./app";
import { logToConsole } from "./log";
import { servePages } from "./pages";
import { readSettings } from "./settings";

// The development server serves the pages itself.
export const { app, close } = createApp(readSettings(process.env), logToConsole);
app.all("*", servePages({ built: resolve("dist/pages"), pictures: resolve("backend") }));
