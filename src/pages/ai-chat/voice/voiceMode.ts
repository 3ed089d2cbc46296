import { isVoiceGateError } from "#/app/api/ApiError";
import { aiChatApi } from "#/app/api/chat";
import { getVoiceVadMode, speakSettleDelayMs, voiceMaxErrors, voiceNoInputMs } from "#/app/voice";
import { t } from "#/locales";
import { now } from "#/platform/device";
import { toast } from "#/platform/feedback";
import { log } from "#/platform/log";
import { canRecord, openMicrophone, takeMicrophone } from "#/platform/microphone";
import { observable } from "#/platform/observable";
import { after, type Stop, wait } from "#/platform/timers";
import { detectorEar, segmentEar } from "./ears";
import { isNoiseTranscript } from "./noise";

export type VoiceState = "idle" | "starting" | "listening" | "transcribing" | "thinking" | "speaking";

/** The chat as voice mode needs it. */
export interface Partner {
  /** False when the chat can't take a text now. Else `ended` tells whether a good answer came. */
  send(text: string, spoken: { ended(isGood: boolean): void }): boolean;
  /** Calls `fn` once nothing is being read aloud any more, nor about to be. */
  whenQuiet(fn: () => void): void;
}

/** A conversation without hands: listen, write down, ask, hear the answer, listen again. */
export function createVoiceMode(chat: Partner) {
  const state = observable<VoiceState>("idle");
  const level = observable(0);
  let running: AbortController | undefined;

  function end(text = "") {
    running?.abort();
    toast(text, { duration: 2500 });
  }

  async function openEar(stream: MediaStream, until: AbortSignal) {
    if (getVoiceVadMode() === "segmented") return segmentEar(stream);
    const show = (value: number) => until.aborted || level.set(value);
    return detectorEar(stream, until, show).catch((error) => {
      log.warn("[ASR]", error);
      return segmentEar(stream);
    });
  }

  async function converse(use: AbortController) {
    const { signal } = use;
    const stream = await openMicrophone(use, { gain: true }).catch(() => undefined);
    if (signal.aborted) return;
    if (!stream) return end(t("aiChat.asrPermissionDenied"));
    let ear = await openEar(stream, signal);

    // Silence counts from here on, however many recordings of it have been looked at since.
    let since = now();
    let stopWaiting: Stop = () => {};
    const giveUp = () => end(t("aiChat.voiceExitNoInput", { seconds: voiceNoInputMs / 1000 }));
    const onSpeech = (speaking: boolean) => {
      stopWaiting();
      if (!speaking && !signal.aborted) stopWaiting = after(since + voiceNoInputMs - now(), giveUp);
    };
    signal.addEventListener("abort", () => stopWaiting());

    let errors = 0;
    let turn = 1;
    while (!signal.aborted) {
      try {
        state.set("listening");
        onSpeech(false);
        const sound = await ear.hear(turn, onSpeech);
        stopWaiting();
        if (signal.aborted) return;
        if (!sound) continue;

        state.set("transcribing");
        const text = (await aiChatApi.asrApi(sound)).text.trim();
        if (signal.aborted) return;
        if (isNoiseTranscript(text)) continue;
        since = now();

        state.set("thinking");
        let isTaken = false;
        const answer = new Promise<boolean>((ended) => {
          isTaken = chat.send(text, { ended });
        });
        if (!isTaken) continue;
        if (!(await answer)) throw new Error("No answer");
        if (signal.aborted) return;
        errors = 0;

        state.set("speaking");
        await new Promise<void>(chat.whenQuiet);
        await wait(speakSettleDelayMs);
        since = now();
        turn++;
      } catch (error) {
        stopWaiting();
        if (signal.aborted) return;
        if (isVoiceGateError(error)) return end();
        if (++errors >= voiceMaxErrors) return end(t("aiChat.voiceExitErrors"));
        log.warn("[ASR]", error);
        since = now();
        // The chat itself has said why no answer came.
        if (state.get() === "transcribing") toast(t("aiChat.asrFailToast"), { duration: 2000 });
        if (state.get() === "listening") {
          toast(t(ear.problem), { duration: 2000 });
          ear = segmentEar(stream);
        }
      }
    }
  }

  return {
    state,
    /** How loud speech is, 0 to 1; stays 0 where speech isn't told from other sounds. */
    level,
    end: () => end(),
    /** A second call while it runs changes nothing. */
    start() {
      if (running) return;
      if (!canRecord()) return toast(t("aiChat.asrNotSupported"), { duration: 2500 });
      const use = takeMicrophone();
      running = use;
      state.set("starting");
      use.signal.addEventListener("abort", () => {
        running = undefined;
        state.set("idle");
        level.set(0);
      });
      void converse(use);
    },
  };
}
