import { asksMore } from "#/backend/chat/questions";
import { type Speaker, sentencesOf } from "#/backend/chat/speaker";
import type { Told } from "#/backend/chat/talk";
import { commonQuestions } from "#/backend/texts/chat/commonQuestions";
import { asSaid, theSame, whySo } from "#/backend/texts/chat/general";
import { inLang } from "#/backend/texts/choose";
import type { ChapterQuestion } from "#/backend/texts/edition/questions";
import { animalFacts } from "./animals";
import { type Asker, answerFrom, type Fact } from "./asker";
import { calendarFacts } from "./calendar";
import { chapterQuestionAsked, chapterQuestionIn } from "./chapters";
import { chartFacts } from "./chart";
import { asContinued } from "./continued";
import { drawnAnswer, type LastDraw } from "./drawn";
import { elementFacts } from "./elements";
import { fortuneFacts } from "./fortune";
import { placeAnswer } from "./places";
import { signFacts, traitFacts } from "./signs";
import { skyFacts } from "./sky";
import { termAnswer } from "./terms";

export type Knowing = Asker & {
  /** What a table answered last, or else what they wrote just before. */
  before: string;
  wasFact: boolean;
  lastDraw: () => LastDraw | undefined;
  /** What the person's own book says to a question, or the rest of it; nothing without a birthday. */
  readBook: (question: ChapterQuestion, isAskedAgain: boolean) => string | undefined;
};

export const commonFacts = commonQuestions.map(
  ({ cues, says }): Fact => ({ cues, answer: ({ lang }) => inLang(says, lang) }),
);

const facts = [
  ...traitFacts,
  ...commonFacts,
  ...animalFacts,
  ...chartFacts,
  ...elementFacts,
  ...fortuneFacts,
  ...calendarFacts,
  ...skyFacts,
];

/** The answer of the person's book. Whoever asks again hears the rest of it. */
export function bookAnswer({ readBook }: Knowing, question: ChapterQuestion | undefined, speaker: Speaker) {
  const answer = question && readBook(question, false);
  if (!question || !answer) return undefined;
  const isAgain = speaker.hasSaid(answer);
  const content = isAgain ? (readBook(question, true) ?? answer) : answer;
  return {
    content: isAgain ? speaker.rest(content) || content : content,
    asked: { about: "book", question },
  } satisfies Told;
}

/** What the app's own tables answer, looked up before anything else is tried. */
export function knownAnswer(given: Knowing, speaker: Speaker): Told | undefined {
  const asker = { ...given, text: asContinued(given) };
  const asked = bookAnswer(asker, chapterQuestionAsked(asker.text), speaker);
  if (asked) return asked;
  const answer =
    placeAnswer(asker) ??
    answerFrom(facts, asker) ??
    drawnAnswer(asker, asker.before, asker.lastDraw) ??
    termAnswer(asker) ??
    answerFrom(signFacts, asker);
  if (!answer) {
    const why = given.wasFact && asksMore(given.text) ? speaker.say(whySo) : undefined;
    return why ? { content: why } : bookAnswer(asker, chapterQuestionIn(asker.text), speaker);
  }
  const fact = asker.text;
  if (!speaker.hasSaid(answer)) return { content: answer, fact };
  const rest = speaker.rest(answer);
  if (rest) return { content: rest, fact };
  // Whoever asks once more gets the answer, without the explanation.
  const [first = answer] = sentencesOf(answer, asker.lang);
  const leads = asker.text === given.text ? asSaid : [...theSame, ...asSaid];
  const again = leads.map((line) => inLang(line, asker.lang) + first).find((text) => !speaker.hasSaid(text));
  return { content: again ?? first, fact };
}
