import { useRef, useState } from "react";
import { limits } from "#/contract/limits";
import { t } from "#/locales";
import { toast } from "#/platform/feedback";
import { useHidden, usePage } from "#/platform/page";
import { createDictation } from "./dictation";
import { createVoiceMode, type Partner } from "./voiceMode";

interface Chat {
  send: Partner["send"];
  input: string;
  setInput(text: string): void;
  /** There is a conversation to speak in. */
  isOpen: boolean;
  isOpening: boolean;
}

/** Reads answers aloud. */
interface Reader {
  whenQuiet: Partner["whenQuiet"];
  /** For a tap: lets the phone speak later on. */
  wake(): void;
}

/** Two ways to speak instead of typing: a conversation without hands, and a button to hold. */
export function useTalk(chat: Chat, reader: Reader) {
  const page = usePage();
  const latest = useRef(chat);
  latest.current = chat;

  const [voice] = useState(() =>
    createVoiceMode({
      send: (text, spoken) => latest.current.send(text, spoken),
      whenQuiet: reader.whenQuiet,
    }),
  );
  const [dictation] = useState(() =>
    createDictation({
      isClosed: page.isClosed,
      add(text) {
        const { input, setInput } = latest.current;
        setInput((input ? `${input} ${text}` : text).slice(0, limits.chatText));
      },
    }),
  );
  useHidden(() => {
    voice.end();
    dictation.cancel();
  });

  return {
    voice,
    dictation,
    toggleVoice() {
      const state = voice.state.get();
      // A second tap while the phone still asks for its permission is meant as the first one.
      if (state === "starting") return;
      if (state !== "idle") return voice.end();
      if (!chat.isOpen) return toast(t(chat.isOpening ? "ryne.placeholderInitializing" : "ryne.chatFailed"));
      reader.wake();
      voice.start();
    },
  };
}

export type Talk = ReturnType<typeof useTalk>;
