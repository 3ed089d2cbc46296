import type { Visit } from "#/backend/call";
import { pickSeed } from "#/lore/seeds";
import { type FamousPerson, famousPerson } from "./people";

/**
 * The one of those born on the reader's day who is shown today; `next` moves on to another. A day of birth
 * that only one source names comes last.
 */
export function personOfTheDay(
  { db, today }: Visit,
  userId: number,
  born: readonly FamousPerson[],
  next: boolean,
): FamousPerson | undefined {
  const row = db.get<{ day: string; person_id: number }>(
    "SELECT day, person_id FROM people_of_the_day WHERE user_id = ?",
    userId,
  );
  const kept = row?.day === today ? famousPerson(row.person_id) : undefined;
  const at = kept ? born.indexOf(kept) : -1;
  if (kept && at >= 0 && !next) return kept;
  const sure = born.filter(({ sources }) => sources.length > 1);
  const first = sure.length ? sure : born;
  const chosen =
    at >= 0 ? born[(at + 1) % born.length] : first[pickSeed(String(userId), today) % first.length];
  if (!chosen) return undefined;
  db.run(
    `INSERT INTO people_of_the_day (user_id, day, person_id) VALUES (?, ?, ?)
     ON CONFLICT DO UPDATE SET day = excluded.day, person_id = excluded.person_id`,
    userId,
    today,
    chosen.id,
  );
  return chosen;
}
