import { getVadRedemptionMs, vadAssetBasePath, voiceMaxUtteranceMs, voiceSegmentMs } from "#/app/voice";
import type { TextKey } from "#/locales";
import { record } from "#/platform/microphone";
import { detectSpeech } from "#/platform/speechDetector";
import { after, type Stop } from "#/platform/timers";
import { wavOf } from "./wav";

/** Hears one stretch of sound after the other. */
export interface Ear {
  /**
   * The next one, if there was any. Calls `onSpeech` when somebody begins to speak, and when it was nothing
   * after all. `turn` is another one after each answer.
   */
  hear(turn: number, onSpeech: (speaking: boolean) => void): Promise<Blob | undefined>;
  /** What to say when it fails. */
  problem: TextKey;
}

/** Cuts every few seconds, in the middle of a word if it must be. */
export const segmentEar = (stream: MediaStream): Ear => ({
  problem: "aiChat.asrRecordFailed",
  async hear() {
    const recording = record(stream);
    const stopTimer = after(voiceSegmentMs, recording.stop);
    try {
      return await recording.sound;
    } finally {
      stopTimer();
    }
  },
});

/** Knows where speech begins and ends. */
export async function detectorEar(
  stream: MediaStream,
  until: AbortSignal,
  onLevel: (level: number) => void,
): Promise<Ear> {
  let onSpeech: (speaking: boolean) => void = () => {};
  let finish: ((sound: Blob) => void) | undefined;
  let stopCap: Stop = () => {};
  let turn = 0;
  let cappedTurn = 0;

  const detector = await detectSpeech(
    stream,
    until,
    { folder: vadAssetBasePath, silence: getVadRedemptionMs() },
    {
      start: () => onSpeech(true),
      misfire: () => onSpeech(false),
      realStart() {
        if (cappedTurn === turn) return;
        cappedTurn = turn;
        stopCap = after(voiceMaxUtteranceMs, () => void detector.pause({ submit: true }));
      },
      end(samples) {
        const done = finish;
        finish = undefined;
        stopCap();
        done?.(wavOf(samples));
      },
      level: (level) => finish && onLevel(level),
    },
  );
  until.addEventListener("abort", () => stopCap());

  return {
    problem: "aiChat.vadEngineFail",
    async hear(nextTurn, tell) {
      turn = nextTurn;
      onSpeech = tell;
      const heard = new Promise<Blob>((done) => {
        finish = done;
      });
      await detector.resume();
      const sound = await heard;
      onLevel(0);
      await detector.pause();
      return sound;
    },
  };
}
