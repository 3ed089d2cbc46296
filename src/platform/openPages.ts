import { flushSync } from "react-dom";
import { reducedMotion } from "./device";
import { closeQuestions } from "./feedback";
import { observable } from "./observable";
import { isTab, type Route, type TextValues } from "./routes";
import { after, type Stop } from "./timers";

/** A page as the browser's history keeps it. */
export interface Entry {
  key: string;
  route: Route;
  values: TextValues;
}

/** A page that is alive: in view, covered, a visited tab, or just leaving. */
export interface OpenPage {
  /** Another one each time a page is built, also from the same entry. */
  id: number;
  entry: Entry;
  tab: boolean;
  closed: boolean;
  /** What ends with the page. */
  ends: Set<Stop>;
  /** The element in which it scrolls; kept when React takes the ref away from a covered page. */
  element: HTMLElement | null;
  title?: string;
  /** What pulling it down loads anew. */
  pullDown?: () => Promise<unknown>;
}

export type Motion = "none" | "open" | "back" | "fade";

interface Scene {
  /** In the order in which they lie on each other. */
  pages: OpenPage[];
  top: OpenPage | null;
  /** The page that was on top, in view until the motion ends. */
  last: OpenPage | null;
  motion: Motion;
}

const scene = observable<Scene>({ pages: [], top: null, last: null, motion: "none" });
export const useScene = scene.use;
export const topPage = () => scene.get().top;
export const visitedTab = (route: Route) =>
  scene.get().pages.find((page) => page.entry.route === route && page.tab && !page.closed);

const durations = { none: 0, open: 280, back: 200, fade: 150 };

let lastId = 0;
const build = (entry: Entry): OpenPage => ({
  id: ++lastId,
  entry,
  tab: isTab(entry.route),
  closed: false,
  ends: new Set(),
  element: null,
});

// Drawn at once: two changes in a row must each show and hide their pages.
const draw = (next: Scene) => flushSync(() => scene.set(next));

let stopMotion: Stop = () => {};

function endMotion() {
  stopMotion();
  const { pages, top, last } = scene.get();
  if (last) draw({ pages: pages.filter((page) => !page.closed), top, last: null, motion: "none" });
}

function close(page: OpenPage) {
  page.closed = true;
  for (const end of [...page.ends]) end();
  page.ends.clear();
}

/** Brings the last entry of the stack into view. Pages that are in it no more are closed; tabs stay alive. */
export function showStack(stack: Entry[], motion: Motion, { closeAll = false } = {}) {
  const entry = stack.at(-1);
  if (!entry) return;
  endMotion();
  closeQuestions();

  const { pages, top: last } = scene.get();
  const stays = (page: OpenPage) =>
    !closeAll && (page.tab || stack.some((other) => other.key === page.entry.key));
  // The order of living pages never changes: moved in the document, they would lose their scroll place.
  const next = pages.filter(stays);
  let top = next.find((page) => page.entry.key === entry.key);
  if (!top) {
    top = build(entry);
    next.splice(top.tab ? next.filter((page) => page.tab).length : next.length, 0, top);
  }

  for (const page of pages) if (!next.includes(page)) close(page);
  const moves = motion !== "none" && last !== null && last !== top;
  if (moves && last.closed) next.push(last);
  draw({ pages: next, top, last: moves ? last : null, motion: moves ? motion : "none" });
  // A little longer than the style sheet's motion, which begins with the next frame.
  if (moves) stopMotion = after(reducedMotion() ? 190 : durations[motion] + 40, endMotion);
}
