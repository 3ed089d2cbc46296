import type { Visit } from "#/backend/call";
import type { Day } from "#/contract/common";
import { pickSeed } from "#/lore/seeds";
import type { FamousPerson } from "./people";

/** Another one than yesterday. A day of birth that only one source names comes last. */
function firstOf(today: Day, userId: number, born: readonly FamousPerson[], last?: FamousPerson) {
  const others = born.filter((person) => person !== last);
  const sure = others.filter(({ sources }) => sources.length > 1);
  const list = [sure, others, born].find(({ length }) => length) ?? [];
  return list[pickSeed(String(userId), today) % list.length];
}

/**
 * The one of those born on the reader's day who is shown: until tomorrow, until the reader chooses somebody
 * else, or until `next` moves on.
 */
export function personOfTheDay(
  { db, today }: Visit,
  userId: number,
  born: readonly FamousPerson[],
  { next = false, chosen }: { next?: boolean; chosen?: number } = {},
): FamousPerson | undefined {
  const row = db.get<{ day: string; person_id: number }>(
    "SELECT day, person_id FROM people_of_the_day WHERE user_id = ?",
    userId,
  );
  const at = born.findIndex(({ id }) => id === row?.person_id);
  const kept = row?.day === today ? born[at] : undefined;
  const following = next && at >= 0 ? born[(at + 1) % born.length] : undefined;
  const person =
    born.find(({ id }) => id === chosen) ?? following ?? kept ?? firstOf(today, userId, born, born[at]);
  if (!person || person === kept) return person;
  db.run(
    `INSERT INTO people_of_the_day (user_id, day, person_id) VALUES (?, ?, ?)
     ON CONFLICT DO UPDATE SET day = excluded.day, person_id = excluded.person_id`,
    userId,
    today,
    person.id,
  );
  return person;
}
