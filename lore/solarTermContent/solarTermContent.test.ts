/*
 * Guards the merged term data by checking order, wording and size, so that a slip in one of the
 * season arrays or in the Chinese texts shows up here and not on the page. The records are read
 * once into a shared list, whose position decides which season a record must have. One test
 * compares that list with the calendar table, a table-driven test measures the texts field by
 * field, and the last one looks at the poems. None of them changes the data, so they can run in
 * any order.
 */
import { expect, test } from "vitest";
import { solarTermTable } from "#/lore/solarTerms";
import { type SolarTermRecord, solarTermContent } from "./index";

/**
 * Object.values follows insertion order for these non-numeric keys, so the position in this list
 * is the position in the four joined season arrays.
 */
const terms = Object.values(solarTermContent);

test("every term of the calendar has its record, from the Start of Spring on", () => {
  // The calendar table opens with the two terms that close the winter here, so its first two
  // entries are moved to the end before the comparison.
  const fromSpring = [...solarTermTable.slice(2), ...solarTermTable.slice(0, 2)];
  // The key order is compared as well as the names: two terms swapped inside a season fail here
  // even though all the names are present.
  expect(Object.keys(solarTermContent)).toEqual(fromSpring.map((term) => term.zh));
  for (const [i, { name, season, sanhou, sanhouDetail }] of terms.entries()) {
    // Six records to a season: index 5 gives 0 and 春, index 6 gives 1 and 夏, index 23 gives 3 and
    // 冬.
    expect(season).toBe("春夏秋冬"[Math.floor(i / 6)]);
    for (const [j, pentad] of sanhou.entries()) {
      // A fourth pentad would fail too, because the lookup at index 3 gives undefined. The second
      // argument names the term in the failure message.
      expect(pentad[0], name).toBe("一二三"[j]);
      // The detail has to quote the pentad word for word, followed by a full-width colon, so
      // rewording a pentad means changing both texts.
      expect(sanhouDetail[j], name).toContain(`${pentad}：`);
    }
  }
});

/**
 * Keeps one inner list per term instead of flattening, so the test below can count the texts of
 * each record as well as measure them. Fields with a single text are wrapped in an array to fit
 * the same shape.
 */
const all = (texts: (term: SolarTermRecord) => string[]) => terms.map(texts);

// Each row gives a label, the texts by term, how many texts a term must have, and the inclusive
// limits for the length of each one. A new text outside the limits fails until it is shortened or
// the row is changed on purpose.
test.each<[string, string[][], count: number, shortest: number, longest: number]>([
  ["brief", all((term) => [term.brief]), 1, 9, 19],
  ["meaning", all((term) => [term.meaning]), 1, 149, 198],
  ["meaningEn", all((term) => [term.meaningEn]), 1, 112, 235],
  ["sanhou", all((term) => term.sanhou), 3, 4, 10],
  ["sanhouEn", all((term) => term.sanhouEn), 3, 31, 78],
  ["sanhouDetail", all((term) => term.sanhouDetail), 3, 17, 42],
  ["customs", all((term) => term.customs), 5, 2, 13],
  ["customsEn", all((term) => term.customsEn), 5, 14, 87],
  ["health", all((term) => term.health), 4, 4, 15],
  ["healthDetail", all((term) => [term.healthDetail]), 1, 103, 120],
  ["legend", all((term) => [term.legend]), 1, 116, 150],
  ["legendEn", all((term) => [term.legendEn]), 1, 345, 576],
  ["poem title", all((term) => [term.poem.title]), 1, 2, 9],
  ["poemNoteEn", all((term) => [term.poemNoteEn]), 1, 73, 112],
  ["proverb", all((term) => term.proverb), 2, 4, 15],
  ["proverbEn", all((term) => term.proverbEn), 2, 33, 82],
])("%s fits its place in every record", (_, lists, count, shortest, longest) => {
  // Length counts UTF-16 units, so a Chinese character, a Latin letter and a punctuation mark
  // weigh the same. Collecting the offending texts, not just a yes or no, makes a failure print
  // them.
  const misfits = lists.flat().filter((text) => text.length < shortest || text.length > longest);
  expect(misfits).toEqual([]);
  // The set collapses equal counts, so it equals the expected one only if every term has exactly
  // that many texts. One term with four customs would give {5, 4} and fail.
  expect(new Set(lists.map((list) => list.length))).toEqual(new Set([count]));
});

test("a poem has two or four lines, and no poem comes twice", () => {
  // Compares the verses and not the titles, so two different poems may share a title. The size
  // also fixes the number of terms at 24.
  expect(new Set(terms.map(({ poem }) => poem.content)).size).toBe(24);
  for (const { poem } of terms) {
    const lines = poem.content.split("\n");
    // Each line holds a couplet, so two lines make a quatrain and four make a poem of eight
    // verses.
    expect([2, 4], poem.title).toContain(lines.length);
    // The closing mark is not part of the 9 to 15. Two verses of five characters with a comma
    // between them make 11, two verses of seven make 15, the upper limit.
    for (const line of lines) expect(line).toMatch(/^.{9,15}[。？]$/);
  }
});
