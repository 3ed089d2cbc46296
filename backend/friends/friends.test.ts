/*
 * Plays whole stories between people on a test server: inviting, answering, comparing, parting,
 * finding kin, keeping journals and collecting celebrities. Each test starts its own server and
 * acts through the functions that join returns, one for each person, so most checks look at the
 * same thing from both sides. Steps within a test build on each other, and where waiting matters
 * the clock is set by hand.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";

const id = (id: number) => ({ params: { id } });

test("two people, from the first invitation to parting", async () => {
  // Both are born on one day of the year, two years apart: kin with a common sun sign, but not of
  // the same age.
  const { join } = startTestServer();
  // The first day of a sign.
  const born = { birth_year: 1990, birth_month: 10, birth_day: 23, birth_hour: 16 };
  const [an, bo] = [
    await join({ nickname: "安", ...born }),
    await join({ nickname: "波", ...born, birth_year: 1992 }),
  ];
  const codeOf = async (who: typeof an) => (await who("GET /users/me/card")).body.invite_code;
  // The code is sent in small letters with a space in front, as people type or paste it, and has
  // to be recognized all the same.
  const invite = async (who: typeof an, code: string) =>
    who("POST /friendships/invite", { body: { invite_code: ` ${code.toLowerCase()}`, message: "  你好 " } });

  // Nobody can invite themselves, and an unknown code is refused with the same status.
  expect((await invite(an, await codeOf(an))).status).toBe(400);
  expect((await invite(an, "XXXXXX")).status).toBe(400);
  const { body: sent } = await invite(an, await codeOf(bo));
  expect(sent.status).toBe("pending");
  // Asking again while the first invitation is open returns that one and makes no second.
  expect((await invite(an, await codeOf(bo))).body).toEqual(sent);
  const [asked = { id: 0 }] = (await bo("GET /friendships/requests")).body.list;
  // Only whoever was asked may answer, and friends alone may compare.
  expect((await an("POST /friendships/:id/accept", id(asked.id))).status).toBe(404);
  expect((await an("GET /friendships/:id/compare", id(asked.id))).status).toBe(400);

  // Inviting somebody who has already invited you counts as a yes, so the id is that of the first
  // invitation.
  expect((await invite(bo, await codeOf(an))).body).toEqual({ id: asked.id, status: "accepted" });
  expect((await invite(bo, await codeOf(an))).status).toBe(400);
  // Once accepted, an invitation is no longer listed as sent.
  expect((await an("GET /friendships/sent")).body.total).toBe(0);
  // The year differs and they are kin nonetheless: month and day decide.
  expect((await an("GET /friendships/kin")).body.list).toMatchObject([{ nickname: "波", birth_year: 1992 }]);
  // Has to be counted before the comparison below, which earns a badge of its own.
  expect((await an("GET /gamification/summary")).body.badge_stats.earned).toBe(1);

  const { body: one } = await an("GET /friendships/:id/compare", id(asked.id));
  const { body: other } = await bo("GET /friendships/:id/compare", id(asked.id));
  expect(one).toMatchObject({ is_kin: true, friend: { nickname: "波", zodiac: "Scorpio" } });
  // The point about a common sun sign has to appear, and 23 October must count as Scorpio for both
  // years.
  expect(one.resonance_points.map(({ desc }) => desc).join()).toContain("天蝎座");
  // Whoever looks is named first. The dots beside the names allow for any quotation mark, and the
  // s flag lets the match run across lines.
  expect(one.compatibility.interpretation).toMatch(/\*\*.安.\*\*.*\*\*.波.\*\*/s);
  // The score is told twice, in words and as a number, and the two must not drift apart.
  expect(one.compatibility.interpretation).toContain(`${one.compatibility.overall_score} 分`);
  // The overall score doesn't depend on who looks, though single dimensions may.
  expect(one.compatibility.overall_score).toBe(other.compatibility.overall_score);

  // The one who was invited can end it too, and it ends for both.
  expect((await bo("DELETE /friendships/:id", id(asked.id))).status).toBe(200);
  expect((await an("GET /friendships")).body).toEqual({ list: [], total: 0 });
  expect((await an("DELETE /friendships/:id", id(asked.id))).status).toBe(404);
});

test("until they agree, two people learn no more of each other than their faces", async () => {
  const { join } = startTestServer();
  const [an, bo] = [await join({ nickname: "安" }), await join({ nickname: "波" })];
  const { invite_code } = (await bo("GET /users/me/card")).body;
  await an("POST /friendships/invite", { body: { invite_code, message: "你好" } });
  // Gives the sender's view first, then that of the person asked.
  const told = async () => [
    (await an("GET /friendships/sent")).body.list[0],
    (await bo("GET /friendships/requests")).body.list[0],
  ];
  // Compared with toEqual, so a birth date or any other extra field in an open invitation fails
  // the test.
  const face = (nickname: string, is_kin: boolean) => ({
    id: expect.any(Number),
    message: "你好",
    counterpart: { id: expect.any(Number), nickname, avatar: "", is_kin },
  });
  expect(await told()).toEqual([face("波", true), face("安", true)]);
  // Their common birthday would tell each the other's.
  await bo("PATCH /users/me", { body: { discoverable: false } });
  // One person's setting hides the kinship from both, the sender included.
  expect(await told()).toEqual([face("波", false), face("安", false)]);
  const [, asked] = await told();
  await bo("POST /friendships/:id/accept", id(asked?.id ?? 0));
  // Agreeing opens the birthday to the friend, although the setting is still off.
  expect((await an("GET /friendships")).body.list).toMatchObject([
    { counterpart: { is_kin: true, birth_month: 6, birth_day: 15 } },
  ]);
});

test("an invitation is looked at before it goes out, and a no holds for a week", async () => {
  const { join, setClock } = startTestServer();
  await setClock("2026-03-05T08:00:00Z");
  const [an, bo] = [await join(), await join()];
  const { invite_code } = (await bo("GET /users/me/card")).body;
  const ask = async (message = "") =>
    (await an("POST /friendships/invite", { body: { invite_code, message } })).body;
  // A rude message is refused with the words of refuseUnfit, and the next check shows that no
  // invitation was left behind.
  expect((await ask("你这个傻逼")).message).toContain("刺痛");
  const requests = async () => (await bo("GET /friendships/requests")).body.list;
  expect(await requests()).toEqual([]);

  // An invitation needs no message. The refusal before it doesn't stand in the way either.
  await ask();
  const [asked] = await requests();
  await bo("POST /friendships/:id/reject", id(asked?.id ?? 0));
  // Six days and one hour after the no, 23 hours are left, which are told as one day.
  await setClock("2026-03-11T09:00:00Z");
  expect((await ask()).message).toContain("过 1 天");
  // One minute past the full week.
  await setClock("2026-03-12T08:01:00Z");
  expect((await ask()).status).toBe("pending");
  // The rejected invitation doesn't come back beside the new one.
  expect(await requests()).toHaveLength(1);
});

test("whoever guesses invite codes has to wait, and a right one in between doesn't help", async () => {
  const { join, ask, setClock } = startTestServer();
  await setClock("2026-03-05T08:00:00Z");
  const [an, bo, cy] = [await join(), await join(), await join()];
  const codeOf = async (who: typeof an) => (await who("GET /users/me/card")).body.invite_code;
  const invite = async (who: typeof an, invite_code: string) =>
    (await who("POST /friendships/invite", { body: { invite_code } })).status;
  // Four wrong codes are still just refused. The right one after them must not set the count back,
  // so the fifth wrong code closes the door even to a valid one.
  for (let tries = 0; tries < 4; tries++) expect(await invite(an, "WRONG1")).toBe(400);
  expect(await invite(an, await codeOf(bo))).toBe(200);
  expect(await invite(an, "WRONG1")).toBe(400);
  expect(await invite(an, await codeOf(cy))).toBe(429);
  // The wait belongs to the one who guessed; others can invite as before.
  expect(await invite(bo, await codeOf(cy))).toBe(200);

  const newcomer = { nickname: "满", birth_year: 1990, birth_month: 6, birth_day: 15 };
  const typed = { invite_code: "WRONG1", is_code_typed: true };
  const body = { email: "hui@example.com", password: "secret12", ...newcomer, ...typed };
  const register = async () => (await ask("POST /auth/login", { body })).status;
  expect(await register()).toBe(400);
  // Registering with a typed code is counted as well. The loop goes far enough to reach the limit
  // without fixing at which try it lies.
  for (let guess = 0; guess < 50; guess++) await register();
  expect(await register()).toBe(429);
  // Newcomers of one address wait for each other, and nobody else does.
  const dy = await join();
  // This person never guessed, but joined a moment ago from the address that did.
  expect(await invite(dy, await codeOf(cy))).toBe(429);
  // A day and a minute later the wait is over, and the person who joined last is no longer new.
  await setClock("2026-03-06T08:01:00Z");
  // Fills the count for the address again, so that the last check means something: an account from
  // the day before gets through while newcomers still wait.
  for (let guess = 0; guess < 51; guess++) await register();
  expect(await register()).toBe(429);
  expect(await invite(dy, await codeOf(cy))).toBe(200);
});

test("true kin find each other only while both want to be found", async () => {
  const { join } = startTestServer();
  // The hour of birth differs, which doesn't keep them from being true kin.
  const [an, bo] = [await join({ nickname: "安" }), await join({ nickname: "波", birth_hour: 3 })];
  // Same day but another year: this one must not turn up in the list.
  await join({ nickname: "别人", birth_year: 1991 });
  const found = async (who: typeof an) => (await who("GET /friendships/kin-true")).body;
  const [traveler] = (await found(an)).list;
  expect(traveler).toMatchObject({ nickname: "波", is_friend: false });
  // Other chips may stand beside these, in whatever order.
  expect(traveler?.resonance_chips.map(({ key }) => key)).toEqual(
    expect.arrayContaining(["same_day", "same_day_master", "same_chinese_zodiac", "same_zodiac"]),
  );
  await bo("PATCH /users/me", { body: { discoverable: false } });
  // When one of them hides, both lists are empty, but each still reads their own setting.
  expect([await found(an), await found(bo)]).toEqual([
    { list: [], discoverable: true },
    { list: [], discoverable: false },
  ]);
});

test("whoever tries the app alone meets samples, who are gone without the setting", async () => {
  // The folder outlives the first server, so the second one below starts on the same data.
  const folder = mkdtempSync(join(tmpdir(), "lumivar-samples-"));
  const start = (SAMPLE_PEOPLE: string) => startTestServer({ DATA_DIR: folder, SAMPLE_PEOPLE });
  const alone = start("1");
  await alone.setClock("2026-03-05T08:00:00Z");
  const me = await alone.join();
  const { list } = (await me("GET /friendships/kin-true")).body;
  // Two true kin, and both say in their names that they are samples.
  expect(list.map(({ nickname }) => /^示例 Sample/.test(nickname))).toEqual([true, true]);
  const [request] = (await me("GET /friendships/requests")).body.list;
  expect(request?.counterpart).toMatchObject({
    is_kin: true,
    nickname: expect.stringMatching(/^示例 Sample/),
  });

  const { invite_code = "" } = list[0] ?? {};
  // A sample doesn't agree at once: the friendship is missing right after the invitation and is
  // there 70 seconds later.
  await me("POST /friendships/invite", { body: { invite_code } });
  expect((await me("GET /friendships")).body.total).toBe(0);
  await alone.setClock("2026-03-05T08:01:10Z");
  expect((await me("GET /friendships")).body.total).toBe(1);
  // Sample journals can be read once the sample is a friend, as with real people.
  expect((await me("GET /growth-journals/public")).body.total).toBe(2);
  for (const name of ["示例 Sample · 青禾", "示例 Sample · 小舟", "示例 Sample · 明月"])
    expect(alone.db.get("SELECT id FROM bottles WHERE byline = ?", name)).toBeTruthy();
  // Closed before the same folder is opened again.
  alone.close();

  // Starting without samples on a folder that had them removes their people and bottles, and
  // leaves the one real user.
  const real = start("");
  expect(real.db.all("SELECT nickname FROM users")).toEqual([{ nickname: "小满" }]);
  expect(real.db.all("SELECT id FROM bottles")).toEqual([]);
  real.close();
  rmSync(folder, { recursive: true });
});

test("a journal: what is private stays with its author, and the rest goes to friends", async () => {
  const { join } = startTestServer();
  const [an, bo] = [await join({ nickname: "安" }), await join({ nickname: "波" })];
  const write = async (content: string, is_public: boolean) =>
    (await an("POST /growth-journals", { body: { content, is_public } })).body;
  // The spaces around the text are taken off before it is kept.
  const secret = await write(" 秘密 ", false);
  expect(secret).toMatchObject({ content: "秘密", is_public: false });
  await write("公开", true);
  const seen = async () => (await bo("GET /growth-journals/public")).body.list.map(({ content }) => content);
  expect(await seen()).toEqual([]);
  const { invite_code } = (await an("GET /users/me/card")).body;
  await bo("POST /friendships/invite", { body: { invite_code } });
  // An open invitation isn't enough to read along; it takes a yes.
  expect(await seen()).toEqual([]);
  const [asked] = (await an("GET /friendships/requests")).body.list;
  await an("POST /friendships/:id/accept", id(asked?.id ?? 0));
  // Even to a friend, the private entry doesn't show.
  expect(await seen()).toEqual(["公开"]);

  const mine = { body: { content: "改了", is_public: true }, ...id(secret.id) };
  // To anybody but the author an entry seems not to exist, hence 404 both times.
  expect((await bo("PATCH /growth-journals/:id", mine)).status).toBe(404);
  expect((await bo("DELETE /growth-journals/:id", id(secret.id))).status).toBe(404);
  expect((await an("PATCH /growth-journals/:id", mine)).body.content).toBe("改了");
  const long = { content: "长".repeat(2001), is_public: false };
  expect((await an("POST /growth-journals", { body: long })).status).toBe(400);
  // The newest entry comes first by when it was written: the older one was changed last and still
  // stays on the second page. No more pages after it also shows that the text of 2001 characters
  // wasn't kept.
  const pages = await Promise.all(
    [1, 2].map(async (page) => (await an("GET /growth-journals", { query: { page, page_size: 1 } })).body),
  );
  expect(pages.map(({ list, has_more }) => [list[0]?.content, has_more])).toEqual([
    ["公开", true],
    ["改了", false],
  ]);
});

test("what somebody in danger writes arrives, and they read whom to call", async () => {
  const { join } = startTestServer();
  const [me, friend] = [await join(), await join()];
  const { invite_code = "" } = (await friend("GET /users/me/card")).body;
  // One hotline with this number is enough; others may stand beside it.
  const calls = expect.arrayContaining([expect.objectContaining({ contact: "12356" })]);
  const cry = "我不想活了，对不起";
  // Unlike a bottle to a stranger, the invitation still goes out, and the friend reads the words
  // unchanged.
  const invited = await me("POST /friendships/invite", { body: { invite_code, message: cry } });
  expect(invited.body).toMatchObject({ status: "pending", hotlines: calls });
  expect((await friend("GET /friendships/requests")).body.list[0]?.message).toBe(cry);
  const written = await me("POST /growth-journals", { body: { content: cry, is_public: false } });
  expect(written.body).toMatchObject({ content: cry, hotlines: calls });
  // Being tired "to death" is a figure of speech and must not bring up care.
  const calm = await me("POST /growth-journals", { body: { content: "今天累死了，睡觉", is_public: false } });
  expect(calm.body.care_text).toBeUndefined();
});

test("people of one's own day are collected, and counted in the compendium", async () => {
  const { join } = startTestServer();
  const me = await join();
  const { body: match } = await me("GET /celebrities/match");
  const celeb = match.celebrity?.id ?? 0;
  // Collecting the same person twice leaves one entry in the list below.
  for (let times = 0; times < 2; times++) await me("POST /collections/:id", id(celeb));
  expect((await me("POST /collections/:id", id(999_999))).status).toBe(400);
  expect((await me("GET /collections")).body.list).toMatchObject([{ celeb_id: celeb }]);
  expect((await me("GET /celebrities/match")).body.celebrity?.is_collected).toBe(true);
  const { body: compendium } = await me("GET /collections/compendium");
  // The total is the number of people of one's own day, not of all celebrities.
  expect(compendium).toMatchObject({ collected_count: 1, total_available: match.all_siblings.length });
  expect(compendium.progress_badges[0]).toMatchObject({ code: "第一位", unlocked: true });
  const sum = (groups: { available: number }[]) =>
    groups.reduce((total, { available }) => total + available, 0);
  // Both groupings have to add up to that total, so nobody is dropped or counted twice unnoticed.
  expect([sum(compendium.by_era), sum(compendium.by_domain)]).toEqual(
    Array(2).fill(match.all_siblings.length),
  );
  await me("DELETE /collections/:id", id(celeb));
  expect((await me("GET /collections")).body.list).toEqual([]);
});
