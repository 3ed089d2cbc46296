/*
 * Turns chat replies into speech and shows which message is being fetched or played. For a single
 * message, a tap leads through `speak` to a player of its own, while a published map of ids to
 * states follows along; dropping the player from its map is what makes a late sound worthless.
 * Automatic reading hangs on a stored flag where anything but "0" means on. Hiding the page
 * silences both kinds.
 */
import { useState } from "react";
import { aiChatApi } from "#/app/api/chat";
import { getTtsVoice } from "#/app/voice";
import type { ChatMessage } from "#/contract/chat";
import { t } from "#/locales";
import { toast } from "#/platform/feedback";
import { log } from "#/platform/log";
import { observable } from "#/platform/observable";
import { useHidden } from "#/platform/page";
import { soundPlayer } from "#/platform/sound";
import { deviceStore } from "#/platform/stores";
import { replyReader, spokenOf } from "./readAloud";

const speak = (text: string) => aiChatApi.ttsApi(text, getTtsVoice());

type ReadingState = "loading" | "playing";

/** Reads single messages on request. */
function messageReader() {
  const states = observable<ReadonlyMap<number, ReadingState>>(new Map());
  const players = new Map<number, ReturnType<typeof soundPlayer>>();

  function mark(id: number, state?: ReadingState) {
    // Copied first, so that a map already handed to readers never changes under them.
    const next = new Map(states.get());
    if (state) next.set(id, state);
    else next.delete(id);
    states.set(next);
  }
  function end(id: number) {
    players.get(id)?.stop();
    players.delete(id);
    mark(id);
  }
  const isLoading = (id: number) => states.get().get(id) === "loading";

  async function start({ id, content }: ChatMessage) {
    for (const [other, state] of states.get()) if (state === "playing") end(other);
    // Made and woken before the first await, while the tap is still being handled, because
    // browsers may refuse sound that starts without one.
    const player = soundPlayer();
    player.wake();
    players.set(id, player);
    mark(id, "loading");
    const failed = (error: unknown) => {
      end(id);
      toast(t("aiChat.ttsFailToast"), { duration: 2500 });
      log.warn("[TTS] 朗读失败", error);
    };
    try {
      const sound = await speak(spokenOf(content));
      // The message may have been stopped meanwhile, and even started again with a newer player,
      // so the same player must still be there.
      if (players.get(id) !== player) return;
      mark(id, "playing");
      player.play(sound, (error) => (error ? failed(error) : end(id)));
    } catch (error) {
      if (players.get(id) === player) failed(error);
    }
  }

  return {
    use: states.use,
    toggle(message: ChatMessage) {
      if (isLoading(message.id)) return;
      if (players.has(message.id)) end(message.id);
      else void start(message);
    },
    stop() {
      for (const id of [...players.keys()]) end(id);
    },
  };
}

/** The page's voices: one for replies as they are written, one for each message that is asked for. */
export function useReadAloud(hasVoice: boolean) {
  const [reply] = useState(() => replyReader({ speak, player: soundPlayer() }));
  const [messages] = useState(messageReader);
  const [isWanted, setWanted] = useState(() => deviceStore.get("tts_auto") !== "0");

  // Nobody could silence it from the page above.
  useHidden(() => {
    reply.stop();
    messages.stop();
  });

  return {
    reply,
    messages,
    /** Replies are read aloud by themselves. */
    isOn: hasVoice && isWanted,
    toggle() {
      setWanted(!isWanted);
      // `isWanted` still holds the value from before the tap, so this is the branch that switches
      // reading on.
      if (!isWanted) {
        deviceStore.remove("tts_auto");
        return reply.wake();
      }
      deviceStore.set("tts_auto", "0");
      reply.stop();
      toast(t("aiChat.ttsAutoToastOff"));
    },
  };
}

export type ReadingAloud = ReturnType<typeof useReadAloud>;
