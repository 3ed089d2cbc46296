// Runs whenever the pages have been copied into a native project, and takes out what an app has no use for.
import { readdirSync, rmSync } from "node:fs";
import { join } from "node:path";

const copies = { android: "android/app/src/main/assets/public", ios: "ios/App/App/public" };
const copy = copies[process.env.CAPACITOR_PLATFORM_NAME];

if (copy) {
  const remove = (name) => rmSync(join(copy, name), { recursive: true, force: true });
  // Only the server sends these, and Android's tools take main.js.gz for a second main.js.
  for (const name of readdirSync(copy, { recursive: true })) if (/\.(br|gz)$/.test(name)) remove(name);
  remove(".vite");
  // Without the speech detector, voice mode records in segments.
  if (process.env.NATIVE_SPEECH_DETECTOR !== "1") remove("vad");
}
