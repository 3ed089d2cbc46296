/*
 * Follows the collector's edition through its life: from a summary with locked chapters to the
 * full book, through changes of birth data and language, and to the refusal without a birth date.
 * Each test starts a server of its own and closes it at the end. What runs through them is that
 * the book keeps its id however often it is renewed.
 */
import { expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";

/**
 * The const keeps the tier a literal type, as the typed request expects.
 */
const teaser = { query: { tier: "teaser" as const } };

test("a summary becomes a book of eight chapters, one after the other, and keeps its id", async () => {
  const { join, close } = startTestServer();
  const me = await join();
  expect((await me("GET /fate-books/fate-book-x2")).body.message).toContain("尚未生成");
  // Sent at the same time on purpose: the two must not write two books, so the English request
  // gets the summary of the first one.
  const [first, second] = await Promise.all([
    me("POST /fate-books/fate-book-x2/generate", teaser),
    me("POST /fate-books/fate-book-x2/generate", { query: { tier: "teaser", lang: "en" } }),
  ]);
  expect(second.body.summary).toBe(first.body.summary);
  const { id, chapters } = first.body;
  // Two chapters are open and six locked, which makes eight.
  expect(chapters.map(({ locked }) => locked)).toEqual([false, false, ...Array(6).fill(true)]);
  // Each chapter has either a preview or its detail, never both and never neither.
  expect(chapters.every(({ preview, detail }) => Boolean(preview) !== Boolean(detail))).toBe(true);

  const params = { id };
  // Answers before the chapters are written. The two reads that follow therefore see a book that
  // is already full by tier, yet still pending and incomplete.
  const start = await me("POST /fate-books/fate-book-x2/:id/generate-async", {
    params,
    query: { tier: "full" },
  });
  const { body: early } = await me("GET /fate-books/fate-book-x2");
  const { body: prewarm } = await me("GET /fate-books/fate-book-x2/prewarm/status");
  expect([
    start.body.status,
    early.tier,
    early.gen_status,
    early.report_complete,
    prewarm.generating,
  ]).toEqual(["generating", "full", "pending", false, ["x2_full"]]);
  // Who waits for all of it joins the job that is under way.
  const { body: whole } = await me("POST /fate-books/fate-book-x2/unlock/full", { query: { force: true } });
  // The id shows that force neither replaced the book nor started another one.
  expect([whole.id, whole.gen_status, whole.report_complete]).toEqual([id, "done", true]);
  // The two open chapters of the summary are taken over unchanged; the full tier fills in the
  // rest.
  expect(whole.chapters.slice(0, 2)).toEqual(chapters.slice(0, 2));
  expect((await me("GET /fate-books/fate-book-x2/:id/status", { params })).body.status).toBe("ready");

  // Pages ask for a summary when reading failed: the book must not shrink or change its language.
  const { body: kept } = await me("POST /fate-books/fate-book-x2/generate", {
    query: { tier: "teaser", lang: "en" },
  });
  // A summary in English was asked for, but the full Chinese book comes back.
  expect([kept.tier, kept.lang]).toEqual(["full", "zh"]);
  close();
});

test("refreshing renews a book that is out of date, and leaves any other as it is", async () => {
  const { join, close } = startTestServer();
  const me = await join();
  const { body: book } = await me("POST /fate-books/fate-book-x2/generate", teaser);
  const refresh = async () =>
    (await me("POST /fate-books/fate-book-x2/:id/refresh", { params: { id: book.id } })).body;
  // Nothing has changed since the book was written, so there is nothing to renew.
  expect(await refresh()).toMatchObject({ sections_added: 0 });
  // A new birth hour changes the chart under the book, which marks it as stale until it is
  // refreshed.
  await me("PATCH /users/me", { body: { birth_hour: 5 } });
  expect((await me("GET /fate-books/fate-book-x2")).body.stale).toBe(true);
  expect((await refresh()).sections_added).toBeGreaterThan(0);
  expect((await me("GET /fate-books/fate-book-x2")).body).toMatchObject({ stale: false, id: book.id });

  // Unlike the full book in the test above, one that is still a summary does change its language
  // on request, and keeps its id.
  const english = { query: { tier: "teaser", lang: "en" } } as const;
  const { body: translated } = await me("POST /fate-books/fate-book-x2/generate", english);
  expect([translated.lang, translated.can_generate_en, translated.id]).toEqual(["en", false, book.id]);
  const stranger = await join();
  // The stranger gets a book too, so the 404 below can't come from having none: it shows that the
  // id of another user's book isn't found.
  await stranger("POST /fate-books/fate-book-x2/generate", teaser);
  const theirs = { params: { id: book.id } };
  expect((await stranger("GET /fate-books/fate-book-x2/:id/status", theirs)).status).toBe(404);
  close();
});

test("without a birth date nothing is written, and the refusal says why", async () => {
  const { join, db, close } = startTestServer();
  const me = await join();
  // Removes the birth record directly in the database, after join has set the user up, to reach a
  // state without a birth date.
  db.run("DELETE FROM births");
  const { status, body } = await me("POST /fate-books/fate-book-x2/generate", teaser);
  expect([status, body.message]).toEqual([400, "请先填写出生日期"]);
  close();
});
