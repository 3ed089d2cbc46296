/*
 * Signs up one person for each birth record, asks for the chart, the luck curve and the reports,
 * and compares what they say about the same facts. All requests go to one test server as the same
 * person, so a difference can only come from how each answer is worked out. The four pillars are
 * compared across four answers, the ten-year periods across three, and the chapters' practice
 * elements against the chart.
 */
import { expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";
import { elementCnNames } from "#/lore/elements";

const beijing = { birth_longitude: 116.4, birth_latitude: 39.9, birth_tz: "Asia/Shanghai" };

// Pages show these side by side.
test.each([
  ["by day", { birth_year: 1990, birth_month: 6, birth_day: 15, birth_hour: 11 }],
  ["of another place", { birth_year: 1975, birth_month: 2, birth_day: 4, birth_hour: 1, ...beijing }],
  ["without an hour", { birth_year: 1962, birth_month: 12, birth_day: 31, birth_hour: undefined }],
  ["without a gender", { birth_year: 2001, birth_month: 8, birth_day: 8, gender: undefined }],
  ["a child", { birth_year: 2022, birth_month: 10, birth_day: 20, gender: "female" as const }],
])("the chart, its luck and the books of somebody born %s agree", async (_, birth) => {
  const { join, close } = startTestServer();
  const me = await join(birth);
  const { body: chart } = await me("GET /bazi/chart");
  const { body: curve } = await me("GET /bazi/dayun-curve");
  const { body: fate } = await me("POST /fate-books/fate-book/generate", {});
  const { body: edition } = await me("POST /fate-books/fate-book-x2/unlock/full", { query: { force: true } });
  await me("POST /fusion-report/generate-async", {});
  // The fusion report is written in the background, so the test asks until the status changes. The
  // short timeout gives the server's own timers a turn between two requests.
  while ((await me("GET /fusion-report/status")).body.status === "generating") {
    await new Promise((done) => setTimeout(done, 1));
  }
  const { body: fusion } = await me("GET /fusion-report");
  const { body: archive } = await me("GET /users/me/archive");

  // A pillar missing from the chart stays an empty string, which the other four answers must then
  // show too, as for somebody without an hour.
  const pillars = { year: "", month: "", day: "", hour: "" };
  for (const [name, pillar] of Object.entries(chart.four_pillars ?? {})) {
    pillars[name as keyof typeof pillars] = pillar.ganzhi;
  }
  expect([
    edition.chart_table.four_pillars,
    fate.bazi_snapshot.four_pillars,
    fusion.eastern_facts.four_pillars,
    archive.bazi?.four_pillars,
  ]).toEqual(Array(4).fill(pillars));

  expect(edition.da_yun).toEqual(curve.da_yun);
  expect(edition.current_dayun ?? null).toEqual(curve.current_dayun);
  expect(chart.da_yun?.steps).toEqual(
    curve.da_yun.map(({ order, pillar, start_age, score, is_current }) => ({
      order,
      pillar,
      start_age,
      score,
      is_current,
    })),
  );
  const luck = edition.chapters.find(({ key }) => key === "luck");
  const now = curve.da_yun.find(({ is_current }) => is_current);
  // A child's chapter names no periods.
  if (now && birth.birth_year < 2010) {
    expect(luck?.detail).toContain(`${now.pillar}运`);
    // A period counts its first year, so one that starts in 2020 must read 2020到2029年.
    expect(luck?.detail).toContain(`${now.start_year}到${now.start_year + 9}年`);
  }

  const helpful = (chart.five_elements?.yong_shen.xi ?? []).map((element) => elementCnNames[element]);
  for (const { practice_type, practice_elem } of edition.chapters) {
    // This checks both directions: an element from the helpful list needs the type xi, and any
    // other element must not have it.
    if (practice_elem) expect(helpful.includes(practice_elem)).toBe(practice_type === "xi");
  }
  close();
});
