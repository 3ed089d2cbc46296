/*
 * Checks the seascape's calculations by their return values, without a canvas. Several tests pass
 * a local date through skyState and hand the result to lightsOf or isSkyDark, so changed clock
 * arithmetic shows up there too. The bottle tests launch one set and let later calls alter it in
 * place.
 */
import { expect, test } from "vitest";
import { driftBottles, launchBottles, passage, placeOf, replaceBottles } from "./bottles";
import { type Light, lightsOf } from "./lights";
import { skyState } from "./skyState";
import { colorsOf, isSkyDark } from "./tones";
import { depths, layerAt } from "./waves";
import { waveTierColor } from "./waveTierColor";

// Nine tiers share sixty levels: 7 gives floor(6 / 60 * 9) = 0, 8 gives floor(1.05) = 1. Levels
// beyond either end keep the outermost tier.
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

// At 5 the moon is at ((5 - 18) mod 24) / 12 = 11/12. Its arc starts again from 0 at 18, while the
// sun runs on past 1.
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
  // The phase is a circle: 0.99 is only 0.01 from new moon. The limit of 0.025 is about 0.74 days.
  expect(Math.min(off, 1 - off)).toBeLessThan(0.025);
});

// "toString" is no theme but a name that plain objects inherit: it has to fall back to the blue
// tones instead of finding a function.
test.each([
  ["xuanye", 1, "#4968a1"],
  ["xuanye", 0, "#161635"],
  ["canglan", 1, "#4a96de"],
  ["", 0, "#081026"],
  ["toString", 1, "#4a96de"],
])("the sky of theme %j at dayness %i begins with %s", (theme, dayness, top) =>
  expect(colorsOf(theme, { dayness }).sky[0]).toEqual([0, top]),
);

test.each([
  [6, { x: 45, y: 140 }, { x: 330, y: 140 }],
  [12, { x: 187.5, y: 30.8 }, undefined],
  [17.5, { x: 318, y: 125.7 }, undefined],
  [0, undefined, { x: 187.5, y: 30.8 }],
])("at %d o'clock sun and moon are painted in their places", (hour, sun, moon) => {
  // Date drops the fraction of an hour, so 17.5 needs its 30 minutes passed separately.
  const lights = lightsOf(skyState(new Date(2026, 11, 22, hour, (hour % 1) * 60)), 375, 140);
  const place = (light?: Light) => light && { x: light.x, y: Math.round(light.y * 10) / 10 };
  expect(place(lights.sun)).toEqual(sun && { x: expect.closeTo(sun.x, 0), y: sun.y });
  expect(place(lights.moon)).toEqual(moon && { x: expect.closeTo(moon.x, 0), y: moon.y });
});

test("neither passes behind words that stand to the left of their rise", () => {
  for (let hour = 0; hour < 24; hour++) {
    const { sun, moon } = lightsOf(skyState(new Date(2026, 11, 22, hour)), 375, 294, 0.6);
    for (const light of [sun, moon]) if (light) expect(light.x - light.radius).toBeGreaterThan(0.4 * 375);
  }
});

// 0.6 is 0.1 from 0.7 but 0.13 from 0.47, hence wave 3. 0.5 is as far from 0 as from 1, and the
// farther layer wins.
test.each([
  [0.1, depths, 0],
  [0.6, depths, 3],
  [0.5, [0, 1], 0],
])("what floats at depth %d of %j rides wave %i", (depth, depths, layer) =>
  expect(layerAt(depth, depths)).toBe(layer),
);

const waters = { width: 390, largest: 0, depths, fewest: 3, most: 3 };

test.each([
  ["default", 6, true],
  ["default", 12, false],
  ["default", 17.5, false],
  ["xuanye", 12, true],
])("words in the sky of theme %s at %d o'clock are light: %s", (theme, hour, light) =>
  expect(isSkyDark(theme, skyState(new Date(2026, 11, 22, hour, (hour % 1) * 60)))).toBe(light),
);

test("bottles keep apart and ride the middle waves, also on a sea that has become narrower", () => {
  for (let round = 0; round < 50; round++) {
    const bottles = launchBottles(0, waters);
    for (const width of [390, 200]) {
      replaceBottles(bottles, 0, { ...waters, width });
      expect(bottles.afloat.length).toBeGreaterThan(0);
      const places = bottles.afloat.map((bottle) => placeOf(bottle, 0, width)).sort((a, b) => a - b);
      // The slice shifts the list by one, so places[i] is the neighbor to the left.
      for (const [i, place] of places.slice(1).entries())
        expect(place - (places[i] ?? 0)).toBeGreaterThan(75);
      for (const { depth } of bottles.afloat) expect([0.27, 0.47, 0.7]).toContain(depth);
    }
  }
});

test("now and then one bottle leaves or comes, and takes a second for it", () => {
  const number = (count: number) => ({ ...waters, width: 4000, fewest: count, most: count });
  const bottles = launchBottles(0, number(3));
  // The times must ascend, since the calls alter the same bottles. Up to 62 one bottle is wanted
  // instead of three, yet only one has gone by then; at 123 five are wanted and one comes.
  const seen = [19, 61, 61.9, 62, 123].map((t) => {
    const come = driftBottles(bottles, t, number(t < 100 ? 1 : 5));
    return [bottles.afloat.length, come && [0, 0.5, 1].map((age) => passage(come, t + age).alpha)];
  });
  expect(seen).toEqual([
    [3, undefined],
    [3, undefined],
    [3, undefined],
    [2, undefined],
    [3, [0.25, 0.625, 1]],
  ]);
});
