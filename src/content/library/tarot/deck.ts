/*
 * Joins three block lists into section 8.3, where the order of the spreads is the reading order.
 */
import type { SectionContent } from "#/content/library/records";
import { correspondences } from "./correspondences";
import { majorArcana } from "./majorArcana";
import { minorArcana } from "./minorArcana";

/**
 * The spreads make one flat array, not three nested lists. Correspondences must stay last, because
 * its headings are 8.3.6 and 8.3.7 while majorArcana opens with 8.3.1.
 */
export const deck: SectionContent = {
  no: "8.3",
  zh: "七十八张牌的结构与含义",
  blocks: [...majorArcana, ...minorArcana, ...correspondences],
};
