/*
 * Puts a chart's element counts into one Chinese and one English text. Elements with the same
 * count share a row, and each row becomes a phrase in either language. A closing sentence follows
 * only where the counts leave the heaviest or the lightest element open, which the chart's forces
 * help to settle.
 */
import { type Pair, series } from "#/backend/texts/choose";
import { countWord, elementWord, numberWord } from "#/backend/texts/words";
import type { Reader } from "./reader";

type Row = { count: number; elements: readonly number[] };

const zhWord = (element: number) => elementWord(element, "zh");
const enWord = (element: number) => elementWord(element, "en");

/** 木和火各两个; 水一个也没有 */
function rowZh({ count, elements }: Row) {
  // Only two elements that are present take "和"; absent ones are listed with "、" even when there
  // are two.
  const names = elements.map(zhWord).join(elements.length === 2 && count ? "和" : "、");
  const isOne = elements.length === 1;
  if (!count) return names + (isOne ? "一个也没有" : "都没有");
  return `${names}${isOne ? "" : "各"}${countWord(count, "zh")}个`;
}

/** two each of Wood and Fire; one of Metal; none of Water */
function rowEn({ count, elements }: Row) {
  const names = elements.map(enWord);
  if (!count) return `none of ${series(names, " or ")}`;
  return `${numberWord(count, "en")}${names.length > 1 ? " each" : ""} of ${series(names, " and ")}`;
}

/** The heaviest and the lightest element where the counts alone don't show them: pillars don't weigh the same. */
function decided({ chart: { counts, forces }, most, least }: Reader) {
  const [high = 0, low = 0] = [counts[most], counts[least]];
  // The filter also finds the element itself, so more than one means that another has as many.
  // With counts 3, 3, 1, 1, 0 and the first as most, two reach 3 and it gets named; the last
  // stands alone at 0 and doesn't.
  const isMostHidden = counts.filter((count) => count >= high).length > 1;
  const isLeastTied = counts.filter((count) => count <= low).length > 1;
  const isLightest = forces.elements[least] === Math.min(...forces.elements);
  return [isMostHidden ? most : undefined, isLeastTied && isLightest ? least : undefined];
}

/** How many of the characters each element has. */
export function countsOf(reader: Reader): Pair {
  const { counts } = reader.chart;
  // The set gives each count one row, and the descending sort puts the absent elements last.
  const rows = [...new Set(counts)]
    .sort((one, other) => other - one)
    .map((count) => ({ count, elements: [0, 1, 2, 3, 4].filter((element) => counts[element] === count) }));
  const total = counts.reduce((sum, count) => sum + count);
  const counted: Pair = [
    `${numberWord(total, "zh")}个字数下来，${rows.map(rowZh).join("，")}`,
    `There are ${numberWord(total, "en")} characters in your chart: ${series(rows.map(rowEn), ", and ")}.`,
  ];

  const [most, least] = decided(reader);
  // The Chinese text gets its full stop only here, because the other endings continue it after
  // "；".
  if (most === undefined && least === undefined) return [`${counted[0]}。`, counted[1]];
  const zh = [most !== undefined && `${zhWord(most)}最重`, least !== undefined && `${zhWord(least)}最轻`];
  // The least element must be defined here, since the case with neither has already returned.
  if (most === undefined) {
    return [
      `${counted[0]}；连藏在地支里的也算上，${zh.filter(Boolean).join("")}。`,
      `${counted[1]} Count what's hidden inside them, too, and there's least of ${enWord(least as number)}.`,
    ];
  }
  const lightest = least === undefined ? "" : ` and ${enWord(least)} the lightest`;
  return [
    `${counted[0]}；出生的月份分量最足，称一称，${zh.filter(Boolean).join("，")}。`,
    `${counted[1]} The month you were born in counts the most, which makes ${enWord(most)} the heaviest${lightest}.`,
  ];
}
