import { md5 } from "./md5";

/** The djb2 hash of a text: the same number for the same text on every device. */
export function seedHash(text: string) {
  let hash = 5381;
  for (let i = 0; i < text.length; i++) hash = ((hash << 5) + hash + text.charCodeAt(i)) | 0;
  return Math.abs(hash);
}

export const pickSeed = (name: string, suffix: string) => seedHash(`${name}_${suffix}`);

const seedFromMd5 = (digest: string) => Number.parseInt(digest.slice(0, 8), 16);

/** Draws fractions from 0 up to 1, the same row of them for the same seed. */
export function mulberry32(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let z = Math.imul(state ^ (state >>> 15), state | 1);
    z = (z + Math.imul(z ^ (z >>> 7), z | 61)) ^ z;
    return ((z ^ (z >>> 14)) >>> 0) / 2 ** 32;
  };
}

export const seededRandom = (text: string) => mulberry32(seedFromMd5(md5(text)));

/** Always takes one draw fewer than the list is long, so that later draws don't depend on the count. */
export function pickDeterministic<T>(list: readonly T[], random: () => number, count: number) {
  const shuffled = [...list];
  for (let i = shuffled.length - 1; i > 0; i--) {
    const j = Math.floor(random() * (i + 1));
    [shuffled[i], shuffled[j]] = [shuffled[j] as T, shuffled[i] as T];
  }
  return shuffled.slice(0, count);
}

export const pickOne = <T>(list: readonly T[], random: () => number) => pickDeterministic(list, random, 1)[0];
