import { body } from "./body";
import { child } from "./child";
import { company } from "./company";
import { days } from "./days";
import { family } from "./family";
import { love } from "./love";
import type { Moment } from "./moment";
import { work } from "./work";

const all = new Map(
  [company, child, love, family, work, body, days].flat().map((moment) => [moment.name, moment]),
);
const namesOf = (table: readonly Moment[]) => new Set(table.map(({ name }) => name));
const ofChildren = namesOf(child);
export const isOfChildren = (name: string) => ofChildren.has(name);
const ofGrownUps = namesOf([...love, ...work]);
/** Friends and exams are much the same at any age. */
const ofAnyAge = new Set([
  ...["friend-quarrel", "not-invited", "drifting-apart", "one-sided-friend", "secret-told", "friend-leaving"],
  ...["new-in-town", "lonely", "good-company", "kept-company", "someone-low", "loud-neighbors"],
  ...["exam-ahead", "exam-over", "exam-passed", "due-soon", "group-work", "stuck-on-task"],
]);

export const momentNamed = (name = "") => all.get(name);

/** Children speak of school where others speak of the office. */
export const fitsAge = (name: string, isUnder16: boolean) =>
  ofAnyAge.has(name) || !(isUnder16 ? ofGrownUps : ofChildren).has(name);

/** Said by somebody who has been told to get help; it has lines of its own. */
export const isOfCare = (name: string) => name.startsWith("care-");

/** "He was a quiet man" tells of a loss only where one has been told. */
export const fitsOnlyGrief = (name: string) => name === "remembering-them";

/** For the rest of a conversation with somebody who mourns nobody jokes or draws cards. */
export const isOfGrief = (name: string) =>
  /^(dying|just-died|funeral|missing-somebody|things-left|grave|remembering-them|widowed-days|their-day|patient-lost|day-without|dream-of-dead|grief-guilt|friends-dying|no-tears|pet-last-days|pet-died|telling-child-of-death|miscarriage)$/.test(
    name,
  );
