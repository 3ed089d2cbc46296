/*
 * Tests the pure parts of the login page: the order of the checks, the blanks that hold the button
 * back, the bodies of the requests, the origin of a visit, and the draft. Most cases start from
 * `filled`, a registration with nothing missing, and change only what they are about.
 */
import { expect, test } from "vitest";
import { BirthCities, findBirthCity } from "#/components/birthPlace/cities";
import { acquisitionOf } from "./acquisition";
import { birthYears, emptyForm, type Form, fromDraft, toDraft } from "./form";
import { emailRequest, findMistake, hasBlanks, phoneRequest, socialRequest } from "./rules";

/**
 * The blanks around email, password and nickname are there on purpose: the requests must trim the
 * first and the last but leave the password alone. The method stays "email" from `emptyForm`,
 * though phone and code are filled too.
 */
const filled: Form = {
  ...emptyForm,
  mode: "register",
  email: " a@example.com ",
  password: " secret ",
  phone: "13800000000",
  code: "123456",
  nickname: " 阿澈 ",
  date: { year: 1994, month: 7, day: 18 },
  hour: 23,
  city: findBirthCity("杭州"),
  gender: "female",
  agreed: true,
};
const launch = { query: {}, referrer: "" };

// Several rows spoil more than one field, and the expected text shows which check comes first:
// with both gender and email missing, the gender is named.
test.each<[string, Partial<Form>, string | undefined]>([
  ["nothing is missing", {}, undefined],
  [
    "the terms come before all else",
    { agreed: false, date: {}, gender: "", email: "" },
    "login.agreeRequired",
  ],
  ["a birthday that nobody chose", { date: { year: 1994, month: 7 }, gender: "" }, "login.birthRequired"],
  ["then the gender", { gender: "", email: "" }, "login.genderRequired"],
  ["a blank address", { email: "  " }, "login.emailRequired"],
  ["a short password", { password: "12345" }, "login.passwordMinLength"],
  ["a blank nickname", { nickname: " " }, "login.nicknameRequired"],
  ["a blank code", { method: "phone", code: " " }, "login.codeRequired"],
  ["signing in asks for no profile", { mode: "login", agreed: false, gender: "", nickname: "" }, undefined],
])("before sending: %s", (_, change, mistake) => {
  expect(findMistake({ ...filled, ...change })).toBe(mistake);
});

test("the button waits for the fields in view only", () => {
  // Phone and code are blank here but do not count, as the method is email.
  expect(hasBlanks({ ...filled, phone: "", code: "" })).toBe(false);
  expect(hasBlanks({ ...filled, nickname: " " })).toBe(true);
  expect(hasBlanks({ ...filled, mode: "login", nickname: "" })).toBe(false);
  expect(hasBlanks({ ...filled, method: "phone", code: "" })).toBe(true);
});

test("a registration tells all about the birth, and the password as it was typed", () => {
  // Going through JSON drops the keys whose value is undefined, which leaves the body as it would
  // be sent.
  expect(JSON.parse(JSON.stringify(emailRequest(filled, launch)))).toEqual({
    email: "a@example.com",
    password: " secret ",
    nickname: "阿澈",
    gender: "female",
    birth_year: 1994,
    birth_month: 7,
    birth_day: 18,
    birth_hour: 23,
    birth_location: "杭州",
    birth_longitude: expect.any(Number),
    birth_latitude: expect.any(Number),
    birth_tz: "Asia/Shanghai",
  });
});

test("signing in tells nothing that stands in the hidden half of the form", () => {
  // The typed code and the profile are still in the form, but in login mode the code of the link
  // wins and the birth is left out.
  const form: Form = { ...filled, mode: "login", inviteCode: "TYPED" };
  const invited = { query: { invite_code: "LINK" }, referrer: "" };
  expect(JSON.parse(JSON.stringify(phoneRequest(form, invited)))).toEqual({
    phone: "13800000000",
    code: "123456",
    invite_code: "LINK",
  });
  // `Object.keys` would also list keys that hold undefined, so the trip through JSON matters here.
  // The nickname stays because `socialRequest` sets it in either mode.
  expect(Object.keys(JSON.parse(JSON.stringify(socialRequest(form, launch))))).toEqual(["nickname"]);
  expect(socialRequest({ ...form, mode: "register" }, invited)).toMatchObject({
    birth_year: 1994,
    birth_hour: 23,
    gender: "female",
    invite_code: "TYPED",
    is_code_typed: true,
  });
});

test("the address that opened the app names the source before the page that linked to it", () => {
  // One blank and 200 letters: trimming comes before cutting, so exactly 100 letters remain.
  // Cutting first would leave 99.
  const query = { utm_source: ` ${"s".repeat(200)}`, utm_medium: "  ", referrer: "friend" };
  expect(acquisitionOf({ query, referrer: "https://example.com/" })).toEqual({
    utm_source: "s".repeat(100),
    utm_medium: undefined,
    utm_campaign: undefined,
    referrer: "friend",
  });
  expect(acquisitionOf({ query: {}, referrer: "r".repeat(600) }).referrer).toHaveLength(500);
});

test("a draft brings back the profile and nothing secret", () => {
  const draft = toDraft({ ...filled, avatar: "preset:doctor_female" });
  // Pieces of the password, the email, the phone number and the code, in that order.
  expect(JSON.stringify(draft)).not.toMatch(/secret|example|138|123456/);
  // The hour is not compared, because a draft does not keep it.
  const { date, gender, city, nickname } = filled;
  expect(fromDraft(draft)).toEqual({ date, gender, city, nickname, avatar: "preset:doctor_female" });
});

// Each value here must be refused on its own; `BirthCities.length` is the first index past the
// end.
test.each<[string, Record<string, unknown> | undefined]>([
  ["no draft", undefined],
  ["other types", { birthYear: "1990", birthMonth: null, gender: 1, avatarChoice: {}, birthCityIdx: "3" }],
  ["values out of range", { birthYear: 3000, birthMonth: 13, birthDay: 0, birthCityIdx: BirthCities.length }],
  ["an uploaded avatar", { avatarChoice: "/media/me.jpg" }],
])("a draft with %s gives the empty form", (_, draft) => {
  // Laid over `emptyForm` just as the page does when it opens. `toEqual` treats a key that holds
  // undefined like a missing one, so the absent city does not count as a difference.
  expect({ ...emptyForm, ...fromDraft(draft) }).toEqual(emptyForm);
});

test("the day of a draft fits its month", () => {
  // February 2023 has 28 days, so the stored 31 is brought down to 28 and not dropped.
  expect(fromDraft({ birthYear: 2023, birthMonth: 2, birthDay: 31 }).date?.day).toBe(28);
  // Both ends count: 2024 - 1915 + 1 = 110.
  expect([birthYears[0], birthYears.at(-1), birthYears.length]).toEqual([2024, 1915, 110]);
});
