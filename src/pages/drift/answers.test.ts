/*
 * Checks what happens when answers of the drift API arrive late, after the reader has gone on to
 * another bottle, thrown the net again or closed the writer. The fishing and writing code runs for
 * real on a small in-memory state, while the API calls are mocked. Most of the tests start a
 * request, change the state while it is pending, and only then let the answer come.
 */
import { beforeAll, beforeEach, expect, test, vi } from "vitest";
import { ApiError } from "#/app/api/ApiError";
import { driftApi } from "#/app/api/drift";
import { driftErrorCodes } from "#/contract/codes";
import type { DriftCastResult } from "#/contract/drift";
import { setCurrentLanguage } from "#/locales";
import type { Page } from "#/platform/page";
import { fishing } from "./fishing";
import { caught, type DriftState, firstState, type Held } from "./state";
import { writing } from "./writing";

beforeAll(() => setCurrentLanguage("zh"));

/**
 * This page never closes, and whatever is handed to `after` is dropped, so nothing scheduled
 * through it ever runs.
 */
const page = { isClosed: () => false, after: () => () => {} } as unknown as Page;
const care: DriftCastResult = { crisis: true, accepted: false, care_text: "谢谢你说了出来" };
const good: DriftCastResult = { crisis: false, accepted: true };

/**
 * The tests assign to this directly to play the reader moving on. `held.get` reads the variable at
 * each call, so code that is already waiting sees the new value.
 */
let state: DriftState;
const held: Held = {
  get: () => state,
  change: (edit) => {
    state = { ...state, ...edit };
  },
};
const tools = { page, held, load: async () => {} };
/**
 * Each call builds a new object, so bottles are compared with `toEqual`; `toBe` below is for
 * proving that the net was not replaced.
 */
const bottle = (bottle_id: number) => caught({ bottle_id, hit: true, remaining_picks: 1 });
beforeEach(() => {
  state = firstState;
});

/** An answer that comes when the test says so. */
function slow(operation: "postBottle" | "replyDrift") {
  // The promise runs its executor at once, so `come` is the real resolver by the time `slow`
  // returns.
  let come: (answer: DriftCastResult) => void = () => {};
  vi.spyOn(driftApi, operation).mockReturnValueOnce(
    new Promise((done) => {
      come = done;
    }),
  );
  return (answer: DriftCastResult) => come(answer);
}

test.each([
  ["what was sent with the last bottle is not said of the next", good, undefined],
  ["help for the writer of the last letter is shown all the same", care, care.care_text],
])("%s", async (_, answer, shown) => {
  const { answer: reply, handle } = fishing(tools);
  state = { ...state, net: bottle(1) };
  handle({ text: "寄到了。" });
  const come = slow("replyDrift");
  // Runs up to the pending request before it returns, so bottle 1 is already fixed as the one
  // being answered when bottle 2 replaces it on the next line.
  const sent = reply();
  state = { ...state, net: bottle(2) };
  come(answer);
  await sent;
  // Bottle 2 must carry neither the sent text nor a sending flag from the reply to bottle 1.
  expect(state.net).toEqual(bottle(2));
  expect(state.lateCare?.care_text).toBe(shown);
});

/**
 * The rejection is made only when the mock is called, so no rejected promise lies about unhandled
 * beforehand.
 */
const refused = (code?: number) => () => Promise.reject(new ApiError("", code));
test.each([
  ["an empty net", async () => ({ hit: false, remaining_picks: 1 }), undefined],
  ["a failure", refused(), undefined],
  ["a sea without bottles", refused(driftErrorCodes.poolEmpty), undefined],
  ["the last net", refused(driftErrorCodes.noPicksLeft), "picks"],
])(
  "%s leaves the reader with the letter caught before, and what was sent meanwhile",
  async (_, pick, notice) => {
    // The net stays out for a minimum time, which `runAllTimersAsync` below skips through.
    vi.useFakeTimers();
    const { fish, answer, handle } = fishing(tools);
    state = { ...state, net: bottle(1) };
    handle({ writing: true, text: "寄到了。" });
    const come = slow("replyDrift");
    const sent = answer();
    vi.spyOn(driftApi, "pick").mockImplementationOnce(pick);
    const cast = fish();
    expect(state.net.phase).toBe("out");
    // The reply is accepted while the net is still out, so it has to be recorded on the letter
    // that the net carries along.
    come(good);
    await sent;
    await vi.runAllTimersAsync();
    await cast;
    vi.useRealTimers();
    expect(state.notice).toBe(notice);
    expect(state.net).toMatchObject({
      phase: "full",
      held: { bottle: { bottle_id: 1 }, sending: false, sent: { text: "寄到了。" } },
    });
  },
);

test("with no nets left a tap throws none, unless a bottle of one's own comes in", async () => {
  const load = vi.fn(async () => {});
  const { fish } = fishing({ ...tools, load });
  const before = bottle(1);
  state = { ...state, net: before, picksLeft: 0 };
  vi.spyOn(driftApi, "pick").mockImplementationOnce(refused(driftErrorCodes.noPicksLeft));
  const cast = fish();
  // The very same object: with no nets left the request goes out without the net being shown as
  // thrown.
  expect(state.net).toBe(before);
  await cast;
  expect(state).toMatchObject({ net: before, notice: "picks" });

  const own = { bottle_id: 2, hit: true, returned: true, remaining_picks: 0 };
  vi.spyOn(driftApi, "pick").mockResolvedValueOnce(own);
  await fish();
  expect(state.net).toEqual(caught(own));
  // Only the returned bottle reloads the reader's own list; the refused attempt before it did not.
  expect(load).toHaveBeenCalledOnce();
});

test("help opens the writer that was closed meanwhile, with every word still in it", async () => {
  const { write, cast, openWriter, closeWriter } = writing({
    ...tools,
    author: { nickname: "", hasBirth: true },
  });
  openWriter();
  write({ content: "我不想再醒来了" });
  const come = slow("postBottle");
  const sent = cast();
  // The request is still pending here, so the care answer meets a closed writer and has to open it
  // again.
  closeWriter();
  come(care);
  await sent;
  expect(state).toMatchObject({
    writing: true,
    care,
    casting: undefined,
    draft: { content: "我不想再醒来了" },
  });
});
