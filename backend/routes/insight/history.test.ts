/*
 * Tests the stored insight records and the badges that readings earn, on one server that both
 * tests share and that is closed after them. Each test joins with its own nicknames, so that their
 * records don't mix. Large numbers of records are written straight into the database by store,
 * while the badges are earned through real calls.
 */
import { afterAll, expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";
import type { InsightRecord } from "#/contract/insight";

const { setClock, join, db, close } = startTestServer();
afterAll(close);

/** Writes records of these types, many at the same moment. */
function store(userId: number, types: string[]) {
  // Fifty records in a row share one created_at, so 305 records have only seven different times. A
  // list sorted by time alone could repeat or lose some of them at the edge of a page.
  for (const [at, type] of types.entries()) {
    db.run(
      `INSERT INTO insight_records (user_id, type, lang, input, reading, created_at) VALUES (?, ?, 'zh', ?, ?, ?)`,
      userId,
      type,
      JSON.stringify({ question: `问 ${at}` }),
      JSON.stringify({ interpretation: `答 ${at}`, output: { at } }),
      1_770_000_000_000 + Math.floor(at / 50),
    );
  }
}
const idOf = (nickname: string) =>
  db.get<{ id: number }>("SELECT id FROM users WHERE nickname = ?", nickname)?.id ?? 0;

test("hundreds of records come page by page without a hole or a double, by type, to their owner alone", async () => {
  const [me, other] = [await join({ nickname: "阿一" }), await join({ nickname: "阿二" })];
  const types = ["bazi", "iching", "liuyao", "tarot", "naming", "company_naming", "compatibility"];
  // 305 is 43 rounds of seven types and four more, so the first four types have 44 records and the
  // others 43.
  const mine = Array.from({ length: 305 }, (_, i) => types[i % types.length] as string);
  store(idOf("阿一"), mine);
  store(idOf("阿二"), ["tarot"]);

  // Reads on until a page is empty: 305 records at 20 a page fill 16 pages, and the 17th ends the
  // loop. The total returned is the one from that empty page, so it has to be right even there.
  async function readAll(type?: string) {
    const records: InsightRecord[] = [];
    for (let page = 1; ; page++) {
      const { list, total } = (
        await me("GET /insights/history", { query: { page, page_size: 20, ...(type && { type }) } })
      ).body;
      records.push(...list);
      if (!list.length) return { records, total };
    }
  }
  const { records, total } = await readAll();
  expect(total).toBe(305);
  // The newest comes first, so the questions count down from 304 to 0. One hole or double would
  // shift all that follow.
  expect(records.map(({ input }) => input)).toEqual(mine.map((_, at) => ({ question: `问 ${304 - at}` })));
  // On the left what is asked for, on the right the stored types that it must find: "iching"
  // brings "liuyao" along, which makes 88 records.
  const filters: Record<string, string[]> = {
    tarot: ["tarot"],
    "naming,company_naming": ["naming", "company_naming"],
    iching: ["iching", "liuyao"],
    date_selection: [],
  };
  for (const [asked, found] of Object.entries(filters)) {
    const { records, total } = await readAll(asked);
    expect(total).toBe(mine.filter((type) => found.includes(type)).length);
    expect(records.length).toBe(total);
    expect(records.every(({ type }) => found.includes(type))).toBe(true);
  }

  const first = records[0] as InsightRecord;
  expect((await me("GET /insights/history/:id", { params: { id: first.id } })).body).toEqual(first);
  const { body: archive } = await me("GET /users/me/archive");
  expect(archive.stats).toMatchObject({ insight_total: 305, archive_total: 305 });
  expect(archive.timeline[0]).toMatchObject({ record_id: first.id, summary: "问 304", preview: "答 304" });
  // The record exists, but its owner is somebody else, so it must look as if it didn't.
  expect((await other("GET /insights/history/:id", { params: { id: first.id } })).status).toBe(404);
});

test("tools and days earn their badges", async () => {
  const me = await join({ nickname: "阿三" });
  const badge = async (code: string) =>
    (await me("GET /badges/mine")).body.unlocked.some((earned) => earned.code === code);
  const body = { question: "", spread: "single" as const, picked_positions: [5] };
  // Sets the clock, then asks for the deck and draws from it with the same body, as one reading at
  // that moment.
  const read = async (now: string) => {
    await setClock(now);
    await me("POST /insights/tarot/deck", { body });
    await me("POST /insights/tarot", { body });
  };
  // The evening of the fifteenth of a lunar month, then the winter solstice.
  await read("2026-12-23T10:30:00Z");
  expect(await badge("engine_tarot")).toBe(true);
  expect(await badge("timing_dongzhi")).toBe(false);
  expect(await badge("timing_fullmoon")).toBe(true);
  // The clock goes back a day here; the order of the readings doesn't matter, only the moment of
  // each.
  await read("2026-12-22T04:00:00Z");
  expect(await badge("timing_dongzhi")).toBe(true);
  expect(await badge("engine_100x")).toBe(false);
  // Two readings and these 97 make 99, so the next one is the hundredth. Rows written by store
  // earn nothing by themselves, which is why another real reading has to follow.
  store(idOf("阿三"), Array(97).fill("tarot"));
  await read("2026-12-24T04:00:00Z");
  expect(await badge("engine_100x")).toBe(true);
});
