/*
 * Runs the app against a local model server whose answers the tests choose with `say`, and checks
 * when the model's words replace the app's own. Both servers are shared, so a test sets the
 * model's answer before it asks, and joins anew for its own user.
 */
import { afterAll, expect, test } from "vitest";
import { startTestServer } from "./testing";
import { startModels } from "./testingModels";

const models = await startModels();
const { join, close } = startTestServer({ MODEL_URL: models.url });
afterAll(() => {
  models.close();
  close();
});

/**
 * Eleven characters ten times make 110, nine in eleven of them Han: long enough and Chinese enough
 * for isFit.
 */
const written = `${"慢慢来，先把话说清楚。".repeat(10)}`;
const question = { question: "我该不该换工作？" };

test("the master's reading of a question is written once, from what was cast, and kept", async () => {
  const me = await join();
  models.say([written]);
  // Earlier requests must not count toward the single one expected below.
  models.asked.length = 0;
  // Sent together, the second counts as a repetition and has to wait for the first one's text
  // instead of asking the model again.
  const [one, same] = await Promise.all([
    me("POST /insights/iching", { body: question }),
    me("POST /insights/iching", { body: question }),
  ]);
  expect(one.body.llm_interpretation).toBe(written);
  expect(same.body).toEqual(one.body);
  expect(models.asked.length).toBe(1);
  // The body was recorded one character per byte; this puts the bytes back together as UTF-8.
  const told = Buffer.from(models.asked[0]?.body ?? "", "latin1").toString();
  expect(told).toContain(one.body.output?.original_hexagram.name);
  const { body } = await me("GET /insights/history", { query: {} });
  expect(body.list[0]).toMatchObject(one.body);
});

// The first two make askModel throw; the others arrive whole and fail one check of isFit. The
// English text has about 155 characters, so it is its language that fails, not its length.
test.each([
  ["refuses", [], "refuse"],
  ["breaks off", [written], "break"],
  ["is rude", [`${written}你这个傻逼。`], "done"],
  ["tells of a card that wasn't drawn", [`${written}宝剑十也这么说。`], "done"],
  ["answers in another language", ["Take your time, and say what you mean. ".repeat(4)], "done"],
] as const)("when the model %s, the app's own text stands", async (_, pieces, end) => {
  const me = await join();
  models.say([...pieces], end);
  const { body } = await me("POST /insights/iching", { body: question });
  expect(body.llm_interpretation).toContain("原文是");
  expect(body.llm_interpretation).not.toContain("慢慢来，先把话说清楚");
});

test("however long a model thinks, its reading counts", async () => {
  const me = await join();
  // The closing tag is cut between two pieces. The thought is far longer than the 6,000 characters
  // that masterReading gathers, but askModel drops it before they are counted.
  models.say([`<think>${"嗯".repeat(20_000)}</thi`, `nk>${written}`]);
  const { body } = await me("POST /insights/iching", { body: question });
  expect(body.llm_interpretation).toBe(written);
});

test("a model that hears despair where the app didn't leads to care", async () => {
  const me = await join();
  // The word makes masterReading return "alarm"; the stored record is then deleted and care is
  // given, so no cast comes back.
  models.say(["CRISIS"]);
  const { body } = await me("POST /insights/iching", { body: question });
  expect(body.output).toBeUndefined();
  expect(body.interpretation).toContain("12356");
});

test("a stick is read by the master once, for oneself and for others", async () => {
  const me = await join();
  models.say([written]);
  const { record_id: id = 0 } = (await me("POST /divinations/draw", {})).body;
  expect((await me("POST /divinations/:id/interpret", { params: { id } })).body.interpretation).toBe(written);
  const recipient = { recipient_birth_year: 1990, recipient_birth_month: 6, recipient_birth_day: 15 };
  const other = await me("POST /divinations/draw-for-other", { body: recipient });
  expect(other.body.interpretation_ai).toContain(written);
  // From here the model gives nothing, so the texts below can only be the ones that were kept.
  models.say([], "refuse");
  expect((await me("GET /divinations/today", {})).body.interpretation_ai).toBe(written);
  expect((await me("GET /divinations/other/today", {})).body.items[0]?.interpretation_ai).toContain(written);
});
