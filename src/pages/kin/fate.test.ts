/*
 * Checks the ordering, the colour thresholds and the search for new travelers with plain objects,
 * without rendering anything.
 */
import { expect, test } from "vitest";
import { byFate, fateTone, newcomers } from "./fate";

test("the strongest bond comes first, and equal ones keep their order", () => {
  const list = [
    { id: 1, fate_index: 70 },
    { id: 2 },
    { id: 3, fate_index: 92 },
    { id: 4, fate_index: 70 },
    { id: 5, fate_index: 64 },
  ];
  // 92 leads, the two 70s stay as 1 before 4, then 64; the person without an index counts as 0 and
  // comes last.
  expect(byFate(list).map(({ id }) => id)).toEqual([3, 1, 4, 5, 2]);
  const tones = [fateTone(80), fateTone(79), fateTone(65), fateTone(64), fateTone()];
  expect(new Set(tones).size).toBe(3);
  expect([tones[1], tones[3]]).toEqual([tones[2], tones[4]]);
});

test("new is who was never seen on this device, whatever is stored there", () => {
  const list = [{ id: 1 }, { id: 2 }, { id: 3 }];
  expect(newcomers(list, undefined)).toEqual([1, 2, 3]);
  // Anything but an array counts as nobody met.
  expect(newcomers(list, { 1: true })).toEqual([1, 2, 3]);
  expect(newcomers(list, [1, 3])).toEqual([2]);
});
