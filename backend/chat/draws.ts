import type { Database } from "#/backend/database";
import { dayLength } from "#/backend/days";
import type { LastDraw } from "./known/drawn";

/** What somebody drew or threw last, if that was within a day. */
export function lastDrawOf(db: Database, user: number, at: number): LastDraw | undefined {
  const record = db.get<{ reading: string }>(
    `SELECT reading FROM insight_records WHERE user_id = ? AND type IN ('tarot', 'iching') AND created_at > ?
     ORDER BY id DESC LIMIT 1`,
    user,
    at - dayLength,
  );
  return record && JSON.parse(record.reading).output;
}
