/*
 * Spreads six groups of terms into one flat list of blocks. The spread order sets the reading
 * order, while numbers such as A.3 are written into the groups' own headings, so moving a group
 * means renumbering by hand.
 */
import type { SectionContent } from "#/content/library/records";
import { baziTerms, synastryTerms } from "./chartTerms";
import { hexagramTerms, tarotTerms } from "./oracleTerms";
import { calendarTerms, solarTermTerms } from "./timeTerms";

export const glossary: SectionContent = {
  no: "",
  zh: "附录 A · 术语总表",
  blocks: [
    ...calendarTerms,
    ...baziTerms,
    ...solarTermTerms,
    ...hexagramTerms,
    ...synastryTerms,
    ...tarotTerms,
  ],
};
