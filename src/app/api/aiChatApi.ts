/*
 * Talks to the backend for the AI chat, its speech and the gift photos. Plain requests go through
 * the ordinary client, while streams, audio and uploads build their address and headers here.
 * Those check the answer themselves and turn a refused one into an ApiError, so callers can read
 * code and status as with any other call.
 */
import { tokens } from "#/app/session/tokens";
import type { Failure, Lang } from "#/contract/common";
import type { GiftPhotoUpload } from "#/contract/drift";
import type { QueryOf } from "#/contract/operations";
import { t } from "#/locales";
import { fetchBytes, sendForm, streamText } from "#/platform/network";
import { ApiError } from "./ApiError";
import { apiBase, writePath } from "./address";
import { type ChatDone, chatStreamReader } from "./chatStream";
import { call } from "./client";

// These calls go past the ordinary client: they carry the token alone and never renew it.
const bearer = (): Record<string, string> => {
  // Read anew for each request; without a token the header is left out altogether.
  const token = tokens.access();
  return token ? { Authorization: `Bearer ${token}` } : {};
};

/**
 * The body may be no object at all, or lack a message; then the text shown is made from the
 * status.
 */
function refusal({ status, body }: { status: number; body: unknown }) {
  const { message, code, details } = (typeof body === "object" && body ? body : {}) as Partial<Failure>;
  return new ApiError(message || t("common.requestFailed", { status }), code, status, details ?? {});
}

export const aiChatApi = {
  createSession: (query: QueryOf<"POST /ai-chat/sessions"> = {}) => call("POST /ai-chat/sessions", { query }),
  getMessages: (id: number) => call("GET /ai-chat/sessions/:id/messages", { params: { id } }),
  sendMessage: (id: number, content: string) =>
    call("POST /ai-chat/sessions/:id/messages", { params: { id }, body: { content } }),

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
    // One reader serves one reply: it is fed each piece of text and hands new words to onDelta.
    const reader = chatStreamReader(onDelta);
    // The reply counts as soon as it is complete; what still arrives is read all the same.
    return new Promise<ChatDone>((resolve, reject) => {
      const address = apiBase() + writePath("/ai-chat/sessions/:id/messages/stream", { id });
      const headers = { "Content-Type": "application/json", ...bearer() };
      streamText(address, { method: "POST", headers, body: { content }, signal }, (text) => {
        reader.read(text);
        const done = reader.done();
        // A promise settles once, so a connection that breaks after the complete reply no longer
        // fails it, and the later resolve changes nothing.
        if (done) resolve(done);
      })
        .then((answer) => {
          if (answer.status >= 400) throw refusal(answer);
          // Reached when the stream closes. If no piece completed the reply, the reader's end
          // decides the result, and an error thrown there rejects the promise.
          resolve(reader.end());
        })
        .catch(reject);
    });
  },

  /** The text read aloud, as audio/mpeg. */
  async ttsApi(text: string, voice?: string) {
    const answer = await fetchBytes(apiBase() + writePath("/ai-chat/tts", {}, { text, voice }), {
      headers: bearer(),
    });
    // Here a missing blob, not the status, is the sign of failure.
    if (!answer.blob) throw refusal(answer);
    return answer.blob;
  },

  async asrApi(recording: Blob, lang?: Lang) {
    // The file name follows the recorded type: "audio/ogg;codecs=opus" is sent as speech.ogg, and
    // whatever doesn't mention ogg as speech.webm.
    const name = recording.type.includes("ogg") ? "speech.ogg" : "speech.webm";
    const parts = { audio: { blob: recording, name }, ...(lang && { lang }) };
    const answer = await sendForm(`${apiBase()}/ai-chat/asr`, parts, { headers: bearer() });
    if (answer.status >= 400) throw refusal(answer);
    // Missing fields become "", so an answer without words is an empty text and no failure.
    const { text = "", engine = "" } = (answer.body ?? {}) as { text?: string; engine?: string };
    return { text, engine };
  },
};

export const driftGiftApi = {
  async upload(photo: Blob, lang?: Lang): Promise<GiftPhotoUpload> {
    // The language goes into the query here, not into the form as for speech.
    const address = apiBase() + writePath("/drift/gift-photos", {}, { lang });
    const answer = await sendForm(
      address,
      { file: { blob: photo, name: "gift.jpg" } },
      { headers: bearer() },
    );
    const body = (typeof answer.body === "object" && answer.body ? answer.body : {}) as Partial<
      GiftPhotoUpload & Failure
    >;
    // Success needs a numeric photo_id too: status 200 with an empty body still fails, as an
    // ApiError that carries httpStatus 200. This check is what makes the cast below hold.
    if (answer.status >= 400 || typeof body.photo_id !== "number")
      throw new ApiError(body.message || t("common.uploadFailed"), body.code, answer.status);
    return body as GiftPhotoUpload;
  },
};
