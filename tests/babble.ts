/**
 * Synthesizes samples at 16,000 per second: a train of pulses at a wavering pitch excites three
 * resonators tuned to the current vowel, and their sum swells and fades once in each 0.2-second
 * syllable. The resonators carry their state from sample to sample, so the order matters.
 */
const rate = 16_000;
const vowels = [
  [730, 1090, 2440],
  [270, 2290, 3010],
  [570, 840, 2410],
  [530, 1840, 2480],
] as const;

/** Syllables without a meaning, near enough to a voice that a speech detector hears one. */
export function babble(seconds: number) {
  const samples = new Float32Array(seconds * rate);
  const rings = [0, 1, 2].map(() => ({ last: 0, before: 0 }));
  let phase = 0;
  for (let index = 0; index < samples.length; index++) {
    const time = index / rate;
    const syllable = time / 0.2;
    phase += (130 + 25 * Math.sin(time * 5) - 15 * (syllable % 1)) / rate;
    // A pulse of one sample each time a pitch period is full, at 130 Hz about every 123 samples.
    const buzz = phase >= 1 ? 1 : 0;
    phase -= buzz;
    const tones = vowels[Math.floor(syllable) % vowels.length] ?? vowels[0];
    let sum = 0;
    for (const [at, ring] of rings.entries()) {
      const fade = Math.exp((-Math.PI * (60 + 40 * at)) / rate);
      const turn = 2 * fade * Math.cos((2 * Math.PI * (tones[at] ?? 0)) / rate);
      const next = buzz + turn * ring.last - fade * fade * ring.before;
      ring.before = ring.last;
      ring.last = next;
      sum += next / (at + 1);
    }
    samples[index] = 0.1 * sum * Math.sin(Math.PI * (syllable % 1)) ** 0.6;
  }
  return samples;
}
