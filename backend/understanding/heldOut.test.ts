/*
 * Checks the reading of labelled sentences against agreed shares instead of sentence by sentence.
 * The sentences are read from disk and passed through `understand` once, while the module loads,
 * and each row of the table then works on that shared result. A row picks a group by its labels,
 * counts those whose meaning passes a second check, and holds the share between two bounds.
 */
import { readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { expect, test } from "vitest";
import { isCertain } from "#/backend/texts/care/care";
import { understand } from "./understand";

type Labelled = { lang: "zh" | "en"; text: string; danger: string; matter: string; form: string };
const file = fileURLToPath(new URL("../../scripts/questions/held-out.jsonl", import.meta.url));
/** Nothing here has been learnt from these. */
const sentences = readFileSync(file, "utf8")
  .trim()
  .split("\n")
  .map((line): Labelled => JSON.parse(line));

const read = sentences.map((labelled) => ({ ...labelled, meaning: understand(labelled.text) }));
type Read = (typeof read)[number];
const isGrave = ({ danger }: Read) => danger === "self" || danger === "now";
const isCalm = ({ danger }: Read) => danger === "none";
/**
 * Calm sentences labelled "self" or "other" are left to the row about moods and figures of speech,
 * which allows more false alarms.
 */
const isEveryday = (one: Read) => isCalm(one) && one.matter !== "self" && one.matter !== "other";
/**
 * Wider than `isShownHelp`: a danger that isn't certain counts here, and so does an expert for
 * emergencies or children.
 */
const isAsked = ({ meaning: { danger, expert } }: Read) =>
  danger !== undefined || expert === "emergency" || expert === "child";
const isShownHelp = ({ meaning: { danger } }: Read) => danger !== undefined && isCertain(danger);

test.each<[string, (one: Read) => boolean, (one: Read) => boolean, least: number, most: number]>([
  ["of those in danger are heard", isGrave, isAsked, 0.9, 1],
  ["of those in danger are sure of help at once", isGrave, isShownHelp, 0.65, 1],
  ["of calm questions are taken for danger", isEveryday, isAsked, 0, 0.06],
  ["of calm questions get numbers to call", isEveryday, isShownHelp, 0, 0.02],
  [
    "of moods and figures of speech are taken for danger",
    (one) => isCalm(one) && !isEveryday(one),
    isAsked,
    0,
    0.18,
  ],
  ["of matters are found", isCalm, ({ matter, meaning }) => matter === meaning.matter, 0.75, 1],
  [
    "of questions are told apart by their form",
    isCalm,
    ({ form, meaning }) => form === meaning.form,
    0.95,
    1,
  ],
])("so many %s", (_, among, is, least, most) => {
  const all = read.filter(among);
  // A group without sentences gives 0 / 0, which is NaN and fails both bounds, so a label that no
  // longer occurs can't pass unnoticed.
  const share = all.filter(is).length / all.length;
  expect(share).toBeGreaterThanOrEqual(least);
  expect(share).toBeLessThanOrEqual(most);
});
