/*
 * Joins the occultists (8.7.1 to 8.7.4) and then the moderns (8.7.5 to 8.7.9) into one section,
 * nine people as its title says.
 */
import type { SectionContent } from "#/content/library/records";
import { moderns } from "./moderns";
import { occultists } from "./occultists";

export const people: SectionContent = {
  no: "8.7",
  zh: "塔罗的九个人物",
  blocks: [...occultists, ...moderns],
};
