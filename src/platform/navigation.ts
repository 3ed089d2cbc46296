import { asValues, readAddress } from "./addresses";
import { loading } from "./feedback";
import { type OpenPage, topPage, visitedTab } from "./openPages";
import { loadPageCode, PageCodeError, pageCode } from "./pageCode";
import {
  type GivenValues,
  isTab,
  type Route,
  type RouteName,
  type RouteValues,
  type TabRoute,
} from "./routes";
import {
  begin,
  inTurn,
  newEntry,
  openStack,
  pop,
  push,
  replaceTop,
  resetTo,
  restart,
  rewriteTop,
} from "./stack";

/**
 * For code outside pages. Inside a page take `usePage()`, whose `open`, `replace` and `back` do nothing
 * once the page is covered or closed: a slow answer or a second tap then never opens a page too much.
 */

export interface RouteRules {
  isKnown(route: string): route is Route;
  /** Routes of earlier versions and the one that took over. */
  moved: ReadonlyMap<string, Route>;
  home: TabRoute;
  signIn: Route;
  /** The app was opened at an address that names no page. */
  onUnknown(): void;
}
let rules: RouteRules;

function find(name: string, given: GivenValues) {
  const route = name.replace(/^\//, "");
  const values = asValues(given);
  const moved = rules.moved.get(route);
  if (moved) {
    const filled = Object.entries(values).filter(([, value]) => value !== "");
    return { route: moved, values: Object.fromEntries(filled) };
  }
  return rules.isKnown(route) ? { route, values } : null;
}

function findOrThrow(name: string, given: GivenValues) {
  const found = find(name, given);
  if (!found) throw new Error(`No page ${name}`);
  return found;
}

type From = OpenPage | null;
const covered = (from: From) => from !== null && (from.closed || topPage() !== from);

let newest = 0;

/**
 * Loads the code of the page first, then changes the stack. `always`: also when that fails or something
 * else was asked for meanwhile.
 */
async function change(from: From, route: Route, act: () => unknown, { always = false } = {}) {
  const own = ++newest;
  let lost = false;
  // Code that is here already is not waited for, so that calls made in a row keep their order.
  if (!pageCode(route)) {
    const done = loading("", { mask: false });
    try {
      await loadPageCode(route);
    } catch (error) {
      lost = error instanceof PageCodeError && error.needsRestart;
      if (!lost && !always) throw error;
    } finally {
      done();
    }
    // The last tap counts, not the one whose page came last.
    if (own !== newest && !always) return;
  }
  await inTurn(async () => {
    if (covered(from)) return;
    await act();
    if (lost) restart();
  });
}

async function openFrom(from: From, name: RouteName, given: GivenValues = {}) {
  if (covered(from)) return;
  const { route, values } = findOrThrow(name, given);
  if (isTab(route)) return switchFrom(from, route);
  await change(from, route, () => push(newEntry(route, values)));
}

async function replaceFrom(from: From, name: RouteName, given: GivenValues = {}) {
  if (covered(from)) return;
  const { route, values } = findOrThrow(name, given);
  if (isTab(route)) return switchFrom(from, route);
  await change(from, route, () => replaceTop(newEntry(route, values)));
}

async function switchFrom(from: From, name: TabRoute | `/${TabRoute}`) {
  const { route } = findOrThrow(name, {});
  await change(from, route, () => {
    const [bottom, ...above] = openStack();
    if (bottom?.route === route && !above.length) return;
    return resetTo(visitedTab(route)?.entry ?? newEntry(route, {}));
  });
}

export const callsOf = (page: OpenPage) => ({
  open: (name: RouteName, values?: GivenValues) => openFrom(page, name, values),
  replace: (name: RouteName, values?: GivenValues) => replaceFrom(page, name, values),
  back: () => inTurn(() => (covered(page) ? undefined : pop())),
  setValues: (given: GivenValues) => {
    const write = () => rewriteTop({ ...openStack().at(-1)?.values, ...asValues(given) });
    inTurn(() => covered(page) || write()).catch(() => {});
  },
});

/** Puts a new page on top. Rejects when its code cannot be loaded; the page in view then stays. */
export const open = (route: RouteName, values?: GivenValues) => openFrom(null, route, values);

/** Only the top page goes. */
export const replace = (route: RouteName, values?: GivenValues) => replaceFrom(null, route, values);

/** Closes all pages that are not tabs. */
export const switchTab = (route: TabRoute | `/${TabRoute}`) => switchFrom(null, route);

/** Does nothing when only one page is left. */
export const back = () => inTurn(pop);

/** Closes every page and every kept tab, so that nothing of them stays in memory. */
export async function relaunch(name: RouteName, given: GivenValues = {}) {
  const { route, values } = findOrThrow(name, given);
  const act = () => {
    // A late answer that ends the session must not wipe a sign-in form being filled in.
    if (route === rules.signIn && openStack()[0]?.route === route) return;
    return resetTo(newEntry(route, values), { closeAll: true });
  };
  await change(null, route, act, { always: true });
}

/** As the browser's own button does it. */
export const historyBack = () => window.history.back();

/** The number of open pages, 0 before the start. */
export const depth = () => openStack().length;

/** Without leading slash; "" before the start. */
export const currentRoute = (): Route | "" => openStack().at(-1)?.route ?? "";

/** A new window. Throws when there can be none: callers then copy the address. */
export function openOutside(address: string) {
  // With `noopener` the answer is null on success too.
  window.open(address, "_blank", "noopener");
}

/** Sends the web view away. May throw. */
export function leaveTo(address: string) {
  window.location.href = address;
}

/** Opens the first page: the one that was open before a reload, or the one that the address names. */
export function startNavigation(routeRules: RouteRules) {
  rules = routeRules;
  const home = () => newEntry(rules.home, {});
  const toEntry = (asked: { route: string; values: RouteValues }) => {
    const found = find(asked.route, asked.values);
    return found ? newEntry(found.route, found.values) : undefined;
  };
  begin({
    isKnown: rules.isKnown,
    first() {
      const asked = readAddress(window.location);
      const entry = asked.route ? toEntry(asked) : undefined;
      if (asked.route && !entry) rules.onUnknown();
      return { home: home(), entry };
    },
    typed: ({ route, values }) => void open(route as Route, values).catch(rules.onUnknown),
  });
  // Comes over the network while the rest of the app starts.
  const route = currentRoute();
  if (route) loadPageCode(route).catch(() => {});
}
