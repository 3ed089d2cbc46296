/*
 * Checks when a book opens for rereading around a birthday, and when it is old enough.
 */
import { expect, test } from "vitest";
import { noBirth } from "#/backend/accounts/births";
import { rereadOf } from "./reread";

const written = Date.parse("2026-03-05T08:00:00Z");
const closed = { in_window: false, eligible: false };
const open = { in_window: true, eligible: false, days: 0 };

// For 15 June the window runs from 12 to 22 June; on the 23rd, 354 days remain until 12 June 2027.
// In 2026, 29 February counts as the 28th.
test.each([
  ["2026-06-11", [6, 15], { ...closed, days: 1 }],
  ["2026-06-12", [6, 15], open],
  ["2026-06-22", [6, 15], open],
  ["2026-06-23", [6, 15], { ...closed, days: 354 }],
  ["2027-06-12", [6, 15], { ...open, eligible: true }],
  ["2026-12-30", [1, 2], { ...open, days: 0 }],
  ["2026-02-25", [2, 29], open],
] as const)("on %s for somebody born on %j: %j", (today, [month, day], expected) => {
  const birth = { id: 1, ...noBirth, year: 1992, month, day };
  expect(rereadOf(birth, { today, offset: 480 }, written)).toEqual({ has_birthday: true, ...expected });
});
