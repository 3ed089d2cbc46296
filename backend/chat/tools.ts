/*
 * Checks a tool call that comes from outside before a page is opened with it. checkTool first
 * looks at the outer shape, then picks the schema by the tool's name and runs the params through
 * it, which also cleans texts and turns digits into numbers. It doesn't throw on bad input but
 * returns undefined.
 */
import * as v from "valibot";
import { isRealDate } from "#/backend/days";
import type { ChatTool, ChatToolResult } from "#/contract/chat";
import { limits } from "#/contract/limits";

/** Addresses and markup have no place in a question to the cards. */
const strange =
  /<[^<>]*>|(\bhttps?:\/\/|\bwww\.|\b(java|vb)script:|\bdata:)[^\s\p{Script=Han}]*|[\s\p{Cc}]+/giu;
/**
 * Length is measured after the cleaning, so a text of nothing but markup is empty and fails.
 */
const words = (longest: number) =>
  v.pipe(
    v.string(),
    v.transform((text) => text.replace(strange, " ").replace(/ {2,}/g, " ").trim()),
    v.minLength(1),
    v.maxLength(longest),
  );
/** Models write numbers as texts, too. */
const number = (least: number, most: number) =>
  v.pipe(
    v.union([v.number(), v.pipe(v.string(), v.regex(/^\d{1,4}$/), v.transform(Number))]),
    v.integer(),
    v.minValue(least),
    v.maxValue(most),
  );
/**
 * These only bound each part: February 31 passes here and is refused by isRealDate.
 */
const [year, month, day] = [number(1901, 2099), number(1, 12), number(1, 31)];
/**
 * A wrong value becomes undefined and doesn't spoil the rest: with an hour of 25 the chart still
 * opens, without an hour.
 */
const orNothing = <Value>(check: v.GenericSchema<unknown, Value>) => v.fallback(v.optional(check), undefined);

/** What each tool's page can be opened with. */
const params: Record<ChatTool, v.GenericSchema<unknown, Record<string, string | number | undefined>>> = {
  bazi: v.pipe(
    v.object({ year, month, day, hour: orNothing(number(0, 23)) }),
    v.check((date) => isRealDate(date.year, date.month, date.day)),
  ),
  iching: v.object({ question: words(200) }),
  tarot: v.object({ question: words(200) }),
  "date-selection": v.object({ event: words(200) }),
  compatibility: v.pipe(
    v.object({
      person_b_birth_year: year,
      person_b_birth_month: month,
      person_b_birth_day: day,
      relationship_type: v.fallback(
        v.picklist(["friend", "lover", "spouse", "parent_child", "partner", "colleague"]),
        "friend",
      ),
      person_a_birth_year: orNothing(year),
      person_a_birth_month: orNothing(month),
      person_a_birth_day: orNothing(day),
    }),
    v.check((both) =>
      isRealDate(both.person_b_birth_year, both.person_b_birth_month, both.person_b_birth_day),
    ),
  ),
  naming: v.object({
    family_name: v.pipe(words(limits.familyName), v.regex(/^\p{L}[\p{L}\p{M}'’·\s-]*$/u)),
    gender: orNothing(v.picklist(["male", "female"])),
  }),
};

const link = v.object({
  tool: v.picklist(Object.keys(params) as ChatTool[]),
  params: v.record(v.string(), v.unknown()),
});

/** A tool with what it opens with, as a page can use it; nothing when anything about it is wrong. */
export function checkTool(raw: unknown): ChatToolResult | undefined {
  // The tool must be known before its schema can be looked up.
  const named = v.safeParse(link, raw);
  if (!named.success) return undefined;
  const { tool } = named.output;
  const given = v.safeParse(params[tool], named.output.params);
  // The round trip through JSON drops the keys whose value is undefined.
  return given.success ? { tool, params: JSON.parse(JSON.stringify(given.output)) } : undefined;
}
