/*
 * Turns a user's stored picks into records for pages, and measures how complete a collection is.
 * collectionOf reads its rows through collectedPeople and keeps their order, while compendiumOf
 * touches no database: the caller hands it the people to count and a set of collected ids. Badges
 * and both groupings count against that same list, so the totals of the eras, and those of the
 * domains, add up to total_available.
 */
import type { Database } from "#/backend/database";
import { timeAt } from "#/backend/days";
import { inLang } from "#/backend/texts/choose";
import type { CollectedCelebrity, CompendiumSummary } from "#/contract/celebrity";
import type { Lang } from "#/contract/common";
import { famousRecord } from "./famousRecord";
import { type FamousPerson, famousPerson } from "./people";

type Row = { person_id: number; created_at: number };

/** The newest first. */
export const collectedPeople = (db: Database, userId: number) =>
  db.all<Row>(
    "SELECT person_id, created_at FROM collected_people WHERE user_id = ? ORDER BY created_at DESC, person_id",
    userId,
  );

export const collectionOf = (db: Database, userId: number, lang: Lang, offset: number) =>
  collectedPeople(db, userId).flatMap(({ person_id, created_at }): CollectedCelebrity[] => {
    const person = famousPerson(person_id);
    // An id that famousPerson doesn't know gives an empty array, which flatMap drops, so the
    // result can be shorter than the rows.
    if (!person) return [];
    const { id, ...record } = famousRecord(person, lang, { isPrimary: false, isCollected: true });
    return [{ ...record, celeb_id: id, created_at: timeAt(created_at, offset) }];
  });

/**
 * The position in this list is the sort key of by_era. An era that isn't listed gets -1 and lands
 * before pre_qin.
 */
const eras = [
  "pre_qin",
  "qin_han",
  "han_tang",
  "wei_jin",
  "sui_tang",
  "song_yuan",
  "ming_qing",
  "modern",
  "contemporary",
  "overseas",
];
const names = {
  first: ["第一位", "The first"],
  half: ["收了一半", "Half of them"],
  all: ["全部收齐", "All of them"],
} as const;

function groups<Key extends "era" | "domain">(
  people: readonly FamousPerson[],
  collected: Set<number>,
  key: Key,
  lang: Lang,
) {
  const values = [...new Set(people.map((person) => person[key]))];
  // Domains aren't sorted: they keep the order in which they first appear among the people.
  if (key === "era") values.sort((one, other) => eras.indexOf(one) - eras.indexOf(other));
  return values.map((value) => {
    const items = people
      .filter((person) => person[key] === value)
      .map((person) => ({
        id: person.id,
        name: inLang([person.name_cn, person.name_en], lang),
        is_collected: collected.has(person.id),
        tier: person.tier,
        birth_year: Number(person.born.slice(0, 4)),
        ...(person.died && { death_year: person.died }),
        occupation: inLang([person.occupation_cn, person.occupation_en], lang),
        tagline: inLang([person.known_cn, person.known_en], lang),
      }));
    const found = items.filter((item) => item.is_collected).length;
    // TypeScript widens a computed key to a plain string index, so the cast puts back which of era
    // and domain was set.
    return { [key]: value, collected: found, available: items.length, items } as {
      [Name in Key]: string;
    } & CompendiumSummary["by_era"][number] &
      CompendiumSummary["by_domain"][number];
  });
}

/** Those of the user's own day: the others can't be met. */
export function compendiumOf(
  born: readonly FamousPerson[],
  collected: Set<number>,
  lang: Lang,
): CompendiumSummary {
  const found = born.filter(({ id }) => collected.has(id)).length;
  // Rounding up makes half mean at least half: 5 people give the targets 1, 3 and 5.
  const steps = { first: 1, half: Math.ceil(born.length / 2), all: born.length };
  // Of equal targets the first one stays, and targets of zero go. Two people give 1, 1 and 2, so
  // half is dropped; an empty list leaves just first, locked at 0 of 1.
  const reachable = (Object.keys(steps) as (keyof typeof steps)[]).filter(
    (step, at, all) => steps[step] > 0 && all.findIndex((other) => steps[other] === steps[step]) === at,
  );
  return {
    collected_count: found,
    total_available: born.length,
    progress_badges: reachable.map((step) => ({
      code: inLang(names[step], lang),
      unlocked: found >= steps[step],
      progress: Math.min(found, steps[step]),
      target: steps[step],
    })),
    by_era: groups(born, collected, "era", lang),
    by_domain: groups(born, collected, "domain", lang),
  };
}
