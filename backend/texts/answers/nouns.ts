import { inLang, type Pair } from "#/backend/texts/choose";
import type { Meaning } from "#/backend/understanding/meaning";
import type { Lang } from "#/contract/common";

type Gender = "male" | "female";

/** What answers: it is named where a text says that it can't know something. */
export type Tool = "cards" | "lines" | "chart";
const toolWords: Record<Tool, Pair> = {
  cards: ["牌", "card"],
  lines: ["卦", "coin"],
  chart: ["命盘", "chart"],
};

/** What an answer takes up from a question, as far as the question says it. */
export type Nouns = {
  tool: Tool;
  /** The place or thing that would be new: 里斯本, Lisbon. */
  a?: string;
  /** Whom it is about: 姐姐, your sister. */
  who?: string;
  /** 明天, 星期五. */
  when?: string;
  gender?: Gender;
  /** Of the second person in the story, such as the sister's husband. */
  otherGender?: Gender;
};

const only = (male: boolean, female: boolean): Gender | undefined =>
  male === female ? undefined : male ? "male" : "female";
const pronoun = (text: string) =>
  only(/他(?!们)|\b(he|him|his)\b/.test(text), /她(?!们)|\b(she|her|hers)\b/.test(text));
const partner = (text: string) =>
  only(
    /老公|丈夫|男友|男朋友|姐夫|妹夫|前夫|\b(husband|boyfriend|bf|fianc[eé])\b/.test(text),
    /老婆|妻子|女友|女朋友|嫂子|弟媳|前妻|\b(wife|girlfriend|gf|fianc[eé]e)\b/.test(text),
  );

const day = /今晚|明天|后天|[这下]?(个)?(星期|周)[一二三四五六日天]/;
const placeZh =
  /(?:[去到回]|留?在)(?![不了去吗呢哪])(\p{Script=Han}{2,4}?)(?=[读念上当做找开买住]|工作|发展|生活|定居|还是|[吗呢的]|那边|$|\P{Script=Han})/u;
const placeEn = /\b(?:to|in|from) ((?:[A-Z][\p{L}-]+)(?: [A-Z][\p{L}-]+)*)/u;

export const placeIn = (words: string) => (placeEn.exec(words) ?? placeZh.exec(words))?.[1];

/** `question` is as it was written, with its capitals. */
export const nounsOf = (question: string, { text, who }: Meaning, tool: Tool): Nouns => ({
  tool,
  a: placeIn(question),
  who: who?.noun,
  when: day.exec(text)?.[0],
  gender: who?.gender ?? partner(text) ?? pronoun(text),
  otherGender: partner(text),
});

const hers: Record<string, string> = { 他: "她", he: "she", him: "her", his: "her" };
const asGender = (words: string, gender: Gender) =>
  gender === "male" ? words : words.replace(/他|\b(he|him|his)\b/g, (word) => hers[word] ?? word);

/**
 * A text with its slots filled. In `{who|your friend}` the noun comes first and then what stands there without
 * one; in `{he wants|they want}` the words for a man, from which those for a woman are made, and then those for
 * when it isn't known; `{2:…|…}` is the same for the second person. `{牌}` and `{card}` are what answers.
 */
export function told(text: Pair, nouns: Nouns, lang: Lang) {
  const isReadable = (noun: string) => lang === "zh" || !/\p{Script=Han}/u.test(noun);
  return inLang(text, lang).replace(
    /\{(2:)?([^{}|]+)(?:\|([^{}]*))?\}/g,
    (_, second: string | undefined, known: string, unknown: string | undefined) => {
      if (unknown === undefined) return inLang(toolWords[nouns.tool], lang);
      if (known === "a" || known === "who" || known === "when") {
        const noun = nouns[known];
        return noun && isReadable(noun) ? noun : unknown;
      }
      const gender = second ? nouns.otherGender : nouns.gender;
      if (!gender) return unknown;
      const small = known.charAt(0).toLowerCase() + known.slice(1);
      const words = asGender(small, gender);
      return small === known ? words : words.charAt(0).toUpperCase() + words.slice(1);
    },
  );
}
