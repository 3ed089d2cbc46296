import type { ReactNode } from "react";
import { createRoot } from "react-dom/client";
import { log } from "./log";
import { after } from "./timers";

/** Draws the app into the host page. */
export function mount(app: ReactNode) {
  const element = document.getElementById("app");
  if (!element) throw new Error("The host page has no place for the app");
  createRoot(element, { onCaughtError: (error) => log.error("[page]", error) }).render(app);
}

/** For a start that failed: without a connection the browser then says so itself. */
export const startAnew = () => after(3000, () => window.location.reload());
