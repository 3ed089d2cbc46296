/*
 * Gathers the calls for divinations, talismans and charms, each a thin layer over `call`. The
 * language, where an operation takes one, travels in the query, and the slower calls share one
 * longer timeout.
 */
import type { Lang } from "#/contract/common";
import type { Recipient } from "#/contract/divination";
import type { BodyOf } from "#/contract/operations";
import { call } from "./client";

const reading = { timeout: 60_000 };

export const divinationApi = {
  today: () => call("GET /divinations/today"),
  draw: (force_redraw = false, lang?: Lang) =>
    call("POST /divinations/draw", { query: { force_redraw, lang } }),
  interpret: (id: number, lang?: Lang) =>
    call("POST /divinations/:id/interpret", { params: { id }, query: { lang }, ...reading }),
  drawForOther: (body: Recipient, lang?: Lang) =>
    call("POST /divinations/draw-for-other", { query: { lang }, body, timeout: 120_000 }),
  otherToday: (lang?: Lang) => call("GET /divinations/other/today", { query: { lang } }),
  collection: (lang?: Lang) => call("GET /divinations/collection", { query: { lang } }),
  exchangeRarityCard: (poem_id: number) =>
    call("POST /divinations/rarity-card/exchange", { body: { poem_id } }),
};

/**
 * The body of this operation may be left out, so `undefined` has to be taken off before
 * `pattern_type` can be looked up.
 */
type Draw = NonNullable<BodyOf<"POST /talismans/draw">>;

export const talismanApi = {
  today: () => call("GET /talismans/today"),
  todayForOther: () => call("GET /talismans/today-for-other"),
  // Called without arguments it sends no body at all. `replace` is sent only when true:
  // `draw(undefined, true)` sends just that, and a chosen pattern alone leaves it undefined.
  draw: (pattern_type?: Draw["pattern_type"], replace = false) =>
    call("POST /talismans/draw", {
      body: pattern_type || replace ? { pattern_type, replace: replace || undefined } : undefined,
      ...reading,
    }),
  drawForOther: (body: BodyOf<"POST /talismans/draw-for-other">) =>
    call("POST /talismans/draw-for-other", { body, ...reading }),
  // Goes by offset from 0, not by page: `history(20, 20)` asks for the second twenty.
  history: (limit = 20, offset = 0) => call("GET /talismans/history", { query: { limit, offset } }),
  markShared: (id: number) => call("POST /talismans/:id/share", { params: { id } }),
};

export const charmApi = { collection: (lang?: Lang) => call("GET /charms/collection", { query: { lang } }) };
