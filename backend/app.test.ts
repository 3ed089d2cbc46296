/*
 * Sends requests to a running test server and checks status, wording, language and what is left in
 * the database. Most tests share one server and its database, so rows and the clock carry over
 * from one to the next. Tests that break a table, fake the timers or need other settings start a
 * server of their own and close it. The last two send nothing: they check the order of routes and
 * the types of a handler.
 */
import { afterAll, expect, test, vi } from "vitest";
import type { PushType } from "#/contract/push";
import { createApp } from "./app";
import { qrPicture } from "./qrPicture";
import { type Route, route } from "./route";
import { inOrder } from "./routes";
import { readSettings } from "./settings";
import { startTestServer } from "./testing";

const { ask, setClock, join, db, close } = startTestServer();
afterAll(close);

test("each guest gets what the page can show", async () => {
  const next = { code: "streak_3", current_days: 0, goal: 3, need_days: 3 };
  // A row without a body compares the status and asks nothing of the content, since the empty
  // object matches whatever fields come.
  const table: [operation: string, status: number, body?: object][] = [
    ["GET /almanac/today", 200],
    ["GET /almanac/1900-01-01", 200],
    ["GET /ads/slots", 200, { slots: [] }],
    [
      "GET /app/update/check?platform=android&current=1&channel=stable&pending=",
      200,
      { action_required: false },
    ],
    ["GET /fortunes/daily", 200],
    ["GET /badges/mine", 200, { total: 0, unlocked: [], next }],
    ["GET /bazi/chart?polish=0", 200, { has_birth: false }],
    ["GET /bazi/dayun-curve", 200, { has_birth: false, da_yun: [] }],
    ["GET /celebrities/birth/3/5", 200],
    ["GET /celebrities/avatar?name=x", 200, { url: "" }],
    ["GET /circle/posts", 200, {}],
    ["GET /friendships?page=1", 401],
    ["GET /friendships/kin", 401],
    ["GET /users/me", 403],
    ["POST /daily-sign/checkin", 403],
    ["GET /fusion-report", 403],
  ];
  for (const [operation, status, body = {}] of table) {
    expect(await ask.raw(operation), operation).toMatchObject({ status, body });
    // A token that isn't valid gets 401 even where a guest without one gets 200, so the page
    // learns that its session is over.
    const stale = await ask.raw(operation, { token: "old" });
    expect(stale.status, `${operation} with a token that is over`).toBe(401);
  }
});

test("bad input gets a clear message and changes nothing", async () => {
  const me = await join();
  const before = (await me("GET /users/me")).body;
  const birth = { birth_year: 1990, birth_month: 6, birth_day: 15 };
  // This would be accepted as it stands. Most sign-in rows below spoil one part of it, so that the
  // refusal can only come from that part.
  const account = { email: "new@example.com", password: "123456", nickname: "小满", ...birth };
  const table: [operation: string, body: unknown, status?: number][] = [
    ["POST /auth/login", undefined],
    ["POST /auth/login", "{broken"],
    ["POST /auth/login", "null"],
    ["POST /auth/login", [account]],
    ["POST /auth/login", { ...account, email: { $ne: "" } }],
    ["POST /auth/login", { ...account, email: "nobody" }],
    ["POST /auth/login", { ...account, password: "12345" }],
    ["POST /auth/login", { ...account, nickname: "一二三四五六七八九十十一十二" }],
    ["POST /auth/login", { ...account, nickname: undefined }],
    ["POST /auth/login", { ...account, birth_month: 2, birth_day: 31 }],
    ["POST /auth/login", { ...account, birth_day: undefined }],
    ["POST /auth/login", { ...account, birth_year: 1914 }],
    ["POST /auth/login", { ...account, birth_year: 2999 }],
    ["POST /auth/login", { ...account, birth_tz: "Mars/Crater" }],
    ["POST /auth/login", { ...account, nickname: "长".repeat(400_000) }, 413],
    ["POST /event-track", `{"events":[${"[".repeat(5000)}${"]".repeat(5000)}]}`],
    ["PATCH /users/me", {}],
    ["PATCH /users/me", { points: 1000 }],
    ["PATCH /users/me", { nickname: 5 }],
    ["PATCH /users/me", { nickname: "\u200b\0" }],
    ["PATCH /users/me", { avatar: "javascript:alert(1)" }],
    ["PATCH /users/me", { birth_location: "上海" }],
    ["PATCH /users/me/password", { old_password: "a", new_password: "123456789" }],
    ["GET /almanac/2026-02-31", undefined],
    ["GET /almanac/1899-12-31", undefined],
    ["GET /almanac/month/2026/13", undefined],
    ["DELETE /push/subscribe/1%20OR%201=1", undefined],
    ["GET /push/logs?page=-1", undefined],
    ["GET /no/such/thing", undefined, 404],
    [
      "POST /push/subscribe",
      { channel: "a", device_token: "a", push_types: ["recall"], remaining_quota: 1e300 },
    ],
  ];
  for (const [operation, body, status = 400] of table) {
    // Cut short because one nickname has 400,000 characters. JSON.stringify gives undefined for a
    // missing body, hence the question mark.
    const label = `${operation} ${JSON.stringify(body)?.slice(0, 200)}`;
    const zh = await me.raw(operation, { body });
    // One Chinese character is enough here, while the English message below must not contain a
    // single one.
    expect(zh, label).toMatchObject({ status, body: { message: expect.stringMatching(/[一-龥]/) } });
    const en = await me.raw(operation, { body, lang: "en" });
    expect(en, label).toMatchObject({ status, body: { message: expect.stringMatching(/^[^一-龥]+$/) } });
  }
  // Hours end at 23, so 24 is the first that is refused. The message names the field in words and
  // not by its key.
  expect((await me("PATCH /users/me", { body: { birth_hour: 24 }, lang: "en" })).body).toEqual({
    message: "The birth hour is missing or not valid.",
  });
  expect((await me("GET /users/me")).body).toEqual(before);
  // Without a nickname and a birth date this can only sign in to an account that exists, so a 400
  // shows that none of the rows above created one.
  const { status } = await ask("POST /auth/login", { body: { email: account.email, password: "123456" } });
  expect(status).toBe(400);
});

test("whoever chooses push messages anew no longer gets what was switched off", async () => {
  const me = await join();
  const choose = (...push_types: PushType[]) =>
    me("POST /push/subscribe", {
      body: { channel: "wechat_subscribe", device_token: "auto", push_types, remaining_quota: 1 },
    });
  await choose("daily_sign", "recall");
  await choose("weekly_fortune", "recall");
  const { body } = await me("GET /push/subscriptions");
  // The second choice replaces the first for the same channel and device: one subscription is
  // left, without daily_sign. The types come back in another order than they were chosen in.
  expect(body.map(({ push_types }) => push_types)).toEqual([["recall", "weekly_fortune"]]);
});

test("reports that nobody has asked for yet are missing, not broken", async () => {
  const me = await join();
  for (const report of ["/fate-books/fate-book", "/fate-books/fate-book-x2", "/fusion-report"]) {
    // The answer is expected in Chinese although the request asks for English.
    const answer = await me.raw(`GET ${report}`, { lang: "en" });
    expect(answer).toMatchObject({ status: 404, body: { message: expect.stringContaining("尚未生成") } });
  }
});

test("a day has one score wherever it shows", async () => {
  // This moves the clock of the shared server, and no later test sets it back.
  await setClock("2026-03-05T08:00:00Z");
  const me = await join();
  const { overall_score } = (await me("GET /fortunes/daily")).body;
  expect((await me("POST /daily-sign/checkin")).status).toBe(200);
  const { body } = await me("GET /daily-sign/history");
  // The history must hold the score that the daily page showed before the check-in.
  expect(body).toMatchObject({ list: [{ sign_date: "2026-03-05", fortune_score: overall_score }] });
});

test("a request with the token alone speaks the user's language, not the browser's", async () => {
  const me = await join();
  // This request leaves English behind as the user's language, which the next one has to fall back
  // on.
  await me("GET /users/me", { lang: "en" });
  // The missing events are intended: the wording of the error tells which language was chosen,
  // against a header that prefers Chinese.
  const { body } = await me.raw("POST /event-track", { body: {}, lang: "zh-CN,zh;q=0.9", offset: null });
  expect(body).toEqual({ message: '"events" is missing or not valid.' });
});

/**
 * Builds a complete event, so that a test varies only the id, which decides about duplicates, and
 * the props, which decide about size.
 */
const eventNamed = (event_id: string, props = {}) => {
  const where = { device: "h5", region: "zh", ts: "2026-03-05T20:00:00.000Z" } as const;
  return { event_name: "daily_view", props, event_id, session_id: "s", device_id: "d", ...where };
};

test("an event that comes twice is kept once", async () => {
  const me = await join();
  const body = { events: [eventNamed("e1")] };
  for (let i = 0; i < 2; i++) expect((await me("POST /event-track", { body })).status).toBe(200);
  // Counts the whole table, so no earlier test may store an event, and the test that inserts
  // thousands has to come later.
  expect(db.all("SELECT * FROM events")).toHaveLength(1);
});

test("guests cannot fill the disk with events", async () => {
  // Adds 11,000 events without a user, old1 to old11000, which is more than the server is expected
  // to keep for guests.
  db.run(`INSERT INTO events WITH RECURSIVE old (n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM old WHERE n < 11000)
          SELECT 'old' || n, NULL, 'daily_view', '{}', n FROM old`);
  // The second text takes 3,000 bytes in UTF-8, as each of these characters needs three.
  const events = [eventNamed("small"), eventNamed("large", { text: "长".repeat(1000) })];
  // The request succeeds as a whole even though one of its events is dropped.
  expect((await ask("POST /event-track", { body: { events } })).status).toBe(200);
  const kept = db.all<{ event_id: string }>("SELECT event_id FROM events WHERE user_id IS NULL");
  // With the new event among them, at least 992 of the old ones must have gone to get below this
  // number.
  expect(kept.length).toBeLessThan(10_010);
  expect(kept).toContainEqual({ event_id: "small" });
  expect(kept).not.toContainEqual({ event_id: "large" });
});

test("the server outlives a database that cannot be tidied", () => {
  // The timers have to be faked before the server starts, or its daily tidying would wait on the
  // real clock.
  vi.useFakeTimers();
  const own = startTestServer();
  own.db.run("DROP TABLE phone_codes");
  // 25 hours take it past the daily run, which now fails on the dropped table. The error must end
  // up in the log and not stop the process.
  vi.advanceTimersByTime(25 * 3_600_000);
  vi.useRealTimers();
  expect(own.lines.join()).toContain("phone_codes");
  own.close();
});

test("a native shell may read every answer, failures too; other sites may not", async () => {
  const { app, close: stop } = createApp({
    ...readSettings({}),
    dataFolder: ":memory:",
    appOrigins: ["capacitor://localhost"],
  });
  const allowed = async (Origin: string, path: string) => {
    const answer = await app.request(`/api/v1${path}`, { headers: { Origin } });
    return answer.headers.get("access-control-allow-origin");
  };
  // A guest gets 200 from the first path and 403 from the second, so the header is checked on a
  // failure too.
  for (const path of ["/ads/slots", "/users/me"]) {
    expect(await allowed("capacitor://localhost", path)).toBe("capacitor://localhost");
    expect(await allowed("https://example.com", path)).toBeNull();
  }
  stop();
});

test("behind a proxy links carry the public address", async () => {
  // The address ends in a slash, and the expected link has just one before its query.
  const own = startTestServer({ PUBLIC_URL: "https://stars.example/" });
  const birth = { birth_year: 1990, birth_month: 6, birth_day: 15 };
  const body = { email: "gu@example.com", password: "a long one", nickname: "小满", ...birth };
  const token = (await own.ask("POST /auth/login", { body })).body.access_token;
  const { invite_code } = (await own.ask("GET /users/me", { token })).body;
  const { qrcode } = (await own.ask("GET /users/me/qrcode", { token })).body;
  // Drawing the expected link again and comparing pictures saves reading the code back.
  expect(qrcode).toBe(qrPicture(`https://stars.example/?invite_code=${invite_code}`));
  own.close();
});

test("no route hides another", () => {
  const stub = (operation: string) => ({ operation }) as Route<string>;
  const paths = ["GET /almanac/:date", "GET /almanac/today"].map(stub);
  // The fixed path must come before the one with a parameter, which would otherwise take "today"
  // for a date.
  expect(inOrder(paths)).toEqual([paths[1], paths[0]]);
  // :date and :day match the same addresses, so no order could help. The error names the second of
  // them.
  expect(() => inOrder([...paths, stub("GET /almanac/:day")])).toThrow("GET /almanac/:day");
});

// The type checker does the real work here: it complains if the line below stops being an error.
// Running the test shows only that route can be called.
test("a part of a request that nobody checked is not there by type", () => {
  // @ts-expect-error: the contract has a query, this route has no check for it.
  route("GET /friendships", {}, ({ query }) => ({ list: [], total: query.page }));
});
