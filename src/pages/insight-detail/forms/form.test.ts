/*
 * Checks the way from a page address to a request: formOf turns address values into a form,
 * birthOf turns the profile into a birth, and requestOf makes of both either a body or the text
 * key of what is missing. Nothing is sent, as the tests read the body and never call ask.
 */
import { expect, test } from "vitest";
import { type Tool, toolOf } from "#/app/readings/tools";
import type { Read } from "#/platform/routes";
import { birthOf, formOf } from "./form";
import { type Request, requestOf } from "./requests";

// "toString" is a name that plain objects inherit, so a lookup that doesn't ask for own keys would
// find a function there.
test.each([
  ["company_naming", "naming"],
  ["date_selection", "date-selection"],
  ["liuyao", "iching"],
  ["tarot", "tarot"],
  ["toString", undefined],
  [undefined, undefined],
])("the address type %s opens %s", (type, tool) => expect(toolOf(type)).toBe(tool));

const date = { birth_year: "1990", birth_month: "5", birth_day: "12" };

// Hour "0" must survive as a number and not be taken for a missing one. 23 is above the last even
// hour, 22, and "" isn't a number, so both become null. A gender alone is enough for a birth, with
// an empty date.
test.each([
  [{ ...date, birth_hour: "0", gender: "female" }, { year: 1990, month: 5, day: 12 }, 0, "female"],
  [{ gender: "female" }, {}, null, "female"],
  [{ ...date, birth_hour: "23" }, { year: 1990, month: 5, day: 12 }, null, "male"],
  [{ ...date, birth_hour: "" }, { year: 1990, month: 5, day: 12 }, null, "male"],
])("a birth in the address is taken over: %o", (values, date, hour, gender) =>
  expect(formOf(values).birth).toEqual({ date, hour, gender }),
);

// Both end years are excluded, "5.5" isn't all digits, and a missing day counts as no number. With
// no gender given either, there is no birth at all.
test.each([
  { ...date, birth_year: "1900" },
  { ...date, birth_year: "2100" },
  { ...date, birth_month: "5.5" },
  { ...date, birth_day: undefined },
])("half a date is none: %o", (values) => expect(formOf(values).birth).toBeUndefined());

// The texts go in with 80, 31 and 54 characters.
test("texts in the address are cut to what their fields hold", () => {
  const form = formOf({
    question: "问".repeat(80),
    event: "搬".repeat(31),
    family_name: "Featherstonehaugh-".repeat(3),
  });
  expect([form.question.length, form.event.length, form.familyName.length]).toEqual([50, 30, 40]);
});

/** Whatever the address can hold, each unlike what the form begins with. */
const address: Record<Exclude<keyof Read<"pages/insight-detail/index">, "record_id">, string> = {
  type: "company_naming",
  question: "走吗？",
  event: "搬家",
  family_name: "林",
  gender: "female",
  birth_year: "1990",
  birth_month: "5",
  birth_day: "12",
  birth_hour: "8",
  person_a_manual: "1",
  person_b_birth_year: "1991",
  person_b_birth_month: "2",
  person_b_birth_day: "3",
  relationship_type: "lover",
};
// Leaves out one value at a time and expects another form. A value that formOf ignores, or that
// equals the default, would fail here: without "lover", for example, the relationship falls back
// to "friend".
test.each(Object.keys(address))("%s of the address is filled in", (name) =>
  expect(formOf({ ...address, [name]: undefined })).not.toEqual(formOf(address)),
);

const own = birthOf({
  birth_year: 1994,
  birth_month: 7,
  birth_day: 18,
  birth_hour: 23,
  gender: "female",
} as never);
const partner = { year: 1991, month: 2, day: 3 };
const typed = { date: { year: 2001, month: 1, day: 2 }, hour: 4, gender: "male" } as const;
/**
 * The year tells whose birth was sent: 1994 is the profile's, 2001 the typed one and 1991 the
 * partner's.
 */
const first = (request: unknown) =>
  ((request as Request).body as { person_a_birth_year: number }).person_a_birth_year;

// The form has no birth of its own here, so the profile's is used. Its hour 23 is expected as 0,
// the even hour of the branch that runs across midnight.
test("the user's stored hour becomes the even one of its branch", () =>
  expect((requestOf("bazi", formOf({}), own) as Request).body).toEqual({
    birth_year: 1994,
    birth_month: 7,
    birth_day: 18,
    birth_hour: 0,
    gender: "female",
    include_detailed: false,
  }));

// The typed birth counts in two cases: when isByHand is set, and when there is no profile birth.
// With neither birth, the partner's date alone isn't enough.
test("the first of two people is the user, or else whoever was entered, never an invented date", () => {
  const form = { ...formOf({}), partner };
  expect(first(requestOf("compatibility", form, own))).toBe(1994);
  expect(first(requestOf("compatibility", { ...form, birth: typed, isByHand: true }, own))).toBe(2001);
  expect(first(requestOf("compatibility", { ...form, birth: typed }))).toBe(2001);
  expect(requestOf("compatibility", form)).toBe("login.birthRequired");
});

// Blank text counts as missing. The profile's birth is passed in each case, yet naming still asks
// for one, since it only looks at the form.
test.each<[Exclude<Tool, "tarot">, object, string]>([
  ["iching", { question: "  " }, "insight.inputQuestion"],
  ["iching", { question: "走吗？", isAboutOther: true }, "login.birthRequired"],
  ["date-selection", { event: " " }, "insight.inputEvent"],
  ["naming", { birth: typed }, "insight.inputFamilyName"],
  ["naming", { familyName: "林" }, "login.birthRequired"],
  ["naming", { isCompany: true, hasFounder: true }, "login.birthRequired"],
])("%s with %o asks for what is missing", (tool, part, missing) =>
  expect(requestOf(tool, { ...formOf({}), ...part }, own)).toBe(missing),
);

// A founder's date without hasFounder stays out, and so do blank keywords, while an open name
// length is sent as null.
test.each<[Exclude<Tool, "tarot">, object, object]>([
  [
    "iching",
    { question: " 走吗？ ", isAboutOther: true, other: typed },
    {
      question: "走吗？",
      subject_birth_year: 2001,
      subject_birth_month: 1,
      subject_birth_day: 2,
      subject_birth_gender: "male",
    },
  ],
  [
    "naming",
    { isCompany: true, keywords: " ", founder: partner },
    { industry: "technology", style: "grand", name_length: null },
  ],
])("%s with %o sends only what was filled in", (tool, part, body) =>
  expect((requestOf(tool, { ...formOf({}), ...part }) as Request).body).toEqual(body),
);
