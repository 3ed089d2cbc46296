/*
 * Guards the legal texts against drifting apart: it compares the section structure of the three
 * language editions, then checks that the Chinese privacy policy names the profile fields a user
 * can fill in. Both tests load the real documents.
 */
import { expect, test } from "vitest";
import type { UserUpdates } from "#/contract/user";
import { type LegalSection, loadLegalDocument } from "./documents";

/**
 * The empty defaults make a missing field equal to an empty list. A section with two paras and
 * three bullets gives [2, 3, 0, 0]; wording and titles are not compared.
 */
const shape = ({ paras = [], bullets = [], parasAfter = [], subs = [] }: LegalSection) =>
  [paras, bullets, parasAfter, subs].map((part) => part.length);

test.each([
  ["privacy", 13],
  ["agreement", 11],
] as const)("%s says the same in all languages", async (kind, topics) => {
  // Promise.all keeps the order of its input, so zh comes first and becomes the yardstick for the
  // other two.
  const [zh, ...others] = await Promise.all(
    (["zh", "zh-Hant", "en"] as const).map((language) => loadLegalDocument(kind, language)),
  );
  expect(zh?.sections).toHaveLength(topics);
  for (const other of others) expect(other.sections.map(shape)).toEqual(zh?.sections.map(shape));
  // Nothing else is filled in.
  const blanks = JSON.stringify([zh, others]).match(/\{\{.*?\}\}/g);
  // The set folds repeats into one entry. With no placeholder at all, match gives null and the set
  // is empty, so the test fails then too.
  expect(new Set(blanks)).toEqual(new Set(["{{operator}}", "{{email}}"]));
});

/** What people tell of themselves, as the privacy policy calls it. */
const told: Record<keyof UserUpdates, string> = {
  avatar: "头像",
  nickname: "昵称",
  gender: "性别",
  birthHour: "出生时辰",
  birthDate: "出生日期",
  birthPlace: "出生地",
  discoverable: "允许被真契宿发现",
};

test("the privacy policy names everything that a profile holds", async () => {
  const policy = JSON.stringify(await loadLegalDocument("privacy", "zh"));
  // The Record type above demands a label for each key of UserUpdates, so a new profile field
  // stops the type check until it is named there, and this loop then looks for it in the policy.
  for (const name of Object.values(told)) expect(policy).toContain(name);
});
