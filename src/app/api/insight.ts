/*
 * Sends each kind of reading to its own endpoint and pages through earlier ones. Body types come
 * from the contract, so a change there shows up here as a type error.
 */
import type { BodyOf } from "#/contract/operations";
import { call } from "./client";

/**
 * Spread into the options of the requests for a reading; the deck preview and the history go
 * without it and keep the client's default.
 */
const reading = { timeout: 60_000 };

export const insightApi = {
  bazi: (body: BodyOf<"POST /insights/bazi">) => call("POST /insights/bazi", { body, ...reading }),
  iching: (body: BodyOf<"POST /insights/iching">) => call("POST /insights/iching", { body, ...reading }),
  compatibility: (body: BodyOf<"POST /insights/compatibility">) =>
    call("POST /insights/compatibility", { body, ...reading }),
  dateSelectionInterpret: (event: string) =>
    call("POST /insights/date-selection/interpret", { body: { event }, ...reading }),
  naming: (body: BodyOf<"POST /insights/naming">) => call("POST /insights/naming", { body, ...reading }),
  companyNaming: (body: BodyOf<"POST /insights/company-naming">) =>
    call("POST /insights/company-naming", { body, ...reading }),
  tarotDeckPreview: (body: BodyOf<"POST /insights/tarot/deck">) =>
    call("POST /insights/tarot/deck", { body }),
  tarot: (body: BodyOf<"POST /insights/tarot">) => call("POST /insights/tarot", { body, ...reading }),
  // Pages count from 1. Without a `type` the query still has that key, holding undefined.
  history: (type?: string, page = 1, page_size = 20) =>
    call("GET /insights/history", { query: { page, page_size, type } }),
  historyDetail: (id: number) => call("GET /insights/history/:id", { params: { id } }),
};
