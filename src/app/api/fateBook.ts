/*
 * Reads and generates the fate book and the yearly fortune book; generating may take up to 120 s.
 */
import type { Lang } from "#/contract/common";
import { call } from "./client";

const writing = { timeout: 120_000 };

export const fateBookApi = {
  getFateBook: () => call("GET /fate-books/fate-book"),
  generateFateBook: (force = false, lang?: Lang) =>
    call("POST /fate-books/fate-book/generate", { query: { force, lang }, ...writing }),
  getFortuneBook: (year?: number) => call("GET /fate-books/fortune-book", { query: { year } }),
  // The year comes before `force`, so forcing without a year is `generateFortuneBook(undefined,
  // true)`.
  generateFortuneBook: (year?: number, force = false, lang?: Lang) =>
    call("POST /fate-books/fortune-book/generate", { query: { force, year, lang }, ...writing }),
};
