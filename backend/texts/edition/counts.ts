import type { Pair } from "#/backend/texts/choose";
import { countWord, elementWord, numberWord } from "#/backend/texts/words";
import type { Reader } from "./reader";

type Row = { count: number; elements: readonly number[] };

const zhWord = (element: number) => elementWord(element, "zh");
const enWord = (element: number) => elementWord(element, "en");

/** 木和火各两个; 水一个也没有 */
function rowZh({ count, elements }: Row) {
  const names = elements.map(zhWord).join(elements.length === 2 && count ? "和" : "、");
  const isOne = elements.length === 1;
  if (!count) return names + (isOne ? "一个也没有" : "都没有");
  return `${names}${isOne ? "" : "各"}${countWord(count, "zh")}个`;
}

/** `last` stands before the last one, `others` between all before it. */
export const series = (parts: readonly string[], last: string, others = ", ") =>
  [parts.slice(0, -1).join(others), parts.at(-1)].filter(Boolean).join(last);

/** two each are Wood and Fire; one is Metal; none is Water */
function rowEn({ count, elements }: Row): string[] {
  const names = elements.map(enWord);
  if (!count) return [`none is ${series(names, " or ")}`];
  if (count === 1) return names.map((name) => `one is ${name}`);
  return [`${numberWord(count, "en")}${names.length > 1 ? " each" : ""} are ${series(names, " and ")}`];
}

/** The one of several equals that outweighs them all when the stems inside the branches count, too. */
function decided({ chart, most, least }: Reader, which: "most" | "least") {
  const { counts, forces } = chart;
  const [element, sign] = which === "most" ? [most, 1] : [least, -1];
  const isTied = counts.filter((count) => count === counts[element]).length > 1;
  const others = forces.elements.filter((_, other) => other !== element);
  const isAhead = others.every((weight) => sign * weight < sign * (forces.elements[element] ?? 0));
  return isTied && isAhead ? element : undefined;
}

/** How many of the characters each element has. */
export function countsOf(reader: Reader): Pair {
  const { counts } = reader.chart;
  const rows = [...new Set(counts)]
    .sort((one, other) => other - one)
    .map((count) => ({ count, elements: [0, 1, 2, 3, 4].filter((element) => counts[element] === count) }));
  const total = counts.reduce((sum, count) => sum + count);
  const counted: Pair = [
    `${numberWord(total, "zh")}个字数下来，${rows.map(rowZh).join("，")}`,
    `Of your ${numberWord(total, "en")} characters, ${series(rows.flatMap(rowEn), ", and ")}.`,
  ];

  const [most, least] = [decided(reader, "most"), decided(reader, "least")];
  if (most === undefined && least === undefined) return [`${counted[0]}。`, counted[1]];
  const zh = [most !== undefined && `${zhWord(most)}最重`, least !== undefined && `${zhWord(least)}最轻`];
  const en = [
    most !== undefined && `${enWord(most)} weighs the most`,
    least !== undefined && `${enWord(least)} ${most === undefined ? "weighs " : ""}the least`,
  ];
  return [
    `${counted[0]}；连藏在地支里的也算上，${zh.filter(Boolean).join("，")}。`,
    `${counted[1]} Count what's hidden inside them too, and ${en.filter(Boolean).join(" and ")}.`,
  ];
}
