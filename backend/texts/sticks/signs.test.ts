/*
 * Guards the rules of the sign collection that the types can't express: numbering, the share of
 * each rarity and level, unique titles and verses, and the form of the texts. It reads the joined
 * list, so a slip in one of the partial lists shows up here as well as a wrong order between them.
 * One helper counts names, and a single test first checks the set as a whole and then goes through
 * the signs one by one.
 */
import { expect, test } from "vitest";
import { signs } from "./signs";

/**
 * The Set gives each distinct name once, and the filter then counts how often it occurs, so ["天",
 * "凡", "凡"] becomes { 天: 1, 凡: 2 }. A name that doesn't occur gets no key instead of a zero. That
 * makes the comparison strict both ways: a missing rarity lacks its key, and an unexpected one
 * adds a key. Every distinct name walks the whole list again, which is no matter with a hundred
 * signs.
 */
const tally = (names: string[]) =>
  Object.fromEntries(
    [...new Set(names)].map((name) => [name, names.filter((other) => other === name).length]),
  );

// The expectations run in order and the first that fails ends the test. The numbering comes first,
// so a lost or doubled sign is reported as such before it can upset the tallies further down.
test("the tube holds a hundred whole signs", () => {
  // Array.from counts i from 0 to 99, and adding one gives 1 to 100. Because toEqual compares
  // arrays place by place, this catches gaps and duplicates and also signs that are all there but
  // in the wrong order.
  expect(signs.map(({ number }) => number)).toEqual(Array.from({ length: 100 }, (_, i) => i + 1));
  // The three counts add up to 100, so a sign can't change its rarity alone. Turning one 凡 into 妙
  // gives 75 and 19 and fails, unless another sign goes the other way or these numbers change too.
  expect(tally(signs.map(({ rarity }) => rarity))).toEqual({ 天: 6, 妙: 18, 凡: 76 });
  // These add up to 100 as well: 52 signs have a level ending in 上, 26 are 中, and 22 end in 下. To
  // move a sign from 中下 to 下, move another back or change both numbers here.
  const levels = { 上上: 10, 上: 22, 中上: 20, 中: 26, 中下: 14, 下: 6, 下下: 2 };
  expect(tally(signs.map(({ level }) => level))).toEqual(levels);
  // A 天 or 妙 sign must have a level that ends in 上, which lets 上上, 上 and 中上 through and stops 中,
  // 中下, 下 and 下下. The rule runs one way only: a 凡 sign may have any level, as number 19 does with
  // 上. Comparing the filtered list with an empty one makes a failure show the offending signs
  // themselves, where a count would only say how many there are.
  expect(signs.filter(({ rarity, level }) => rarity !== "凡" && !/上$/.test(level))).toEqual([]);
  // With "as const" the variable has the type "zh" | "en" and can index a sign; as a plain string
  // it couldn't. Each language is checked on its own, so two Chinese titles that differ still fail
  // if their English versions are the same.
  for (const lang of ["zh", "en"] as const) {
    // A Set drops repeats, so two signs that share a title leave 99 and fail.
    expect(new Set(signs.map((sign) => sign[lang].title)).size).toBe(100);
    // A hundred poems of four verses make 400. flatMap puts them into one list, so a verse may not
    // return anywhere, neither in another poem nor as a refrain within its own.
    expect(new Set(signs.flatMap((sign) => sign[lang].poem)).size).toBe(400);
  }
  for (const { zh, en } of signs) {
    // Each Chinese verse has exactly seven Han characters from start to end. A comma, a space or a
    // Latin letter isn't in the Han script, so verses go without punctuation: 渭水无波晓雾凉 passes and
    // would fail with a comma after it. The u flag is needed for \p{...} and also makes a rare
    // character stored as two code units count as one. Since every() yields only true or false,
    // the title is passed along as the message to tell which sign is wrong.
    expect(
      zh.poem.every((verse) => /^\p{Script=Han}{7}$/u.test(verse)),
      zh.title,
    ).toBe(true);
    // Poem and glimpses are arrays among plain strings, so flat() opens them before all is joined
    // into one text. A single Han character left in any English field fails the sign, and that
    // includes names in the story, which have to be romanized. Letters such as the ü in Nüwa are
    // Latin and pass.
    expect(Object.values(en).flat().join(""), en.title).not.toMatch(/\p{Script=Han}/u);
    // On an array, toContain looks for an element equal to "", so this finds a field, verse or
    // glimpse left blank. The array must not be joined first: every string contains the empty
    // string, and the check would then fail for each sign. A new text field in the sign type is
    // covered without a change here, because Object.values takes whatever fields there are.
    expect([...Object.values(zh), ...Object.values(en)].flat(), zh.title).not.toContain("");
  }
});
