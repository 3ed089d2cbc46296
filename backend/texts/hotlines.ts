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
export const hotlines: readonly Hotline[] = [
  { place: ["中国大陆", "mainland China"], number: "12356", isAlwaysOpen: false, offsets: [480, 480] },
  { place: ["台湾", "Taiwan"], number: "1925", isAlwaysOpen: true, offsets: [480, 480] },
  { place: ["香港", "Hong Kong"], number: "18111", isAlwaysOpen: true, offsets: [480, 480] },
  { place: ["美国", "the USA"], number: "988", isAlwaysOpen: true, offsets: [-600, -240] },
];

function entry({ place, number, isAlwaysOpen }: Hotline, lang: Lang) {
  const always = isAlwaysOpen ? inLang(["（昼夜都有人接）", " (day and night)"], lang) : "";
  return lang === "en" ? `- In ${place[1]}: **${number}**${always}` : `- ${place[0]}：**${number}**${always}`;
}

/** The numbers to call, as a list: those of the caller's part of the world, or all when it has none of them. */
export function numbersToCall(offset: number, lang: Lang) {
  const near = hotlines.filter(({ offsets: [first, last] }) => first <= offset && offset <= last);
  const elsewhere: Pair = [
    "- 在别的地方，或此刻就有危险：请拨当地的急救或报警电话",
    "- Anywhere else, or if you are in danger right now: your local emergency number",
  ];
  const shown = (near.length ? near : hotlines).map((hotline) => entry(hotline, lang));
  return [...shown, inLang(elsewhere, lang)].join("\n");
}
