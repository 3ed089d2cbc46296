/*
 * Decides who answers in a chat and gathers what they need for it. knowing widens the plain talk
 * with what the tables hold about the person, and partnerOf takes that result and picks a famous
 * person, the book or the mascot. The partner carries both ways to answer, one from the app's own
 * texts and one as a prompt for a language model, next to a note that noteOf puts into the right
 * language and brackets.
 */
import { birthOf, personOf } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { isUnder16 } from "#/backend/insights/about";
import { famousPerson } from "#/backend/people/people";
import { numbersOf } from "#/backend/texts/care/numbers";
import { bookNote } from "#/backend/texts/chat/book";
import { famousNote } from "#/backend/texts/chat/famous";
import { noModel } from "#/backend/texts/chat/general";
import { inLang, type Pair } from "#/backend/texts/choose";
import { chapterAnswer } from "#/backend/texts/edition/answers";
import { skyOf } from "#/backend/texts/fusion/sky";
import type { ChapterKey } from "#/contract/collectorsEdition";
import { answerAboutBook } from "./book";
import { carefulAnswer } from "./careful";
import type { Chat } from "./chats";
import { lastDrawOf } from "./draws";
import { famousAnswer } from "./famous";
import { type MascotTalk, mascotAnswer } from "./mascot";
import { bookPrompt, famousPrompt, mascotPrompt } from "./prompts";
import type { Talk, Told } from "./talk";

export type Partner = {
  /** Without a language model. */
  own: () => Told;
  /** Tells that there is none. */
  note: Pair;
  /**
   * Can be "": bookPrompt gives that when the reader has no chart.
   */
  prompt: () => string;
};

/** All that the app's tables need to answer this person. */
export function knowing(call: Visit & { user: User }, talk: Talk): MascotTalk {
  const { db, user, today, at, offset } = call;
  const { lang, turns, memory } = talk;
  const birth = birthOf(db, user.id);
  const { year, month, day, hour, gender } = birth;
  const { chart } = personOf(db, user.id);
  // talk comes first, so the fields below win over its own. gender, chart with sky, and birth are
  // left out when unknown; birth needs year, month and day. offset counts minutes: 23:30 UTC with
  // an offset of 120 gives hour 1.
  return {
    ...talk,
    id: user.id,
    style: user.fortune_style,
    ...(gender && { gender }),
    isUnder16: memory.isUnder16 === true || isUnder16(call),
    ...(chart && { chart, sky: () => ({ ...skyOf({ birth }), isPlaced: birth.longitude !== null }) }),
    ...(year && month && day && { birth: { year, month, day, hour } }),
    today,
    hour: new Date(at + offset * 60_000).getUTCHours(),
    before: memory.fact ?? turns.at(-1)?.asked.toLowerCase() ?? "",
    wasFact: memory.fact !== undefined,
    // This, sky and readBook are functions, so their lookups run only if an answer calls for them.
    lastDraw: () => lastDrawOf(db, user.id, at),
    readBook: (question, isAskedAgain) =>
      chart && chapterAnswer({ birth, chart, at, lang }, question, isAskedAgain),
  };
}

/** Who answers in this chat. */
export function partnerOf(call: Visit & { user: User }, chat: Chat, talk: MascotTalk): Partner {
  const { line } = numbersOf({ ...call, lang: talk.lang });
  // When set, it takes the place of own in all three branches below. The prompts check memory.care
  // themselves.
  const careful = talk.memory.care && (() => carefulAnswer(talk, line));
  const famous = chat.partner === "person" && famousPerson(chat.person_id ?? 0);
  // A person who isn't found doesn't fail: the chat falls through to the mascot.
  if (famous) {
    return {
      own: careful ?? (() => famousAnswer(talk, famous)),
      note: famousNote.map((text, at) => text.replace("{name}", at ? famous.name_en : famous.name_cn)) as [
        string,
        string,
      ],
      prompt: () => famousPrompt(talk, famous),
    };
  }
  if (chat.partner === "report") {
    // An empty chapter becomes undefined, which bookPrompt reads as the whole book.
    const chapter = (chat.chapter || undefined) as ChapterKey | undefined;
    return {
      own: careful ?? (() => answerAboutBook(talk, chapter)),
      note: bookNote,
      prompt: () => bookPrompt(call, talk, chapter),
    };
  }
  return {
    own: careful ?? (() => mascotAnswer(talk)),
    note: noModel,
    prompt: () => mascotPrompt(talk, chat.source),
  };
}

/**
 * The blank line in front sets the note apart when it is put behind an answer.
 */
export const noteOf = (note: Pair, lang: Talk["lang"]) =>
  inLang([`\n\n（${note[0]}）`, `\n\n(${note[1]})`], lang);
