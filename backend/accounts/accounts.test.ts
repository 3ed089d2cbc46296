import { generateKeyPairSync, sign } from "node:crypto";
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, test } from "vitest";
import { forgetOldMails } from "#/backend/outbox";
import { startTestServer } from "#/backend/testing";
import { eraseOldRows } from "./users";

const { publicKey, privateKey } = generateKeyPairSync("rsa", { modulusLength: 2048 });
const keys = { keys: [{ ...publicKey.export({ format: "jwk" }), kid: "k1", alg: "RS256" }] };
const server = startTestServer({
  APPLE_CLIENT_ID: "app.lumivar",
  APPLE_KEYS: `data:application/json,${encodeURIComponent(JSON.stringify(keys))}`,
});
const { ask, setClock } = server;
const folder = mkdtempSync(join(tmpdir(), "lumivar-"));
/** As people run it: with files, and without anything for tests. */
const real = startTestServer({ DATA_DIR: folder, SHOW_PHONE_CODES: "" });
const outbox = () => readFileSync(join(folder, "outbox.txt"), "utf8");
afterAll(() => {
  server.close();
  real.close();
  rmSync(folder, { recursive: true });
});

const password = "correct horse";
const newcomer = { nickname: "小满", gender: "female", birth_year: 1990, birth_month: 6, birth_day: 15 };

test("one call signs in and registers, and a wrong password is no lost session", async () => {
  const account = { email: "Ren\u00e9e@example.com", password };
  expect(await ask("POST /auth/login", { body: { ...account, invite_code: "ABC" } })).toMatchObject({
    status: 400,
  });
  const joined = await ask("POST /auth/login", { body: { ...account, ...newcomer } });
  expect(joined.body).toMatchObject({ beta_bonus_points: 20 });

  const again = await ask("POST /auth/login", {
    body: { email: "rene\u0301e@EXAMPLE.com ", password, nickname: "Other" },
  });
  expect(again.body).not.toHaveProperty("beta_bonus_points");
  const { body } = await ask("GET /users/me", { token: again.body.access_token });
  expect(body).toMatchObject({
    nickname: "小满",
    email: "ren\u00e9e@example.com",
    zodiac: "Gemini",
    chinese_zodiac: "Horse",
    birth_hour: null,
    points: 20,
    repair_cards: 1,
  });

  const wrong = await ask("POST /auth/login", {
    body: { ...account, password: "wrong one" },
    lang: "en",
  });
  expect(wrong).toMatchObject({ status: 400, body: { message: expect.stringContaining("password") } });
});

test("a registration may come twice, and never opens another's account unseen", async () => {
  await setClock("2026-03-05T08:00:00Z");
  const account = { email: "hui@example.com", password, ...newcomer };
  const send = async (body: object) => (await ask.raw("POST /auth/login", { body })).body;
  const isNew = expect.objectContaining({ beta_bonus_points: 20 });
  expect([await send(account), await send(account)]).toEqual([isNew, isNew]);
  expect(await send({ ...account, nickname: "大满" })).not.toEqual(isNew);
  expect(await send({ ...account, password: "another one" })).toEqual({
    message: expect.stringContaining("已经注册过"),
  });
  await setClock("2026-03-05T09:00:00Z");
  expect(await send(account)).not.toEqual(isNew);
});

test("an invitation code that was typed must be right, one of a link may be old", async () => {
  await setClock("2026-03-05T08:00:00Z");
  const phone = "13900000009";
  const { dev_code: code = "" } = (await ask("POST /auth/send-code", { body: { phone } })).body;
  const register = (is_code_typed: boolean, invite_code = "NOSUCHCODE") =>
    ask("POST /auth/login-phone", { body: { phone, code, ...newcomer, invite_code, is_code_typed } });
  expect(await register(true)).toMatchObject({
    status: 400,
    body: { message: expect.stringContaining("邀请码") },
  });
  expect((await register(false)).body).toMatchObject({ beta_bonus_points: 20 });
});

test("wrong passwords slow down whoever tries them, also when they come at once", async () => {
  await setClock("2026-03-05T08:00:00Z");
  const email = "bo@example.com";
  const enter = async (visitor: { address?: string; device?: string } = {}, typed = password) =>
    (await ask("POST /auth/login", { body: { email, password: typed }, ...visitor })).status;
  const device = "known".repeat(8);
  const { body } = await ask("POST /auth/login", { body: { email, password, ...newcomer }, device });

  const tries = await Promise.all(Array.from({ length: 8 }, () => enter({}, "guess")));
  expect(tries.sort()).toEqual([400, 400, 400, 400, 400, 429, 429, 429]);
  expect(await enter()).toBe(429);
  expect(await enter({ device: "other".repeat(8) })).toBe(429);
  expect(await enter({ device })).toBe(200);
  expect(await enter({ address: "10.0.0.7" })).toBe(200);
  const change = { old_password: password, new_password: "another one" };
  const { status } = await ask("PATCH /users/me/password", { body: change, token: body.access_token });
  expect(status).toBe(200);
  await setClock("2026-03-05T08:01:00Z");
  expect(await enter({}, "another one")).toBe(200);

  for (let place = 0; place < 50; place++) await enter({ address: `10.0.1.${place}` }, "guess");
  expect(await enter({ address: "10.0.2.1" }, "another one")).toBe(429);
  expect(await enter({ device, address: "10.0.2.1" }, "another one")).toBe(200);
});

/** One window of the app after its sign-in. */
async function signIn(email: string) {
  let pair = (await ask("POST /auth/login", { body: { email, password, ...newcomer } })).body;
  return {
    pair: () => pair,
    isIn: async () => (await ask("GET /users/me", { token: pair.access_token })).status === 200,
    renew: async ({ refresh_token } = pair) => {
      const { status, body } = await ask("POST /auth/refresh", { body: { refresh_token } });
      if (status === 200) pair = body;
      return status;
    },
  };
}

test("a lost answer or a second window signs nobody out, a token that comes again too late does", async () => {
  await setClock("2026-03-05T08:00:00Z");
  const window = await signIn("di@example.com");
  const first = window.pair();
  await setClock("2026-03-05T09:00:30Z");
  expect(await window.isIn()).toBe(false);
  expect(await window.renew()).toBe(200);
  const other = window.pair();
  await setClock("2026-03-05T20:00:00Z");
  expect([await window.renew(first), await window.renew(), await window.renew(other)]).toEqual([
    200, 200, 200,
  ]);
  expect(await window.isIn()).toBe(true);
  expect(await window.renew(first)).toBe(401);
  expect([await window.isIn(), await window.renew()]).toEqual([false, 401]);
});

test("signing out ends the session of one device, a new password those of all others", async () => {
  await setClock("2026-03-05T08:00:00Z");
  const [phone, tablet, stolen] = [
    await signIn("ed@example.com"),
    await signIn("ed@example.com"),
    await signIn("ed@example.com"),
  ];
  await phone.renew();
  const { refresh_token } = phone.pair();
  await ask("POST /auth/logout", { body: { refresh_token } });
  expect([await phone.isIn(), await phone.renew(), await tablet.isIn()]).toEqual([false, 401, true]);

  const body = { old_password: password, new_password: "battery staple" };
  const token = tablet.pair().access_token;
  const answers = await Promise.all([0, 1].map(() => ask("PATCH /users/me/password", { body, token })));
  expect(answers.map(({ status }) => status).sort()).toEqual([200, 401]);
  expect([await stolen.isIn(), await stolen.renew(), await tablet.renew()]).toEqual([false, 401, 401]);
  const { access_token = "" } = answers.find(({ status }) => status === 200)?.body ?? {};
  expect((await ask("GET /users/me", { token: access_token })).status).toBe(200);
});

test("a phone code goes to the outbox alone", async () => {
  const phone = "13900000000";
  expect((await real.ask("POST /auth/send-code", { body: { phone } })).body).toEqual({});
  const [, code = ""] = /To: 13900000000\n.*?(\d{6})/s.exec(outbox()) ?? [];
  expect((await real.ask("POST /auth/login-phone", { body: { phone, code, ...newcomer } })).status).toBe(200);
});

test("a phone code holds five tries and five minutes, for one sign-in", async () => {
  const enter = async (phone: string, code = "") =>
    (await ask("POST /auth/login-phone", { body: { phone, code, ...newcomer } })).status;
  const codeFor = async (phone: string) =>
    (await ask("POST /auth/send-code", { body: { phone } })).body.dev_code;

  await setClock("2026-03-05T08:00:00Z");
  const code = await codeFor("13900000000");
  for (let i = 0; i < 5; i++) expect(await enter("13900000000", "wrong")).toBe(400);
  await setClock("2026-03-05T08:00:31Z");
  expect(await enter("13900000000", code)).toBe(400);

  const late = await codeFor("13900000002");
  await setClock("2026-03-05T08:05:32Z");
  expect(await enter("13900000002", late)).toBe(400);
  const good = await codeFor("13900000002");
  expect([await enter("13900000002", good), await enter("13900000002", good)]).toEqual([200, 400]);
});

test("nobody can use up or replace a phone code that another has asked for", async () => {
  const phone = "13900000001";
  const stranger = { address: "10.0.0.7" };
  const { dev_code: code = "" } = (await ask("POST /auth/send-code", { body: { phone } })).body;
  await ask("POST /auth/send-code", { body: { phone }, ...stranger });
  const enter = async (typed: string, visitor = {}) =>
    (await ask("POST /auth/login-phone", { body: { phone, code: typed, ...newcomer }, ...visitor })).status;
  for (let i = 0; i < 5; i++) expect(await enter("wrong", stranger)).toBe(400);
  // A new code gives no new tries.
  await ask("POST /auth/send-code", { body: { phone }, ...stranger });
  expect(await enter("wrong", stranger)).toBe(429);
  expect(await enter(code)).toBe(200);
});

test("a stranger who asks for thousands of codes pushes out none of the others'", async () => {
  await setClock("2026-03-05T08:00:00Z");
  const phone = "13900000004";
  const { dev_code: code = "" } = (await ask("POST /auth/send-code", { body: { phone } })).body;
  server.db.run(
    `WITH RECURSIVE many (n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM many WHERE n < 10000)
     INSERT INTO phone_codes (phone, caller, code_hash, until, address)
     SELECT n, 'stranger', '', ?, 'stranger' FROM many`,
    Date.parse("2026-03-05T08:05:01Z"),
  );
  for (const other of ["13900000005", "13900000006"])
    await ask("POST /auth/send-code", { body: { phone: other } });
  const { status } = await ask("POST /auth/login-phone", { body: { phone, code, ...newcomer } });
  expect(status).toBe(200);
  server.db.run("DELETE FROM phone_codes");
});

test("an identity token counts when its provider signed it for this app", async () => {
  await setClock("2026-03-05T08:00:00Z");
  const good = { iss: "https://appleid.apple.com", aud: "app.lumivar", sub: "a1", exp: 1772700000 };
  const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString("base64url");
  const issue = (claims: object, head: object = { alg: "RS256", kid: "k1" }) => {
    const text = `${encode(head)}.${encode(claims)}`;
    return `${text}.${sign("sha256", Buffer.from(text), privateKey).toString("base64url")}`;
  };
  const enter = (id_token: string) =>
    ask("POST /auth/apple/login", { body: { id_token, nickname: "Star", gender: "female", birth_hour: 9 } });

  const forged = `${issue(good).split(".")[0]}.${encode({ ...good, sub: "a2" })}.${issue(good).split(".")[2]}`;
  const refused = {
    "for another app": issue({ ...good, aud: "app.other" }),
    "from somebody else": issue({ ...good, iss: "https://example.com" }),
    expired: issue({ ...good, exp: 1772600000 }),
    unsigned: `${encode({ alg: "none", kid: "k1" })}.${encode(good)}.`,
    forged,
    garbage: "a.b.c",
  };
  for (const [why, token] of Object.entries(refused)) expect((await enter(token)).status, why).toBe(400);

  expect((await enter(issue(good))).body).toMatchObject({ beta_bonus_points: 20 });
  const { body } = await enter(issue(good));
  expect(body).not.toHaveProperty("beta_bonus_points");
  expect(
    await ask("POST /auth/google/login", { body: { id_token: issue(good), nickname: "Star" } }),
  ).toMatchObject({
    status: 400,
  });

  // This way there may be no birth date: it can be added once.
  const token = body.access_token;
  const joined = (await ask("GET /users/me", { token })).body;
  expect(joined).toMatchObject({ gender: "female", birth_hour: 9 });
  expect(joined).not.toHaveProperty("birth_year");
  expect((await ask("GET /bazi/chart", { token })).body).toEqual({ has_birth: false });
  const date = { birth_year: 2000, birth_month: 2, birth_day: 29 };
  expect((await ask("PATCH /users/me", { body: date, token })).status).toBe(200);
  expect((await ask("PATCH /users/me", { body: date, token })).status).toBe(400);
});

test("edit rules of the profile", async () => {
  await setClock("2026-03-05T08:00:00Z");
  const me = await server.join();
  const change = async (body: object) => (await me.raw("PATCH /users/me", { body })).status;
  expect(await change({ nickname: "  " })).toBe(400);
  expect(await change({ nickname: "惊蛰" })).toBe(200);
  expect(await change({ nickname: "谷雨" })).toBe(400);
  expect(await change({ birth_year: 1991, birth_month: 1, birth_day: 1 })).toBe(400);
  expect(await change({ birth_hour: 12 })).toBe(200); // The same branch as 11: nothing changes.
  for (const hour of [1, 3, 5]) expect(await change({ birth_hour: hour })).toBe(200);
  expect(await change({ birth_hour: 7 })).toBe(400);
  expect(await change({ nickname: "a", gender: "male" })).toBe(400);

  const { body } = await me("GET /users/me");
  expect(body).toMatchObject({
    nickname: "惊蛰",
    last_nickname_updated_at: "2026-03-05 16:00:00",
    birth_hour: 5,
    birth_zhi: "卯",
    birth_hour_edit_remaining: 0,
    birth_edit_window_active: false,
  });
  await setClock("2026-04-04T08:00:10Z");
  expect(await change({ nickname: "谷雨" })).toBe(200);
  expect(await change({ birth_hour: 7 })).toBe(200);
});

test("a deleted account is gone at once, and its address is free", async () => {
  const account = { email: "eva@example.com", password, ...newcomer };
  const { body } = await ask("POST /auth/login", { body: account });
  const token = body.access_token;
  // One sign-in is under way when the account goes.
  const signIn = ask("POST /auth/login", { body: { email: account.email, password } });
  expect((await ask("DELETE /users/me", { token })).status).toBe(200);
  expect((await signIn).status).toBe(400);
  expect((await ask("GET /users/me", { token })).status).toBe(401);
  expect((await ask("POST /auth/refresh", { body: { refresh_token: body.refresh_token } })).status).toBe(401);
  expect((await ask("POST /auth/login", { body: account })).body).toMatchObject({ beta_bonus_points: 20 });

  const { id } = server.db.get<{ id: number }>("SELECT id FROM users WHERE deleted_at IS NOT NULL") ?? {
    id: 0,
  };
  const tables = server.db.all<{ name: string }>(
    "SELECT m.name FROM sqlite_schema m, pragma_table_info(m.name) c WHERE m.type = 'table' AND c.name = 'user_id'",
  );
  const left = () =>
    tables
      .filter(({ name }) => server.db.get(`SELECT 1 FROM ${name} WHERE user_id = ?`, id))
      .map(({ name }) => name);
  expect(left()).toEqual(["births", "ledger"]);
  eraseOldRows(server.db, Date.parse("2026-05-05T08:00:00Z"));
  expect(left()).toEqual([]);
});

test("nothing is left of a deleted account's mails, and of others after a day", async () => {
  await real.setClock("2026-03-05T08:00:00Z");
  const join = async (email: string) => {
    const { access_token: token } = (
      await real.ask("POST /auth/login", { body: { email, password, ...newcomer } })
    ).body;
    await real.ask("POST /auth/email/verify-request", { token });
    return token;
  };
  const token = await join("gil@example.com");
  await join("hal@example.com");
  await real.ask("DELETE /users/me", { token });
  expect(outbox()).not.toContain("gil@");
  expect(outbox()).toContain("hal@");
  forgetOldMails({ dataFolder: folder }, Date.parse("2026-03-06T08:00:01Z"));
  expect(outbox()).not.toContain("hal@");
});

test("what was done in the app is forgotten after 180 days", () => {
  const noted = Date.parse("2026-03-05T08:00:00Z");
  server.db.run("INSERT INTO events VALUES ('one', NULL, 'daily_view', '{}', ?)", noted);
  const left = (days: number) => {
    eraseOldRows(server.db, noted + days * 86_400_000);
    return server.db.all("SELECT * FROM events").length;
  };
  expect([left(180), left(181)]).toEqual([1, 0]);
});

test("after a long pause old events go in pieces, which hold up nobody", () => {
  server.db.run(
    `WITH RECURSIVE numbers (n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM numbers WHERE n < 2500)
     INSERT INTO events SELECT 'old ' || n, NULL, 'daily_view', '{}', n FROM numbers`,
  );
  const erase = () => eraseOldRows(server.db, Date.parse("2026-03-05T08:00:00Z"));
  expect([erase(), erase(), erase()]).toEqual([true, true, false]);
  expect(server.db.all("SELECT * FROM events")).toEqual([]);
});

test("the link in the mail verifies the address, however often it is opened", async () => {
  const { body } = await real.ask("POST /auth/login", {
    body: { email: "fay@example.com", password, ...newcomer },
  });
  const token = body.access_token;
  expect((await real.ask("POST /auth/email/verify-request", { token })).body).toEqual({
    already_verified: false,
  });
  const [, link = ""] = /To: fay@.*?api\/v1(\S+)/s.exec(outbox()) ?? [];
  const open = async (path: string) => (await real.ask.raw(`GET ${path}`)).location;
  expect(await open("/auth/email/verify?token=made-up")).toContain("verified=0");
  for (let i = 0; i < 2; i++) expect(await open(link)).toContain("verified=1");
  expect((await real.ask("GET /users/me", { token })).body).toMatchObject({ email_verified: true });
});

test("the log holds no secret", () => {
  const log = server.lines.join("\n");
  expect(log).toContain("POST /api/v1/auth/login 200");
  expect(log).not.toMatch(/correct horse|example\.com|Bearer|token=/);
});
