import type { Lang } from "#/contract/common";
import type { BodyOf } from "#/contract/operations";
import { call } from "./client";

const reading = { timeout: 60_000 };

type Draw = NonNullable<BodyOf<"POST /talismans/draw">>;

export const talismanApi = {
  today: () => call("GET /talismans/today"),
  todayForOther: () => call("GET /talismans/today-for-other"),
  draw: (pattern_type?: Draw["pattern_type"], replace = false) =>
    call("POST /talismans/draw", {
      body: pattern_type || replace ? { pattern_type, replace: replace || undefined } : undefined,
      ...reading,
    }),
  drawForOther: (body: BodyOf<"POST /talismans/draw-for-other">) =>
    call("POST /talismans/draw-for-other", { body, ...reading }),
  history: (limit = 20, offset = 0) => call("GET /talismans/history", { query: { limit, offset } }),
  markShared: (id: number) => call("POST /talismans/:id/share", { params: { id } }),
};

export const charmApi = { collection: (lang?: Lang) => call("GET /charms/collection", { query: { lang } }) };
