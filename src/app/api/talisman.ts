/*
 * Draws talismans for the user or for somebody else, and reads today's, the earlier ones and the
 * charm collection. Both draws get the longer `reading` options.
 */
import type { BodyOf } from "#/contract/operations";
import { call } from "./client";

const reading = { timeout: 60_000 };

/**
 * NonNullable takes undefined out of the body type, so that its fields can be named.
 */
type Draw = NonNullable<BodyOf<"POST /talismans/draw">>;

export const talismanApi = {
  today: () => call("GET /talismans/today"),
  todayForOther: () => call("GET /talismans/today-for-other"),
  // Without arguments there is no body at all. With a pattern alone, `replace` is undefined
  // instead of false; with `replace` alone, `pattern_type` is undefined.
  draw: (pattern_type?: Draw["pattern_type"], replace = false) =>
    call("POST /talismans/draw", {
      body: pattern_type || replace ? { pattern_type, replace: replace || undefined } : undefined,
      ...reading,
    }),
  drawForOther: (body: BodyOf<"POST /talismans/draw-for-other">) =>
    call("POST /talismans/draw-for-other", { body, ...reading }),
  history: (limit: number) => call("GET /talismans/history", { query: { limit } }),
  markShared: (id: number) => call("POST /talismans/:id/share", { params: { id } }),
};

export const charmApi = { collection: () => call("GET /charms/collection") };
