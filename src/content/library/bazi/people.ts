/*
 * Joins two lists of blocks into section 2.6, masters before moderns.
 */
import type { SectionContent } from "#/content/library/records";
import { masters } from "./masters";
import { moderns } from "./moderns";

export const people: SectionContent = {
  no: "2.6",
  zh: "十位写命书的人",
  blocks: [...masters, ...moderns],
};
