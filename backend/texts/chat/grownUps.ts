/*
 * Fixed sentences, Chinese first and English second, that point a child to an adult at home, at
 * school or elsewhere.
 */
import type { Pair } from "#/backend/texts/choose";

/** Whom a child can tell. */
export const atHome: Pair = ["这件事，也跟爸爸或妈妈说一声。", "Tell your mom or dad about it, too."];
export const atSchool: Pair = [
  "这件事，也可以跟一个信得过的老师说。",
  "You can also tell a teacher you trust.",
];
export const elsewhere: Pair = [
  "这件事，也找一个你不怕的大人说：姑姑、邻居、校医，都行。",
  "Tell a grown-up you're not afraid of, too: an aunt, a neighbor, the school nurse.",
];
