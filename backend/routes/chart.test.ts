/*
 * Checks that the archive repeats what the book and chart routes themselves return. The test reads
 * the archive before any book exists, generates all three books, compares, and finally changes the
 * birth place to see the note on the chart disappear.
 */
import { expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";

test("the archive holds the chart and every book as their own pages show them", async () => {
  const { setClock, join, close } = startTestServer();
  // Fixes the year: the archive looks up the annual book by the current year, which has to be 2026
  // below.
  await setClock("2026-03-05T08:00:00Z");
  const me = await join();
  const { body: empty } = await me("GET /users/me/archive");
  // The annual book has no entry at all until it is written, unlike the other two, which say that
  // they don't exist.
  expect(empty.fate_books).toEqual({
    lite: { exists: false, summary: "" },
    x2: { exists: false, summary: "" },
  });
  const { body: fate } = await me("POST /fate-books/fate-book/generate", {});
  const { body: edition } = await me("POST /fate-books/fate-book-x2/generate", { query: { tier: "teaser" } });
  const { body: fortune } = await me("POST /fate-books/fortune-book/generate", {});
  const { body: archive } = await me("GET /users/me/archive");
  const { year_ganzhi, yearly_theme, summary } = fortune;
  expect(archive.fate_books).toEqual({
    lite: { exists: true, summary: fate.summary },
    x2: { exists: true, summary: edition.summary },
    annual: { exists: true, year: 2026, year_ganzhi, yearly_theme, summary },
  });
  // This user has a birth hour but no longitude yet, which is the case that gives this note.
  expect(archive.bazi).toMatchObject({
    four_pillars: edition.chart_table.four_pillars,
    five_elements: fate.bazi_snapshot.five_elements,
    note: expect.stringContaining("仅供参考"),
  });
  // The note depends on hour and longitude alone; the other fields complete the place.
  await me("PATCH /users/me", {
    body: {
      birth_location: "成都",
      birth_longitude: 104.07,
      birth_latitude: 30.67,
      birth_tz: "Asia/Shanghai",
    },
  });
  // With true solar time there is nothing left to add.
  expect((await me("GET /users/me/archive")).body.bazi?.note).toBe("");
  close();
});
