/*
 * Asks for a chart of the user's own birthday through a test server and compares it with the chart
 * in their archive, with the stored record and with the badge it earns. The clock is set before
 * joining, since the day decides the badge.
 */
import { expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";

test("one's own birthday gives the chart that the rest of the app shows, kept with its input", async () => {
  const { setClock, join, close } = startTestServer();
  await setClock("2026-06-15T04:00:00Z");
  // Far in the west the sun is two hours behind the clock.
  const place = {
    birth_location: "喀什",
    birth_longitude: 75.99,
    birth_latitude: 39.47,
    birth_tz: "Asia/Shanghai",
  };
  const me = await join(place);
  const birth = { birth_year: 1990, birth_month: 6, birth_day: 15, gender: "male" } as const;
  const body = { ...birth, birth_hour: 12, include_detailed: false };
  const { body: reading } = await me("POST /insights/bazi", { body });
  const { body: archive } = await me("GET /users/me/archive");
  // The request names no place, so the pillars can only agree if the route takes the place from
  // the account.
  expect(reading.output?.four_pillars).toEqual(archive.bazi?.four_pillars);
  // A period ends nine years after it starts, so 26 means that the second one starts at 17.
  expect(reading.output?.luck_periods[1]).toMatchObject({ order: 2, end_age: 26 });

  const { body: kept } = await me("GET /insights/history", { query: { type: "bazi" } });
  const { body: record } = await me("GET /insights/history/:id", { params: { id: kept.list[0]?.id ?? 0 } });
  expect(record).toMatchObject({ ...reading, input: body });
  const { body: badges } = await me("GET /badges/mine");
  // The clock stands at 15 June, the birthday itself.
  expect(JSON.stringify(badges)).toContain("timing_birthday");

  const longer = await me("POST /insights/bazi", { body: { ...body, include_detailed: true } });
  expect(longer.body.llm_interpretation?.length).toBeGreaterThan(reading.llm_interpretation?.length ?? 0);
  // Hours are accepted in steps of two, so 11 is refused while 12 passes.
  const odd = await me("POST /insights/bazi", { body: { ...body, birth_hour: 11 } });
  expect(odd.status).toBe(400);
  close();
});
