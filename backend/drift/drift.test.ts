/*
 * Plays the drift bottles through a test server, from casting and picking to replies, reports,
 * points and charms. Most tests fix Math.random, or seed it, so that the kind of catch is known
 * beforehand, and move the server's clock where quotas or waiting times count. People are stood
 * for by the functions that join returns, each sending requests as that person. The database is
 * touched directly only to set up rows or to see what was really stored.
 */
import { afterEach, expect, test, vi } from "vitest";
import { startTestServer } from "#/backend/testing";
import { driftErrorCodes as codes } from "#/contract/codes";
import type { DriftCast, DriftPickResult } from "#/contract/drift";
import { mulberry32 } from "#/lore/seeds";

/** Chance alone decides whether a net is empty (below 1/6) and an official bottle comes (below 1/5). */
const deal = (chance: number) => vi.spyOn(Math, "random").mockReturnValue(chance);
// Without this a fixed chance would leak into the next test.
afterEach(() => vi.restoreAllMocks());
/**
 * 0.1 is below 1/6 and empties the net; 0.18 is past 1/6 but still below 1/5; 0.9 is past both and
 * brings no keepsake either.
 */
const [empty, official, stranger] = [0.1, 0.18, 0.9];

/**
 * The defaults make a valid bottle, so a test names only what it is about.
 */
const bottle = (content: string, more: Partial<DriftCast> = {}) => ({
  body: { template: "heart" as const, content, show_zodiac_tags: true, ...more },
});
/**
 * The default turns a bottle_id that is missing into 0, which keeps the types content where the
 * field is optional.
 */
const id = (id = 0) => ({ params: { id } });

test("a bottle goes to a stranger, and comes home with a letter", async () => {
  deal(stranger);
  const { join, db } = startTestServer();
  // People who join without a birthday of their own get the same one, which is why the match below
  // is same_su.
  const [an, bo, cy] = [await join({ nickname: "安" }), await join(), await join()];
  await an("POST /drift/bottles", bottle(" 我今天第一次游过了对岸 ", { display_name: "安" }));
  const { body: caught } = await bo("POST /drift/pick", {});
  expect(caught).toMatchObject({
    hit: true,
    remaining_picks: 1,
    content: "我今天第一次游过了对岸",
    display_name: "安",
    zodiac_tag: "Gemini",
    chinese_zodiac_tag: "Horse",
    match_type: "same_su",
    is_same_su: true,
  });
  const today = async () => (await an("GET /drift/me/today")).body;
  expect(await today()).toMatchObject({
    post: { used: 1, remaining: 2 },
    my_bottles: [{ status: "picked" }],
  });

  // The id is that of bo's catch, not of the bottle. So cy, who didn't make this catch, is told
  // that there is no such bottle.
  const letter = { body: { content: "水冷吗？" }, ...id(caught.bottle_id) };
  expect((await cy("POST /drift/bottles/:id/reply-drift", letter)).body.code).toBe(codes.bottleNotFound);
  // This is the route for official questions, and a catch of a stranger's bottle has no official
  // text.
  expect((await bo("POST /drift/bottles/:id/reply", letter)).body.code).toBe(codes.replyNotAllowed);
  expect((await bo("POST /drift/bottles/:id/reply-drift", letter)).body.accepted).toBe(true);
  expect((await bo("POST /drift/bottles/:id/reply-drift", letter)).body.code).toBe(codes.replyDuplicate);
  // It is on its way to its writer: nobody else catches it, and the letter is still closed.
  expect((await cy("POST /drift/pick", {})).body.is_official).toBe(true);
  // The writer sees the bottle go from "picked" back to "sea", without a hint of the letter until
  // it is hauled in.
  const [adrift] = (await today()).my_bottles;
  expect(adrift).toMatchObject({ status: "sea" });
  expect(adrift).not.toHaveProperty("reply_content");

  // Its writer has used up both nets of the day, and may still haul it in.
  db.run(`INSERT INTO catches (user_id, official, day, created_at)
    SELECT user_id, '', day, 0 FROM bottles, (VALUES (1), (2))`);
  // One bottle joined with two values gives the writer two catches, so both nets are used. The one
  // that remains is the bottle coming home, which costs no net.
  expect((await today()).pick).toEqual({ used: 2, limit: 2, remaining: 1 });
  const back = { returned: true, remaining_picks: 0, reply_content: "水冷吗？", reply_display_name: "" };
  expect((await an("POST /drift/pick", {})).body).toMatchObject(back);
  expect(await today()).toMatchObject({
    pick: { used: 2, remaining: 0 },
    my_bottles: [{ status: "returned", reply_content: "水冷吗？" }],
  });
  // What has come home stays, whatever its finder thinks of it later.
  expect((await bo("POST /drift/bottles/:id/report", id(caught.bottle_id))).status).toBe(200);
  expect((await today()).my_bottles).toMatchObject([{ status: "returned", reply_content: "水冷吗？" }]);
});

// The refused bottles come first, as the test needs to show that they use up none of the three
// casts of the day.
test("what is refused says why, and what has run out comes back the next day", async () => {
  const { join, setClock, db } = startTestServer();
  await setClock("2026-03-05T08:00:00Z");
  const me = await join();
  const refused: [request: ReturnType<typeof bottle>, code: number][] = [
    [bottle("在吗", { template: "joke" as "heart" }), codes.templateInvalid],
    [bottle(" \n "), codes.contentEmpty],
    [bottle("长".repeat(201)), codes.contentTooLong],
    [bottle("你这个傻逼"), codes.contentRejected],
    [bottle("加我微信 star_1990"), codes.contentRejected],
    [bottle("call me at (212) 555-0187"), codes.contentRejected],
    [bottle("我的电话是 138 0013 8000"), codes.contentRejected],
    [bottle("来看看 example.com/a"), codes.contentRejected],
    [bottle("你好", { display_name: "www.a.cn" }), codes.contentRejected],
    [bottle("你好", { gift_photo_id: 7 }), codes.giftInvalid],
  ];
  // The text is passed as the message of the assertion, so a failure names the bottle that caused
  // it.
  for (const [request, code] of refused) {
    expect((await me("POST /drift/bottles", request)).body, request.body.content).toMatchObject({ code });
  }
  // A refused bottle leaves no row behind.
  expect(db.all("SELECT * FROM bottles")).toEqual([]);
  // Near misses of the rules above: a span of years, a date and a large amount are not phone
  // numbers, and 200 characters still fit where 201 don't. The three also use up the day's casts,
  // so the next one is refused.
  const fine = ["2019-2023 我读完了大学", "生于 1990-06-15，欠了 1000000 元", "长".repeat(200)];
  for (const text of fine)
    expect((await me("POST /drift/bottles", bottle(text))).body.accepted, text).toBe(true);
  expect((await me("POST /drift/bottles", bottle("再来"))).body.code).toBe(codes.noCastsLeft);

  // The chance has to be set before the request, since the server draws while it answers.
  const pick = async (chance: number) => {
    deal(chance);
    return (await me("POST /drift/pick", {})).body;
  };
  // An empty net is free: both picks are still there afterwards.
  expect(await pick(empty)).toEqual({ hit: false, remaining_picks: 2 });
  // One's own bottles are all there is.
  expect(await pick(stranger)).toMatchObject({ is_official: true, remaining_picks: 1 });
  // The second catch uses up the day. The pick on the next line would have been an empty net, but
  // the quota is checked before chance is asked, so it is refused.
  expect(await pick(official)).toMatchObject({ is_official: true, remaining_picks: 0 });
  expect(await pick(empty)).toMatchObject({ code: codes.noPicksLeft });
  // The clock moves by exactly one day, and both quotas are whole again.
  await setClock("2026-03-06T08:00:00Z");
  expect((await me("GET /drift/me/today")).body).toMatchObject({
    post: { used: 0, limit: 3, remaining: 3 },
    pick: { used: 0, limit: 2, remaining: 2 },
  });
});

test("a hundred people who pick at once never catch the same bottle", async () => {
  deal(stranger);
  const { join, db } = startTestServer();
  const people = await Promise.all(Array.from({ length: 100 }, () => join()));
  // Twenty of the hundred cast one bottle each, and they pick later as well, though never their
  // own.
  await Promise.all(people.slice(0, 20).map((cast, n) => cast("POST /drift/bottles", bottle(`第 ${n} 瓶`))));
  const caught = await Promise.all(people.map((pick) => pick("POST /drift/pick", {})));
  const contents = caught.filter(({ body }) => !body.is_official).map(({ body }) => body.content);
  // All twenty bottles find somebody, and the other eighty people get official ones. The set then
  // shows that no bottle went out twice.
  expect(contents).toHaveLength(20);
  expect(new Set(contents).size).toBe(20);
  // One row for each person: no request failed or was counted double.
  expect(db.get("SELECT count(*) AS total FROM catches")).toEqual({ total: 100 });
});

test("an unsigned bottle tells nothing that leads to its writer", async () => {
  deal(stranger);
  const { join } = startTestServer();
  // The first two share a birthday, so the tie that finds the bottle is the very one that must not
  // be told. The third was born in another month.
  const [an, bo, cy] = [await join(), await join(), await join({ birth_month: 1 })];
  // A name of blanks is trimmed away, which makes the bottle unsigned.
  await an("POST /drift/bottles", bottle("没人知道我会唱戏", { display_name: " " }));
  const { body: caught } = await bo("POST /drift/pick", {});
  // Their common birthday would.
  expect(caught).toEqual({
    hit: true,
    remaining_picks: 1,
    bottle_id: caught.bottle_id,
    bottle_code: caught.bottle_code,
    template: "heart",
    content: "没人知道我会唱戏",
    display_name: "",
    is_official: false,
    zodiac_tag: "Gemini",
    chinese_zodiac_tag: "Horse",
    match_type: "same_zodiac",
    zodiac: "Gemini",
    is_same_su: false,
  });
  // With the tags hidden even the shared sign must stay untold, though it still helps to find the
  // bottle.
  await an("POST /drift/bottles", bottle("也没人知道我会游泳", { show_zodiac_tags: false }));
  const { body: plain } = await bo("POST /drift/pick", {});
  for (const key of ["zodiac_tag", "chinese_zodiac_tag", "zodiac"]) expect(plain).not.toHaveProperty(key);
  // What may be told is the next tie that holds: element_fit if the charts go together, otherwise
  // random.
  expect(["element_fit", "random"]).toContain(plain.match_type);

  // Whoever deletes their account leaves nothing in the sea.
  const letter = { body: { content: "唱一段吧" }, ...id(caught.bottle_id) };
  // The letter closes the bottle for others, until its author deletes their account. Then nothing
  // comes home to the writer, and the bottle is adrift again for cy to catch.
  await bo("POST /drift/bottles/:id/reply-drift", letter);
  await bo("DELETE /users/me");
  expect((await an("POST /drift/pick", {})).body.returned).toBeUndefined();
  expect((await cy("POST /drift/pick", {})).body.content).toBe(caught.content);
  await an("DELETE /users/me");
  // Both bottles went with their writer, so there is only an official one left to catch.
  expect((await cy("POST /drift/pick", {})).body.is_official).toBe(true);
});

test("a bottle that nobody caught for a day gets a reply to what it says", async () => {
  const { join, setClock } = startTestServer();
  await setClock("2026-03-05T08:00:00Z");
  const me = await join();
  // The three texts stand for three moods, and each must get a reply that fits it rather than a
  // general one.
  for (const text of ["明天面试，我很紧张", "我被裁员了", "奶奶走了，我没赶上"])
    await me("POST /drift/bottles", bottle(text));
  const own = async () => (await me("GET /drift/me/today")).body.my_bottles;
  expect((await own()).map(({ status }) => status)).toEqual(["sea", "sea", "sea"]);
  // A day and one minute later, just past the time that a bottle waits for a stranger.
  await setClock("2026-03-06T08:01:00Z");
  // One's own bottles come newest first, so the last one cast, about grief, leads.
  const [grief, layoff, interview] = await own();
  expect(interview).toMatchObject({
    status: "replied",
    official_reply: expect.stringMatching(/下班|活是干不完的/),
  });
  expect(grief?.official_reply).toMatch(/想念|替你记着/);
  expect(layoff?.official_reply).toMatch(/不劝你想开|没有道理可讲/);
});

test("three answers a day earn points, and a wish brings some by itself", async () => {
  const { join, setClock, db } = startTestServer();
  const me = await join();
  const balance = async () => (await me("GET /points/balance")).body.balance;
  const questions: number[] = [];
  let wishes = 0;
  const before = await balance();
  // Gathers questions over as many days as it takes. There is nobody else in the sea, so the
  // chance for a stranger ends in an official bottle too, and each day brings two.
  for (let day = 1; questions.length < 4; day++) {
    await setClock(`2026-03-${String(day).padStart(2, "0")}T08:00:00Z`);
    for (const chance of [official, stranger]) {
      deal(chance);
      const { body } = await me("POST /drift/pick", {});
      if (body.kind === "question") questions.push(body.bottle_id ?? 0);
      else if (body.bonus_points === 2) wishes++;
    }
  }
  // Wishes have paid 2 points each by themselves; a question pays nothing until it is answered.
  expect(await balance()).toBe(before + 2 * wishes);
  const answer = async (bottle: number, content = "一碗热汤面") =>
    (await me("POST /drift/bottles/:id/reply", { body: { content }, ...id(bottle) })).body;
  const [first = 0] = questions;
  // The three failed attempts must leave the question open. Otherwise the first answer in the loop
  // below would be a duplicate and earn nothing.
  expect(await answer(first, " ")).toMatchObject({ code: codes.replyEmpty });
  expect(await answer(first, "长".repeat(201))).toMatchObject({ code: codes.replyTooLong });
  expect(await answer(first, "我不想活了")).toMatchObject({ crisis: true, accepted: false });
  const earned: unknown[] = [];
  // One after another and on the same day, so that the order of the pay is certain: the fourth
  // answer is accepted but earns 0.
  for (const question of questions) earned.push((await answer(question)).points);
  expect(earned).toEqual([5, 5, 5, 0]);
  expect(await answer(first)).toMatchObject({ code: codes.replyDuplicate });
  expect(await balance()).toBe(before + 2 * wishes + 15);
  // Only the fact of an answer is kept, not its words.
  expect(db.all("SELECT letter FROM catches WHERE letter <> ''")).toEqual([]);
});

test("the net has its odds, and what the app writes itself doesn't return within two weeks", async () => {
  // A seeded generator gives the same thousand nets at each run, so the shares below can't fail by
  // bad luck.
  vi.spyOn(Math, "random").mockImplementation(mulberry32(1));
  const { join, setClock, db } = startTestServer();
  const [me, other] = [await join(), await join()];
  const nets: DriftPickResult[] = [];
  // Two new bottles a day from somebody else keep strangers in the sea; without them official
  // bottles would fill the gap and spoil their share.
  for (let day = 0; nets.length < 1000; day++) {
    await setClock(new Date(Date.UTC(2026, 0, 1 + day, 8)).toISOString());
    for (const text of ["一", "二"]) await other("POST /drift/bottles", bottle(`第 ${day} 天 ${text}`));
    // Goes on until the server says that no picks are left. Empty nets cost none, so a day has two
    // hits but may have more nets.
    for (let left = 2; left > 0; left = nets.at(-1)?.remaining_picks ?? 0)
      nets.push((await me("POST /drift/pick", {})).body);
    // Two hits a day for 14 days make 28, and no official text may appear twice among them.
    const fortnight = nets.filter(({ hit }) => hit).slice(-28);
    const written = fortnight.filter(({ is_official }) => is_official).map(({ content }) => content);
    expect(new Set(written).size).toBe(written.length);
  }
  const hits = nets.filter(({ hit }) => hit);
  const share = (count: number, all: number) => Math.round((100 * count) / all);
  // Compares whole percentages and allows 4 points either way unless told otherwise.
  const near = (wanted: number, share: number, by = 4) =>
    expect(Math.abs(share - wanted)).toBeLessThanOrEqual(by);
  // One net in six is empty, about 17 in a hundred. The official share on the next line is taken
  // from the hits alone, because that draw comes after the empty nets are out.
  near(17, share(nets.length - hits.length, nets.length));
  near(20, share(hits.filter(({ is_official }) => is_official).length, hits.length));

  // Only one person picks in this test, so the whole table is theirs.
  const charms = db.all<{ charm: string; count: number }>("SELECT * FROM charms");
  // The tier is the last part of a charm's key, and a row counts its repeats, so the counts are
  // added up rather than the rows.
  const found = (tier: string) =>
    charms.filter(({ charm }) => charm.endsWith(tier)).reduce((sum, { count }) => sum + count, 0);
  const all = found("");
  near(25, share(all, hits.length));
  // Each charm that was stored was also shown with a catch, and the other way round.
  expect(nets.filter(({ curio }) => curio?.charm)).toHaveLength(all);
  // The tiers share out a much smaller number than the nets do, hence the wider margin of 7.
  const tiers = { silver: 50, gold: 28, jade: 14, gem: 6, imperial: 2 };
  for (const [tier, wanted] of Object.entries(tiers)) near(wanted, share(found(tier), all), 7);
  const { body: collection } = await me("GET /charms/collection", { query: {} });
  // A charm found again raises a count and adds no row, so the rows are the different charms
  // owned.
  expect(collection.owned_total).toBe(charms.length);
});
