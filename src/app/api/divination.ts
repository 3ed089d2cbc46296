/*
 * Draws and interprets divinations for the user or for somebody else, through the ordinary client.
 * The id that `interpret` needs goes into the path, the language into the query.
 */
import type { Lang } from "#/contract/common";
import type { Recipient } from "#/contract/divination";
import { call } from "./client";

/**
 * Replaces the client's 15 s; `drawForOther` sets its own, twice as long as this.
 */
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
  collection: () => call("GET /divinations/collection"),
  exchangeRarityCard: (poem_id: number) =>
    call("POST /divinations/rarity-card/exchange", { body: { poem_id } }),
};
