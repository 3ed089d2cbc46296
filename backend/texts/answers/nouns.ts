import { inLang, type Pair } from "#/backend/texts/choose";
import type { Meaning } from "#/backend/understanding/meaning";
import { whoIn } from "#/backend/understanding/who";
import type { Lang } from "#/contract/common";
import { newPlaceIn } from "./options";
import { sumIn } from "./plain/sums";

type Gender = "male" | "female";

/** What answers: it is named where a text says that it can't know something, or hasn't been asked. */
export type Tool = "lines" | "cards" | "days" | "chart";
const tools: readonly Tool[] = ["lines", "cards", "days", "chart"];
/** In the order of `tools`. */
const toolWords: Record<string, readonly string[]> = {
  牌: ["卦", "牌", "黄历", "命盘"],
  摇: ["摇", "抽", "翻", "算"],
  摇卦: ["摇卦", "抽牌", "翻黄历", "算命"],
  摇一卦: ["摇一卦", "抽张牌", "挑个日子", "看命盘"],
  card: ["coin", "card", "almanac", "chart"],
  coins: ["coins", "cards", "an almanac", "a chart"],
  Coins: ["Coins", "Cards", "Almanacs", "Charts"],
  "thrown the coins": ["thrown the coins", "dealt the cards", "looked in the almanac", "asked your chart"],
  "thrown them": ["thrown them", "dealt them", "looked in one", "asked yours"],
  "thrown any": ["thrown any", "dealt any", "looked in one", "asked yours"],
  "throw coins": ["throw coins", "deal cards", "look in an almanac", "ask a chart"],
  "throw the coins": ["throw the coins", "draw a card", "look for a day", "ask your chart"],
  "throwing coins": ["throwing coins", "dealing cards", "an almanac", "a chart"],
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
  /** 二十万, and a tenth of it. */
  sum?: string;
  tenth?: string;
  gender?: Gender;
  /** Of the second person in the story, such as the sister's husband. */
  otherGender?: Gender;
};

const only = (male: boolean, female: boolean): Gender | undefined =>
  male === female ? undefined : male ? "male" : "female";
const pronoun = (text: string) =>
  only(
    /他(?!们)|\b(he|him|his|guy)\b/.test(text),
    /她(?!们)|喜欢的?.{0,3}女(生|孩)|\b(she|her|hers|girl)\b/.test(text),
  );
const partner = (text: string) =>
  only(
    /老公|丈夫|(?<!前)男友|(?<!前)男朋友|姐夫|妹夫|前夫|\b(husband|boyfriend|bf|fianc[eé])\b/.test(text),
    /老婆|妻子|(?<!前)女友|(?<!前)女朋友|嫂子|弟媳|前妻|\b(wife|girlfriend|gf|fianc[eé]e)\b/.test(text),
  );

/** "My friend her husband …": she is the one to be told. */
const ownerOf = (text: string) =>
  only(
    /他的?(老婆|妻子|女友|女朋友|媳妇)|\bhis (\w+ )?(wife|girlfriend|husband|boyfriend|fianc[eé]e?)\b/.test(
      text,
    ),
    /她的?(老公|丈夫|男友|男朋友)|\bher (\w+ )?(husband|boyfriend|wife|girlfriend|fianc[eé]e?)\b/.test(text),
  );

const day = /今晚|明天|后天|[这下]?(个)?(星期|周)[一二三四五六日天]/;
/** Whoever is to be told something is the one the question is about: 把姐夫的事告诉姐姐. */
const listenerIn = (text: string, lang: Lang) =>
  whoIn(/(?:告诉|(?:要不要|该不该|能不能)(?:跟|和|对))(.+)/.exec(text)?.[1] ?? "", lang);

/** `question` is as it was written, with its capitals. */
export function nounsOf(
  question: string,
  { text, who: first, options }: Meaning,
  tool: Tool,
  lang: Lang,
): Nouns {
  const who = listenerIn(text, lang) ?? first;
  return {
    tool,
    a: newPlaceIn(question, options),
    who: who?.noun,
    when: day.exec(text)?.[0],
    ...sumIn(text),
    gender: who?.gender ?? ownerOf(text) ?? partner(text) ?? pronoun(text),
    otherGender: partner(text),
  };
}

const nounSlots = ["a", "who", "when", "sum", "tenth"] as const;
const isNoun = (slot: string): slot is (typeof nounSlots)[number] => nounSlots.some((name) => name === slot);

const hers: Record<string, string> = { 他: "她", he: "she", him: "her", his: "her" };
const asGender = (words: string, gender: Gender) =>
  gender === "male" ? words : words.replace(/他|\b(he|him|his)\b/g, (word) => hers[word] ?? word);

/**
 * A text with its slots filled. In `{who|your friend}` the noun comes first and then what stands there without
 * one; in `{he wants|they want}` the words for a man, from which those for a woman are made, and then those for
 * when it isn't known; `{2:…|…}` is the same for the second person. `{牌}` and
 * `{card}` are words for what answers, and further ones come along in `words`.
 */
export function told(text: Pair, nouns: Nouns, lang: Lang, words: Readonly<Record<string, string>> = {}) {
  const isReadable = (noun: string) => lang === "zh" || !/\p{Script=Han}/u.test(noun);
  return inLang(text, lang).replace(
    /\{(2:)?([^{}|]+)(?:\|([^{}]*))?\}/g,
    (_, second: string | undefined, known: string, unknown: string | undefined) => {
      if (unknown === undefined) return words[known] ?? toolWords[known]?.[tools.indexOf(nouns.tool)] ?? "";
      if (isNoun(known)) {
        const noun = nouns[known];
        return noun && isReadable(noun) ? noun : unknown;
      }
      const gender = second ? nouns.otherGender : nouns.gender;
      if (!gender) return unknown;
      const small = known.charAt(0).toLowerCase() + known.slice(1);
      const said = asGender(small, gender);
      return small === known ? said : said.charAt(0).toUpperCase() + said.slice(1);
    },
  );
}
