import { onAppActive } from "./appActive";

/** Browsers hide the microphone from pages that came over plain http. */
export const canRecord = () =>
  typeof MediaRecorder !== "undefined" && Boolean(globalThis.navigator?.mediaDevices?.getUserMedia);

let last: AbortController | undefined;

/** The microphone is for one at a time: whoever takes it ends the use of the one before. */
export function takeMicrophone() {
  last?.abort();
  last = new AbortController();
  return last;
}

/**
 * Listens until `use` is aborted, also when that happens before the person has allowed it. Ends the use itself
 * when the app goes to the back.
 */
export async function openMicrophone(use: AbortController, { gain = false } = {}): Promise<MediaStream> {
  const stream = await navigator.mediaDevices.getUserMedia({
    audio: { echoCancellation: true, noiseSuppression: true, autoGainControl: gain },
  });
  // Only now: on an iPhone the question for permission itself counts as going to the back.
  const stopWatching = onAppActive((active) => active || use.abort());
  const close = () => {
    stopWatching();
    for (const track of stream.getTracks()) track.stop();
  };
  use.signal.addEventListener("abort", close);
  if (use.signal.aborted) close();
  else if (document.visibilityState === "hidden") use.abort();
  if (use.signal.aborted) throw new Error("Nobody needs the microphone any more");
  return stream;
}

export interface Recording {
  stop(): void;
  /** Comes when it has stopped; nothing when it holds no sound. */
  sound: Promise<Blob | undefined>;
}

/** Records from now on, in whatever format the phone prefers. */
export function record(stream: MediaStream): Recording {
  const recorder = new MediaRecorder(stream);
  const pieces: Blob[] = [];
  const sound = new Promise<Blob | undefined>((done, fail) => {
    recorder.ondataavailable = ({ data }) => void (data.size && pieces.push(data));
    recorder.onstop = () =>
      done(pieces.length ? new Blob(pieces, { type: recorder.mimeType || "audio/webm" }) : undefined);
    recorder.onerror = () => fail(new Error("The recorder failed"));
  });
  recorder.start();
  return { sound, stop: () => void (recorder.state !== "inactive" && recorder.stop()) };
}
