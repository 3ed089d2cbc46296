// @vitest-environment happy-dom
import { act } from "react";
import { createRoot } from "react-dom/client";
import { afterEach, expect, test, vi } from "vitest";
import { Composer } from "./Composer";

(globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = true;
afterEach(() => vi.unstubAllGlobals());

test("the bar stands on the phone's keyboard, also when the browser has moved the page up", () => {
  const view = Object.assign(new EventTarget(), { height: window.innerHeight, offsetTop: 0, scale: 1 });
  vi.stubGlobal("visualViewport", view);
  document.body.innerHTML = "<div></div>";
  const root = createRoot(document.body.firstElementChild as Element);
  act(() => root.render(<Composer value="" onChange={() => {}} onSend={() => {}} placeholder="" />));
  const bar = document.body.firstElementChild?.firstElementChild as HTMLElement;
  for (const [height, offsetTop, room] of [
    [300, 0, "300px"],
    [300, 120, "180px"],
    [0, 0, ""],
  ] as const) {
    act(() => {
      Object.assign(view, { height: window.innerHeight - height, offsetTop });
      view.dispatchEvent(new Event("resize"));
    });
    expect(bar.style.paddingBottom).toBe(room);
  }
  act(() => root.unmount());
});
