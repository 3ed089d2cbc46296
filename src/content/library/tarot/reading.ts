/*
 * Chains four block lists into section 8.4; the order of the spreads is the order of the blocks.
 */
import type { SectionContent } from "#/content/library/records";
import { asking } from "./asking";
import { fiveLayers } from "./fiveLayers";
import { spreads } from "./spreads";
import { workedExample } from "./workedExample";

export const reading: SectionContent = {
  no: "8.4",
  zh: "牌怎样用",
  blocks: [...asking, ...spreads, ...fiveLayers, ...workedExample],
};
