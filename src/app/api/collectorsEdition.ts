/*
 * Reads, generates and refreshes the X2 fate book, giving each slow operation a longer timeout
 * than the client's 15 s.
 */
import type { Lang } from "#/contract/common";
import { call } from "./client";

const writing = { timeout: 120_000 };

export const fateBookX2Api = {
  getX2: () => call("GET /fate-books/fate-book-x2"),
  generateX2Teaser: (lang: Lang = "zh") =>
    call("POST /fate-books/fate-book-x2/generate", { query: { tier: "teaser", lang }, ...writing }),
  // Sends `force: true` every time and waits longest of all here, up to 180 s.
  regenerateX2Full: () =>
    call("POST /fate-books/fate-book-x2/unlock/full", { query: { force: true }, timeout: 180_000 }),
  // Takes the id of an existing book; `getX2Status` asks about the same id afterwards.
  generateX2Lang: (id: number, tier: "standard" | "full", lang: Lang) =>
    call("POST /fate-books/fate-book-x2/:id/generate-async", {
      params: { id },
      query: { tier, lang },
      timeout: 30_000,
    }),
  getX2Status: (id: number) => call("GET /fate-books/fate-book-x2/:id/status", { params: { id } }),
  prewarmStatus: () => call("GET /fate-books/fate-book-x2/prewarm/status"),
  refresh: (id: number) =>
    call("POST /fate-books/fate-book-x2/:id/refresh", { params: { id }, timeout: 30_000 }),
};
