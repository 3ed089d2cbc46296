import { asValues, readAddress } from "./addresses";
import { loading } from "./feedback";
import { type OpenPage, topPage, visitedTab } from "./openPages";
import { loadPageCode, PageCodeError, pageCode } from "./pageCode";
import { type AnyValues, type Given, isTab, type Route, type TabRoute } from "./routes";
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

function find({ route, values }: ReturnType<typeof readAddress>) {
  const moved = rules.moved.get(route);
  if (moved) {
    const filled = Object.entries(values).filter(([, value]) => value !== "");
    return newEntry(moved, Object.fromEntries(filled));
  }
  return rules.isKnown(route) ? newEntry(route, values) : undefined;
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

async function openFrom(from: From, route: Route, given: AnyValues = {}) {
  if (covered(from)) return;
  if (isTab(route)) return switchFrom(from, route);
  await change(from, route, () => push(newEntry(route, asValues(given))));
}

async function replaceFrom(from: From, route: Route, given: AnyValues = {}) {
  if (covered(from)) return;
  if (isTab(route)) return switchFrom(from, route);
  await change(from, route, () => replaceTop(newEntry(route, asValues(given))));
}

async function switchFrom(from: From, route: TabRoute) {
  await change(from, route, () => {
    const [bottom, ...above] = openStack();
    if (bottom?.route === route && !above.length) return;
    return resetTo(visitedTab(route)?.entry ?? newEntry(route, {}));
  });
}

export type Go = <To extends Route>(route: To, ...values: Given<To>) => Promise<void>;

export const callsOf = (page: OpenPage) => ({
  open: ((route, ...[values]) => openFrom(page, route, values)) satisfies Go,
  replace: ((route, ...[values]) => replaceFrom(page, route, values)) satisfies Go,
  back: () => inTurn(() => (covered(page) ? undefined : pop())),
  setValues: (given: AnyValues) => {
    const write = () => rewriteTop({ ...openStack().at(-1)?.values, ...asValues(given) });
    inTurn(() => covered(page) || write()).catch(() => {});
  },
});

/** Puts a new page on top. Rejects when its code cannot be loaded; the page in view then stays. */
export const open: Go = (route, ...[values]) => openFrom(null, route, values);

/** Only the top page goes. */
export const replace: Go = (route, ...[values]) => replaceFrom(null, route, values);

/** Closes all pages that are not tabs. */
export const switchTab = (route: TabRoute) => switchFrom(null, route);

/** Does nothing when only one page is left. */
export const back = () => inTurn(pop);

/** Closes every page and every kept tab, so that nothing of them stays in memory. */
export const relaunch: Go = async (route, ...[values = {}]) => {
  const act = () => {
    // A late answer that ends the session must not wipe a sign-in form being filled in.
    if (route === rules.signIn && openStack()[0]?.route === route) return;
    return resetTo(newEntry(route, asValues(values)), { closeAll: true });
  };
  await change(null, route, act, { always: true });
};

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
  begin({
    isKnown: rules.isKnown,
    first() {
      const asked = readAddress(window.location);
      const entry = asked.route ? find(asked) : undefined;
      if (asked.route && !entry) rules.onUnknown();
      return { home: newEntry(rules.home, {}), entry };
    },
    typed(asked) {
      const entry = find(asked);
      if (!entry) return rules.onUnknown();
      openFrom(null, entry.route, entry.values).catch(rules.onUnknown);
    },
  });
  // Comes over the network while the rest of the app starts.
  const route = currentRoute();
  if (route) loadPageCode(route).catch(() => {});
}
