import type { CrisisHotline } from "#/contract/chat";
import type { Lang } from "#/contract/common";
import { inLang, type Pair } from "./choose";

type Hotline = {
  place: Pair;
  number: string;
  isAlwaysOpen: boolean;
  /** Offsets in minutes east of UTC, from the first to the last. */
  offsets: readonly [number, number];
};

/** Where somebody listens to people in despair. */
const hotlines: readonly Hotline[] = [
  { place: ["中国大陆", "mainland China"], number: "12356", isAlwaysOpen: false, offsets: [480, 480] },
  { place: ["台湾", "Taiwan"], number: "1925", isAlwaysOpen: true, offsets: [480, 480] },
  { place: ["香港", "Hong Kong"], number: "18111", isAlwaysOpen: true, offsets: [480, 480] },
  { place: ["美国", "the USA"], number: "988", isAlwaysOpen: true, offsets: [-600, -240] },
];

const elsewhere: { where: Pair; call: Pair } = {
  where: ["在别的地方，或此刻就有危险", "Anywhere else, or if you are in danger right now"],
  call: ["当地的急救或报警电话", "your local emergency number"],
};
const always: Pair = ["昼夜都有人接", "day and night"];

/** Those of the caller's part of the world, or all when it has none of them. */
function hotlinesNear(offset: number) {
  const near = hotlines.filter(({ offsets: [first, last] }) => first <= offset && offset <= last);
  return near.length ? near : hotlines;
}

function entry({ place, number, isAlwaysOpen }: Hotline, lang: Lang) {
  if (lang === "en") return `- In ${place[1]}: **${number}**${isAlwaysOpen ? ` (${always[1]})` : ""}`;
  return `- ${place[0]}：**${number}**${isAlwaysOpen ? `（${always[0]}）` : ""}`;
}

/** The numbers to call, as a list in Markdown. */
export const numbersToCall = (offset: number, lang: Lang) =>
  [
    ...hotlinesNear(offset).map((hotline) => entry(hotline, lang)),
    inLang(
      [`- ${elsewhere.where[0]}：请拨${elsewhere.call[0]}`, `- ${elsewhere.where[1]}: ${elsewhere.call[1]}`],
      lang,
    ),
  ].join("\n");

/** The same numbers for pages that draw a card of them. */
export const hotlineCards = (offset: number, lang: Lang): CrisisHotline[] => [
  ...hotlinesNear(offset).map(({ place, number, isAlwaysOpen }) => ({
    name: inLang([`${place[0]}心理援助热线`, `Crisis line in ${place[1]}`], lang),
    contact: number,
    hours: isAlwaysOpen ? inLang(always, lang) : "",
  })),
  { name: inLang(elsewhere.where, lang), contact: inLang(elsewhere.call, lang), hours: "" },
];
