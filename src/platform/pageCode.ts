import type { ComponentType } from "react";
import { log } from "./log";
import type { Route } from "./routes";
import { stubbornImport } from "./stubbornImport";
import { after } from "./timers";

export type PageModule = { default: ComponentType };

const loaders = new Map<Route, () => Promise<PageModule>>();
const loaded = new Map<Route, ComponentType>();
const loading = new Map<Route, Promise<ComponentType>>();

export const setPageCode = (route: Route, load: () => Promise<PageModule>) => void loaders.set(route, load);
export const pageCode = (route: Route) => loaded.get(route);

export class PageCodeError extends Error {
  constructor(
    route: Route,
    /** Only a fresh start of the app will find the page. */
    readonly needsRestart: boolean,
  ) {
    super(`The page ${route} could not be loaded`);
  }
}

/** Tells of each page that did not open and whose caller left it at that. */
export function onPageMissed(fn: () => void) {
  window.addEventListener("unhandledrejection", (event) => {
    if (!(event.reason instanceof PageCodeError)) return;
    event.preventDefault();
    fn();
  });
}

export function loadPageCode(route: Route): Promise<ComponentType> {
  const known = loaded.get(route);
  if (known) return Promise.resolve(known);
  const running = loading.get(route) ?? load(route).finally(() => loading.delete(route));
  loading.set(route, running);
  return running;
}

async function load(route: Route) {
  const loader = loaders.get(route);
  if (!loader) throw new PageCodeError(route, false);
  try {
    const module = await stubbornImport(loader);
    loaded.set(route, module.default);
    return module.default;
  } catch (error) {
    log.warn("[page]", route, error);
    throw new PageCodeError(route, await needsRestart(route));
  }
}

const failed = new Set<Route>();

/**
 * After an update the server no longer has the files of the running version. And where a part that
 * several pages share has failed once, the browser never asks for it again: seen by a second failure.
 */
async function needsRestart(route: Route) {
  const again = failed.has(route);
  failed.add(route);
  const giveUp = new AbortController();
  const stop = after(5000, () => giveUp.abort());
  try {
    const host = await fetch("/", { cache: "no-store", signal: giveUp.signal });
    if (!host.ok) return false;
    const running = document.querySelector("script[type=module][src]")?.getAttribute("src") ?? "";
    const updated = !(await host.text()).includes(running);
    return updated || again;
  } catch {
    return false;
  } finally {
    stop();
  }
}
