import type { Syllable } from "./surnames";

const marked: Record<string, string> = { a: "āáǎà", e: "ēéěè", i: "īíǐì", o: "ōóǒò", u: "ūúǔù", ü: "ǖǘǚǜ" };

/** qing, 1 becomes qīng. The mark stands on a or e, on the o of ou, else on the last vowel. */
export function accented({ sound, tone }: Syllable) {
  const vowel = /[ae]/.exec(sound)?.[0] ?? (sound.includes("ou") ? "o" : sound.match(/[iouü]/g)?.at(-1));
  return vowel
    ? sound.replace(new RegExp(`${vowel}(?!.*${vowel})`), marked[vowel]?.[tone - 1] ?? vowel)
    : sound;
}
