import model from "./learnt.json";

const letters = new Map(
  Array.from(model.traditional, (letter, at) => [letter, model.simplified[at] ?? letter]),
);

export const toSimplified = (text: string) =>
  text.replace(/\p{Script=Han}/gu, (letter) => letters.get(letter) ?? letter);

/** As patterns want it: no full-width letters, and not the curly apostrophe that phones type. */
export const plainLetters = (text: string) =>
  toSimplified(text.normalize("NFKC").replace(/[’‘]/g, "'").toLowerCase());

export const isChinese = (text: string) => /\p{Script=Han}/u.test(text);
