import { inLang, joined, type Pair } from "#/backend/texts/choose";
import { withWords } from "#/backend/texts/passage";
import type { Lang } from "#/contract/common";
import { seedHash } from "#/lore/seeds";

export const sentencesOf = (text: string, lang: Lang): string[] =>
  text
    .match(lang === "en" ? /.+?[.!?…]+[”")）]*(?=\s|$)|.+$/gm : /.+?[。！？…]+[”"）]*|.+$/gm)
    ?.map((each) => each.trim())
    .filter(Boolean) ?? [];

/** Numbers to call may be given again, and "Yes." may be said twice. */
const mayReturn = (sentence: string) =>
  /\d{3}/.test(sentence) || sentence.length <= (/\p{Script=Han}/u.test(sentence) ? 4 : 12);

const markOf = (sentence: string) => seedHash(sentence).toString(36);

/** What shouldn't come again: the longer sentences, or a whole answer like "I see. And then?" that has none. */
const onlyOnce = (text: string, lang: Lang) => {
  const longer = sentencesOf(text, lang).filter((sentence) => !mayReturn(sentence));
  return longer.length || /\d{3}/.test(text) ? longer : [text.trim()];
};

/** What a conversation remembers of its own sentences: a short mark for each, and not of hundreds of answers. */
const longestMemory = 800;
export const marksAfter = (marks: readonly string[], answer: string, lang: Lang) =>
  [...marks, ...onlyOnce(answer, lang).map(markOf)].slice(-longestMemory);

/** Says no sentence twice in a conversation, by the marks of those that were said. */
export class Speaker {
  readonly #said: ReadonlySet<string>;

  constructor(
    readonly lang: Lang,
    marks: readonly string[] = [],
  ) {
    this.#said = new Set(marks);
  }

  #isNew = (sentence: string) => mayReturn(sentence) || !this.#said.has(markOf(sentence));

  hasSaid = (text: string) => onlyOnce(text, this.lang).some((sentence) => this.#said.has(markOf(sentence)));

  /** What is new in a text. */
  rest = (text: string) => joined(sentencesOf(text, this.lang).filter(this.#isNew), this.lang);

  /** The first of these lines that is new, or nothing. Lines that want a word which is missing are left out. */
  say(lines: readonly Pair[], values: Readonly<Record<string, string>> = {}): string | undefined {
    return lines
      .map((line) => inLang(line, this.lang))
      .filter((line) => !line.match(/(?<=\{)\w+(?=\})/g)?.some((word) => !values[word]))
      .map((line) => withWords(line, values))
      .find((text) => !this.hasSaid(text));
  }
}
