import type { GivenValues, Route, RouteName, TabRoute } from "./routes";

/**
 * For code outside pages. Inside a page take `usePage()`, whose `open`, `replace` and `back` do nothing
 * once the page is covered or closed: a slow answer or a second tap then never opens a page too much.
 */

/** Puts a new page on top. Rejects when its code cannot be loaded; the page in view then stays. */
export declare function open(route: RouteName, values?: GivenValues): Promise<void>;

/** Only the top page goes. */
export declare function replace(route: RouteName, values?: GivenValues): Promise<void>;

/** Closes every page and every kept tab. */
export declare function relaunch(route: RouteName, values?: GivenValues): Promise<void>;

/** Closes all pages that are not tabs. */
export declare function switchTab(route: TabRoute | `/${TabRoute}`): Promise<void>;

/** Does nothing when only one page is left. */
export declare function back(): Promise<void>;

/** The number of open pages, 0 before the start. */
export declare function depth(): number;

/** Without leading slash; "" before the start. */
export declare function currentRoute(): Route | "";

/** Changes values in the address of the page in view, which itself keeps those it was opened with. */
export declare function setValues(values: GivenValues): void;

/** A new window. Throws when there can be none: callers then copy the address. */
export declare function openOutside(address: string): void;

/** Sends the web view away. May throw. */
export declare function leaveTo(address: string): void;
