/*
 * Joins origins and classics in that order, since classics starts at 2.2.6.
 */
import type { SectionContent } from "#/content/library/records";
import { classics } from "./classics";
import { origins } from "./origins";

export const history: SectionContent = {
  no: "2.2",
  zh: "两千年怎样长成",
  blocks: [...origins, ...classics],
};
