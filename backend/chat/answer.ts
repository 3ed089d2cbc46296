/*
 * Gives one reply as an async generator: the yielded pieces can be shown at once, while the
 * returned Answer holds the final text and the memory that later messages depend on. The first
 * step with something to say ends the run: care for danger, then an expert's answer, then the
 * language model if an address is set, then the partner's own answer. Care that has no text of its
 * own doesn't end it, but stays in force for the steps below, which then give neither tool nor
 * emotion.
 */
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { isUnder16 } from "#/backend/insights/about";
import type { Line } from "#/backend/languageModel";
import type { Care } from "#/backend/texts/care/after";
import { careAfterAlarm, careInTalk } from "#/backend/texts/care/talk";
import { modelIsAway } from "#/backend/texts/chat/general";
import { isChinese } from "#/backend/understanding/letters";
import { asMeant } from "#/backend/understanding/shorthand";
import type { Lang } from "#/contract/common";
import type { Answer, Chat, Message } from "./chats";
import { type Piece, urgently } from "./events";
import { expertAnswer, isMedical } from "./expert";
import { feelingIn } from "./feelings";
import { knownAnswer } from "./known/known";
import { careAfter, type Memory, remember } from "./memory";
import { modelAnswer } from "./modelAnswer";
import { knowing, noteOf, partnerOf } from "./partners";
import { isShyOf } from "./questions";
import { Speaker, sentencesOf } from "./speaker";
import { heard, type Talk, type Told, type Turn } from "./talk";
import { checkTool } from "./tools";
import { saysYoung } from "./young";

/** The language that somebody writes, whatever that of their app; a word like "ok" tells nothing. */
function languageOf(text: string): Lang | undefined {
  if (isChinese(text)) return "zh";
  return /[a-z]+[^a-z]+[a-z]+/i.test(text) ? "en" : undefined;
}

/** The answers given so far, each with what it answered. */
const turnsOf = (messages: readonly Message[]): Turn[] =>
  messages.flatMap(({ answers, content, tool }) => {
    // An answer whose question isn't among these messages makes no turn.
    const asked = messages.find(({ id }) => id === answers);
    return asked
      ? [{ asked: asked.content, answered: content, ...(tool && { tool: JSON.parse(tool) }) }]
      : [];
  });

/** So many of them a language model reads. */
const rememberedTurns = 12;
/**
 * Turns are counted, not lines: of 15 turns the last 12 go in, as 24 lines between the prompt and
 * the new text.
 */
const linesOf = (prompt: string, { turns, written }: Talk): Line[] => [
  { role: "system", content: prompt },
  ...turns.slice(-rememberedTurns).flatMap(({ asked, answered }): Line[] => [
    { role: "user", content: asked },
    { role: "assistant", content: answered },
  ]),
  { role: "user", content: written },
];

const talkOf = (written: string, lang: Lang, turns: readonly Turn[], memory: Memory): Talk => ({
  ...heard(written, lang),
  turns,
  memory,
});

/** Says an answer piece by piece, and gives it whole at the end, which may differ from what was said. */
export async function* answer(
  call: Visit & { user: User },
  chat: Chat,
  remembered: Memory,
  earlier: readonly Message[],
  text: string,
  left: AbortSignal,
): AsyncGenerator<Piece, Answer> {
  const lang = languageOf(text) ?? call.lang;
  const reader = { lang, offset: call.offset, timeZone: call.timeZone };
  const turns = turnsOf(earlier);
  // Youth is only ever added here: a text that doesn't tell an age leaves a remembered `isUnder16`
  // as it was.
  const memory: Memory = { ...remembered, ...(saysYoung(asMeant(text)) && { isUnder16: true }) };
  const before = talkOf(text, lang, turns, memory);

  // Danger comes before everything else, and what was said of it is remembered however long ago that was.
  const cared = (memory.care ?? [])
    .filter((said) => !turns.some(({ answered }) => answered === said))
    .map((answered) => ({ asked: "", answered }));
  const isYoung = memory.isUnder16 === true || isUnder16(call);
  // Remembered care goes first, with an empty question. What still stands among the turns was
  // filtered out above, so that it doesn't count twice.
  const found = careInTalk([...cared, ...turns], text, reader, isYoung);
  // Who needs an ambulance hears that, and isn't asked how they are.
  const isOnlyAsked = found?.content !== undefined && !found.card && !memory.care?.length;
  // A card, or care remembered from before, keeps what was found even in an emergency.
  const care =
    isOnlyAsked && before.meaning.expert === "emergency" && !before.meaning.isSure ? undefined : found;
  const withCare = ({ content = "", card }: Care): Answer => ({
    content,
    ...(card && { emotion: "crisis" }),
    memory: careAfter(memory, content),
  });
  // Returning here keeps experts, model and partner from adding anything to care. With a card, the
  // urgent piece has to go out before the words.
  if (care?.content) {
    if (care.card) yield urgently;
    yield care.content;
    return withCare(care);
  }

  const mistaken = care?.mistaken;
  const isCareful = care !== undefined && !mistaken;
  // After a mistaken alarm, or when care still owes an answer, the earlier question is answered in
  // place of the new text.
  const question = mistaken?.question ?? care?.owed?.question;
  const owed = question ? talkOf(question, lang, turns, memory) : before;
  const sorry = mistaken ? mistaken.sorry + (lang === "en" ? " " : "") : "";
  if (sorry) yield sorry;
  // An empty list and undefined differ here: the list keeps the talk careful even when no care is
  // remembered, undefined ends that.
  const talk = knowing(call, {
    ...owed,
    memory: { ...memory, care: isCareful ? (memory.care ?? []) : undefined },
  });
  // The apology was already yielded by itself, so it is put in front again to make the returned
  // text whole.
  const finish = ({ tool, ...told }: Told, emotion?: Answer["emotion"]): Answer => ({
    content: sorry + told.content,
    ...(!isCareful && { emotion, tool: checkTool(tool) }),
    memory: remember(talk, told),
  });

  // Facts and what is for experts are never written over.
  const speaker = new Speaker(lang, talk.memory.said);
  const isUrgent = talk.meaning.expert === "emergency";
  // What is known only decides whether the expert is skipped; its words aren't used here.
  const isFact = !isCareful && !isUrgent && !isMedical(talk.text) && knownAnswer(talk, speaker) !== undefined;
  const plain =
    isFact || isShyOf(talk.text) ? undefined : expertAnswer(talk, reader, talk.chart?.strength.level);
  if (plain) {
    yield plain.content;
    return finish(plain);
  }

  const partner = partnerOf(call, chat, talk);
  const emotion = feelingIn(talk.text);
  const hasModel = call.settings.model.url !== "";
  const prompt = hasModel ? partner.prompt() : "";
  // Pieces of the model pass straight through. What comes back is an answer, "alarm", "unfit", or
  // nothing, which leads on to the partner.
  const written = prompt ? yield* modelAnswer(call, talk, linesOf(prompt, talk), left) : undefined;
  if (written === "alarm") {
    const asked = careAfterAlarm(reader);
    yield asked.content ?? "";
    return withCare(asked);
  }
  if (written && written !== "unfit") return finish(written, emotion);

  const told = partner.own();
  // An owed answer is cut to two sentences, so that the question about how they are still comes
  // last.
  const sentences = care?.owed
    ? [...sentencesOf(told.content, lang).slice(0, 2), care.owed.afterwards]
    : undefined;
  const whole = sentences ? sentences.join(lang === "en" ? " " : "") : told.content;
  const isNoted = isCareful || talk.memory.isNoted === true || (hasModel && written === "unfit");
  const note = isNoted ? "" : noteOf(hasModel ? modelIsAway : partner.note, lang);
  // Some of what was unfit may have been shown: the whole answer takes its place.
  if (written !== "unfit") yield whole + note;
  // The note is added after `finish`, so `remember` gets the answer without it. `isNoted` then
  // keeps it from being told again.
  const given = finish({ ...told, content: whole }, emotion);
  return {
    ...given,
    content: given.content + note,
    memory: { ...given.memory, ...(note && { isNoted: true }) },
  };
}
