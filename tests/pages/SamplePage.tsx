/*
 * One component stands in for the pages of the app and writes down what its hooks are told, in
 * order, in the shared `sample.log`. It also leaves its page handle in `sample.pages`, so that a
 * page can be driven from outside as well as by its buttons. `FeedbackText` turns the feedback
 * state into plain text that can be read from the document.
 */
import { useEffect, useRef } from "react";
import { events } from "#/platform/events";
import { useFeedback } from "#/platform/feedback";
import { useClosed, useHidden, useOpened, usePage, usePullDown, useShown } from "#/platform/page";
import type { AnyPage, Sample } from "./main";

/**
 * The cast hides that only these four fields exist so far; the rest are assigned to this same
 * object before anything is mounted.
 */
export const sample = { log: [], pages: {}, codeDelay: 0, unknown: 0 } as unknown as Sample;

export function SamplePage() {
  const page = usePage() as AnyPage;
  // "pages/settings/index" with n = 7 becomes "settings7", and without n just "settings". Two
  // pages with the same name overwrite each other in `sample.pages`.
  const name = `${page.route.split("/")[1]}${page.values.n ?? ""}`;
  const tell = (what: string) => void sample.log.push(`${name} ${what}`);
  const canvas = useRef<HTMLCanvasElement>(null);
  sample.pages[name] = page;

  useOpened(() => {
    tell("opened");
    const stop = events.on("gamification:updated", () => tell("heard"));
    return () => {
      stop();
      tell("freed");
    };
  });
  useShown((first) => tell(first ? "first shown" : "shown"));
  useHidden(() => tell("hidden"));
  useClosed(() => tell("closed"));

  usePullDown(async () => tell("pulled down"));

  useEffect(() => {
    const context = canvas.current?.getContext("2d");
    // The mark sits on the element itself, so a canvas is painted once in its life. If its pixels
    // were lost later, they would stay lost and could be noticed.
    if (context && !canvas.current?.dataset.drawn) {
      context.fillStyle = "#c0392b";
      context.fillRect(0, 0, 8, 8);
    }
    if (canvas.current) canvas.current.dataset.drawn = "yes";
  }, []);

  return (
    <main>
      <h1>{name}</h1>
      <code>{JSON.stringify(page.values)}</code>
      <input aria-label="note" />
      <canvas ref={canvas} width={8} height={8} />
      <p>
        <button type="button" onClick={() => page.open("pages/settings/index", { n: Date.now() % 1000 })}>
          further
        </button>
        <button type="button" onClick={() => page.replace("pages/about/index")}>
          instead
        </button>
        <button type="button" onClick={() => page.back()}>
          back
        </button>
        <button type="button" onClick={() => sample.relaunch("pages/home/index")}>
          anew
        </button>
      </p>
      <div style={{ height: 3000 }} />
    </main>
  );
}

/** What the faces of toast, dialog and loading would draw. */
export function FeedbackText() {
  const { toast, question, loading } = useFeedback();
  return (
    <div style={{ position: "fixed", bottom: 100, pointerEvents: "none" }}>
      <output id="toast">{toast?.text}</output>
      <output id="question">{question?.kind}</output>
      <output id="loading">{loading?.sign && "loading"}</output>
    </div>
  );
}
