/*
 * Runs both kinds of book against a test server with a clock that can be set. Each test follows
 * one book through its life: missing, written, out of date after a changed birth hour, kept when
 * asked for without force, and renewed with it. The order of steps matters, because later
 * expectations compare with the bodies read earlier.
 */
import { expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";

test("a book is written once, read in both languages, and known to be out of date", async () => {
  const { setClock, join, close } = startTestServer();
  // This is 16:00 on 5 March at the user's offset of eight hours, the first day together.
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
  // Nothing is written between the two readings, so the English text must have come from the same
  // writing as the Chinese.
  const { body: english } = await me("GET /fate-books/fate-book", { lang: "en" });
  expect(english.summary).toMatch(/^[\p{Script=Latin}\d]/u);

  // Half past midnight on 12 March, local time, though still the 11th in UTC. Counting from the
  // 5th with both ends included gives 8 days; counting by UTC days would give 7.
  await setClock("2026-03-11T16:30:00Z");
  await me("PATCH /users/me", { body: { birth_hour: 5 } });
  const { body: stale } = await me("GET /fate-books/fate-book");
  expect([stale.stale, stale.days_accompanied]).toEqual([true, 8]);
  // Pages also ask for one when reading failed: that must not replace it.
  const { body: kept } = await me("POST /fate-books/fate-book/generate", { query: { force: false } });
  // The summary must be the old one and still be marked stale, which shows that asking again
  // without force wrote nothing.
  expect([kept.summary, kept.stale]).toEqual([stale.summary, true]);
  const { body: renewed } = await me("POST /fate-books/fate-book/generate", { query: { force: true } });
  // The days stay at 8 instead of starting again at 1, so renewing a book does not reset the time
  // together.
  expect([renewed.summary === stale.summary, renewed.stale, renewed.days_accompanied]).toEqual([
    false,
    false,
    8,
  ]);
  close();
});

test("a year's book is kept until another is asked for, and knows when it is out of date", async () => {
  const { db, setClock, join, close } = startTestServer();
  await setClock("2026-03-05T08:00:00Z");
  const stranger = await join();
  // Those who sign up through a provider have none at first.
  db.run("DELETE FROM births");
  const refused = await stranger("POST /fate-books/fortune-book/generate", { query: { year: 2026 } });
  expect([refused.status, refused.body.message]).toEqual([400, "请先填写出生日期"]);
  expect((await stranger("GET /fortunes/yearly/detail", { query: {} })).status).toBe(400);

  // Joins after births has been emptied, so this user has a birth while the stranger has none.
  const me = await join();
  const missing = await me("GET /fate-books/fortune-book", { query: {} });
  expect([missing.status, missing.body.message]).toEqual([404, "尚未生成"]);
  const { body: written } = await me("POST /fate-books/fortune-book/generate", { query: { year: 2026 } });
  expect(written).toMatchObject({
    year_ganzhi: "丙午",
    created_at: "2026-03-05T16:00:00+08:00",
    stale: false,
    lang_mismatch: false,
  });
  // Without a year the reading falls to the current one, 2026 by the test clock.
  expect((await me("GET /fate-books/fortune-book", { query: {} })).body).toEqual(written);
  // Each year has a book of its own, so the one for 2026 does not answer for 2027.
  expect((await me("GET /fate-books/fortune-book", { query: { year: 2027 } })).status).toBe(404);
  // Both routes share the same lower bound: born in 1990, the user may ask for 1990 itself but not
  // for 1989.
  for (const ask of ["POST /fate-books/fortune-book/generate", "GET /fortunes/yearly/detail"] as const) {
    const { status, body } = await me(ask, { query: { year: 1989 } });
    expect([status, body.message]).toEqual([400, "1989年你还没有出生，最早可以看1990年"]);
    expect((await me(ask, { query: { year: 1990 } })).status).toBe(200);
  }

  await setClock("2026-04-01T08:00:00Z");
  await me("PATCH /users/me", { body: { birth_hour: 5 } });
  const again = { query: { year: 2026, lang: "en" } } as const;
  const { body: kept } = await me("POST /fate-books/fortune-book/generate", again);
  // English was asked for without force, so the Chinese text stays and the two flags alone change.
  expect(kept).toEqual({ ...written, stale: true, lang_mismatch: true });
  const { body: renewed } = await me("POST /fate-books/fortune-book/generate", {
    query: { ...again.query, force: true },
  });
  // The time shown moves to the renewal, unlike the days of the other book, which go on from the
  // first writing.
  expect(renewed).toMatchObject({
    created_at: "2026-04-01T16:00:00+08:00",
    stale: false,
    lang_mismatch: false,
  });
  expect(renewed.summary).toMatch(/^[\p{Script=Latin}\d]/u);
  close();
});
