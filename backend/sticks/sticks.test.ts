/*
 * Checks drawing, redrawing, reading, the gallery and sticks for others, mostly through requests
 * to one test server whose clock the tests set. The tests share its database, but those that use
 * the server join as new users, so the sticks of one don't show up in another. The first test
 * calls drawSign directly, since chances need thousands of draws.
 */
import { afterAll, expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";
import { signs } from "#/backend/texts/sticks/signs";
import { drawSign } from "./drawing";

const { setClock, join, db, close } = startTestServer();
afterAll(close);

/** Morning in China, some days and minutes after the first of March. */
const go = (day: number, minute = 0) => setClock(new Date(Date.UTC(2026, 2, day, 1, minute)).toISOString());

test("rare sticks come as seldom as they should, and every other one is as likely as the next", () => {
  const count = 20_000;
  const drawn = Array.from({ length: count }, (_, i) => drawSign(`${i % 200} 2026-${i}`));
  const shares = { 天: 0.01, 妙: 0.09, 凡: 0.9 };
  for (const sign of signs) {
    const alike = signs.filter(({ rarity }) => rarity === sign.rarity).length;
    // The share belongs to the whole rarity: of 20,000 draws 1800 should be 妙, divided evenly
    // among the signs of that kind.
    const expected = (count * shares[sign.rarity]) / alike;
    const times = drawn.filter(({ number }) => number === sign.number).length;
    // Five standard deviations.
    expect(Math.abs(times - expected), `${sign.number}`).toBeLessThan(5 * Math.sqrt(expected));
  }
  for (let person = 0; person < 500; person++) {
    const again = [1, 2, 3].map((redraws) => drawSign(`${person}`, redraws));
    // drawSign hands out the objects of the list itself, so a Set can tell signs apart by
    // identity. Four different ones show that no redraw repeats an earlier stick.
    expect(new Set([drawSign(`${person}`), ...again]).size).toBe(4);
    expect(again.every(({ rarity }) => rarity === "凡")).toBe(true);
  }
});

test("a day has one stick, and three more chances", async () => {
  await go(1);
  const me = await join();
  expect((await me("GET /divinations/today")).body).toEqual({});
  const { body: first } = await me("POST /divinations/draw");
  expect(first).toMatchObject({ is_new: true, redraw_count: 0, is_interpreted: false });
  expect(first.seal_tag).toMatch(/^[上中下]+·[金木水火土]命$/);
  const { body: same } = await me("POST /divinations/draw", { query: { force_redraw: false } });
  expect(same).toEqual({ ...first, is_new: false });

  const redraw = () => me("POST /divinations/draw", { query: { force_redraw: true } });
  for (const count of [1, 2, 3]) {
    // A minute's step keeps each redraw clear of the second in which another tap counts as the
    // same one.
    await go(1, count);
    expect((await redraw()).body).toMatchObject({ is_new: true, redraw_count: count });
  }
  const { body: last } = await me("GET /divinations/today");
  await go(1, 4);
  expect(await redraw()).toMatchObject({ status: 400, body: { message: expect.stringContaining("3") } });
  expect((await me("GET /divinations/today")).body).toEqual(last);

  const params = { id: last.record_id ?? 0 };
  const { body: reading } = await me("POST /divinations/:id/interpret", { params, query: { lang: "en" } });
  expect((await me("GET /divinations/today", { lang: "en" })).body).toMatchObject({
    is_interpreted: true,
    interpretation_ai: reading.interpretation,
  });
  const stranger = await join();
  expect((await stranger("POST /divinations/:id/interpret", { params })).status).toBe(404);

  await go(2);
  expect((await me("GET /divinations/today")).body).toEqual({});
  const { body: archive } = await me("GET /users/me/archive");
  // Four rows were stored for the first day, but only the last counts in the archive.
  expect(archive.stats).toMatchObject({ divination_total: 1, archive_total: 1 });
  expect(archive.timeline).toMatchObject([
    {
      type: "divination",
      record_id: last.record_id,
      summary: expect.stringContaining(last.poem?.title ?? ""),
    },
  ]);
});

// The last two times lie one minute apart and pin the moment from which that badge is given.
test.each([
  ["2026-02-04T09:00", ["timing_lichun"]],
  ["2026-12-22T09:00", ["timing_dongzhi"]],
  ["2026-03-03T18:00", ["timing_fullmoon"]],
  ["2026-03-03T17:59", []],
])("a stick drawn at %s earns %j", async (time, codes) => {
  await setClock(`${time}+08:00`);
  const me = await join();
  await me("POST /divinations/draw");
  const earned = (await me("GET /gamification/badges")).body.badges.filter(({ earned }) => earned);
  expect(earned.map(({ code }) => code)).toEqual(codes);
});

test("requests at the same moment draw once", async () => {
  await go(3);
  const me = await join();
  const together = async (force_redraw: boolean) => {
    const answers = await Promise.all(
      Array.from({ length: 8 }, () => me("POST /divinations/draw", { query: { force_redraw } })),
    );
    // All eight answers must carry the same stick, though only one of them may call it new.
    expect(new Set(answers.map(({ body }) => body.record_id)).size).toBe(1);
    expect(answers.filter(({ body }) => body.is_new)).toHaveLength(1);
  };
  await together(false);
  // This puts the redraws more than a second after the first drawing; nearer ones would get the
  // old stick back.
  await go(3, 1);
  await together(true);
  expect((await me("GET /divinations/today")).body.redraw_count).toBe(1);
});

test("a rare stick fills its place in the gallery and can be given back once", async () => {
  await go(4);
  const me = await join();
  const rare = signs.find(({ rarity }) => rarity === "妙")?.number ?? 0;
  const { id } = (await me("GET /users/me")).body;
  // Written straight into the table, because a drawing can't be told which sign to give.
  const draw = (day: string) =>
    db.run(
      "INSERT INTO sticks (user_id, day, redraws, sign, created_at) VALUES (?, ?, 0, ?, 0)",
      id,
      day,
      rare,
    );
  const isHeld = async () => {
    const { slots, stats } = (await me("GET /divinations/collection")).body;
    expect(stats.r_collected + stats.sr_collected).toBe(slots.filter(({ collected }) => collected).length);
    return slots.find(({ poem_id }) => poem_id === rare)?.collected;
  };
  const giveBack = (poem_id = rare) => me("POST /divinations/rarity-card/exchange", { body: { poem_id } });

  expect(await isHeld()).toBe(false);
  expect((await giveBack()).status).toBe(400);
  draw("2026-01-01");
  // Two sticks of one sign fill one place, and a single return must empty it, though the older
  // stick gets no entry in the ledger.
  draw("2026-01-02");
  expect(await isHeld()).toBe(true);
  const answers = await Promise.all(Array.from({ length: 5 }, () => giveBack()));
  expect(answers.filter(({ status }) => status === 200)).toHaveLength(1);
  expect((await me("GET /users/me")).body.points).toBe(30);
  expect(await isHeld()).toBe(false);
  // No return names the newer stick, so it fills the place again.
  draw("2026-01-03");
  expect(await isHeld()).toBe(true);
});

test("a stick for somebody else is theirs for the day", async () => {
  await go(5);
  const me = await join();
  const mother = { recipient_birth_year: 1962, recipient_birth_month: 2, recipient_birth_day: 28 };
  const draw = (about: object) => me("POST /divinations/draw-for-other", { body: { ...mother, ...about } });
  const { body: first } = await draw({ recipient_birth_hour: 0, recipient_name: " 妈妈 " });
  expect(first).toMatchObject({ ...mother, recipient_birth_hour: 0, recipient_name: "妈妈", is_new: true });
  expect(first.interpretation_ai).toContain("###");
  // The spaces around the name are gone before the details are compared, so this is the same
  // person.
  expect((await draw({ recipient_birth_hour: 0, recipient_name: "妈妈" })).body).toEqual({
    ...first,
    is_new: false,
  });
  // A name of blanks is dropped. These details also lack the hour, so they make a second stick.
  const { body: second } = await draw({ recipient_name: "  " });
  expect(second).not.toHaveProperty("recipient_name");
  const { items } = (await me("GET /divinations/other/today")).body;
  expect(items.map(({ record_id }) => record_id)).toEqual([second.record_id, first.record_id]);
  // Each is laid over a valid 28 February 1962: a day that doesn't exist, a birth after the
  // clock's day, and an hour past 23.
  for (const wrong of [
    { recipient_birth_day: 31 },
    { recipient_birth_year: 2027 },
    { recipient_birth_hour: 24 },
  ]) {
    expect((await draw(wrong)).status).toBe(400);
  }
  // Sticks for others leave the user's own draw of the day untouched.
  expect((await me("GET /divinations/today")).body).toEqual({});
});
