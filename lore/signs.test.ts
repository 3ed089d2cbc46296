import { expect, test } from "vitest";
import { animalOfYear } from "./animals";
import { animalOfBirth } from "./lunar";
import { getZodiac } from "./signs";
import { moonSignFromDate, risingSignFromDateTime, sunOfSignPage } from "./skySigns";

test.each([
  [3, 20, "Pisces", "Pisces"],
  [3, 21, "Aries", "Aries"],
  [10, 23, "Scorpio", "Libra"],
  [10, 24, "Scorpio", "Scorpio"],
  [11, 22, "Sagittarius", "Scorpio"],
  [12, 22, "Capricorn", "Capricorn"],
  [1, 19, "Capricorn", "Capricorn"],
  [1, 20, "Aquarius", "Aquarius"],
  [2, 29, "Pisces", "Pisces"],
  [13, 5, "Capricorn", "Pisces"],
])("%i/%i is %s in profiles and %s on the page of signs", (month, day, inProfile, onSignPage) => {
  expect(getZodiac(month, day)).toBe(inProfile);
  expect(sunOfSignPage(month, day)).toBe(onSignPage);
});

test("moon signs", () => {
  const signs = [moonSignFromDate(2000, 1, 1), moonSignFromDate(1990, 6, 15), moonSignFromDate(2024, 2, 10)];
  expect(signs).toEqual(["Scorpio", "Pisces", "Aquarius"]);
});

test.each([
  [[2000, 1, 1, 20], "Leo"],
  [[2000, 1, 1, 8], "Capricorn"],
  [[1990, 6, 15, 12], "Virgo"],
  [[1990, 6, 15, 0], "Pisces"],
  [[1990, 6, 15, 12, 0, 0], "Taurus"],
] as const)("rising sign at %j", ([year, month, day, hour, ...place], sign) => {
  expect(risingSignFromDateTime(year, month, day, hour, ...place)).toBe(sign);
});

test("every year has its animal", () => {
  expect([2024, 2023, 1900, 3].map((year) => animalOfYear(year).key)).toEqual([
    "Dragon",
    "Rabbit",
    "Rat",
    "Pig",
  ]);
});

test.each([
  [[1985, 2, 19], "Rat"],
  [[1985, 2, 20], "Ox"],
  [[2023, 1, 25], "Rabbit"],
  [[1900, 1, 30], "Pig"],
] as const)("who was born on %j has the animal of the lunar year", ([year, month, day], animal) =>
  expect(animalOfBirth(year, month, day).key).toBe(animal),
);
