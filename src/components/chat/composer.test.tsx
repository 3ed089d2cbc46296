// @vitest-environment happy-dom
import { act } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { draw, leave } from "#/platform/testing";
import { Composer } from "./Composer";

afterEach(() => vi.unstubAllGlobals());

test("the bar stands on the phone's keyboard, also when the browser has moved the page up", async () => {
  const view = Object.assign(new EventTarget(), { height: window.innerHeight, offsetTop: 0, scale: 1 });
  vi.stubGlobal("visualViewport", view);
  await draw(<Composer value="" onChange={() => {}} onSend={() => {}} placeholder="" />);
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
  await leave();
});
