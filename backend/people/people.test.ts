/*
 * Checks the collection of famous people both directly and as a reader meets it. The tests of the
 * data and of the texts call the functions themselves and need no server. The test of the person
 * of the day starts a server and moves its clock, because that choice is stored and depends on the
 * date. Its requests build on one another, so their order matters.
 */
import { expect, test } from "vitest";
import { natalChart } from "#/backend/chart/natal";
import { readDay } from "#/backend/days";
import { startTestServer } from "#/backend/testing";
import type { Lang } from "#/contract/common";
import { matchTexts } from "./match/texts";
import { bornOn, eventsOn, type FamousPerson, famousPeople } from "./people";

test("every day of the year has people and events, and nobody's number stands twice", () => {
  // 2024 is a leap year, so 29 February is checked too. Steps of 24 hours in UTC meet no change to
  // summer time, so no date is left out or met twice.
  for (let at = Date.UTC(2024, 0, 1); at < Date.UTC(2025, 0, 1); at += 86_400_000) {
    const [month, day] = [new Date(at).getUTCMonth() + 1, new Date(at).getUTCDate()];
    expect(bornOn(month, day).length, `${month}-${day}`).toBeGreaterThan(2);
    expect(eventsOn(month, day).length, `${month}-${day}`).toBeGreaterThan(0);
  }
  // `famousPerson` looks people up in a Map by id, where the later of two equal ids would hide the
  // earlier.
  expect(new Set(famousPeople.map(({ id }) => id)).size).toBe(famousPeople.length);
});

test("whom everybody knows comes first, and is told of in both languages", () => {
  const [first] = bornOn(1, 4);
  expect([first?.name_en, first?.tier]).toEqual(["Isaac Newton", "legendary"]);
  const chinese = /\p{Script=Han}/u;
  // A quote may be missing, but once there it needs its words and its source in both languages.
  // Chinese fields need at least one Han character; English ones must not be empty and may hold
  // none.
  const isTold = ({ known_cn, known_en, life_cn, life_en, quote }: FamousPerson) =>
    [known_cn, life_cn, ...(quote ? [quote.cn, quote.from_cn] : [])].every((text) => chinese.test(text)) &&
    [known_en, life_en, ...(quote ? [quote.en, quote.from_en] : [])].every(
      (text) => text && !chinese.test(text),
    );
  expect(famousPeople.filter((person) => !isTold(person))).toEqual([]);
});

test("the person of the day stays until the reader moves on or chooses another one, and until tomorrow", async () => {
  const { setClock, join, close } = startTestServer();
  await setClock("2026-03-05T08:00:00Z");
  const me = await join({ birth_year: 1994, birth_month: 7, birth_day: 18 });
  const ask = async (query: object = {}) => (await me("GET /celebrities/match", { query })).body;

  // This request also stores the choice that the later ones are compared with.
  const first = await ask({ fast: true });
  expect([first.celebrity?.is_primary, first.compliment]).toEqual([true, undefined]);
  expect(first.all_siblings.filter(({ is_primary }) => is_primary)).toHaveLength(1);
  expect(first.all_siblings.every(({ birth_date }) => birth_date.endsWith("-07-18"))).toBe(true);
  expect((await ask()).celebrity?.id).toBe(first.celebrity?.id);

  // Moving on needs a second person with this birthday; the first test sees to it that there are
  // at least three.
  const next = await ask({ refresh: true });
  expect(next.celebrity?.id).not.toBe(first.celebrity?.id);
  // Choosing by id overwrites the stored row, so the plain request that follows finds the same
  // person again.
  const back = await ask({ celeb_id: first.celebrity?.id });
  expect([back.celebrity?.id, back.celebrity?.is_primary]).toEqual([first.celebrity?.id, true]);
  const again = await ask();
  expect([again.celebrity?.id, again.match_score]).toEqual([first.celebrity?.id, first.match_score]);
  expect(again.user_bazi?.four_pillars.hour).toHaveLength(2);

  // On a new day the stored person is passed over as long as others share the birthday.
  await setClock("2026-03-06T08:00:00Z");
  expect((await ask()).celebrity?.id).not.toBe(first.celebrity?.id);
  close();
});

test.each(["zh", "en"] as Lang[])("every match is told in %s, and no two people of one day alike", (lang) => {
  const chinese = /\p{Script=Han}/u;
  for (const [i, shown] of famousPeople.entries()) {
    const { month = 1, day = 1 } = readDay(shown.born) ?? {};
    // Year and hour vary with the index, so that many different charts are tried: index 75 gives
    // 1945 and hour 3.
    const year = 1940 + (i % 70);
    const reader = { chart: natalChart({ year, month, day, hour: i % 24 }), year, month, day };
    const born = bornOn(month, day);
    const texts = matchTexts(reader, born, shown, lang);
    const all = [texts.compliment, texts.bazi_link, texts.knowledge_tip].concat(
      texts.resonance_points.flatMap(({ title, desc }) => [title, desc]),
    );
    // Catches an empty text, a value or placeholder that was not filled in, doubled punctuation,
    // and "a" before a vowel.
    expect(all.filter((text) => !text || /undefined|[{}]|[。，.,]{2}|\b[Aa] [AEIOaeio]/.test(text))).toEqual(
      [],
    );
    // Pairs carry their characters in brackets.
    const isMixed = (text: string) => lang === "en" && chinese.test(text.replace(/\(.*?\)/g, ""));
    expect(all.filter(isMixed)).toEqual([]);

    // One round for each birthday is enough. `bornOn` copies the list but not the people, so
    // comparing by identity works.
    if (born[0] !== shown) continue;
    // Names and digits are taken out first: two compliments that differ only in these count as
    // alike.
    const compliments = born.map((person) =>
      [person.name_cn, person.name_en].reduce(
        (text, name) => text.replaceAll(name, ""),
        matchTexts(reader, born, person, lang).compliment.replace(/\d/g, ""),
      ),
    );
    expect(new Set(compliments).size).toBe(born.length);
  }
});
