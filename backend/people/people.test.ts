import { expect, test } from "vitest";
import { matchOf } from "#/backend/chart/match";
import { natalChart } from "#/backend/chart/natal";
import { startTestServer } from "#/backend/testing";
import type { Lang } from "#/contract/common";
import { matchTexts } from "./matchTexts";
import { bornOn, chartOfFamous, eventsOn, famousPeople } from "./people";

test("every day of the year has people and events, and nobody's number stands twice", () => {
  for (let at = Date.UTC(2024, 0, 1); at < Date.UTC(2025, 0, 1); at += 86_400_000) {
    const [month, day] = [new Date(at).getUTCMonth() + 1, new Date(at).getUTCDate()];
    expect(bornOn(month, day).length, `${month}-${day}`).toBeGreaterThan(2);
    expect(eventsOn(month, day).length, `${month}-${day}`).toBeGreaterThan(0);
  }
  expect(new Set(famousPeople.map(({ id }) => id)).size).toBe(famousPeople.length);
});

test("the person of the day stays until another one is asked for, and until tomorrow", async () => {
  const { setClock, join, close } = startTestServer();
  await setClock("2026-03-05T08:00:00Z");
  const me = await join({ birth_year: 1994, birth_month: 7, birth_day: 18 });
  const ask = async (query: object = {}) => (await me("GET /celebrities/match", { query })).body;

  const first = await ask({ fast: true });
  expect([first.celebrity?.is_primary, first.compliment]).toEqual([true, undefined]);
  expect(first.all_siblings.filter(({ is_primary }) => is_primary)).toHaveLength(1);
  expect(first.all_siblings.every(({ birth_date }) => birth_date.endsWith("-07-18"))).toBe(true);
  expect((await ask()).celebrity?.id).toBe(first.celebrity?.id);

  const next = await ask({ refresh: true });
  expect(next.celebrity?.id).not.toBe(first.celebrity?.id);
  const sibling = await ask({ celeb_id: first.celebrity?.id });
  expect([sibling.celebrity?.id, sibling.celebrity?.is_primary]).toEqual([first.celebrity?.id, false]);
  expect((await ask()).celebrity?.id).toBe(next.celebrity?.id);
  close();
});

test.each(["zh", "en"] as Lang[])("the words about a match in %s are whole", (lang) => {
  const texts = famousPeople.slice(0, 300).map((person, i) => {
    const reader = natalChart({
      year: 1960 + (i % 50),
      month: 1 + (i % 12),
      day: 1 + (i % 28),
      hour: i % 24,
    });
    const match = matchOf(reader, chartOfFamous(person), "same");
    expect(match.score).toBeGreaterThanOrEqual(40);
    return JSON.stringify(matchTexts(reader, person, match, { month: 7, day: 18 }, lang));
  });
  expect(texts.filter((text) => /undefined|\{\w|""/.test(text))).toEqual([]);
  // Pairs carry their characters in brackets.
  const chinese = /\p{Script=Han}/u;
  if (lang === "en") expect(texts.filter((text) => chinese.test(text.replace(/\(.*?\)/g, "")))).toEqual([]);
});
