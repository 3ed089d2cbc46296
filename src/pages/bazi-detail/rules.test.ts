import { expect, it } from "vitest";
import type { UserProfile } from "#/contract/user";
import { isBirthComplete, seasonKey } from "./rules";

it.each([
  ["寅", "terminology.seasonSpring"],
  ["未", "terminology.seasonSummer"],
  ["戌", "terminology.seasonAutumn"],
  ["丑", "terminology.seasonWinter"],
  ["", undefined],
])("names the season of %s", (branch, key) => expect(seasonKey(branch)).toBe(key));

const born = { birth_year: 1994, birth_month: 7, birth_day: 18, birth_hour: 0, birth_location: "杭州" };

it.each([
  ["midnight is an hour like any other", {}, true],
  ["no hour", { birth_hour: null }, false],
  ["no place", { birth_location: "" }, false],
])("knows a complete birth: %s", (_, change, complete) =>
  expect(isBirthComplete({ ...born, ...change } as UserProfile)).toBe(complete),
);
