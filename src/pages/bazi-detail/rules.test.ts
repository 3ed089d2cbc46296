/*
 * Checks the three small rules that turn a month's branch or a user's birth data into text keys.
 */
import { expect, it } from "vitest";
import type { UserProfile } from "#/contract/user";
import { lackText, seasonKey, solarText } from "./rules";

// 寅 opens its group of three and 未, 戌 and 丑 close theirs, so a rule that looked at just the first
// branch of a group would fail here.
it.each([
  ["寅", "terminology.seasonSpring"],
  ["未", "terminology.seasonSummer"],
  ["戌", "terminology.seasonAutumn"],
  ["丑", "terminology.seasonWinter"],
  ["", undefined],
])("names the season of %s", (branch, key) => expect(seasonKey(branch)).toBe(key));

it.each([
  ["everything, born at midnight", {}, "solarApplied", undefined],
  ["no hour", { birth_hour: null }, "solarNoHour", "mirror.baziNoteHourUnknownShort"],
  ["no place", { birth_longitude: undefined }, "solarNotApplied", "mirror.baziNoteSolarShort"],
])("names what the chart lacks: %s", (_, change, solar, lack) => {
  // Hour 0 is midnight and counts as known, so testing the hour for falsiness instead of null
  // would break the first row. Each change is spread last, so an undefined longitude really
  // replaces 120.2.
  const user = { birth_hour: 0, birth_longitude: 120.2, ...change } as UserProfile;
  expect([solarText(user), lackText(user)]).toEqual([`baziDetail.${solar}`, lack]);
});
