/*
 * Tests the report desk against an in-memory database and a fake clock, with writers that return
 * tiny texts. Each report takes exactly 3000 ms, so a test moves the clock to the moment it wants
 * and looks at the job with state() and at the text with read(). A restart is played by closing
 * the desk and opening another on the same database.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { birthOf, noBirth, saveBirth } from "#/backend/accounts/births";
import { Database } from "#/backend/database";
import { type Order, ReportDesk, type Writer } from "./desk";

const order: Order = { user_id: 1, kind: "fate", year: 0, lang: "zh", tier: "" };
const write = vi.fn<Writer>(({ birth }) => [{ bornIn: birth.year }]);
let db: Database;
let mustFail = false;
/**
 * open() copies this number into the desk, so a new value counts only after the desk is opened
 * again. mustFail is asked through a function and counts at once.
 */
let writing = 1;
let desk: ReportDesk;
const open = () =>
  new ReportDesk({
    db,
    now: Date.now,
    log: () => {},
    writers: { fate: write, edition: () => [{ chapters: 1 }, { chapters: 2 }, { chapters: 3 }] },
    writings: { fate: writing, edition: writing, fortune: 1, fusion: 1 },
    pace: { least: 3000, most: 3000 },
    mustFail: () => mustFail,
  });

beforeEach(() => {
  // The fake clock must be in place before open(), which hands over the Date.now function it finds
  // at that moment.
  vi.useFakeTimers({ toFake: ["setTimeout", "Date"] });
  db = new Database(":memory:");
  db.run("INSERT INTO users (id, nickname, invite_code, created_at) VALUES (1, '阿澈', 'A', 0)");
  saveBirth(db, 1, { ...noBirth, year: 1994, month: 7, day: 18 }, 0);
  mustFail = false;
  writing = 1;
  // Clears counted calls and any implementation set by an earlier test. The tests that expect
  // bornIn rely on the one given to vi.fn still being there.
  write.mockReset();
  desk = open();
});
afterEach(() => {
  desk.close();
  vi.useRealTimers();
});

test("two who ask get one report, after a while", async () => {
  // The second order has no larger tier, so it gets the promise of the running job and its
  // language is ignored.
  const both = [desk.write(order), desk.write({ ...order, lang: "en" })];
  expect([desk.state(order)?.state, desk.read(order)]).toEqual(["generating", undefined]);
  await vi.advanceTimersByTimeAsync(3000);
  await Promise.all(both);
  expect(write).toHaveBeenCalledOnce();
  // A job that ends well deletes its row, hence no state.
  expect([desk.state(order), desk.read(order)?.text]).toEqual([undefined, { bornIn: 1994 }]);
});

test("a killed process leaves its job to the next one", async () => {
  desk.write(order).catch(() => {});
  // The timer still runs out, but the closed desk stores nothing and leaves the row as generating.
  // The next desk looks for such rows when it is constructed and starts them from the beginning.
  desk.close();
  await vi.advanceTimersByTimeAsync(3000);
  expect(desk.read(order)).toBe(undefined);
  desk = open();
  await vi.advanceTimersByTimeAsync(3000);
  expect(desk.read(order)?.text).toEqual({ bornIn: 1994 });
});

test("a failure is told and kept, and the report that was there stays", async () => {
  const first = desk.write(order);
  await vi.advanceTimersByTimeAsync(3000);
  await first;
  mustFail = true;
  // The expectation is attached before the clock moves, so that the rejection already has a
  // handler when it comes.
  const second = expect(desk.write(order)).rejects.toMatchObject({ status: 503 });
  await vi.advanceTimersByTimeAsync(3000);
  await second;
  expect([desk.state(order)?.state, desk.read(order)?.text]).toEqual(["failed", { bornIn: 1994 }]);
});

test("a long report can be read while its later chapters are written", async () => {
  const edition: Order = { ...order, kind: "edition", tier: "full" };
  const whole = desk.write(edition);
  // The first of three stages is stored without waiting, and the other two follow after 3000 / 2 =
  // 1500 ms each.
  await vi.advanceTimersByTimeAsync(0);
  const seen = [desk.read(edition)?.text];
  await vi.advanceTimersByTimeAsync(1500);
  seen.push(desk.read(edition)?.text);
  expect(desk.state(edition)?.state).toBe("generating");
  await vi.advanceTimersByTimeAsync(1500);
  await whole;
  seen.push(desk.read(edition)?.text);
  expect(seen).toEqual([{ chapters: 1 }, { chapters: 2 }, { chapters: 3 }]);
});

test("a larger tier is written after the smaller one, for whoever asks", async () => {
  const small = desk.write({ ...order, kind: "edition", tier: "teaser" });
  // This raises the tier in the job row and returns the promise already running. When the teaser
  // is done, the row still wants the full tier, so the same job goes on: 3000 ms for each, 6000 in
  // all.
  const large = desk.write({ ...order, kind: "edition", tier: "full" });
  await vi.advanceTimersByTimeAsync(6000);
  await Promise.all([small, large]);
  expect(desk.read({ ...order, kind: "edition" })?.tier).toBe("full");
});

test("a whole report stays until a new one of its tier is whole", async () => {
  const edition: Order = { ...order, kind: "edition", tier: "full" };
  const first = desk.write(edition);
  await vi.advanceTimersByTimeAsync(3000);
  await first;
  const second = desk.write({ ...edition, lang: "en" });
  await vi.advanceTimersByTimeAsync(1500);
  // As a report of the same tier exists, only the last stage is stored, after the full 3000 ms.
  // Halfway through, the Chinese one is still whole.
  expect(desk.read(edition)).toMatchObject({ lang: "zh", text: { chapters: 3 } });
  await vi.advanceTimersByTimeAsync(1500);
  await second;
  expect(desk.read(edition)?.lang).toBe("en");
});

test("a report of an old writing is written anew when it is read, and stays where that fails", async () => {
  const english: Order = { ...order, lang: "en" };
  const written = desk.write(english);
  await vi.advanceTimersByTimeAsync(3000);
  await written;
  const old = desk.read(order);

  desk.close();
  writing = 2;
  desk = open();
  // The failure happens inside read(), which logs it and returns the old row.
  write.mockImplementationOnce(() => {
    throw new Error("No word comes to mind");
  });
  expect(desk.read(order)).toEqual(old);

  write.mockImplementation(({ lang, at }) => [{ anew: lang, at }]);
  vi.advanceTimersByTime(1000);
  // Renewal keeps the id, the creation time and the language of the stored report, though the key
  // passed to read() says zh.
  const anew = { ...old, text: { anew: "en", at: Date.now() }, writing: 2, written_at: Date.now() };
  expect(desk.read(order)).toEqual(anew);
  vi.advanceTimersByTime(1000);
  // The clock has moved on but the times have not, which shows that the second read wrote nothing.
  expect(desk.read(order)).toEqual(anew);
});

// Only the date, hour, gender, coordinates and time zone are compared, so a new place name alone
// leaves the report current.
test.each([
  [{ hour: 9 }, true],
  [{ gender: "female" as const }, true],
  [{ location: "another name for the same place" }, false],
])("after a change of %j the report is stale: %s", async (change, isStale) => {
  const written = desk.write(order);
  await vi.advanceTimersByTimeAsync(3000);
  await written;
  saveBirth(db, 1, { ...birthOf(db, 1), ...change }, 1);
  expect(desk.read(order)?.isStale).toBe(isStale);
});
