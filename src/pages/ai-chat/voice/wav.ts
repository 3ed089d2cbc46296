/**
 * Packs samples into an uncompressed WAV file in memory: a header of 44 bytes, then two bytes for
 * each sample, numbers little-endian. Nothing is resampled, so the samples must already be at
 * 16,000 a second.
 */
const rate = 16_000;

/** Samples from -1 to 1 as a sound file, one channel of 16 bits. */
export function wavOf(samples: Float32Array) {
  const length = samples.length * 2;
  const view = new DataView(new ArrayBuffer(44 + length));
  const text = (at: number, name: string) => {
    for (let index = 0; index < 4; index++) view.setUint8(at + index, name.charCodeAt(index));
  };
  const number = (at: number, value: number) => view.setUint32(at, value, true);
  text(0, "RIFF");
  number(4, 36 + length);
  text(8, "WAVE");
  text(12, "fmt ");
  number(16, 16);
  view.setUint16(20, 1, true);
  view.setUint16(22, 1, true);
  number(24, rate);
  number(28, rate * 2);
  view.setUint16(32, 2, true);
  view.setUint16(34, 16, true);
  text(36, "data");
  number(40, length);
  samples.forEach((sample, index) => {
    const level = Math.max(-1, Math.min(1, sample));
    // The negative side reaches one step further, so -1 becomes -32768 and 1 becomes 32767.
    view.setInt16(44 + index * 2, Math.trunc(level * (level < 0 ? 32768 : 32767)), true);
  });
  return new Blob([view.buffer], { type: "audio/wav" });
}
