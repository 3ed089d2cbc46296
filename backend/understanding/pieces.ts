import model from "./learnt.json";
import { isChinese } from "./letters";

// What a sentence is made of; scripts/questions/pieces.py takes it apart in the same way.

const concepts = model.concepts.map(({ name, zh, en }) => ({
  name,
  zh: new RegExp(zh),
  en: new RegExp(`\\b(?:${en})\\b`),
}));

const runs = (parts: readonly string[], sizes: readonly number[], glue = "") =>
  sizes.flatMap((size) => parts.slice(size - 1).map((_, at) => parts.slice(at, at + size).join(glue)));

function piecesOf(text: string) {
  if (isChinese(text)) {
    const clauses = text.replace(/[^\p{L}\p{N}_?]+/gu, "，").replace(/^，+|，+$/g, "");
    return new Set(runs(["^", ...clauses, "$"], [1, 2, 3, 4]));
  }
  const words = text.match(/[a-z0]+|\?/g) ?? [];
  const phrases = runs(["^", ...words, "$"], [1, 2, 3], " ").map((phrase) => `${phrase} `);
  return new Set([...phrases, ...words.flatMap((word) => runs([...`<${word}>`], [4, 5]))]);
}

/**
 * Words that stand near each other with others between them, with their weight: "gave" and "need" say more together
 * than each alone.
 */
export function pairsIn(text: string): [pair: string, share: number][] {
  const parts = isChinese(text)
    ? text.split(/[^\p{L}\p{N}_]+/u).map((clause) => runs([...clause], [2]))
    : [text.match(/[a-z0]+/g) ?? []];
  const reach = isChinese(text) ? 8 : 5;
  const found = new Set(
    parts.flatMap((words) =>
      words.flatMap((one, at) => words.slice(at + 2, at + reach + 1).map((other) => `${one}~${other}`)),
    ),
  );
  return Array.from(found, (pair) => [pair, 0.6 * found.size ** -0.5]);
}

/** A text in plain letters, as the models have learnt them. */
export const asLearnt = (text: string) =>
  text
    .replace(/'ll\b/g, " will")
    .replace(/'/g, "")
    .replace(/\d+/g, (digits) => (digits.length > 1 ? "00" : "0"))
    .replace(/(.)\1{2,}/gu, "$1$1");

/** Every piece with its weight, and the names of the concepts among them. Wants a text as it was learnt. */
export function weighed(text: string) {
  const pieces = piecesOf(text);
  const found: [piece: string, share: number][] = Array.from(pieces, (piece) => [piece, pieces.size ** -0.5]);
  const language = isChinese(text) ? "zh" : "en";
  const meant = concepts.filter((concept) => concept[language].test(text)).map(({ name }) => name);
  meant.forEach((name, at) => {
    found.push([`#${name}`, 0.5]);
    for (const other of meant.slice(at + 1)) found.push([`#${name}&${other}`, 0.25]);
  });
  return { found, meant };
}
