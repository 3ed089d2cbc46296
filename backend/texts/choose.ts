import type { Lang } from "#/contract/common";
import { mulberry32, pickDeterministic, seedHash } from "#/lore/seeds";

/** The same choice for the same seed; seeds that differ by one letter still choose apart. */
export const choose = <T>(list: readonly T[], seed: string) =>
  list[Math.floor(mulberry32(seedHash(seed))() * list.length)] as T;

/** Walks through a list in an order of the seed's own, so that nothing returns before all has been said. */
export function inTurn<T>(list: readonly T[], seed: string, turn: number) {
  const order = pickDeterministic(list, mulberry32(seedHash(seed)), list.length);
  return order[((turn % list.length) + list.length) % list.length] as T;
}

/** A text in both languages. */
export type Pair = readonly [zh: string, en: string];
export const inLang = ([zh, en]: readonly [zh: string, en: string, ...unknown[]], lang: Lang) =>
  lang === "en" ? en : zh;

export const inBoth = (say: (lang: Lang) => string): Pair => [say("zh"), say("en")];

/** One text behind the other. */
export const inOne = (...texts: readonly Pair[]): Pair => [
  texts.map(([zh]) => zh).join(""),
  texts.map(([, en]) => en).join(" "),
];

/** Sentences run on in Chinese and are parted by blanks in English. */
export const joined = (sentences: readonly (string | undefined)[], lang: Lang) =>
  sentences.filter(Boolean).join(lang === "en" ? " " : "");

/** 木、火 or Wood and Fire. */
export function listed(names: readonly string[], lang: Lang) {
  if (lang === "zh") return names.join("、");
  if (names.length < 3) return names.join(" and ");
  return `${names.slice(0, -1).join(", ")}, and ${names.at(-1)}`;
}

/** `last` stands before the last one, `others` between all before it. */
export const series = (parts: readonly string[], last: string, others = ", ") =>
  [parts.slice(0, -1).join(others), parts.at(-1)].filter(Boolean).join(last);

/** 二月、三月和十二月; February, March and December. */
export const seriesOf = (names: readonly Pair[]): Pair => {
  const [zh, en] = [names.map(([name]) => name), names.map(([, name]) => name)];
  return [series(zh, "和", "、"), series(en, " and ")];
};
