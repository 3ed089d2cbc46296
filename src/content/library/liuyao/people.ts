/*
 * Joins two lists of biographical blocks into section 4.7.
 */
import type { SectionContent } from "#/content/library/records";
import { ancients } from "./ancients";
import { scholars } from "./scholars";

/**
 * The order of the spreads matters: the scholars' headings carry fixed numbers starting at 4.7.6,
 * so the ancients have to come first. Spreading copies the blocks into a new array and leaves the
 * two readonly lists as they were.
 */
export const people: SectionContent = {
  no: "4.7",
  zh: "《易》中九人",
  blocks: [...ancients, ...scholars],
};
