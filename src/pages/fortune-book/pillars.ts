import { elementControls, elementGenerates } from "#/lore/elements";
import { stemElementTable } from "#/lore/ganzhi";

const yang = "甲丙戊庚壬";

/** How another stem's element stands to one's own, with the ten gods of the same and of the other polarity. */
const relations = [
  { text: "fortuneBook.relationPeer", gods: ["比肩", "劫财"] },
  { text: "fortuneBook.relationOutput", gods: ["食神", "伤官"] },
  { text: "fortuneBook.relationWealth", gods: ["偏财", "正财"] },
  { text: "fortuneBook.relationOfficer", gods: ["七杀", "正官"] },
  { text: "fortuneBook.relationResource", gods: ["偏印", "正印"] },
] as const;
const [peer, output, wealth, officer, resource] = relations;

function relationOf(day: string, other: string) {
  const own = stemElementTable[day];
  const its = stemElementTable[other];
  if (!own || !its) return;
  if (own === its) return peer;
  if (elementGenerates[own] === its) return output;
  if (elementControls[own] === its) return wealth;
  return elementControls[its] === own ? officer : resource;
}

/** What a stem is to the day stem; nothing when one of them is no stem. */
export const tenGodOf = (day: string, other: string) =>
  relationOf(day, other)?.gods[yang.includes(day) === yang.includes(other) ? 0 : 1] ?? "";

export const relationKey = (day: string, other: string) => relationOf(day, other)?.text;
