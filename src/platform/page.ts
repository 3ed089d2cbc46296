import { createContext, useContext, useEffect } from "react";
import { setTitle } from "./document";
import { back, callsOf, type Go, open, replace } from "./navigation";
import { type OpenPage, topPage } from "./openPages";
import type { PageValues, Read, Route } from "./routes";
import { type Box, boxOf, type ScrollOptions, scrollTo, viewHeight } from "./scrolling";
import { after, every, type Stop } from "./timers";

export { onAppActive } from "./appActive";
export { useClosed, useHidden, useOpened, useShown } from "./life";

/** The open page, as its own code and every component inside it see it. */
export interface Page<Own extends Route = Route> {
  readonly route: Route | "";
  /** Decoded; absent and empty differ. Known to `usePage<"pages/…">()` alone. */
  readonly values: Read<Own>;
  onTop(): boolean;
  /** Ask after every wait, before touching anything. */
  isClosed(): boolean;

  /** These four do nothing once the page is not on top. */
  open: Go;
  replace: Go;
  back(): Promise<void>;
  /** Changes the address, for a reload; the page itself keeps the values it was opened with. */
  setValues(values: Partial<PageValues[Own]>): void;

  /** Timers that end with the page. */
  after(ms: number, fn: () => void): Stop;
  every(ms: number, fn: () => void): Stop;

  /** The browser's title, now and at each later show. */
  setTitle(text: string): void;

  /** Ids and classes exist once in every open page: these search in this one only. */
  find(id: string): HTMLElement | null;
  findAll(className: string): HTMLElement[];

  /**
   * All lengths are screen px. The view begins below a sticky title bar, which carries the attribute
   * `data-title-bar`. A target that is not there does nothing.
   */
  scrollTo(target: number | string | Element | null, options?: ScrollOptions): void;
  scrollTop(): number;
  onScroll(fn: (top: number) => void): Stop;
  box(element: Element | null): Box | null;
  /** In page order. */
  boxes(className: string): Box[];
  /** The height of the view, 0 when unknown. */
  windowHeight(): number;
}

export function createPage(own: OpenPage): Page {
  const bound = (start: (end: () => void) => Stop): Stop => {
    if (own.closed) return () => {};
    const end = () => {
      own.ends.delete(end);
      stop();
    };
    const stop = start(end);
    own.ends.add(end);
    return end;
  };
  const find = (id: string) => own.element?.querySelector<HTMLElement>(`#${CSS.escape(id)}`) ?? null;
  const findAll = (className: string) => [
    ...(own.element?.querySelectorAll<HTMLElement>(`.${CSS.escape(className)}`) ?? []),
  ];
  const box = (element: Element | null) => (own.element && element ? boxOf(own.element, element) : null);

  return {
    ...callsOf(own),
    route: own.entry.route,
    values: own.entry.values,
    onTop: () => topPage() === own,
    isClosed: () => own.closed,

    after: (ms, fn) =>
      bound((end) =>
        after(ms, () => {
          end();
          fn();
        }),
      ),
    every: (ms, fn) => bound(() => every(ms, fn)),

    setTitle(text) {
      own.title = text;
      if (topPage() === own) setTitle(text);
    },

    find,
    findAll,

    scrollTo(target, options = {}) {
      const found = typeof target === "string" ? find(target) : target;
      if (own.element && found !== null) scrollTo(own.element, found, options);
    },
    scrollTop: () => own.element?.scrollTop ?? 0,
    onScroll(fn) {
      const { element } = own;
      const listener = () => fn(element?.scrollTop ?? 0);
      element?.addEventListener("scroll", listener, { passive: true });
      return bound(() => () => element?.removeEventListener("scroll", listener));
    },
    box,
    boxes: (className) => findAll(className).flatMap((element) => box(element) ?? []),
    windowHeight: () => (own.element ? viewHeight(own.element) : 0),
  };
}

/** Given by the frame around each page. */
export const PageContext = createContext<{ page: Page; own: OpenPage } | null>(null);

/** For what lies outside all pages, such as the celebration of a new realm. */
const outside: Page = {
  ...createPage({
    id: 0,
    entry: { key: "", route: "pages/home/index", values: {} },
    tab: false,
    closed: false,
    ends: new Set(),
    element: null,
  }),
  route: "",
  onTop: () => true,
  open,
  replace,
  back,
};

/** The route as its type tells which values the page has. */
export const usePage = <Own extends Route>(): Page<Own> => useContext(PageContext)?.page ?? outside;

/** Pulling the page down runs `load` and shows a sign until its promise settles. */
export function usePullDown(load: () => Promise<unknown>) {
  const own = useContext(PageContext)?.own;
  useEffect(() => {
    if (!own) return;
    own.pullDown = load;
    return () => {
      own.pullDown = undefined;
    };
  });
}
