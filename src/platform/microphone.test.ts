// @vitest-environment happy-dom
import { expect, test, vi } from "vitest";
import { openMicrophone, takeMicrophone } from "./microphone";

/**
 * The permission question stays open until `allow` is called, so a case can act before or after
 * the answer.
 */
function fakeMicrophone() {
  const track = { stop: vi.fn() };
  let allow = () => {};
  const getUserMedia = () =>
    new Promise((done) => {
      allow = () => done({ getTracks: () => [track] });
    });
  vi.stubGlobal("navigator", { mediaDevices: { getUserMedia } });
  // Wrapped, because `allow` is still the empty function here and gets its real one when
  // `getUserMedia` runs.
  return { track, allow: () => allow() };
}

const hide = () => {
  vi.spyOn(document, "visibilityState", "get").mockReturnValue("hidden");
  document.dispatchEvent(new Event("visibilitychange"));
};

test.each([
  ["given up before it was allowed", (use: AbortController) => use.abort(), () => {}],
  ["taken by another before it was allowed", takeMicrophone, () => {}],
  ["allowed in the background", hide, () => {}],
  ["given up later", () => {}, (use: AbortController) => use.abort()],
  ["taken by another later", () => {}, takeMicrophone],
  ["sent to the background later", () => {}, hide],
])("the microphone is off when it was %s", async (_case, before, later) => {
  const { track, allow } = fakeMicrophone();
  const use = takeMicrophone();
  // The stream is asked for before the first await inside, so `allow` works right away. The first
  // three cases reject; turned into a value, that lets the checks below run.
  const opened = openMicrophone(use).catch(() => "refused");
  before(use);
  allow();
  await opened;
  later(use);
  expect(track.stop).toHaveBeenCalled();
  expect(use.signal.aborted).toBe(true);
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});
