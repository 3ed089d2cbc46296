import type { Pair } from "#/backend/texts/choose";
import type { Passage, Practice, Summary } from "#/backend/texts/passage";

/** The sentence that answers a question, and what its paragraph says besides. */
export type Answer = { first: Pair; rest: Pair };

/** As it is read, in both languages. */
export type Chapter = Summary &
  Partial<Practice> & {
    /** Which element the practice brings; none where it goes with the text alone. */
    element?: number;
    /** A heading stands above what follows it. */
    body: readonly (Passage | { heading: Pair })[];
    /** To the three questions that the app suggests under the chapter, in their order. */
    answers: readonly [Answer, Answer, Answer];
  };

// A quotation belongs to the sentence around it, unless it ends that sentence.
const sentences = [
  /(?:“[^”]*”|[^。！？“])+?(?:[。！？]|(?<=：“[^”]*[。！？]”))|.+$/g,
  /(?:“[^”]*”|[^.!?“])+?(?:[.!?](?=\s|$)|(?<=\S [^“]*“[^”]*[.!?]”)(?= [A-Z“]))|.+$/g,
] as const;

/** The first so many sentences of a text, and the rest; or the last ones, when `count` is negative. */
function parted(text: Pair, count: number): Answer {
  const parts = text.map((whole, language) => {
    const all = whole.match(sentences[language as 0 | 1]) ?? [];
    const [taken, left] = [all.slice(0, count), all.slice(count)].map((part) => part.join("").trim());
    return count > 0 ? [taken, left] : [left, taken];
  });
  const side = (at: 0 | 1) => parts.map((part) => part[at]) as [string, string];
  return { first: side(0), rest: side(1) };
}

/** The first sentence of each paragraph is its answer. */
export const answerIn = ({ text }: Pick<Passage, "text">) => parted(text, 1);

/** A chapter of a single paragraph: it says what is, then how that shows, and ends with what helps. */
export function chapterOf(lead: Passage & Summary & Partial<Practice>): Chapter {
  const { text, summary, practice } = lead;
  return {
    summary,
    practice,
    body: [lead],
    answers: [parted(text, 1), { first: summary, rest: text }, parted(text, -2)],
  };
}
