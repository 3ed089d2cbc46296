import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { earnToolBadges } from "#/backend/rewards/askingBadges";
import type { InsightReading, InsightRecordType } from "#/contract/insight";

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
export function keepReading<Output extends object>(
  { user, body, ...visit }: Visit & { user: User; body: object },
  type: InsightRecordType,
  compose: () => InsightReading<Output>,
  since = 0,
): InsightReading<Output> {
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
  if (before) return JSON.parse(before.reading);
  const reading = compose();
  db.run(
    "INSERT INTO insight_records (user_id, type, lang, input, reading, created_at) VALUES (?, ?, ?, ?, ?, ?)",
    user.id,
    type,
    lang,
    input,
    JSON.stringify(reading),
    at,
  );
  earnToolBadges(visit, user.id, type);
  return reading;
}
