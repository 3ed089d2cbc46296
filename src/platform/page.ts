import type { GivenValues, Route, RouteName, RouteValues } from "./routes";
import type { Stop } from "./timers";

/** The open page, as its own code and every component inside it see it. */
export interface Page {
  readonly route: Route | "";
  /** Decoded; absent and empty differ. */
  readonly values: RouteValues;
  onTop(): boolean;
  /** Ask after every wait, before touching anything. */
  isClosed(): boolean;

  /** These three do nothing once the page is not on top. */
  open(route: RouteName, values?: GivenValues): Promise<void>;
  replace(route: RouteName, values?: GivenValues): Promise<void>;
  back(): Promise<void>;

  /** Timers that end with the page. */
  after(ms: number, fn: () => void): Stop;
  every(ms: number, fn: () => void): Stop;

  /** The browser's title, now and at each later show. */
  setTitle(text: string): void;

  /** Ids and classes exist once in every open page: these search in this one only. */
  find(id: string): HTMLElement | null;
  findAll(className: string): HTMLElement[];

  /** All lengths are screen px. The view begins below a sticky title bar (`data-title-bar`). */
  scrollTo(target: number | string | Element | null, options?: { offset?: number; duration?: number }): void;
  scrollTop(): number;
  onScroll(fn: (top: number) => void): Stop;
  box(element: Element | null): Box | null;
  /** In page order. */
  boxes(className: string): Box[];
  /** 0 when unknown. */
  windowHeight(): number;
}

/** Relative to the view. */
export interface Box {
  top: number;
  left: number;
  width: number;
  height: number;
}

export declare function usePage(): Page;

/** Once, when the page first shows. A function that `fn` returns runs when the page is closed for good. */
export declare function useOpened(fn: () => unknown): void;
/** Every show, the first included. */
export declare function useShown(fn: (first: boolean) => void): void;
/** Every time the page is covered, left or closed. All refs are null by then. */
export declare function useHidden(fn: () => void): void;
/** Once, after the last hide. */
export declare function useClosed(fn: () => void): void;

/** Pulling the page down runs `load` and shows a sign until its promise settles. */
export declare function usePullDown(load: () => Promise<unknown>): void;

/** The whole app comes to the front or goes to the back. */
export declare function onAppActive(fn: (active: boolean) => void): Stop;
