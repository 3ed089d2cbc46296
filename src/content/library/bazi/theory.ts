/*
 * Joins five block lists into one section, numbered 2.3, and the spread order is the reading
 * order: tenGods, strength, patterns, luck, stars.
 */
import type { SectionContent } from "#/content/library/records";
import { luck } from "./luck";
import { patterns } from "./patterns";
import { stars } from "./stars";
import { strength } from "./strength";
import { tenGods } from "./tenGods";

export const theory: SectionContent = {
  no: "2.3",
  zh: "核心理论",
  blocks: [...tenGods, ...strength, ...patterns, ...luck, ...stars],
};
