import { expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";

test("a book is written once, read in both languages, and known to be out of date", async () => {
  const { setClock, join, close } = startTestServer();
  await setClock("2026-03-05T08:00:00Z");
  const me = await join();
  expect((await me("GET /fate-books/fate-book")).status).toBe(404);
  const written = await me("POST /fate-books/fate-book/generate", { query: { force: false } });
  const read = await me("GET /fate-books/fate-book");
  expect(read.body).toEqual(written.body);
  expect([read.body.stale, read.body.days_accompanied, read.body.report_data.cards.length]).toEqual([
    false,
    1,
    5,
  ]);
  const { body: english } = await me("GET /fate-books/fate-book", { lang: "en" });
  expect(english.summary).toMatch(/^[\p{Script=Latin}\d]/u);

  await setClock("2026-03-11T16:30:00Z");
  await me("PATCH /users/me", { body: { birth_hour: 5 } });
  const { body: stale } = await me("GET /fate-books/fate-book");
  expect([stale.stale, stale.days_accompanied]).toEqual([true, 8]);
  // Pages also ask for one when reading failed: that must not replace it.
  const { body: kept } = await me("POST /fate-books/fate-book/generate", { query: { force: false } });
  expect([kept.summary, kept.stale]).toEqual([stale.summary, true]);
  const { body: renewed } = await me("POST /fate-books/fate-book/generate", { query: { force: true } });
  expect([renewed.summary === stale.summary, renewed.stale, renewed.days_accompanied]).toEqual([
    false,
    false,
    8,
  ]);
  close();
});
