import { afterEach, expect, test, vi } from "vitest";
import { startTestServer } from "#/backend/testing";
import { driftErrorCodes as codes } from "#/contract/codes";
import type { DriftCast } from "#/contract/drift";

/** Chance alone decides whether a net is empty (below 1/6) and an official bottle comes (below 1/5). */
const deal = (chance: number) => vi.spyOn(Math, "random").mockReturnValue(chance);
afterEach(() => vi.restoreAllMocks());
const [empty, official, stranger] = [0.1, 0.18, 0.9];

const bottle = (content: string, more: Partial<DriftCast> = {}) => ({
  body: { template: "heart" as const, content, show_zodiac_tags: true, ...more },
});
const id = (id = 0) => ({ params: { id } });

test("a bottle goes to a stranger, and comes home with a letter", async () => {
  deal(stranger);
  const { join } = startTestServer();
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

  const letter = { body: { content: "水冷吗？" }, ...id(caught.bottle_id) };
  expect((await cy("POST /drift/bottles/:id/reply-drift", letter)).body.code).toBe(codes.bottleNotFound);
  expect((await bo("POST /drift/bottles/:id/reply", letter)).body.code).toBe(codes.replyNotAllowed);
  expect((await bo("POST /drift/bottles/:id/reply-drift", letter)).body.accepted).toBe(true);
  expect((await bo("POST /drift/bottles/:id/reply-drift", letter)).body.code).toBe(codes.replyDuplicate);
  // It is on its way to its writer: nobody else catches it, and the letter is still closed.
  expect((await cy("POST /drift/pick", {})).body.is_official).toBe(true);
  const [adrift] = (await today()).my_bottles;
  expect(adrift).toMatchObject({ status: "sea" });
  expect(adrift).not.toHaveProperty("reply_content");

  const back = { returned: true, remaining_picks: 2, reply_content: "水冷吗？", reply_display_name: "" };
  expect((await an("POST /drift/pick", {})).body).toMatchObject(back);
  expect(await today()).toMatchObject({
    pick: { used: 0 },
    my_bottles: [{ status: "returned", reply_content: "水冷吗？" }],
  });
});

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
  for (const [request, code] of refused) {
    expect((await me("POST /drift/bottles", request)).body, request.body.content).toMatchObject({ code });
  }
  expect(db.all("SELECT * FROM bottles")).toEqual([]);
  const fine = ["2019-2023 我读完了大学", "生于 1990-06-15，欠了 1000000 元", "长".repeat(200)];
  for (const text of fine)
    expect((await me("POST /drift/bottles", bottle(text))).body.accepted, text).toBe(true);
  expect((await me("POST /drift/bottles", bottle("再来"))).body.code).toBe(codes.noCastsLeft);

  const pick = async (chance: number) => {
    deal(chance);
    return (await me("POST /drift/pick", {})).body;
  };
  expect(await pick(empty)).toEqual({ hit: false, remaining_picks: 2 });
  // One's own bottles are all there is.
  expect(await pick(stranger)).toMatchObject({ is_official: true, remaining_picks: 1 });
  expect(await pick(official)).toMatchObject({ is_official: true, remaining_picks: 0 });
  expect(await pick(empty)).toMatchObject({ code: codes.noPicksLeft });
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
  await Promise.all(people.slice(0, 20).map((cast, n) => cast("POST /drift/bottles", bottle(`第 ${n} 瓶`))));
  const caught = await Promise.all(people.map((pick) => pick("POST /drift/pick", {})));
  const contents = caught.filter(({ body }) => !body.is_official).map(({ body }) => body.content);
  expect(contents).toHaveLength(20);
  expect(new Set(contents).size).toBe(20);
  expect(db.get("SELECT count(*) AS total FROM catches")).toEqual({ total: 100 });
});
