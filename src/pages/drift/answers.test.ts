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

const page = { isClosed: () => false, after: () => () => {} } as unknown as Page;
const care: DriftCastResult = { crisis: true, accepted: false, care_text: "谢谢你说了出来" };
const good: DriftCastResult = { crisis: false, accepted: true };

let state: DriftState;
const held: Held = {
  get: () => state,
  change: (edit) => {
    state = { ...state, ...edit };
  },
};
const tools = { page, held, load: async () => {} };
const bottle = (bottle_id: number) => caught({ bottle_id, hit: true, remaining_picks: 1 });
beforeEach(() => {
  state = firstState;
});

/** An answer that comes when the test says so. */
function slow(operation: "postBottle" | "replyDrift") {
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
  const sent = reply();
  state = { ...state, net: bottle(2) };
  come(answer);
  await sent;
  expect(state.net).toEqual(bottle(2));
  expect(state.lateCare?.care_text).toBe(shown);
});

test("a net that is refused leaves the reader with the letter being answered", async () => {
  const { fish, handle } = fishing(tools);
  state = { ...state, net: bottle(1) };
  handle({ writing: true, text: "寄到" });
  const before = state.net;
  vi.spyOn(driftApi, "pick").mockRejectedValueOnce(new ApiError("", driftErrorCodes.noPicksLeft));
  await fish();
  expect(state).toMatchObject({ net: before, notice: "picks" });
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
