export interface Player {
  /**
   * Plays a sound in the place of the one before. True when it has been heard to its end, false when it was
   * stopped; fails when it can't be played.
   */
  play(sound: Blob): Promise<boolean>;
  stop(): void;
}

/** Keep one for all that follows each other: an iPhone lets only those speak later that a tap has started. */
export function createPlayer(): Player {
  const audio = new Audio();
  let end: (heard: boolean) => void = () => {};
  const stop = () => end(false);
  return {
    stop,
    play(sound) {
      stop();
      const address = URL.createObjectURL(sound);
      return new Promise<boolean>((done, fail) => {
        const leave = () => {
          end = () => {};
          audio.onended = null;
          audio.onerror = null;
          audio.pause();
          URL.revokeObjectURL(address);
        };
        end = (heard) => {
          leave();
          done(heard);
        };
        const own = end;
        const giveUp = (error: unknown) => {
          // Stopping a sound that hasn't begun yet also refuses it.
          if (end !== own) return;
          leave();
          fail(error);
        };
        audio.onended = () => own(true);
        audio.onerror = () => giveUp(audio.error);
        audio.src = address;
        audio.play().catch(giveUp);
      });
    },
  };
}
