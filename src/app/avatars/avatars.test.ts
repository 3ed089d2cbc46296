/*
 * Checks the avatar catalogue against the Chinese dictionaries, then the functions that turn a
 * stored value into a preset, a picture, an emoji or an initial. The real catalogue is used
 * throughout, so adding or reordering avatars shows up here as well as in the lookups.
 */
import { expect, test } from "vitest";
import jobs from "#/locales/zh/occupations.json";
import themes from "#/locales/zh/themeAvatars.json";
import { presetAvatarCatalogue } from "./catalogue";
import {
  getAvatarsByCategory,
  getDefaultAvatar,
  getOccupationAvatarsByGroup,
  getPresetAvatar,
} from "./lookup";
import { avatarEmoji, avatarInitial, resolveAvatar } from "./resolve";

test("every avatar has an id and a picture of its own, and is called as in the dictionary", () => {
  // A Map keeps the order of insertion, so the comparison below covers order too: jobs as in their
  // dictionary, male before female, then the themes as in theirs.
  const names = new Map<string, string>([
    ...Object.entries(jobs).flatMap(([slug, name]) => [
      [`${slug}_male`, name] as const,
      [`${slug}_female`, name] as const,
    ]),
    ...Object.entries(themes),
  ]);
  expect(presetAvatarCatalogue.map(({ id, name }) => [id, name])).toEqual([...names]);
  // 70 jobs twice make 140, with 12 zodiac animals, 12 constellations and 40 cute animals 204. A
  // picture used twice would make the set smaller.
  expect(new Set(presetAvatarCatalogue.map(({ imgPath }) => imgPath)).size).toBe(204);
});

test.each([
  ["preset:rat", "rat"],
  ["preset:shu", "rat"],
  ["preset:hu", "tiger"],
  ["preset: theme_animal_fox ", "theme_animal_fox"],
  ["preset:fox", undefined],
  ["preset:doctor_male:extra", "doctor_male"],
  ["preset:", undefined],
  ["preset:  ", undefined],
  ["preset:RAT", undefined],
  ["preset:doctor", undefined],
  ["preset:constructor", undefined],
  ["rat", undefined],
  ["", undefined],
  [null, undefined],
])("the stored avatar %j is %s", (value, id) => {
  // Only the part between the first and second colon counts, trimmed but with its case kept. "fox"
  // fails because cute animals need `theme_animal_`, and "constructor" because a Map has no
  // inherited keys.
  expect(getPresetAvatar(value)?.id).toBe(id);
});

test("lists by category and group keep each job's pair together", () => {
  const jobIds = getAvatarsByCategory("occupation").map(({ id }) => id);
  expect(jobIds).toHaveLength(140);
  expect([...jobIds.slice(0, 3), ...jobIds.slice(-2)]).toEqual([
    "doctor_male",
    "doctor_female",
    "nurse_male",
    "coach_male",
    "coach_female",
  ]);
  // The category is called `cute_animal`; an unknown one gives an empty list, not an error.
  expect(getAvatarsByCategory("animal")).toEqual([]);
  expect(getOccupationAvatarsByGroup("体育").map(({ id }) => id)).toEqual([
    "athlete_male",
    "athlete_female",
    "coach_male",
    "coach_female",
  ]);
  expect(getOccupationAvatarsByGroup("Sports")).toEqual([]);
});

test.each([
  ["female", "preset:doctor_female"],
  ["Female", "preset:doctor_male"],
  ["other", "preset:doctor_male"],
  [undefined, "preset:doctor_male"],
])("a new account of gender %s starts with %s", (gender, value) => {
  // Only the exact "female" leads to the woman; any other value, undefined included, falls to the
  // man.
  expect(getDefaultAvatar(gender)).toBe(value);
});

test.each([
  { value: "", picture: undefined, glyph: "👤" },
  { value: "preset:goat", picture: expect.stringMatching(/zodiac_animal_goat\.png$/), glyph: "🐑" },
  { value: "preset:tu", picture: expect.stringMatching(/zodiac_animal_rabbit\.png$/), glyph: "🐰" },
  { value: "preset:unicorn", picture: undefined, glyph: "👤" },
  { value: "https://example.com/a.png", picture: "https://example.com/a.png", glyph: "👤" },
  { value: "media/a.png", picture: "media/a.png", glyph: "👤" },
  { value: "🦄", picture: "🦄", glyph: "🦄" },
])("$value is drawn as $glyph where only text can be", ({ value, picture, glyph }) => {
  // `toEqual` because some rows hold a `stringMatching` matcher, which `toBe` would compare by
  // identity.
  expect(resolveAvatar(value)).toEqual(picture);
  expect(avatarEmoji(value)).toBe(glyph);
});

test.each([
  ["  阿澈", "阿"],
  ["🦄 Una", "🦄"],
  ["𠮷田", "𠮷"],
  ["   ", "命"],
  [undefined, "命"],
])("the initial of %j is %s", (name, initial) => {
  // "𠮷" takes two UTF-16 units, so taking `name[0]` would give half a character.
  expect(avatarInitial(name)).toBe(initial);
});
