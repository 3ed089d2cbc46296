import { useRef, useState } from "react";
import { aiChatApi } from "#/app/api/chat";
import type { ChatDone } from "#/app/api/chatStream";
import { toastFailure } from "#/app/toastFailure";
import { useLoaded } from "#/app/useLoaded";
import { voiceTypewriterMs } from "#/app/voice";
import type { ChatMessage, ChatReply } from "#/contract/chat";
import { type TextKey, useTranslation } from "#/locales";
import { toast } from "#/platform/feedback";
import { closeKeyboard } from "#/platform/keyboard";
import { useClosed, usePage } from "#/platform/page";
import { newSession, partnerOf } from "./partner";
import { typewriter } from "./typewriter";
import type { ReadingAloud } from "./useReadAloud";

/** Help comes before everything else. */
export const isCrisis = ({ emotion, crisis_resources: hotlines = [] }: Partial<ChatMessage>) =>
  emotion === "crisis" || hotlines.length > 0;

interface Conversation {
  id: number;
  messages: ChatMessage[];
}

/** For a text that was spoken. */
export interface Spoken {
  /** The answer is there and written out, or there is none. */
  ended(isGood: boolean): void;
}

const typedMs = 240;

const moods: Partial<Record<string, TextKey>> = {
  anxiety: "ryne.emotionAnxiety",
  confusion: "ryne.emotionConfusion",
  fatigue: "ryne.emotionFatigue",
  sadness: "ryne.emotionSadness",
  anger: "ryne.emotionAnger",
  loneliness: "ryne.emotionLoneliness",
};

/** One conversation: whom with, what was said, and how something is said. */
export function useChat(aloud: ReadingAloud) {
  const { t } = useTranslation();
  const page = usePage<"pages/ai-chat/index">();
  const [partner] = useState(() => partnerOf(page.values));
  const [input, setInput] = useState("");
  /** The answer as far as it is written out; null when there is none to come. */
  const [typing, setTyping] = useState<string | null>(null);
  const [isWaiting, setWaiting] = useState(false);
  const isSending = useRef(false);
  /** Shows the rest of an answer that is there, but not written out yet. */
  const writeOut = useRef<() => void>(null);

  const given = Number(page.values.session_id) || 0;
  const canBegin = partner.kind !== "person" || partner.id !== "";
  const conversation = useLoaded<Conversation>(
    async (now) => {
      const open = async (id: number) => {
        // After a reload the conversation goes on.
        page.setValues(partner.kind === "mascot" ? { type: "rerod", session_id: id } : { session_id: id });
        const { list } = await aiChatApi.getMessages(id);
        return { id, messages: list ?? [] };
      };
      const begin = async () => open((await newSession(partner)).session_id);
      const known = now?.id || given;
      if (!known) return begin();
      return open(known).catch((error) => {
        // It has been deleted, or was that of somebody else on this phone.
        if (error.httpStatus !== 404 || !canBegin) throw error;
        return begin();
      });
    },
    { once: true },
  );
  const { id: session = 0, messages = [] } = conversation.data ?? {};

  const leaving = useRef(new AbortController());
  useClosed(() => leaving.current.abort());

  const add = (...more: ChatMessage[]) =>
    conversation.change((now) => ({ messages: [...now.messages, ...more] }));

  /** What could not be sent stands in the field again, unless something new was typed there. */
  const giveBack = (text: string) => setInput((now) => now || text);

  function end() {
    isSending.current = false;
    writeOut.current = null;
    setWaiting(false);
    setTyping(null);
  }

  async function stream(content: string, spoken?: Spoken) {
    const pen = typewriter({
      every: (fn) => page.every(spoken ? voiceTypewriterMs : typedMs, fn),
      show: setTyping,
    });
    if (aloud.isOn) aloud.reply.begin();
    let done: ChatDone;
    try {
      done = await aiChatApi.sendMessageStream(
        session,
        content,
        (text) => {
          pen.add(text);
          aloud.reply.feed(text);
        },
        leaving.current.signal,
      );
    } catch (error) {
      pen.stop();
      if (page.isClosed()) return;
      aloud.reply.stop();
      end();
      if (!spoken) giveBack(content);
      toastFailure(error, t("common.connectionLost"));
      spoken?.ended(false);
      return;
    }
    if (page.isClosed()) return;
    aloud.reply.finish();
    const { assistant_message, ...about } = done;
    const message: ChatMessage = { ...assistant_message, ...about, role: "assistant" };
    const written = () => {
      pen.stop();
      end();
      add(message);
      spoken?.ended(true);
    };
    writeOut.current = written;
    setWaiting(false);
    if (!isCrisis(message)) return pen.end(written);
    closeKeyboard();
    written();
  }

  async function ask(content: string, own: ChatMessage) {
    const change = (replace: ChatMessage[]) =>
      conversation.change((now) => ({
        messages: [...now.messages.filter(({ id }) => id !== own.id), ...replace],
      }));
    let reply: ChatReply;
    try {
      reply = await aiChatApi.sendMessage(session, content);
    } catch (error) {
      if (page.isClosed()) return;
      end();
      change([]);
      giveBack(content);
      toastFailure(error, t("ryne.sendFailed"));
      return;
    }
    if (page.isClosed()) return;
    const { user_message, assistant_message, emotion, crisis_resources, coach_mode } = reply;
    end();
    change([user_message, { ...assistant_message, emotion, crisis_resources }]);
    if (coach_mode && emotion && emotion !== "crisis") {
      const mood = t(moods[emotion] ?? "ryne.emotionDefault");
      toast(t("ryne.emotionDetected", { emotion: mood }), { duration: 2500 });
    }
  }

  /** Whether the text was taken. */
  function send(text: string, spoken?: Spoken): boolean {
    const content = text.trim();
    if (!content || !session) return false;
    writeOut.current?.();
    if (isSending.current) return false;
    isSending.current = true;
    setInput("");
    setWaiting(true);
    setTyping("");
    const own: ChatMessage = {
      id: Date.now(),
      role: "user",
      content,
      created_at: new Date().toISOString(),
    };
    // Sent once more after a failure, it is still the same question.
    const isRepeated = messages.at(-1)?.role === "user" && messages.at(-1)?.content === content;
    if (!isRepeated) add(own);
    if (partner.kind === "mascot") void stream(content, spoken);
    else void ask(content, own);
    return true;
  }

  return {
    partner,
    conversation,
    messages,
    typing,
    input,
    setInput,
    /** No further text is taken until the answer has come. */
    isWaiting,
    isOpening: conversation.state === "loading" && !session,
    send,
  };
}

export type Chat = ReturnType<typeof useChat>;
