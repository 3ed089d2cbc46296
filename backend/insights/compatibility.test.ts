/*
 * Checks compatibility readings first as a plain function over 1500 made-up pairs, then through
 * the routes of a test server. The pairs are computed from a counter, so a failure comes back on
 * the next run.
 */
import { expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";
import { readCompatibility } from "#/backend/texts/compatibility/reading";
import type { Lang } from "#/contract/common";
import type { RelationshipType } from "#/contract/insight";

const relationships: RelationshipType[] = [
  "friend",
  "lover",
  "spouse",
  "parent_child",
  "partner",
  "colleague",
];
/**
 * Gives dates that all exist, as the day stops at 28; years run from 1940 to 2019. `person(0)` is
 * 1 January 1940 and `person(5)` 28 June 1975.
 */
const person = (n: number) => ({
  year: 1940 + ((7 * n) % 80),
  month: 1 + (n % 12),
  day: 1 + ((11 * n) % 28),
});

test.each(["zh", "en"] as Lang[])("two people read the same in %s whoever is named first", (lang) => {
  const scores = new Set<number>();
  for (let n = 0; n < 1500; n++) {
    const [one, other] = [person(n), person(13 * n + 5)];
    const relationship = relationships[n % 6] ?? "friend";
    const reading = readCompatibility(one, other, relationship, lang);
    expect(readCompatibility(other, one, relationship, lang)).toEqual(reading);
    scores.add(reading.output?.score ?? 0);
    const text = `${reading.interpretation} ${reading.llm_interpretation}`;
    // Catches missing values and placeholders that were left unfilled.
    expect(text).not.toMatch(/undefined|NaN|[{}]/);
    // Chinese characters are allowed in English text inside parentheses, which are cut out first.
    if (lang === "en") expect(text.replace(/\(.*?\)/g, "")).not.toMatch(/\p{Script=Han}/u);
  }
  expect(Math.min(...scores)).toBeGreaterThanOrEqual(40);
  expect(Math.max(...scores)).toBeLessThanOrEqual(98);
  // Without this a reading that gives nearly everybody the same score would pass.
  expect(scores.size).toBeGreaterThan(30);
});

test("a comparison can be read again with its input, and needs real birthdays", async () => {
  const { join, close } = startTestServer();
  const me = await join();
  const body = {
    person_a_birth_year: 1990,
    person_a_birth_month: 6,
    person_a_birth_day: 15,
    person_b_birth_year: 1992,
    person_b_birth_month: 2,
    person_b_birth_day: 29,
    relationship_type: "spouse",
  } as const;
  const { body: reading } = await me("POST /insights/compatibility", { body });
  const { body: kept } = await me("GET /insights/history", { query: { type: "compatibility" } });
  const { body: record } = await me("GET /insights/history/:id", { params: { id: kept.list[0]?.id ?? 0 } });
  expect(record).toMatchObject({ ...reading, input: body });
  // 29 February exists in 1992 but not in 1993.
  const unreal = await me("POST /insights/compatibility", { body: { ...body, person_b_birth_year: 1993 } });
  expect(unreal.status).toBe(400);
  close();
});
