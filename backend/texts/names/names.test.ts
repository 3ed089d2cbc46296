/*
 * Checks the naming of children and companies from two sides. The first tests read the tables of
 * names, characters and sounds directly; the later ones send requests to one shared test server,
 * which closes after the last. Each of those joins on its own, and the two that expect names for a
 * child set the clock first.
 */
import { afterAll, expect, test } from "vitest";
import { natalChart } from "#/backend/chart/natal";
import { elementKey } from "#/backend/chart/pairs";
import { startTestServer } from "#/backend/testing";
import { characters } from "./characters";
import { taken } from "./industries";
import { wantedBy } from "./personal";
import { classicNames } from "./quotes/quotes";
import { soundOf } from "./sounds";
import { surnameSounds } from "./surnames";

const { setClock, join, close } = startTestServer();
afterAll(close);

test("every name stands in its quotation, and all its characters are known", () => {
  for (const { name, sense, from } of classicNames) {
    expect(name).toHaveLength(2);
    for (const letter of name) {
      // The characters needn't stand together or in order: 思贤 is drawn from 见贤思齐. The second
      // argument says which name it was when the check fails.
      expect(from.quote[0].includes(letter) && characters.has(letter), name).toBe(true);
    }
    expect([...sense, ...from.source, ...from.quote].every(Boolean), name).toBe(true);
  }
  // The search by name further down relies on this, as it takes the first classic of that name.
  expect(new Set(classicNames.map(({ name }) => name)).size).toBe(classicNames.length);
});

test.each(["杨伟", "范统", "史诗", "林琳林", "吴能"])("nobody is called %s", (name) => {
  // surnameSounds leaves undefined in the place of a character it doesn't know, so the index still
  // fits and the character table can fill the gap.
  const syllables = surnameSounds(name).map((syllable, i) => syllable ?? characters.get(name.charAt(i)));
  const known = { 伟: "wei", 统: "tong", 能: "neng" } as Record<string, string>;
  const spoken = syllables.map((own, i) => own ?? { sound: known[name.charAt(i)] ?? "", tone: 3 });
  // undefined is how soundOf refuses a name, and judge then drops it.
  expect(soundOf(spoken)).toBeUndefined();
});

test.each([
  ["杨", "male", "2024-03-05", 8],
  ["范", "female", "2025-07-19", 2],
  ["吴", "male", "2026-02-10", null],
  ["贾", "female", "2023-11-01", 14],
  ["欧阳", "male", "2026-02-01", 6],
  ["陳", "female", "2020-05-05", 10],
  ["李", "male", "2025-06-06", 12],
  ["逄", "female", "2019-08-08", 4],
  ["Miller", "male", "2022-01-30", 20],
  ["史", "female", "2021-09-09", 0],
] as const)("names for the family %s bring what would help", async (family_name, gender, date, hour) => {
  await setClock("2026-03-01T09:00:00+08:00");
  const me = await join();
  const [year = 0, month = 0, day = 0] = date.split("-").map(Number);
  const birth = { birth_year: year, birth_month: month, birth_day: day, birth_hour: hour };
  const { body } = await me("POST /insights/naming", { body: { ...birth, gender, family_name } });
  const names = body.output?.recommendations ?? [];
  // A failed request leaves the list empty, so it's caught here and doesn't slip through the loops
  // below.
  expect(names.length).toBeGreaterThan(5);
  const scores = names.map(({ score }) => score);
  expect(scores).toEqual([...scores].sort((a, b) => b - a));
  const wanted = wantedBy(natalChart({ year, month, day, hour, gender })).map(elementKey);
  for (const { name } of names) {
    // This cuts 欧阳 off by its two characters and Miller by its six, and trim takes the space that
    // follows a Latin surname.
    const given = name.slice(family_name.length).trim();
    const elements = [...given].map((letter) => characters.get(letter)?.element);
    expect(
      elements.some((own) => own && wanted.includes(own)),
      name,
    ).toBe(true);
    // A classic name that suits both has no gender of its own and passes.
    expect(classicNames.find((classic) => classic.name === given)?.gender ?? gender).toBe(gender);
  }
  // What two names have in common stands once, above them.
  const sentences = names.flatMap(({ meaning }) => meaning.split(/(?<=。)/));
  expect(new Set(sentences).size).toBe(sentences.length);
});

test("a reader of English can say the names", async () => {
  await setClock("2026-12-24T09:00:00+08:00");
  const me = await join();
  const birth = {
    birth_year: 2026,
    birth_month: 10,
    birth_day: 3,
    birth_hour: 10,
    gender: "female",
  } as const;
  const ask = { query: { lang: "en" } as const, lang: "en" };
  const { body } = await me("POST /insights/naming", { body: { ...birth, family_name: "陈" }, ...ask });
  expect(body.output?.recommendations.map(({ name }) => name)).toContain("Chen Caiqin 陈采芹");
  for (const { meaning, allusion } of body.output?.recommendations ?? []) {
    // The name itself is left out here, since it keeps its characters beside the spelling.
    expect(meaning + allusion?.quote + allusion?.source).not.toMatch(/\p{Script=Han}/u);
  }
});

test("of each keyword the answer says what became of it", async () => {
  const me = await join();
  const company = { industry: "restaurant", style: "modern", name_length: null } as const;
  const { body } = await me("POST /insights/company-naming", {
    body: { ...company, keywords: "奶茶、年轻、快" },
  });
  // 快 alone finds no row: the pattern in the table is 快乐, and a word has to hold all of it.
  expect(body.interpretation).toMatch(/“奶茶”用了“茗”.*“年轻”用了“芽”.*“快”没有合适的字/);
  const names = body.output?.recommendations.map(({ name }) => name).join() ?? "";
  expect(names).toMatch(/茗.*芽|芽.*茗/);
});

test.each([
  ["technology", "modern", null, "cloud", "云"],
  ["restaurant", "guochao", 4, "山海", "山海"],
  ["finance", "grand", 3, "", ""],
  ["medical", "elegant", 2, undefined, ""],
] as const)("a company in %s gets names in the %s style", async (industry, style, length, keywords, kept) => {
  const me = await join();
  const body = { industry, style, name_length: length, keywords };
  const names = (await me("POST /insights/company-naming", { body })).body.output?.recommendations ?? [];
  expect(names).toHaveLength(8);
  expect(names.some(({ name }) => name.includes(kept))).toBe(true);
  for (const { name } of names) {
    if (length) expect(name).toHaveLength(length);
    // A taken name is refused even as a part of a longer one.
    expect(taken.some((known) => name.includes(known))).toBe(false);
  }
});

// Each request has one thing wrong: a surname made of signs, February 29 in 2023, an unknown
// trade, a founder's birth year without month and day. The child they start from is valid, because
// 2024 is a leap year.
test("what can't be a surname, a trade or a birth date is refused", async () => {
  const me = await join();
  const child = {
    birth_year: 2024,
    birth_month: 2,
    birth_day: 29,
    birth_hour: null,
    gender: "male",
  } as const;
  const company = { industry: "finance", style: "grand", name_length: null };
  for (const [operation, body] of [
    ["naming", { ...child, family_name: "**" }],
    ["naming", { ...child, family_name: "李", birth_year: 2023 }],
    ["company-naming", { ...company, industry: "piracy" }],
    ["company-naming", { ...company, founder_birth_year: 1988 }],
  ] as const) {
    expect((await me.raw(`POST /insights/${operation}`, { body })).status).toBe(400);
  }
});
