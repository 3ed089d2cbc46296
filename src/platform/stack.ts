import { readAddress, writeAddress } from "./addresses";
import { type Launch, launch } from "./launch";
import { type Entry, type Motion, showStack, topPage } from "./openPages";
import { isTab, type Route, type TextValues } from "./routes";
import { after } from "./timers";

/**
 * Each entry of the browser's history holds the whole stack of pages, and its position is always the
 * number of pages below. Closing all pages raises the era: entries of an older one lie ahead in the
 * history, and are left again at once when the browser goes forward to them.
 */
interface Saved {
  era: number;
  stack: Entry[];
  launch: Launch;
  /** The app was started anew to find this page's code: never do so twice. */
  restarted?: boolean;
}

let era = 0;
let stack: Entry[] = [];
export const openStack = (): readonly Entry[] => stack;

const saved = () => window.history.state as Saved | null;

let lastKey = 0;
// Unlike any key of an earlier run that the history may still hold.
const run = Date.now().toString(36);
export const newEntry = (route: Route, values: TextValues): Entry => ({
  key: `${run}-${++lastKey}`,
  route,
  values,
});

function write(how: "pushState" | "replaceState", entries: Entry[], restarted?: boolean) {
  const top = entries.at(-1);
  const state: Saved = { era, stack: entries, launch: launch(), restarted };
  window.history[how](state, "", top && writeAddress(top.route, top.values));
  stack = entries;
}

const show = (motion: Motion, closeAll = false) => showStack(stack, motion, { closeAll });

// All changes run one after the other, since moving in the history takes its time.
let lastChange: Promise<unknown> = Promise.resolve();
export function inTurn<Result>(work: () => Result | Promise<Result>): Promise<Result> {
  const result = lastChange.then(async () => {
    await follow();
    return work();
  });
  lastChange = result.catch(() => {});
  return result;
}

let arrived: (() => void) | null = null;

function travel(by: number) {
  return new Promise<void>((done) => {
    const finish = () => {
      stopWaiting();
      arrived = null;
      done();
    };
    // No event comes where the browser has dropped the entry.
    const stopWaiting = after(1000, finish);
    arrived = finish;
    window.history.go(by);
  });
}

// Some browsers move the old page away under the finger that swipes back: once is enough.
let alreadyMoved = false;

let onTyped = (_asked: ReturnType<typeof readAddress>) => {};

/** Takes over what the browser's own buttons, or an address typed behind "#", did. */
async function follow() {
  let there = saved();
  if (!there?.stack) {
    const asked = window.location.hash.startsWith("#/") ? readAddress(window.location) : null;
    await travel(-1);
    if (!saved()?.stack) write("replaceState", stack);
    if (asked) onTyped(asked);
    return;
  }
  if (there.era !== era) {
    await travel(stack.length - there.stack.length);
    there = saved();
    if (there?.era !== era) return write("replaceState", stack);
  }
  const before = stack;
  stack = there.stack;
  if (stack.at(-1)?.key === before.at(-1)?.key) return;
  show(alreadyMoved ? "none" : stack.length < before.length ? "back" : "open");
}

export function push(entry: Entry) {
  write("pushState", [...stack, entry]);
  show("open");
}

export function replaceTop(entry: Entry) {
  write("replaceState", [...stack.slice(0, -1), entry]);
  show("fade");
}

export async function pop() {
  if (stack.length < 2) return;
  await travel(-1);
  await follow();
}

/** Leaves one page. Visited tabs stay alive unless `closeAll`. */
export async function resetTo(entry: Entry, { closeAll = false } = {}) {
  if (stack.length > 1) await travel(1 - stack.length);
  era++;
  write("replaceState", [entry]);
  show(!closeAll && topPage()?.tab ? "none" : "fade", closeAll);
}

/** Changes the top entry where it stands; the page itself hears nothing of it. */
export function rewriteTop(values: TextValues) {
  const top = stack.at(-1);
  if (top) write("replaceState", [...stack.slice(0, -1), { ...top, values }]);
}

/** A fresh start of the app, to find the code of the page on top. False when that has been tried. */
export function restart() {
  if (saved()?.restarted) return false;
  write("replaceState", stack, true);
  window.location.reload();
  return true;
}

/** Takes up the stack that a reload has left in the history, else opens what the address asks for. */
export function begin({
  isKnown,
  first,
  typed,
}: {
  isKnown(route: string): boolean;
  first(): { home: Entry; entry?: Entry };
  typed: typeof onTyped;
}) {
  onTyped = typed;
  const there = saved();
  if (there?.stack?.length && there.stack.every((entry) => isKnown(entry.route))) {
    era = there.era;
    stack = there.stack;
  } else {
    const { home, entry } = first();
    write("replaceState", [entry && isTab(entry.route) ? entry : home]);
    if (entry && !isTab(entry.route)) write("pushState", [home, entry]);
  }
  window.addEventListener("popstate", (event) => {
    alreadyMoved = event.hasUAVisualTransition;
    if (arrived) arrived();
    else void inTurn(() => {});
  });
  show("none");
}
