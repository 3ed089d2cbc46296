/*
 * Runs one hold of a button from press to written text. A press takes the microphone and starts
 * `listen`, which records until the release, the time limit or a cancel; `write` then sends the
 * sound away and hands the text to the field. The abort signal of the current hold ties this
 * together: aborting it stops the clock and returns the state to idle, and `listen` looks at it
 * after waiting for the microphone and for the sound.
 */
import { aiChatApi } from "#/app/api/chat";
import { toastFailure } from "#/app/toastFailure";
import { t } from "#/locales";
import { now } from "#/platform/device";
import { toast } from "#/platform/feedback";
import { log } from "#/platform/log";
import { canRecord, openMicrophone, type Recording, record, takeMicrophone } from "#/platform/microphone";
import { observable } from "#/platform/observable";
import { every } from "#/platform/timers";

const shortest = 1000;
const longest = 60_000;

type DictationState = "idle" | "starting" | "recording" | "transcribing";

interface Field {
  add(text: string): void;
  isClosed(): boolean;
}

/** Writes down what is said while a button is held. */
export function createDictation(field: Field) {
  const state = observable<DictationState>("idle");
  const seconds = observable(0);
  let use: AbortController | undefined;
  let recording: Recording | undefined;
  let pressedAt = 0;

  const isTooShort = () => now() - pressedAt < shortest;
  const tellTooShort = () => toast(t("aiChat.asrTooShort"), { duration: 2000 });

  async function listen(own: AbortController) {
    const stream = await openMicrophone(own).catch(() => undefined);
    if (own.signal.aborted) return;
    if (!stream) {
      own.abort();
      return toast(t("aiChat.asrPermissionDenied"), { duration: 2500 });
    }
    try {
      const current = record(stream);
      recording = current;
      // Counted anew from here, so time spent waiting for the microphone doesn't make a recording
      // long enough.
      pressedAt = now();
      state.set("recording");
      const stopClock = every(200, () => {
        const time = now() - pressedAt;
        seconds.set(Math.floor(time / 1000));
        if (time >= longest) current.stop();
      });
      own.signal.addEventListener("abort", stopClock);
      const sound = await current.sound;
      if (own.signal.aborted) return;
      // Must come before `write`: its listener sets the state to idle, which would otherwise wipe
      // out "transcribing".
      own.abort();
      if (isTooShort()) return tellTooShort();
      if (sound) await write(sound);
    } catch (error) {
      if (own.signal.aborted) return;
      own.abort();
      log.warn("[ASR]", error);
      toast(t("aiChat.asrRecordFailed"), { duration: 2500 });
    }
  }

  async function write(sound: Blob) {
    state.set("transcribing");
    try {
      const text = (await aiChatApi.asrApi(sound)).text.trim();
      // A closed field gets neither text nor toast.
      if (field.isClosed()) return;
      if (text) field.add(text);
      else toast(t("aiChat.asrFailToast"), { duration: 2500 });
    } catch (error) {
      log.warn("[ASR] 语音转文字失败", error);
      if (field.isClosed()) return;
      toastFailure(error, t("aiChat.asrFailToast"), 2500);
    }
    state.set("idle");
  }

  return {
    state,
    /** Whole ones since the recording began. */
    seconds,
    press() {
      if (state.get() !== "idle") return;
      if (!canRecord()) return toast(t("aiChat.asrNotSupported"), { duration: 2500 });
      const own = takeMicrophone();
      use = own;
      pressedAt = now();
      state.set("starting");
      own.signal.addEventListener("abort", () => {
        state.set("idle");
        seconds.set(0);
      });
      void listen(own);
    },
    release() {
      if (state.get() === "recording") return recording?.stop();
      if (state.get() !== "starting") return;
      // Whoever lets go this early, maybe to answer the phone's question, isn't speaking.
      use?.abort();
      // Three seconds spent on a permission prompt end silently; 600 ms bring the hint.
      if (isTooShort()) tellTooShort();
    },
    // Without effect once transcribing has begun, since the signal has been aborted by then and
    // the text still arrives.
    cancel: () => use?.abort(),
  };
}
