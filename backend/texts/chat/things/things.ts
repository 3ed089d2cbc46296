import type { Lines } from "#/backend/texts/chat/lines";
import { inBoth } from "#/backend/texts/choose";
import type { Lang } from "#/contract/common";
import * as en from "./en";
import * as zh from "./zh";

const split = (text: string, by: string) =>
  text
    .split(by)
    .map((each) => each.trim())
    .filter(Boolean);

/** Each line of a table has the words for a thing, and after each bar a remark about it. */
function read(tables: Readonly<Record<string, string>>) {
  const all = Object.values(tables)
    .flatMap((table) => split(table, "\n"))
    .flatMap((line) => {
      const [words = "", ...remarks] = split(line, "|");
      const lines: Lines = { says: remarks.map((remark) => inBoth(() => remark)) };
      return split(words.toLowerCase(), ",").map((word) => [word, lines] as const);
    });
  return new Map(all);
}

let known: Record<Lang, ReadonlyMap<string, Lines>> | undefined;

const longest = { zh: 11, en: 5 };
/** Boxes are a box, but hates no hat. */
const singular = (word: string) => [word, word.replace(/s$/, ""), word.replace(/(?<=[sxzho])es$/, "")];

/** The Chinese word for a thing that begins here. */
export function thingAt(text: string, from: number) {
  known ??= { zh: read(zh), en: read(en) };
  for (let size = longest.zh; size > 0; size--) {
    const word = text.slice(from, from + size);
    if (word.length === size && known.zh.has(word)) return word;
  }
  return undefined;
}

/** Everything in a text about which there's something to say, the longest and then the latest words first. */
export function thingsIn(text: string, lang: Lang): readonly Lines[] {
  known ??= { zh: read(zh), en: read(en) };
  const table = known[lang];
  const parts = lang === "zh" ? [...text] : (text.match(/[a-z0-9'-]+/g) ?? []);
  const glue = lang === "zh" ? "" : " ";
  const found: { from: number; size: number; thing: Lines }[] = [];
  for (let size = longest[lang]; size > 0; size--) {
    for (let from = parts.length - size; from >= 0; from--) {
      if (found.some((other) => from < other.from + other.size && other.from < from + size)) continue;
      const words = parts.slice(from, from + size).join(glue);
      const thing = (lang === "zh" ? [words] : singular(words)).flatMap((word) => table.get(word) ?? [])[0];
      if (thing) found.push({ from, size, thing });
    }
  }
  return found.map(({ thing }) => thing);
}
