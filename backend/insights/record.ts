import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { refuseFlood } from "#/backend/dailyLimits";
import { masterReading } from "#/backend/masterReading";
import { earnToolBadges } from "#/backend/rewards/askingBadges";
import { together } from "#/backend/together";
import type { InsightReading, InsightRecordType } from "#/contract/insight";
import { careAfterAlarm } from "./care";

export type StoredReading = {
  id: number;
  type: InsightRecordType;
  input: string;
  reading: string;
  created_at: number;
};

/** A second tap or a repeated request arrives within this time. */
const repeats = 3000;

/**
 * Every tool answers through here: the reading is composed, kept with what was asked, and counted. The same
 * request sent again at once gets the same reading. `since` is for tools whose request points at something
 * that may have changed: an older reading is then no repetition.
 */
export const keepReading = <Output extends object>(...order: Order<Output>): InsightReading<Output> =>
  keepRecord(...order).reading;

type Order<Output> = [
  call: Visit & { user: User; body: object },
  type: InsightRecordType,
  compose: () => InsightReading<Output>,
  since?: number,
];

function keepRecord<Output extends object>(
  ...[{ user, body, ...visit }, type, compose, since = 0]: Order<Output>
): { id: number; reading: InsightReading<Output>; isNew: boolean } {
  const { db, at, lang } = visit;
  const input = JSON.stringify(body);
  const before = db.get<StoredReading>(
    `SELECT * FROM insight_records WHERE user_id = ? AND created_at BETWEEN ? AND ? AND type = ? AND lang = ? AND input = ?
     ORDER BY id DESC LIMIT 1`,
    user.id,
    Math.max(at - repeats, since),
    at,
    type,
    lang,
    input,
  );
  if (before) return { id: before.id, reading: JSON.parse(before.reading), isNew: false };
  refuseFlood(visit, user.id, "reading");
  const reading = compose();
  const id = db.insert(
    "INSERT INTO insight_records (user_id, type, lang, input, reading, created_at) VALUES (?, ?, ?, ?, ?, ?)",
    user.id,
    type,
    lang,
    input,
    JSON.stringify(reading),
    at,
  );
  earnToolBadges(visit, user.id, type);
  return { id, reading, isNew: true };
}

/** The same, with the master's part written by a language model where there is one. */
export async function keepMasterReading<Output extends object>(
  ...order: Order<Output>
): Promise<InsightReading<Output>> {
  const [call] = order;
  const { id, reading, isNew } = call.db.transaction(() => keepRecord(...order));
  // A repeated request waits for the first one's reading.
  return together(call.db, `insight ${id}`, async () =>
    isNew && reading.llm_interpretation ? rewrite(call, id, reading) : reading,
  );
}

async function rewrite<Output extends object>(
  call: Visit & { user: User; body: object },
  id: number,
  reading: InsightReading<Output>,
): Promise<InsightReading<Output>> {
  const master = await masterReading(call, call.lang, { asked: call.body, ...reading });
  if (!master) return reading;
  if (master === "alarm") {
    call.db.run("DELETE FROM insight_records WHERE id = ?", id);
    return careAfterAlarm(call);
  }
  const whole = { ...reading, llm_interpretation: master };
  call.db.run("UPDATE insight_records SET reading = ? WHERE id = ?", JSON.stringify(whole), id);
  return whole;
}
