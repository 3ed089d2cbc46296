import { afterAll, expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";

const { setClock, join, close } = startTestServer();
afterAll(close);

const go = (day: number, minute = 0) => setClock(new Date(Date.UTC(2026, 2, day, 1, minute)).toISOString());

test("a day has one talisman, whose blessing does not return within a month", async () => {
  await go(1);
  const me = await join();
  expect((await me("GET /talismans/today")).body).toEqual({});
  const blessings = new Set<string>();
  for (let day = 1; day <= 31; day++) {
    await go(day);
    const drawn = await Promise.all(Array.from({ length: 4 }, () => me("POST /talismans/draw")));
    expect(new Set(drawn.map(({ body }) => body.id)).size).toBe(1);
    const text = drawn[0]?.body.blessing_text ?? "";
    expect(text.length).toBeGreaterThanOrEqual(16);
    expect(text.length).toBeLessThanOrEqual(40);
    blessings.add(text);
  }
  expect(blessings.size).toBe(31);
  expect((await me("GET /talismans/history", { query: { limit: 5, offset: 2 } })).body).toMatchObject({
    total: 31,
    items: [{ talisman_date: "2026-03-29" }, {}, {}, {}, {}],
  });
});

test("another one takes the place of today's, once for each tap", async () => {
  await go(1);
  const me = await join();
  const { body: first } = await me("POST /talismans/draw", { body: { pattern_type: "love" } });
  expect(first.template?.pattern_type).toBe("love");
  expect((await me("POST /talismans/draw", { body: { pattern_type: "wealth" } })).body).toEqual(first);
  await go(1, 1);
  const replaced = await Promise.all(
    Array.from({ length: 4 }, () => me("POST /talismans/draw", { body: { replace: true } })),
  );
  expect(new Set(replaced.map(({ body }) => body.id)).size).toBe(1);
  const second = replaced[0]?.body;
  expect(second?.template?.pattern_type).not.toBe("love");
  expect((await me("GET /talismans/history", {})).body).toMatchObject({ total: 1, items: [second] });

  const params = { id: second?.id ?? 0 };
  expect((await (await join())("POST /talismans/:id/share", { params })).status).toBe(404);
  await me("POST /talismans/:id/share", { params });
  expect((await me("GET /talismans/today", { lang: "en" })).body).toMatchObject({
    is_shared: true,
    blessing_text: expect.stringMatching(/^[^\p{Script=Han}]+$/u),
  });
});

test("each other person has one a day, and the newest counts", async () => {
  await go(1);
  const me = await join();
  const draw = (recipient_name: string, birth = {}) =>
    me("POST /talismans/draw-for-other", { body: { recipient_name, ...birth } });
  await draw("妈妈");
  await go(1, 1);
  await draw("小林");
  await go(1, 2);
  const born = { recipient_birth_year: 1962, recipient_birth_month: 2, recipient_birth_day: 28 };
  const { body: again } = await draw(" 妈妈 ", born);
  expect(again).toMatchObject({ recipient_name: "妈妈", blessing_scope: "other" });
  expect(again.bazi_snapshot?.day_master).toBeTruthy();
  expect((await me("GET /talismans/today-for-other")).body).toEqual(again);
  expect((await me("GET /talismans/history", {})).body.total).toBe(2);
  expect((await me("GET /talismans/today")).body).toEqual({});
  for (const wrong of [{ recipient_birth_year: 1962 }, { ...born, recipient_birth_day: 31 }]) {
    expect((await draw("爸爸", wrong)).status).toBe(400);
  }
  expect((await draw("  ")).status).toBe(400);
});

const months = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];

test.each([
  ["a grandmother of 86", { recipient_birth_year: 1940 }, ["love", "career"]],
  ["a colleague", { recipient_birth_year: 1990 }, ["love"]],
  ["a child", { recipient_birth_year: 2020 }, ["wealth", "love", "career"]],
])("%s is given what suits their age, whatever the chart wants", async (recipient_name, year, unfit) => {
  await go(1);
  const me = await join();
  const themes = new Set<string | undefined>();
  for (const recipient_birth_month of months) {
    const birth = { ...year, recipient_birth_month, recipient_birth_day: 2 * recipient_birth_month };
    const body = { recipient_name: `${recipient_name} ${recipient_birth_month}`, ...birth };
    themes.add((await me("POST /talismans/draw-for-other", { body })).body.template?.pattern_type);
  }
  expect(themes.size).toBeGreaterThan(1);
  expect([...themes].filter((theme) => unfit.includes(theme ?? ""))).toEqual([]);
});

test("a child that asks for love is told that it's for later", async () => {
  await go(1);
  const me = await join({ birth_year: 2018 });
  const { body } = await me("POST /talismans/draw", { body: { pattern_type: "love" } });
  expect(["peace", "health", "fortune"]).toContain(body.template?.pattern_type);
  expect(body.message).toBeTruthy();
});
