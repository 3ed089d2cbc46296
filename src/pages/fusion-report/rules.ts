import type { FusionReport } from "#/contract/fusionReport";
import { isEnLang } from "#/lore/language";

const chinese: Partial<Record<string, string>> = {
  Sun: "太阳",
  Moon: "月亮",
  Ascendant: "上升",
  Mercury: "水星",
  Venus: "金星",
  Mars: "火星",
  Jupiter: "木星",
  Saturn: "土星",
};
export const planetName = (name: string, language: string) => (!isEnLang(language) && chinese[name]) || name;

const ranks = ["sun", "moon", "ascendant", "asc", "rising"];
const rankOf = (name = "") => {
  const rank = ranks.indexOf(name.toLowerCase());
  return rank < 0 ? 99 : rank;
};

/** The three that matter most: sun, moon and rising sign where they are named so. */
export const bigThree = ({ planets = [] }: Partial<FusionReport["western_facts"]> = {}) =>
  [...planets].sort((one, other) => rankOf(one.name) - rankOf(other.name)).slice(0, 3);

const heading = /^#{2,6}(?!#)\s*(.+?)\s*#*$/;

export type ChapterLine = { isHeading: boolean; text: string };

/** The lines of a chapter; those behind two or more "#" are headings. */
export const linesOf = (content = ""): ChapterLine[] =>
  content
    .split("\n")
    .filter((line) => line.trim())
    .map((line) => {
      const title = heading.exec(line.trim())?.[1];
      return title && !/^#+$/.test(title)
        ? { isHeading: true, text: title }
        : { isHeading: false, text: line };
    });
