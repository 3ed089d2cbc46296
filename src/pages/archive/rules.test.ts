/*
 * Pins down three things: which group and clock text an entry gets, how a reading type is named,
 * and what a shelf of books adds up to. The time cases pass a fixed moment as "now", so their
 * results don't depend on the day the tests run.
 */
import { beforeAll, expect, it } from "vitest";
import { formatTime } from "#/app/readings/records";
import { setCurrentLanguage } from "#/locales";
import { groupOf, nameOf, shelfOf } from "./rules";

// The expected names and times below are Chinese, so the language has to be set before the first
// case runs.
beforeAll(() => setCurrentLanguage("zh"));

/**
 * Months count from zero, so 11 is December; the 23rd of December 2026 is a Wednesday and the 21st
 * is the Monday of that week.
 */
const wednesday = new Date(2026, 11, 23, 9, 30);
const monday = new Date(2026, 11, 21, 9, 30);

// Sunday 23:59 is one day before Monday and yet "earlier", because the week turns over at Monday
// 00:00; that first moment itself still counts as "week".
it.each([
  ["this morning", new Date(2026, 11, 23, 0, 0), wednesday, "today", "今天 00:00"],
  ["a minute before midnight", new Date(2026, 11, 22, 23, 59), wednesday, "week", "12/22 23:59"],
  ["Sunday night, seen on Monday", new Date(2026, 11, 20, 23, 59), monday, "earlier", "12/20 23:59"],
  ["the first moment of the week", new Date(2026, 11, 21, 0, 0), wednesday, "week", "12/21 00:00"],
])("puts %s where it belongs", (_, time, now, group, text) => {
  expect(groupOf(time.toISOString(), now)).toBe(group);
  expect(formatTime(time.toISOString(), now)).toBe(text);
});

// An unknown type keeps its own name under the common mark. "toString" is among them because a
// plain object inherits a member of that name, which a careless lookup would find.
it.each([
  ["liuyao", { mark: "📜", label: "六爻卦象" }],
  ["divination", { mark: "🎋", label: "求签" }],
  ["runes", { mark: "📜", label: "runes" }],
  ["toString", { mark: "📜", label: "toString" }],
])("names a reading of the type %s", (type, named) => expect(nameOf(type)).toEqual(named));

const lite = { exists: true, summary: "短" };
const annual = { exists: true, year: 2026, year_ganzhi: "丙午", yearly_theme: "", summary: "" };

// The two natal books count as one volume between them: lite and annual make 2, lite and x2 make
// 1. An edition with an empty summary leaves the short book's summary in place.
it.each([
  ["nothing", { lite: { exists: false, summary: "" }, x2: { exists: false, summary: "" } }, 0, ""],
  ["the short book", { lite, x2: { exists: false, summary: "" }, annual }, 2, "短"],
  ["an edition without a summary", { lite, x2: { exists: true, summary: "" } }, 1, "短"],
  ["the edition", { lite, x2: { exists: true, summary: "长" } }, 1, "长"],
])("counts a shelf with %s", (_, books, volumes, natalSummary) =>
  expect(shelfOf(books)).toMatchObject({ volumes, natalSummary }),
);
