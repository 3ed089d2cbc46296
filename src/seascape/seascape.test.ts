import { expect, test } from "vitest";
import { skyState } from "./skyState";
import { coloursOf } from "./tones";
import { waveTierColor } from "./waveTierColor";

test.each([
  [undefined, "#B9CFEA"],
  [-3, "#B9CFEA"],
  [7, "#B9CFEA"],
  [8, "#8FB8F5"],
  [15, "#5FD0E8"],
  [21, "#4E8EF7"],
  [28, "#7B7DF5"],
  [35, "#9F7BF8"],
  [41, "#F5C542"],
  [48, "#F59A42"],
  [54, "#F59A42"],
  [55, "#F06AAE"],
  [99, "#F06AAE"],
])("level %s has foam of %s", (level, color) => expect(waveTierColor(level)).toBe(color));

test.each([
  [0, 0, -0.5, 0.5],
  [5, 0, -1 / 12, 11 / 12],
  [6, 0.5, 0, 1],
  [7, 1, 1 / 12, 13 / 12],
  [12, 1, 0.5, 1.5],
  [17, 1, 11 / 12, 23 / 12],
  [18, 0.5, 1, 0],
  [19, 0, 13 / 12, 1 / 12],
])("at %i o'clock sun and moon stand where they should", (hour, dayness, sun, moon) => {
  const sky = skyState(new Date(2026, 11, 22, hour));
  expect(sky.dayness).toBeCloseTo(dayness);
  expect(sky.sun).toBeCloseTo(sun);
  expect(sky.moon).toBeCloseTo(moon);
});

// New and full moons as almanacs give them; the mean month may be half a day off.
test.each([
  ["2000-01-06T18:14Z", 0],
  ["1999-12-22T17:31Z", 0.5],
  ["2024-04-08T18:21Z", 0],
  ["2025-03-14T06:55Z", 0.5],
  ["2026-08-12T17:37Z", 0],
])("the moon of %s has its true phase", (instant, phase) => {
  const off = Math.abs(skyState(new Date(instant)).phase - phase);
  expect(Math.min(off, 1 - off)).toBeLessThan(0.025);
});

test.each([
  ["xuanye", 1, "#4968a1"],
  ["xuanye", 0, "#161635"],
  ["canglan", 1, "#4a96de"],
  ["", 0, "#081026"],
  ["toString", 1, "#4a96de"],
])("the sky of theme %j at dayness %i begins with %s", (theme, dayness, top) =>
  expect(coloursOf(theme, { dayness }).sky[0]).toBe(top),
);

test("the sea darkens at night only where its sky can be seen", () => {
  expect(coloursOf("canglan", { dayness: 0 }).sea[0]).toBe("#2e6886");
  expect(coloursOf("canglan").sea[0]).toBe("#4aa8d8");
});
