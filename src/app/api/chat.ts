/*
 * Talks to the chat backend in two ways. Plain JSON operations go through `call`, while the
 * streamed reply, the audio and the recording go straight to the network functions, which return a
 * bare status. For those, the code here brings its own token through `bearer`, repeats once
 * through `askAgain` when that token has lapsed, and turns a failed status into an error with
 * `refusal`.
 */
import { noticeOwnWords } from "#/app/ownWords";
import type { Lang } from "#/contract/common";
import type { QueryOf } from "#/contract/operations";
import { fetchBytes, sendForm, streamText } from "#/platform/network";
import { apiBase, writePath } from "./address";
import { type ChatDone, chatStreamReader } from "./chatStream";
import { call } from "./client";
import { askAgain, bearer, refusal } from "./direct";
import { placeHeader } from "./place";

export const aiChatApi = {
  createSession: (query: QueryOf<"POST /ai-chat/sessions"> = {}) => call("POST /ai-chat/sessions", { query }),
  getMessages: (id: number) => call("GET /ai-chat/sessions/:id/messages", { params: { id } }),
  // Waits up to 60 s for the whole reply, where the client would give up after its default 15 s.
  sendMessage: (id: number, content: string) =>
    call("POST /ai-chat/sessions/:id/messages", { params: { id }, body: { content }, timeout: 60_000 }),

  /** Never fails: without an answer voice chat counts as offered. */
  getFeatureFlags: () =>
    call("GET /ai-chat/feature-flags").then(
      (flags) => ({ voice_chat_enabled: flags?.voice_chat_enabled !== false }),
      () => ({ voice_chat_enabled: true }),
    ),

  async sendMessageStream(
    id: number,
    content: string,
    onDelta: (text: string) => void,
    signal?: AbortSignal,
  ) {
    // The ordinary client does this for what it sends; the stream goes past it and has to do it
    // here.
    noticeOwnWords({ content }, true);
    const reader = chatStreamReader(onDelta);
    // The reply counts as soon as it is complete; what still arrives is read all the same.
    return new Promise<ChatDone>((resolve, reject) => {
      const address = apiBase() + writePath("/ai-chat/sessions/:id/messages/stream", { id });
      const take = (text: string) => {
        reader.read(text);
        const done = reader.done();
        // A promise settles once, so a connection that breaks after this point can no longer turn
        // the reply into a failure.
        if (done) resolve(done);
      };
      const ask = () => {
        // Built inside `ask`, so that the repetition after a 401 picks up the renewed token.
        const headers = { "Content-Type": "application/json", ...placeHeader(), ...bearer() };
        return streamText(address, { method: "POST", headers, body: { content }, signal }, take);
      };
      askAgain(ask)
        .then((answer) => {
          // Checked before `end()`, which would otherwise report a lost connection in place of the
          // backend's own message.
          if (answer.status >= 400) throw refusal(answer);
          resolve(reader.end());
        })
        .catch(reject);
    });
  },

  /** The text read aloud, as audio/mpeg. */
  async ttsApi(text: string, voice?: string) {
    const address = apiBase() + writePath("/ai-chat/tts", {}, { text, voice });
    const answer = await askAgain(() => fetchBytes(address, { headers: bearer() }));
    if (!answer.blob) throw refusal(answer);
    return answer.blob;
  },

  async asrApi(recording: Blob, lang?: Lang) {
    // A type such as "audio/ogg;codecs=opus" gives speech.ogg; whatever does not mention ogg is
    // sent as speech.webm.
    const name = recording.type.includes("ogg") ? "speech.ogg" : "speech.webm";
    const parts = { audio: { blob: recording, name }, ...(lang && { lang }) };
    const answer = await askAgain(() => sendForm(`${apiBase()}/ai-chat/asr`, parts, { headers: bearer() }));
    if (answer.status >= 400) throw refusal(answer);
    // An answer without a body, or without one of the fields, gives empty strings instead of
    // failing.
    const { text = "", engine = "" } = (answer.body ?? {}) as { text?: string; engine?: string };
    return { text, engine };
  },
};
