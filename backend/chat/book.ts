/*
 * Answers a question about somebody's book without a language model, going from the surest reading
 * of the text to the loosest. When nothing fits, it offers two questions and returns them in
 * `asked`, so that the next call can understand a reply such as "the second".
 */
import { aboutBook, noBirthday } from "#/backend/texts/chat/book";
import { inLang } from "#/backend/texts/choose";
import { chapterQuestions } from "#/backend/texts/edition/questions";
import type { ChapterKey } from "#/contract/collectorsEdition";
import { chapterQuestionAsked, chapterQuestionIn, questionsOf } from "./known/chapters";
import { bookAnswer, type Knowing, knownAnswer } from "./known/known";
import { asksMore, takesFirst, takesSecond } from "./questions";
import { Speaker } from "./speaker";
import type { Talk, Told } from "./talk";

const passing: readonly (readonly [keyof typeof aboutBook, RegExp])[] = [
  [
    "unlike",
    /不(太|怎么)?(像我|准|对)|\b(not|isn't|doesn't sound)( really| much| at all)? (like )?(me|true|right)\b/,
  ],
  ["thanks", /^(谢谢|多谢|感谢)|^(thanks|thank you)\b/],
  ["hello", /^(你好|您好|嗨|在吗|hi|hello|hey)[呀啊，,！!。.~？? ]*$|你是谁|\bwho are you\b/],
];

/** Answers about a book of the person's own, or about one of its chapters. */
export function answerAboutBook(talk: Talk & Knowing, chapter: ChapterKey | undefined): Told {
  const { lang, text, turns, memory } = talk;
  const speaker = new Speaker(lang, memory.said);
  if (!talk.chart) return { content: inLang(noBirthday, lang) };
  const { asked } = memory;
  // The second offer is tested first and wins if both match. The empty string lets the text itself
  // be read below.
  const offered =
    asked?.about === "offers"
      ? takesSecond(text)
        ? asked.offers[1]
        : takesFirst(text)
          ? asked.offers[0]
          : ""
      : "";
  const question =
    chapterQuestionAsked(offered || text) ??
    (asked?.about === "book" && asksMore(text) ? asked.question : undefined);
  // The order matters: a loose match with a chapter question comes last, or it would hide what is
  // known for certain.
  const told =
    bookAnswer(talk, question, speaker) ??
    knownAnswer(talk, speaker) ??
    bookAnswer(talk, chapterQuestionIn(text), speaker);
  if (told) return told;
  const part = passing.find(([, words]) => words.test(text))?.[0];
  const polite = part && speaker.say(aboutBook[part]);
  if (polite) return { content: polite };

  const open = questionsOf(chapter ?? "overview").map((each) => inLang(chapterQuestions[each].asked, lang));
  const fresh = open.filter((each) => !turns.some((turn) => turn.asked === each));
  // With fewer than two questions left unasked, the full list serves again: if only the fifth is
  // fresh, the first and second are offered.
  const [one = open[0], two = open[1]] = fresh.length > 1 ? fresh : open;
  const offers = [one ?? "", two ?? ""] as const;
  const content = speaker.say(aboutBook.unclear, { one: offers[0], two: offers[1] });
  return { content: content ?? inLang(aboutBook.read[0], lang), asked: { about: "offers", offers } };
}
