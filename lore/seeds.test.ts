/*
 * Pins exact results of the hashes, the generator and the picks, so that a change which would
 * alter the pick for a known seed fails here. A text goes through MD5, whose first eight hex
 * digits seed the generator; its draws shuffle a copy of the list, and the first element is the
 * pick. The djb2 hash stands apart from this path and is tested on its own.
 */
import { createHash } from "node:crypto";
import { expect, test } from "vitest";
import { md5 } from "./md5";
import { mulberry32, pickDeterministic, pickOne, pickSeed, seededRandom, seedHash } from "./seeds";

// The absolute value is taken after the last wrap to a signed 32-bit number, so no result is below
// 0 or above 2 ** 31.
test("hashes wrap to 32 bits at every character", () => {
  expect(seedHash("a_2025-01-01")).toBe(2067236150);
  expect(pickSeed("abc", "2024-01-05")).toBe(590325618);
  // The underscore is put in even after an empty name: the text hashed here is _1700000000000_.
  expect(pickSeed("", "1700000000000_")).toBe(1939108357);
});

test("MD5 digests of all lengths around a block's end", () => {
  // Padding needs at least nine bytes, one for the mark and eight for the length. So 55 bytes
  // still fit one block (127 >> 6 is 1), while 56 need a second (128 >> 6 is 2). The Chinese text
  // has four characters but twelve bytes in UTF-8, and the length must count the bytes.
  for (const text of [
    "",
    "anon2026-03-05",
    "云篆观星",
    ...[54, 55, 56, 63, 64, 65, 200].map((n) => "x".repeat(n)),
  ])
    expect(md5(text), text).toBe(createHash("md5").update(text).digest("hex"));
});

test("the generator repeats its row for the same seed", () => {
  const random = mulberry32(1);
  // Each draw is a 32-bit integer divided by 2 ** 32, which a double holds exactly, so no
  // tolerance is needed. The order matters, as each call moves the state on.
  expect([random(), random(), random()]).toEqual([
    0.6270739405881613, 0.002735721180215478, 0.5274470399599522,
  ]);
  // The largest seed that eight hex digits can give. The first addition goes past 32 bits and has
  // to wrap before the mixing.
  expect(mulberry32(2 ** 32 - 1)()).toBe(0.8964226141106337);
});

test("picks leave the list alone and take the same draws whatever the count", () => {
  const list = ["a", "b", "c", "d"];
  // 9 is more than the list holds: the slice then simply ends after the four elements.
  for (const count of [1, 3, 9]) {
    let draws = 0;
    const half = () => {
      draws++;
      return 0.5;
    };
    const picked = pickDeterministic(list, half, count);
    // With 0.5 each time, index 3 swaps with 2 (a b d c), then 2 with 1 (a d b c), then 1 with
    // itself. The count only decides how much of this row is returned.
    expect(picked).toEqual(["a", "d", "b", "c"].slice(0, count));
    // The shuffle runs to its end before the slice, so even a single pick from four elements costs
    // three draws.
    expect(draws).toBe(3);
  }
  expect(list).toEqual(["a", "b", "c", "d"]);
  // An empty list takes no draw, and its missing first element comes out as undefined.
  expect(pickOne([], seededRandom("x"))).toBeUndefined();
});

test("a user's day draws its own line", () => {
  // Nine draws shuffle ten lines: user 1024 gets the third on this day.
  expect(pickOne([1, 2, 3, 4, 5, 6, 7, 8, 9, 10], seededRandom("10242026-03-05"))).toBe(3);
  // The same day with another beginning gives another seed. Three elements take two draws.
  expect(pickOne([1, 2, 3], seededRandom("anon2026-03-05"))).toBe(2);
});
