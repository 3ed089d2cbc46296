// What chapters are written with. Every text comes in both languages, side by side.
import type { CultureBlock, CultureListItem } from "./records";

type Pair = readonly [zh: string, en: string];
/** With what is indented below the item. */
type Item = readonly [zh: string, en: string, ...sub: Pair[]];

export const p = (zh: string, en: string): CultureBlock => ({ t: "p", zh, en });

/** A heading inside a section; the number is left out for smaller ones. */
export const h = (no: string, zh: string, en: string): CultureBlock => ({
  t: "h",
  ...(no && { no }),
  zh,
  en,
});

const item = ([zh, en, ...sub]: Item): CultureListItem => ({
  zh,
  en,
  ...(sub.length > 0 && { sub: sub.map(([zh, en]) => ({ zh, en })) }),
});
export const ul = (...items: Item[]): CultureBlock => ({ t: "ul", items: items.map(item) });
export const ol = (...items: Item[]): CultureBlock => ({ t: "ol", items: items.map(item) });

const cells = (row: string) => row.split("|").map((cell) => cell.trim());
/** The first row is the head. The cells of a row are divided by "|". */
export const table = ([head, headEn]: Pair, ...rows: Pair[]): CultureBlock => ({
  t: "table",
  head: cells(head),
  rows: rows.map(([zh]) => cells(zh)),
  headEn: cells(headEn),
  rowsEn: rows.map(([, en]) => cells(en)),
});

export const quote = (...blocks: CultureBlock[]): CultureBlock => ({ t: "quote", blocks });

/** Shown exactly as written, spaces and line breaks too. */
export const pre = (text: string, textEn: string): CultureBlock => ({ t: "pre", text, textEn });
