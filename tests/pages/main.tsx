import "#/shell/base.css";
import { startTexts } from "#/locales";
import { events } from "#/platform/events";
import * as feedback from "#/platform/feedback";
import { launch } from "#/platform/launch";
import { mount } from "#/platform/mount";
import * as navigation from "#/platform/navigation";
import type { Page } from "#/platform/page";
import { setPageCode } from "#/platform/pageCode";
import type { AnyValues, Route, TextValues } from "#/platform/routes";
import { inTurn } from "#/platform/stack";
import { Frame } from "#/shell/Frame";
import { isRoute, movedRoutes, routes } from "#/shell/routes";
import { FeedbackText, SamplePage, sample } from "./SamplePage";

type Open = (route: Route, values?: AnyValues) => Promise<void>;
/** Takes any values, since all pages here are the same one. */
export type AnyPage = Omit<Page, "values" | "open" | "setValues"> & {
  values: TextValues;
  open: Open;
  setValues(values: AnyValues): void;
};

/** The real frame and page stack under a page that tells what happens to it. */
export type Sample = Omit<typeof navigation, "open"> &
  typeof feedback & {
    open: Open;
    events: typeof events;
    launch: typeof launch;
    /** What the pages' hooks were told, in order. */
    log: string[];
    /** Every page ever opened, by the name it gives itself. */
    pages: Record<string, AnyPage>;
    codeDelay: number;
    codeLost?: boolean;
    unknown: number;
    /** Ends when the app has stopped moving in the browser's history. */
    settled(): Promise<void>;
  };

Object.assign(sample, navigation, feedback, { events, launch, settled: () => inTurn(() => {}) });
Object.assign(globalThis, { sample });

for (const route of Object.keys(routes) as Route[])
  setPageCode(route, async () => {
    if (sample.codeLost) throw new Error("No connection");
    await new Promise((done) => setTimeout(done, sample.codeDelay));
    return { default: SamplePage };
  });

navigation.startNavigation({
  isKnown: isRoute,
  moved: movedRoutes,
  home: "pages/home/index",
  signIn: "pages/login/index",
  onUnknown: () => {
    sample.unknown++;
  },
});
void startTexts().then(() =>
  mount(
    <>
      <Frame />
      <FeedbackText />
    </>,
  ),
);
