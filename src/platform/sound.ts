/** One sample. */
const silence = "data:audio/wav;base64,UklGRiUAAABXQVZFZm10IBAAAAABAAEAQB8AAEAfAAABAAgAZGF0YQEAAACAAA==";

/** One voice, which says one thing at a time. */
export function soundPlayer() {
  let audio: HTMLAudioElement | undefined;
  let address = "";
  let ending: ((error?: unknown) => void) | undefined;

  async function load(source: string) {
    audio ??= new Audio();
    audio.src = source;
    await audio.play();
  }
  function stop() {
    ending = undefined;
    audio?.pause();
    if (address) URL.revokeObjectURL(address);
    address = "";
  }

  return {
    /** For a tap: phones let only those players speak by themselves that a tap has started before. */
    wake() {
      if (!audio) load(silence).catch(() => {});
    },
    /** `end` is called once it has been heard, or could not be played; not after `stop()`. */
    play(sound: Blob, end: (error?: unknown) => void) {
      stop();
      address = URL.createObjectURL(sound);
      const own = (error?: unknown) => {
        if (own !== ending) return;
        stop();
        end(error);
      };
      ending = own;
      load(address).catch(own);
      if (!audio) return;
      audio.onended = () => own();
      audio.onerror = () => own(new Error("This sound can't be played"));
    },
    stop,
  };
}

export type SoundPlayer = ReturnType<typeof soundPlayer>;
