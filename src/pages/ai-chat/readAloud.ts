import { log } from "#/platform/log";
import { observable } from "#/platform/observable";
import type { SoundPlayer } from "#/platform/sound";
import type { Stop } from "#/platform/timers";

/** Words in brackets in the place of a sentence: a note for the eye alone. */
const aside = /^\s*[(（][^)）]*[)）]/;

/** A whole message as it is said. */
export const spokenOf = (text: string) => text.replace(new RegExp(aside, "gm"), "").trim() || text;

/** The first whole sentence and what follows it; nothing as long as none has ended. */
export function cutSentence(text: string): [sentence: string, rest: string] | undefined {
  if (/^\s*[(（][^)）]*$/.test(text)) return;
  const end = aside.exec(text) ?? /[。！？…；\n]…*/.exec(text);
  if (!end) return;
  const at = end.index + end[0].length;
  return [text.slice(0, at), text.slice(at)];
}

interface Sentence {
  text: string;
  sound?: Blob;
}

interface Voice {
  /** Gives the text as sound. */
  speak(text: string): Promise<Blob>;
  player: SoundPlayer;
}

/**
 * Reads a reply aloud while it is still being written: each sentence is turned into sound as soon as it ends, and
 * all are heard in their order.
 */
export function replyReader({ speak, player }: Voice) {
  const state = observable<"quiet" | "preparing" | "speaking">("quiet");
  const waitingForQuiet = new Set<() => void>();
  let isOpen = false;
  let rest = "";
  let sentences: Sentence[] = [];
  let isSpeaking = false;

  function tell() {
    const next = isSpeaking ? "speaking" : isOpen || sentences.length ? "preparing" : "quiet";
    if (next !== state.get()) state.set(next);
    if (next !== "quiet") return;
    const all = [...waitingForQuiet];
    waitingForQuiet.clear();
    for (const fn of all) fn();
  }

  function next() {
    const sound = !isSpeaking && sentences[0]?.sound;
    if (sound) {
      sentences.shift();
      isSpeaking = true;
      player.play(sound, (error) => {
        if (error) log.warn("[TTS]", error);
        isSpeaking = false;
        next();
      });
    }
    tell();
  }

  async function prepare(text: string) {
    // The same words again, before the first are ready, are an echo.
    if (
      !/[\p{L}\p{N}]/u.test(text.replace(aside, "")) ||
      sentences.some((other) => other.text === text && !other.sound)
    )
      return;
    const sentence: Sentence = { text };
    sentences.push(sentence);
    try {
      sentence.sound = await speak(text);
    } catch (error) {
      log.warn("[TTS] 自动朗读单句生成失败", error);
      sentences = sentences.filter((other) => other !== sentence);
    }
    next();
  }

  return {
    use: state.use,
    /** A new reply begins; the one before is read to its end. */
    begin() {
      isOpen = true;
      rest = "";
    },
    /** More of the reply has come. */
    feed(text: string) {
      if (!isOpen) return;
      rest += text;
      for (let cut = cutSentence(rest); cut; cut = cutSentence(rest)) {
        rest = cut[1];
        void prepare(cut[0]);
      }
      tell();
    },
    /** The reply is complete. */
    finish() {
      if (!isOpen) return;
      isOpen = false;
      void prepare(rest.trim());
      tell();
    },
    /** Silences the reply, what still comes of it too. */
    stop() {
      isOpen = false;
      sentences = [];
      isSpeaking = false;
      player.stop();
      tell();
    },
    /** Calls `fn` once nothing is prepared or spoken any more, at once when that is so already. */
    whenQuiet(fn: () => void): Stop {
      waitingForQuiet.add(fn);
      if (state.get() === "quiet") tell();
      return () => void waitingForQuiet.delete(fn);
    },
    /** For a tap: lets the phone speak later on. */
    wake: player.wake,
  };
}
