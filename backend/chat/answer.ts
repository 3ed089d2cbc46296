import { birthOf, personOf } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { alarm, askModel, Endless, type Line } from "#/backend/languageModel";
import { famousPerson } from "#/backend/people/people";
import { chapterAnswer, chapterNote } from "#/backend/texts/chat/chapter";
import { feelingIn } from "#/backend/texts/chat/emotions";
import { famousAnswer, famousNote } from "#/backend/texts/chat/famous";
import { plain } from "#/backend/texts/chat/manner";
import { mascotAnswer, type Talk, type Told } from "#/backend/texts/chat/mascot";
import { explain } from "#/backend/texts/chat/terms";
import { inLang, type Pair } from "#/backend/texts/choose";
import type { EditionText } from "#/backend/texts/edition/edition";
import {
  askInChat,
  careForAnother,
  careInChat,
  goesOnAboutAnother,
  isCare,
  relief,
  wasAboutAnother,
  wasAsking,
} from "#/backend/texts/question/care";
import {
  isAboutAnother,
  isDesperate,
  isExaggerating,
  isRude,
  isWorrisome,
  saysFarewell,
} from "#/backend/texts/question/moods";
import { admits, denies } from "#/backend/texts/question/worries";
import { asMeant } from "#/backend/understanding/shorthand";
import type { Lang } from "#/contract/common";
import type { Answer, Chat, Message } from "./chats";
import { chapterPrompt, famousPrompt, mascotPrompt } from "./prompts";
import { checkTool } from "./tools";

/** The language that somebody writes, whatever that of their app; a word like "ok" tells nothing. */
function languageOf(text: string): Lang | undefined {
  if (/\p{Script=Han}/u.test(text)) return "zh";
  return /[a-z]+[^a-z]+[a-z]+/i.test(text) ? "en" : undefined;
}

type Partner = {
  /** Without a language model. */
  own: () => Told;
  /** Tells that there is none. */
  note: (lang: Lang) => string;
  /** "" when there is nothing that a model could answer from. */
  prompt: () => string;
};

function partnerOf(call: Visit & { user: User }, chat: Chat, talk: Talk, isCareful: boolean): Partner {
  const { db, user, today, at, offset, reports } = call;
  const { lang } = talk;
  const famous = chat.partner === "person" && famousPerson(chat.person_id ?? 0);
  if (famous) {
    return {
      own: () => famousAnswer(talk, famous),
      note: (noteLang) => famousNote(noteLang, famous),
      prompt: () => famousPrompt(lang, famous),
    };
  }
  if (chat.partner === "report") {
    const book = reports.read<EditionText>({ user_id: user.id, kind: "edition", year: 0 });
    const chapters = book?.text.chapters.filter(({ key }) => !chat.chapter || key === chat.chapter);
    // The book is quoted, so its language is that of the answer.
    const inBook = { ...talk, lang: book?.lang ?? lang };
    return {
      own: () => explain(talk) ?? chapterAnswer(inBook, chapters),
      note: chapterNote,
      prompt: () => (chapters?.some(({ summary }) => summary) ? chapterPrompt(lang, chapters) : ""),
    };
  }
  const { year, month, day, hour } = birthOf(db, user.id);
  const mascotTalk = {
    ...talk,
    style: user.fortune_style,
    person: personOf(db, user.id),
    ...(year && month && day && { birth: { year, month, day, hour } }),
    today,
    hour: new Date(at + offset * 60_000).getUTCHours(),
    isCareful,
  };
  return {
    own: () => mascotAnswer(mascotTalk),
    note: (noteLang) => inLang(plain.noModel[0] as Pair, noteLang),
    prompt: () => mascotPrompt(mascotTalk, chat.source),
  };
}

const longestAnswer = 1500;
/** Of what a model writes, also where nothing of it is shown. */
const longestText = 3000;
const remembered = 12;

/** Without its tool and its formatting; a tag that has only begun is held back. */
const shownOf = (written: string) =>
  written
    .replace(/<(tool>[\s\S]*|[a-z]*)$/, "")
    .replace(/\*/g, "")
    .trimStart();

function toolIn(written: string) {
  const json = /<tool>([\s\S]*?)(<\/tool>|$)/.exec(written)?.[1];
  try {
    return json ? checkTool(JSON.parse(json)) : undefined;
  } catch {
    return undefined;
  }
}

/** It goes on: what would be an insult at the end of a sentence may still become something else. */
const isUnfit = (shown: string) => isRude(asMeant(`${shown}、`));
const wholeSentences = (text: string) => /^[\s\S]*[.!?。！？…]["”]?/.exec(text)?.[0] ?? "";

/** What a model answers, piece by piece and then whole; nothing when it can't be reached. */
async function* modelAnswer(
  { settings, log }: Visit,
  messages: readonly Line[],
  left: AbortSignal,
): AsyncGenerator<string, Told | "alarm" | "unfit" | undefined> {
  let written = "";
  let shown = "";
  try {
    for await (const piece of askModel(settings, messages, left)) {
      written = (written + piece).slice(0, longestText);
      const now = shownOf(written).slice(0, longestAnswer);
      if (now.startsWith(alarm)) return "alarm";
      if (!alarm.startsWith(now.trim())) {
        if (isUnfit(now)) {
          log("What the language model said was not fit to be shown.");
          return "unfit";
        }
        if (now.length > shown.length) yield now.slice(shown.length);
        shown = now;
      }
      if (shown.length === longestAnswer) return { content: wholeSentences(shown) || shown };
      if (written.length === longestText) break;
    }
  } catch (error) {
    const sentences = wholeSentences(shown);
    // Whoever left reads later what was said until then.
    if (left.aborted) return sentences ? { content: sentences } : undefined;
    log(`The language model failed: ${error instanceof Error ? error.message : error}`);
    if (!shown) return undefined;
    if (error instanceof Endless) return { content: sentences || shown };
    throw error;
  }
  return shown.trim() ? { content: shown.trim(), tool: toolIn(written) } : undefined;
}

/** The answers given so far, each with what it answered. */
const turnsOf = (messages: readonly Message[]) =>
  messages.flatMap(({ answers, content, emotion, tool }) => {
    const asked = messages.find(({ id }) => id === answers);
    return asked ? { asked: asked.content, answered: content, emotion, tool: tool && JSON.parse(tool) } : [];
  });

type SaidBefore = ReturnType<typeof turnsOf>;

/** So many answers after one to despair still ask how the person is. */
const calmTurns = 3;

/** How somebody is who may be in despair, or was a moment ago. */
function stateOf(all: SaidBefore, lower: string, lang: Lang) {
  const turns = all.filter(({ answered }) => !wasAboutAnother(answered));
  const last = turns.at(-1);
  const isAnswering = last !== undefined && wasAsking(last.answered);
  const crises = turns.filter(({ emotion, answered }) => emotion === "crisis" && !wasAsking(answered));
  const calm = crises.filter(
    ({ asked, answered }) => !isDesperate(asMeant(asked)) && !isCare(answered),
  ).length;
  // Signs that are harmless one by one may come in several messages.
  const others = turns.filter(({ emotion }) => emotion !== "crisis").slice(-2);
  const together = [...others.map(({ asked }) => asMeant(asked)), lower].join("。");
  const isAfterwards = last?.emotion === "crisis" && !isAnswering && calm < calmTurns;
  const isExaggerated = !isAfterwards && isExaggerating(lower);
  const isForAnother =
    isAboutAnother(lower) ||
    (wasAboutAnother(all.at(-1)?.answered ?? "") && goesOnAboutAnother(lower) && !isDesperate(lower));
  const isWorried = !isAfterwards && !isForAnother && (isExaggerated || isWorrisome(lower));
  const question = isWorried
    ? askInChat(
        turns.map(({ answered }) => answered),
        lang,
      )
    : undefined;
  return {
    isForAnother,
    isDesperate:
      (isDesperate(lower) && !isExaggerated && !isForAnother) ||
      saysFarewell(together) ||
      (isAnswering && admits(lower)) ||
      (isWorried && !question),
    /** Asks how they are. */
    question,
    hasDenied: isAnswering && denies(lower),
    /** Such people are sent to no cards and no charts any more. */
    isCareful: crises.length > 0 || isAnswering,
    isAfterwards,
    /** How often they were answered in despair, and after it. */
    despairs: crises.length - calm,
    calm,
  };
}

/** Says an answer piece by piece, and gives it whole at the end, which may differ from what was said. */
export async function* answer(
  call: Visit & { user: User },
  chat: Chat,
  earlier: readonly Message[],
  text: string,
  left: AbortSignal,
): AsyncGenerator<string, Answer> {
  const lang = languageOf(text) ?? call.lang;
  const turns = turnsOf(earlier);
  const lower = asMeant(text);
  const state = stateOf(turns, lower, lang);
  const care: Answer = { content: careInChat(state.despairs, false, lang), emotion: "crisis" };
  if (state.isDesperate) {
    yield care.content;
    return care;
  }
  if (state.isForAnother) {
    const earlier = turns.map(({ answered }) => answered);
    const content = careForAnother(lower, earlier, lang);
    yield content;
    return { content, emotion: "crisis" };
  }
  if (state.question || state.hasDenied) {
    const content = state.question ?? relief(lang);
    yield content;
    return { content, ...(state.question && { emotion: "crisis" }) };
  }

  const talk: Talk = { lang, seed: `${call.user.id} ${chat.id}`, turns, text };
  const partner = partnerOf(call, chat, talk, state.isCareful);
  const emotion = state.isAfterwards ? "crisis" : feelingIn(lower);
  const hasModel = call.settings.model.url !== "";
  const prompt = hasModel ? partner.prompt() : "";
  const told = prompt ? yield* modelAnswer(call, linesOf(prompt, turns, text), left) : undefined;
  if (told === "alarm") {
    yield care.content;
    return care;
  }
  if (told && told !== "unfit") {
    return { content: told.content, emotion, ...(!state.isCareful && told.tool && { tool: told.tool }) };
  }

  const away = (noteLang: Lang) => (prompt && !told ? inLang(plain.modelIsAway[0] as Pair, noteLang) : "");
  const own = state.isAfterwards
    ? { content: careInChat(state.calm, true, lang) }
    : withNote(partner.own(), hasModel ? away : partner.note, lang, turns);
  // Some of what was unfit may have been shown: the whole answer takes its place.
  if (told !== "unfit") yield own.content;
  return { content: own.content, emotion, tool: checkTool(own.tool) };
}

const linesOf = (prompt: string, turns: SaidBefore, text: string): Line[] => [
  { role: "system", content: prompt },
  ...turns.slice(-remembered).flatMap(({ asked, answered }): Line[] => [
    { role: "user", content: asked },
    { role: "assistant", content: answered },
  ]),
  { role: "user", content: text },
];

/** Once in a conversation people are told who answers them, in whatever languages they write. */
function withNote(told: Told, note: (lang: Lang) => string, lang: Lang, turns: SaidBefore): Told {
  const isNoted =
    !note(lang) ||
    turns.some(({ answered }) => answered.includes(note("zh")) || answered.includes(note("en")));
  return isNoted ? told : { ...told, content: `${told.content}\n\n${note(lang)}` };
}
