// @vitest-environment happy-dom
import { act, useState } from "react";
import { expect, test } from "vitest";
import { shownFeedback } from "#/platform/feedback";
import { draw, find, tap } from "#/platform/testing";
import { useSend } from "./useSend";

/**
 * Counts requests, not taps: that is how the test sees that the second tap started none.
 */
let sent = 0;
/**
 * Replaced by each request with a function that ends that request, so the test decides when and
 * how it ends.
 */
let settle = (_works: boolean) => {};

function Switch() {
  const [on, setOn] = useState(false);
  const [send, sending] = useSend();
  const turn = () =>
    send(
      () => {
        sent++;
        return new Promise<object>((done, fail) => {
          settle = (works) => (works ? done({}) : fail(new Error()));
        });
      },
      {
        done: "kept",
        failed: "not kept",
        // Both functions hold the `on` of the render that was tapped, so the way back restores
        // that value even after later renders.
        ahead() {
          setOn(!on);
          return () => setOn(on);
        },
      },
    );
  return (
    <button type="button" onClick={turn}>
      {`${on ? "on" : "off"}${sending ? " …" : ""}`}
    </button>
  );
}
const shown = () => find("button").textContent;

test("a switch turns at once, is sent once, and turns back when that failed", async () => {
  await draw(<Switch />);
  await tap(find("button"));
  // The first request is still pending, so this tap neither sends nor turns the switch back.
  await tap(find("button"));
  expect([shown(), sent]).toEqual(["on …", 1]);
  // The async `act` lets the rejection run through `useSend` and the renders it causes before
  // anything is checked.
  await act(async () => settle(false));
  expect([shown(), shownFeedback().toast?.text]).toEqual(["off", "not kept"]);

  await tap(find("button"));
  await act(async () => settle(true));
  expect([shown(), shownFeedback().toast?.text]).toEqual(["on", "kept"]);
});
