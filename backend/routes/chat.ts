/*
 * Opens chats with a mascot, a report or a famous person, lists their messages, and carries
 * questions and answers as text or sound. Both ways of sending a message run the same converse
 * generator: one waits for its final value, the other passes each step on as an event. Every route
 * that names a chat first fetches it through ownChat with the current user, before anything is
 * read or written.
 */
import * as v from "valibot";
import { beginChat, messageOf, messagesOf, ownChat } from "#/backend/chat/chats";
import { converse } from "#/backend/chat/converse";
import { eventStream } from "#/backend/chat/events";
import { digits, id, text } from "#/backend/checks";
import { Failure, refuse } from "#/backend/failure";
import { famousPerson } from "#/backend/people/people";
import { route, slowRoute, streamRoute, uploadRoute } from "#/backend/route";
import { expectVoice, isVoiceOn, readAloud, writeDown } from "#/backend/speech";
import type { ChapterKey } from "#/contract/collectorsEdition";
import { limits } from "#/contract/limits";

/**
 * The compiler rejects an entry that is no ChapterKey but doesn't notice one left out: such a
 * chapter would quietly become undefined in the query below.
 */
const chapters: ChapterKey[] = [
  "overview",
  "personality",
  "career",
  "marriage",
  "family",
  "learning",
  "health",
  "luck",
];
/**
 * Only source and chapter are forgiven. An unknown type or a malformed celeb_id fails the check.
 */
const wanted = v.object({
  celeb_id: v.optional(digits(1, Number.MAX_SAFE_INTEGER)),
  type: v.optional(v.picklist(["rerod", "report_qa"])),
  // They come from addresses that anybody can write: an unknown one is none.
  source: v.fallback(v.optional(v.pipe(text(80), v.regex(/^[\w/-]*$/))), undefined),
  chapter: v.fallback(v.optional(v.picklist(chapters)), undefined),
});
/**
 * Trimming comes before the check for emptiness, so a message made of spaces is refused.
 */
const message = v.object({
  content: v.pipe(v.string(), v.trim(), v.nonEmpty(), v.maxLength(limits.chatText)),
});
const spoken = v.object({
  text: v.pipe(text(limits.spokenText), v.trim(), v.nonEmpty()),
  voice: v.optional(text(80), ""),
});

const brokenOff = {
  zh: "回答到一半断开了，你的话还在，再发一次试试",
  en: "The answer broke off. What you wrote is still there; please try again.",
};

export const chatRoutes = [
  route("POST /ai-chat/sessions", { query: wanted }, (call) => {
    const { user, query } = call;
    const { type, celeb_id: person, source, chapter } = query;
    // The type decides first: with either one a celeb_id is ignored, and the chapter matters for
    // reports alone. Without a type, a known person is required.
    if (type === "rerod") return { session_id: beginChat(call, user, { partner: "mascot", source }) };
    if (type) return { session_id: beginChat(call, user, { partner: "report", source, chapter }) };
    if (!person || !famousPerson(person)) refuse("没有找到这位名人", "This person could not be found.");
    return { session_id: beginChat(call, user, { partner: "person", person_id: person }) };
  }),
  route("GET /ai-chat/sessions/:id/messages", { params: id }, (call) => {
    const chat = ownChat(call, call.user, call.params.id);
    return { list: messagesOf(call.db, chat.id).map((each) => messageOf(call, each)) };
  }),
  slowRoute("POST /ai-chat/sessions/:id/messages", { params: id, body: message }, async (call) => {
    const chat = ownChat(call, call.user, call.params.id);
    const conversation = converse(call, chat, call.body.content, call.left);
    // Steps are read and dropped until the generator is done. A for await loop would not do, since
    // it discards the returned value, which is the answer here.
    for (;;) {
      const step = await conversation.next();
      if (step.done) return step.value;
    }
  }),
  streamRoute("POST /ai-chat/sessions/:id/messages/stream", { params: id, body: message }, (call) => {
    const { lang, log, settings } = call;
    // Fetched before the stream begins, so a refusal becomes an ordinary error answer and not an
    // event inside a stream.
    const chat = ownChat(call, call.user, call.params.id);
    return eventStream(
      settings.chatPace,
      async function* (signal) {
        // Passes each step on to the page as it comes and, at the end, receives the returned
        // value, from which the closing event is built.
        const { assistant_message, emotion, crisis_resources } = yield* converse(
          call,
          chat,
          call.body.content,
          signal,
        );
        const { tool_result } = assistant_message;
        return { event: "done", data: { assistant_message, emotion, crisis_resources, tool_result } };
      },
      (error) => {
        // A Failure carries words meant for the reader, which are sent in their language. Anything
        // else goes to the log, and the reader gets the general message.
        if (!(error instanceof Failure)) log(`An answer broke off: ${error}`);
        const said = error instanceof Failure ? error.text : brokenOff;
        return { event: "error", data: { message: said[lang] } };
      },
    );
  }),
  route("GET /ai-chat/feature-flags", {}, ({ settings }) => ({ voice_chat_enabled: isVoiceOn(settings) })),
  streamRoute("GET /ai-chat/tts", { query: spoken }, async (call) => {
    // Awaited before the response is made, so a failure here can still be answered as an error
    // instead of as audio.
    const sound = await readAloud(call, call.query.text, call.query.voice);
    return new Response(sound, { headers: { "Content-Type": "audio/mpeg" } });
  }),
  uploadRoute(
    "POST /ai-chat/asr",
    { field: "audio", largest: limits.recordingBytes, expect: expectVoice },
    (call, { file, fields }) => writeDown(call, file, fields.lang),
  ),
];
