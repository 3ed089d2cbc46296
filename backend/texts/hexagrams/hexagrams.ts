import type { Lang } from "#/contract/common";
import type { HexagramLine } from "#/contract/insight";
import { from01 } from "./from01";
import { from09 } from "./from09";
import { from17 } from "./from17";
import { from25 } from "./from25";
import { from33 } from "./from33";
import { from41 } from "./from41";
import { from49 } from "./from49";
import { from57 } from "./from57";
import type { HexagramText } from "./verse";

/** All 64 in the order of the old book. */
export const hexagrams: readonly HexagramText[] = [
  ...from01,
  ...from09,
  ...from17,
  ...from25,
  ...from33,
  ...from41,
  ...from49,
  ...from57,
];

/** By what they stand for. The lines go from the lowest up, yang as 1. */
const trigrams: Record<string, { name: string; lines: string; element: number }> = {
  天: { name: "乾", lines: "111", element: 3 },
  泽: { name: "兑", lines: "110", element: 3 },
  火: { name: "离", lines: "101", element: 1 },
  雷: { name: "震", lines: "100", element: 0 },
  风: { name: "巽", lines: "011", element: 0 },
  水: { name: "坎", lines: "010", element: 4 },
  山: { name: "艮", lines: "001", element: 2 },
  地: { name: "坤", lines: "000", element: 2 },
};

/** 水雷屯 has water above thunder; 坎为水 is water twice. */
function trigramsOf({ name }: HexagramText) {
  const [first = "", second = "", third = ""] = name;
  const [upper, lower] = second === "为" ? [third, third] : [first, second];
  const trigram = (image: string) => trigrams[image] as (typeof trigrams)[string];
  return { upper: trigram(upper), lower: trigram(lower) };
}

/** 屯 of 水雷屯, 坎 of 坎为水. */
const ownName = ({ name }: HexagramText) => (name[1] === "为" ? name.charAt(0) : name.slice(2));

export const hexagramName = (hexagram: HexagramText, lang: Lang) =>
  lang === "en" ? `${hexagram.en} (${ownName(hexagram)})` : hexagram.name;

/** Six lines from the lowest up, yang as 1. */
export function patternOf(hexagram: HexagramText) {
  const { upper, lower } = trigramsOf(hexagram);
  return lower.lines + upper.lines;
}

const byPattern = new Map(hexagrams.map((hexagram) => [patternOf(hexagram), hexagram]));

export const hexagramOf = (lines: readonly HexagramLine[]) =>
  byPattern.get(lines.map((line) => line % 2).join("")) as HexagramText;
