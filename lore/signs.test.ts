/*
 * Checks which sun sign a birthday has and which animal a year or a birth date has. The ranges
 * shown in the sign table are run through getZodiac, so that two sets of dates kept apart can't
 * come to differ unnoticed. The animal cases include days next to the turn of the lunar year,
 * where the calendar year alone would mislead.
 */
import { expect, test } from "vitest";
import { animalOfYear } from "./animals";
import { animalOfBirth } from "./lunar";
import { zodiacSignTable } from "./signDetails";
import { getZodiac } from "./signs";

// Mostly days at a border. 12/22 and 1/19 are the two ends of the one range that crosses the new
// year, and the leap day must fall inside Pisces.
test.each([
  [3, 20, "Pisces"],
  [3, 21, "Aries"],
  [10, 23, "Scorpio"],
  [11, 22, "Sagittarius"],
  [12, 22, "Capricorn"],
  [1, 19, "Capricorn"],
  [1, 20, "Aquarius"],
  [2, 29, "Pisces"],
])("%i/%i is %s", (month, day, sign) => expect(getZodiac(month, day)).toBe(sign));

test("the page of signs gives each the days that have it", () => {
  // Only the first and last day of each range are tried. That is enough to fix the borders, since
  // the ranges in getZodiac follow each other without a gap.
  for (const { key, dateRange } of Object.values(zodiacSignTable))
    for (const date of dateRange.split("-")) {
      // "3.21" becomes 3 and 21. The zeros only satisfy the compiler, for which a part might be
      // missing.
      const [month = 0, day = 0] = date.split(".").map(Number);
      expect(getZodiac(month, day)).toBe(key);
    }
});

test("every year has its animal", () => {
  // 1900 is a year of the Rat, and so is 4, a whole number of twelve-year rounds earlier. Year 3
  // lies just before it and checks that the cycle also runs backwards, to the Pig.
  expect([2024, 2023, 1900, 3].map((year) => animalOfYear(year).key)).toEqual([
    "Dragon",
    "Rabbit",
    "Rat",
    "Pig",
  ]);
});

// The lunar new year of 1985 fell on February 20, so the day before still has the Rat. January 30,
// 1900 likewise belongs to the lunar year before, the Pig's.
test.each([
  [[1985, 2, 19], "Rat"],
  [[1985, 2, 20], "Ox"],
  [[2023, 1, 25], "Rabbit"],
  [[1900, 1, 30], "Pig"],
] as const)("who was born on %j has the animal of the lunar year", ([year, month, day], animal) =>
  expect(animalOfBirth(year, month, day).key).toBe(animal),
);
