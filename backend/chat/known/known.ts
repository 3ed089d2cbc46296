import { birthHourIn } from "#/backend/chat/birthdays";
import { asksMore, declines } from "#/backend/chat/questions";
import { type Speaker, sentencesOf } from "#/backend/chat/speaker";
import type { Told, Turn } from "#/backend/chat/talk";
import { isOfChart } from "#/backend/chat/wishes";
import { commonQuestions } from "#/backend/texts/chat/commonQuestions";
import { asSaid, theSame, whenBorn, whySo } from "#/backend/texts/chat/general";
import { inLang } from "#/backend/texts/choose";
import type { ChapterQuestion } from "#/backend/texts/edition/questions";
import type { Gender } from "#/contract/user";
import { animalFacts } from "./animals";
import { type Asker, answerFrom, type Fact } from "./asker";
import { asTheirOwn, otherBirth, whoseIn, withOwnBirth } from "./births";
import { calendarFacts } from "./calendar";
import { chapterQuestionAsked, chapterQuestionIn } from "./chapters";
import { chartFacts, pillarsAsked } from "./chart";
import { asContinued } from "./continued";
import { drawnAnswer, type LastDraw } from "./drawn";
import { elementFacts } from "./elements";
import { fortuneFacts } from "./fortune";
import { placeAnswer } from "./places";
import { signFacts, traitFacts } from "./signs";
import { skyFacts } from "./sky";
import { termAnswer } from "./terms";
import { tieFacts } from "./ties";
import { yearFacts } from "./years";

export type Knowing = Asker & {
  /** What a table answered last, or else what they wrote just before. */
  before: string;
  wasFact: boolean;
  turns: readonly Turn[];
  gender?: Gender;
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
  ...tieFacts,
  ...chartFacts,
  ...elementFacts,
  ...fortuneFacts,
  ...yearFacts,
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

/** 我弟呢, "what about my brother": only the birthday says something. */
const filler = /[我的呢那看吧是也\s,，.。?？!！]|\b(ok|so|hi|what|how|about|and|my|i|is|it's|am|me)\b/g;

/** What the tables say of a birthday that was written into the chat. */
function birthAnswer(asker: Knowing): Told | undefined {
  const { text, before, lang } = asker;
  const found = otherBirth(asker);
  if (!found) {
    // Nobody's mother has the chart of her daughter.
    const isOfOther =
      whoseIn(text) === "other" && answerFrom(chartFacts, { ...asker, text: asTheirOwn(text) });
    return isOfOther ? { content: inLang(whenBorn, lang), fact: text } : undefined;
  }
  const { own, isNow, tool, tell } = found;
  // "May 3, 2019" may also be the day on which two people met.
  const isBirthday =
    asker.wasFact ||
    /生|\bborn\b|\bbirth/.test(text + (asker.turns.at(-1)?.answered ?? "")) ||
    birthHourIn(text) !== undefined;
  const isBare = isNow && isBirthday && own.text.replace(filler, "") === "";
  const isWhole = isNow && (isBare || isOfChart(own.text));
  const answer =
    answerFrom(chartFacts, own) ??
    (isBare ? answerFrom(chartFacts, { ...own, text: asTheirOwn(before) }) : undefined) ??
    (isWhole && own.chart ? pillarsAsked(own.chart, own) : undefined);
  return answer ? { content: tell(answer), fact: text, ...(isWhole && { tool }) } : undefined;
}

/** What the app's own tables answer, looked up before anything else is tried. */
export function knownAnswer(given: Knowing, speaker: Speaker): Told | undefined {
  const asker = { ...given, text: asContinued(given) };
  const asked = bookAnswer(asker, chapterQuestionAsked(asker.text), speaker);
  if (asked) return asked;
  const ofBirth = birthAnswer(asker);
  if (ofBirth) return ofBirth;
  const own = withOwnBirth(asker);
  const answer =
    placeAnswer(asker) ??
    answerFrom(facts, own) ??
    (declines(asker.text) ? undefined : drawnAnswer(asker, asker.before, asker.lastDraw)) ??
    termAnswer(asker) ??
    answerFrom(signFacts, own);
  if (!answer) {
    const why = given.wasFact && asksMore(given.text) ? speaker.say(whySo) : undefined;
    return why ? { content: why } : bookAnswer(asker, chapterQuestionIn(asker.text), speaker);
  }
  const fact = asker.text;
  if (!speaker.hasSaid(answer)) return { content: answer, fact };
  const rest = speaker.rest(answer);
  // What answers the question stands first: without it the rest says nothing.
  if (rest && answer.startsWith(rest.slice(0, 8))) return { content: rest, fact };
  // Whoever asks once more gets the answer, without the explanation.
  const [first = answer, second = ""] = sentencesOf(answer, asker.lang);
  const isShort = first.length <= (asker.lang === "zh" ? 12 : 36) && second;
  const goesOn = second.replace(/^(It|They|You|There|None|One|The)\b/, (word) => word.toLowerCase());
  const short = isShort ? first.slice(0, -1) + (asker.lang === "zh" ? "，" : "; ") + goesOn : first;
  const leads = asker.text === given.text ? asSaid : [...theSame, ...asSaid];
  const again = leads.map((line) => inLang(line, asker.lang) + short).find((text) => !speaker.hasSaid(text));
  return { content: again ?? short, fact };
}
