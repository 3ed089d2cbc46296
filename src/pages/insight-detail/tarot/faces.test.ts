// @vitest-environment happy-dom
import { expect, test } from "vitest";
import { type Face, pictureOf } from "./faces";

test.each([
  ["major", "", 0, "major_00"],
  ["minor", "cups", 14, "Cups_14"],
  ["minor", "pentacles", 3, "Pents_03"],
  ["minor", "stars", 3, "major_00"],
])("%s %s %i has the picture %s", (arcana, suit, number, file) => {
  expect(pictureOf({ arcana, suit, number } as Face)).toMatch(`/static/tarot/${file}.jpg`);
});
