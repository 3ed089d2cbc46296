import { chromium } from "playwright-core";

export const launchBrowser = (args: string[] = []) =>
  chromium.launch({
    executablePath: process.env.CHROMIUM || "/usr/bin/chromium",
    args: [
      "--disable-quic",
      "--disable-background-networking",
      "--disable-component-update",
      "--disable-sync",
      // Letters as wide as on a phone, not rounded to whole pixels.
      "--font-render-hinting=none",
      ...args,
    ],
  });
