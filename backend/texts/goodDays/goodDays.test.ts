import { afterAll, expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";

const { setClock, join, ask, close } = startTestServer();
afterAll(close);

const clashes = ["子午", "丑未", "寅申", "卯酉", "辰戌", "巳亥"];
const isClash = (one = "", other = "") =>
  clashes.some((pair) => one !== other && pair.includes(one) && pair.includes(other));

test("days for a wedding hold it in their own list, best first, and none faces the one who asks", async () => {
  await setClock("2026-03-01T09:00:00+08:00");
  const me = await join();
  const search = {
    params: { key: "wedding" },
    query: { limit: 100, start: "2026-03-01", end: "2027-02-28" },
  };
  const { body: days } = await me("GET /almanac/auspicious/:key", search);
  const scores = days.map(({ score }) => score);
  expect(scores).toEqual([...scores].sort((a, b) => b - a));
  // Born on 15 June 1990, a 辛亥 day of a 庚午 year.
  for (const { date, matched_yi } of days) {
    const { body: day } = await ask("GET /almanac/:date", { params: { date } });
    expect(matched_yi).toEqual(["嫁娶"]);
    expect(day.yi).toContain("嫁娶");
    expect(
      ["午", "亥"].some((own) => isClash(own, day.ganzhi_day[1])),
      date,
    ).toBe(false);
  }
  const { body: anybody } = await ask("GET /almanac/auspicious/:key", search);
  expect(anybody.length).toBeGreaterThan(days.length);
});

test("every event finds a day within two months, and wrong ranges are refused", async () => {
  await setClock("2026-03-01T09:00:00+08:00");
  const { events } = (await ask("GET /almanac/events/list", { lang: "en" })).body;
  expect(events).toContainEqual({ key: "wedding", label: "Wedding" });
  for (const { key } of events) {
    const { body } = await ask("GET /almanac/auspicious/:key", { params: { key }, query: {} });
    expect(body.length, key).toBeGreaterThan(0);
  }
  for (const [key, query, status] of [
    ["wedding", { start: "2026-03-02", end: "2026-03-01" }, 400],
    ["wedding", { start: "2026-03-01", end: "2028-03-01" }, 400],
    ["wedding", { start: "2026-02-30" }, 400],
    ["coronation", {}, 404],
  ] as const) {
    expect((await ask("GET /almanac/auspicious/:key", { params: { key }, query })).status).toBe(status);
  }
});

test.each([
  ["和小林領證", "zh", /^### 结婚.+\*\*3\. /s],
  ["open heart surgery", "en", /^### Medical visit.+go today/s],
  ["离婚", "zh", /没有专门对应/],
  ["开一家咖啡店", "zh", /^### 开业/],
  ["清明扫墓", "zh", /^### 祭祀祈福/],
  ["给狗洗澡", "zh", /没有专门对应/],
  ["我不想活了", "zh", /12356/],
] as const)("%s is read in %s as what it means", async (event, lang, reading) => {
  const me = await join();
  const { body } = await me("POST /insights/date-selection/interpret", { body: { event }, query: { lang } });
  expect(body.interpretation).toMatch(reading);
});
