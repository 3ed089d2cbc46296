import type { ReactNode } from "react";
import { createRoot } from "react-dom/client";
import { log } from "./log";

/** Draws the app into the host page. */
export function mount(app: ReactNode) {
  const element = document.getElementById("app");
  if (!element) throw new Error("The host page has no place for the app");
  createRoot(element, { onCaughtError: (error) => log.error("[page]", error) }).render(app);
}
