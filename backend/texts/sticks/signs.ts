/*
 * Joins the five partial lists into the one full collection of signs and offers a lookup by
 * number. The list is for going through all signs in order, and the lookup for fetching a single
 * one. Both rest on the same sign objects and are set up once, when the module loads, the list
 * first because the index is built from it.
 */
import type { Sign } from "./sign";
import { signsFrom1 } from "./signs/from1";
import { signsFrom21 } from "./signs/from21";
import { signsFrom41 } from "./signs/from41";
import { signsFrom61 } from "./signs/from61";
import { signsFrom81 } from "./signs/from81";

/**
 * The order of the spreads is the order of the signs, and signs.test.ts expects the numbers 1 to
 * 100 in sequence. The first list ends with 20, so the next has to open with 21. A new partial
 * list must be spread in here at its place; importing it alone adds nothing.
 */
export const signs: readonly Sign[] = [
  ...signsFrom1,
  ...signsFrom21,
  ...signsFrom41,
  ...signsFrom61,
  ...signsFrom81,
];

/**
 * Going by the sign's own number avoids the step from number to array index, where sign 1 sits at
 * 0. If two signs had the same number, the later one would silently replace the earlier in the
 * map, while the array kept both; the test on the numbering rules that out.
 */
const byNumber = new Map(signs.map((sign) => [sign.number, sign]));

/**
 * Finds a sign by its printed number, counted from 1, and hands out the same object that stands in
 * the list, not a copy. With the hundred signs the test demands, 1 and 100 are found, while 0, 101
 * and 2.5 throw.
 */
export function signOf(number: number): Sign {
  const sign = byNumber.get(number);
  // An unknown number stops here with the number in the message, so callers get a Sign and needn't
  // check for undefined. Signs are objects and never falsy, so this is true only when the map has
  // no entry. The check also narrows the type for the return below.
  if (!sign) throw new Error(`There is no sign ${number}.`);
  return sign;
}
