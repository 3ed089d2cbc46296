/*
 * Checks readCompatibility directly on many generated pairs, and then the route on a test server.
 * The direct part looks for symmetry, for gaps in the wording and for the spread of the scores.
 * The server part looks at who is called "you", at the stored record and at a date that doesn't
 * exist.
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
 * Spreads n over the years 1940 to 2019, all months and the days 1 to 28, so that every date
 * exists. For n = 13 it gives 4 February 1951: 91 % 80 is 11, 13 % 12 is 1 and 143 % 28 is 3.
 */
const person = (n: number) => ({
  year: 1940 + ((7 * n) % 80),
  month: 1 + (n % 12),
  day: 1 + ((11 * n) % 28),
});

test.each(["zh", "en"] as Lang[])("two strangers read the same in %s whoever is named first", (lang) => {
  const scores = new Set<number>();
  for (let n = 0; n < 1500; n++) {
    const [one, other] = [person(n), person(13 * n + 5)];
    const relationship = relationships[n % 6] ?? "friend";
    const reading = readCompatibility(one, other, relationship, lang);
    // Swapping the two must change neither the score nor a word of the text, so the reading may
    // not depend on who is "a" and who is "b".
    expect(readCompatibility(other, one, relationship, lang)).toEqual(reading);
    // Only within the questions that they ask each other is anybody "you".
    const told = reading.interpretation.replace(/“[^”]*”/g, "");
    // Braces and bars would be left over from a template that was not filled in. Neither person is
    // marked as the reader here, so no "you" may turn up either.
    expect(told).not.toMatch(/undefined|NaN|[{}|]|\b[Yy]our?\b|你/);
    const own = readCompatibility({ ...one, isReader: true }, other, relationship, lang);
    // Knowing who the reader is may change the wording, but not the figures.
    expect(own.output).toEqual(reading.output);
    expect(own.interpretation).not.toMatch(/undefined|NaN|[{}|]/);
    if (lang === "en") expect(own.interpretation + reading.interpretation).not.toMatch(/\p{Script=Han}/u);
    // The star inside the first name would upset the bold type around it; the name is expected to
    // come out as 阿安.
    const friends = readCompatibility(
      { ...one, name: "阿*安" },
      { ...other, name: "波" },
      relationship,
      lang,
    );
    // Names are marked, so that nobody rewrites them.
    const text = friends.interpretation.replaceAll("\u2060", "");
    // Either name may come first, because the order in which they were passed doesn't count. The
    // flags let ^ match at each line and the dot run across lines.
    expect(text).toMatch(/^\*\*阿安\*\*.*^\*\*波\*\*|^\*\*波\*\*.*^\*\*阿安\*\*/ms);
    expect(text).not.toMatch(/undefined|NaN|[{}|]|两位|另一位/);
    scores.add(reading.output?.score ?? 0);
  }
  // A missing output was counted as 0, so it would fail this lower bound, too.
  expect(Math.min(...scores)).toBeGreaterThanOrEqual(40);
  expect(Math.max(...scores)).toBeLessThanOrEqual(98);
  // Keeps the scores from bunching up on a few values.
  expect(scores.size).toBeGreaterThan(30);
});

/**
 * The reader's date must stay the same as the birthday given to join below, since the route
 * recognises the reader by the date alone.
 */
const [reader, older, younger] = [
  [1994, 7, 18],
  [1966, 2, 3],
  [2018, 11, 5],
];
test.each([
  ["the reader, named last", "lover", older, reader, /^\*\*You\*\*.*^\*\*Your partner\*\*/ms],
  ["the older one", "parent_child", reader, older, /^\*\*You\*\*.*^\*\*Your parent\*\*/ms],
  ["the younger one", "parent_child", reader, younger, /^\*\*You\*\*.*^\*\*Your child\*\*/ms],
  [
    "two others",
    "lover",
    older,
    younger,
    /^\*\*The one born in February\*\*.*^\*\*The one born in November\*\*/ms,
  ],
] as const)("%s is called as a reader would", async (_, relationship_type, one, other, order) => {
  const { join, close } = startTestServer();
  const me = await join({ birth_year: 1994, birth_month: 7, birth_day: 18 });
  // The defaults only satisfy the types; each row has all three numbers.
  const [a, b] = [one, other].map(([year = 0, month = 0, day = 0]) => ({ year, month, day }));
  const body = {
    person_a_birth_year: a?.year ?? 0,
    person_a_birth_month: a?.month ?? 0,
    person_a_birth_day: a?.day ?? 0,
    person_b_birth_year: b?.year ?? 0,
    person_b_birth_month: b?.month ?? 0,
    person_b_birth_day: b?.day ?? 0,
    relationship_type,
  };
  const { body: reading } = await me("POST /insights/compatibility", { body, lang: "en" });
  // In the first row the reader is person b and still has to be described first.
  expect(reading.interpretation).toMatch(order);
  close();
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
  // 1992 was a leap year and 1993 was not, so 29 February fits the schema and is still refused.
  const unreal = await me("POST /insights/compatibility", { body: { ...body, person_b_birth_year: 1993 } });
  expect(unreal.status).toBe(400);
  close();
});
