import { smooth } from "./skyState";

/** A bottle on the water. Times are in seconds. */
export interface Bottle {
  id: number;
  /** As a share of the width. */
  x: number;
  /** That of the wave it rides. */
  depth: number;
  size: number;
  born: number;
  /** When it began to leave. */
  left?: number;
  /** 0 to 1: its own rhythm. */
  seed: number;
}

export interface Bottles {
  afloat: Bottle[];
  /** When the next one may come or go. */
  nextAt: number;
  lastId: number;
}

export interface Waters {
  width: number;
  /** How large the largest bottle is drawn. */
  largest: number;
  depths: number[];
  fewest: number;
  most: number;
}

const fade = 1;
const between = (from: number, to: number) => from + Math.random() * (to - from);
const oneOf = <Item>(items: Item[]) => items[Math.floor(Math.random() * items.length)];
const wanted = ({ fewest, most }: Waters) => fewest + Math.floor(Math.random() * (most - fewest + 1));

export const largestSize = 1.15;

/** The side of its picture on a sea of this height. */
export const bottleSide = (sea: number, depth: number, size: number) => sea * (0.207 + 0.183 * depth) * size;

/** How far it leans, -1 to 1. */
export const rockingOf = ({ seed }: Bottle, t: number) =>
  Math.sin(2 * Math.PI * ((t * 0.55) / (4.6 + 1.6 * seed) + seed));

export const placeOf = (bottle: Bottle, t: number, width: number) =>
  width * Math.min(0.95, Math.max(0.05, bottle.x + 0.012 * rockingOf(bottle, t)));

/** Drops onto the water when it comes, rises and tilts away when it goes. */
export function passage({ born, left, seed }: Bottle, t: number) {
  const come = smooth((t - born) / fade);
  const gone = left === undefined ? 0 : Math.min(1, (t - left) / fade);
  return {
    /** In sides of its picture. */
    lift: 1.7 * (1 - come) + 2.6 * gone ** 2,
    alpha: (1 - gone) * (0.25 + 0.75 * come),
    tilt: 0.9 * (seed - 0.5) * gone,
  };
}

function add(bottles: Bottles, t: number, { width, largest, depths }: Waters, born: number) {
  // Never on the farthest wave, where it would be a dot, nor on the nearest, which would hide it.
  const depth = oneOf(depths.length > 2 ? depths.slice(1, -1) : depths);
  if (depth === undefined || width <= 0) return;
  const room = Math.max(80, 2 * largest);
  const taken = bottles.afloat.map((bottle) => placeOf(bottle, t, width));
  for (let tries = 0; tries < 8; tries++) {
    const x = between(0.1, 0.9);
    if (taken.some((other) => Math.abs(other - x * width) < room)) continue;
    const size = between(0.85, largestSize);
    const bottle: Bottle = { id: ++bottles.lastId, x, depth, size, born, seed: Math.random() };
    bottles.afloat.push(bottle);
    return bottle;
  }
}

/** As many bottles as there is room for, all of them settled. */
function fill(bottles: Bottles, count: number, t: number, waters: Waters) {
  bottles.afloat = [];
  while (bottles.afloat.length < count && add(bottles, t, waters, t - fade));
}

const nextChange = (t: number) => t + between(20, 60);

export function launchBottles(t: number, waters: Waters) {
  const bottles: Bottles = { afloat: [], nextAt: nextChange(t), lastId: 0 };
  fill(bottles, wanted(waters), t, waters);
  return bottles;
}

/** The same number at other places: the sea was out of sight. */
export const replaceBottles = (bottles: Bottles, t: number, waters: Waters) =>
  fill(bottles, bottles.afloat.length, t, waters);

/** Lets one come or go now and then. Returns the one that has come. */
export function driftBottles(bottles: Bottles, t: number, waters: Waters) {
  bottles.afloat = bottles.afloat.filter(({ left }) => left === undefined || t - left < fade);
  if (t < bottles.nextAt) return;
  bottles.nextAt = nextChange(t);
  const staying = bottles.afloat.filter(({ left }) => left === undefined);
  const target = wanted(waters);
  if (staying.length < target) return add(bottles, t, waters, t);
  const leaving = staying.length > target && oneOf(staying);
  if (leaving) leaving.left = t;
}
