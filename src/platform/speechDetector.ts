import { loadScript } from "./script";

interface Told {
  /** Somebody seems to speak. */
  start(): void;
  /** They do. */
  realStart(): void;
  /** It was some other sound. */
  misfire(): void;
  /** All of what was said, at 16000 Hz. */
  end(samples: Float32Array): void;
  /** How much the last moment sounded like speech, 0 to 1. */
  level(level: number): void;
}

interface Package {
  MicVAD: {
    "new"(options: object): Promise<{
      start(): Promise<void>;
      pause(): Promise<void>;
      destroy(): Promise<void>;
      setOptions(options: object): void;
    }>;
  };
}

interface Settings {
  /** Where the detector's files lie. */
  folder: string;
  /** After how much silence speech has ended, in ms. */
  silence: number;
}

/** Listens for speech right away. Its code and model, several megabytes, are loaded when it is first needed. */
export async function detectSpeech(
  stream: MediaStream,
  until: AbortSignal,
  { folder, silence }: Settings,
  told: Told,
) {
  const { MicVAD } = await loadScript<Package>(`${folder}bundle.min.js`, "vad");
  const detector = await MicVAD.new({
    startOnLoad: false,
    baseAssetPath: folder,
    onnxWASMBasePath: folder,
    redemptionMs: silence,
    getStream: async () => stream,
    // It would open and close the microphone for every sentence.
    pauseStream: async () => {},
    resumeStream: async () => stream,
    onSpeechStart: told.start,
    onSpeechRealStart: told.realStart,
    onVADMisfire: told.misfire,
    onSpeechEnd: told.end,
    onFrameProcessed: ({ isSpeech }: { isSpeech: number }) => told.level(isSpeech),
  });
  await detector.start();
  const destroy = () => void detector.destroy().catch(() => {});
  until.addEventListener("abort", destroy);
  if (until.aborted) destroy();
  return {
    resume: () => detector.start(),
    /** What is being said is dropped, or handed over as if it had ended here. */
    pause({ submit = false } = {}) {
      detector.setOptions({ submitUserSpeechOnPause: submit });
      return detector.pause();
    },
  };
}
