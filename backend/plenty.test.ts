/*
 * Checks that each kind of entry has a daily ceiling of its own for each user. One server and two
 * users serve the whole test. For every kind the counter is pushed up, and the clock then moves to
 * the refusal, to the next day and back.
 */
import { afterAll, expect, test } from "vitest";
import { startTestServer } from "./testing";

const { join, setClock, db, close } = startTestServer();
afterAll(close);

test("whoever fills the disk is stopped in words, until the next day, and nobody else", async () => {
  await setClock("2026-03-05T08:00:00Z");
  const [an, bo] = [await join(), await join()];
  const id = (await an("POST /ai-chat/sessions", { query: { type: "rerod" } })).body.session_id;
  const things = {
    diary: (me: typeof an) => me("POST /growth-journals", { body: { content: "晴", is_public: false } }),
    reading: (me: typeof an) => me("POST /insights/iching", { body: { question: "该走吗" } }),
    chat: (me: typeof an) =>
      me("POST /ai-chat/sessions/:id/messages", { params: { id }, body: { content: "在吗" } }),
    share: (me: typeof an) => me("POST /share-logs", { body: { share_type: "daily" } }),
  };
  for (const [kind, send] of Object.entries(things)) {
    expect((await send(an)).status, kind).toBe(200);
    // Saves sending thousands of entries. It changes only rows that exist, so the successful
    // request above has to come first.
    db.run("UPDATE daily_counts SET count = 100000 WHERE kind = ?", kind);
    await setClock("2026-03-05T08:01:00Z");
    expect(await send(an), kind).toMatchObject({
      status: 429,
      body: { message: expect.stringContaining("今天") },
    });
    // The chat session was opened by the first user, so the second one can't stand in here.
    if (kind !== "chat") expect((await send(bo)).status, kind).toBe(200);
    await setClock("2026-03-06T08:01:00Z");
    expect((await send(an)).status, kind).toBe(200);
    // Back to the first day, where the next kind begins.
    await setClock("2026-03-05T08:00:00Z");
  }
});
