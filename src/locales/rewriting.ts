import { inTraditional } from "./characters";
import { ownWordsFrom } from "./ownWords";

/** Long texts are shown cut; a shorter beginning may be chance. */
const leastExcerpt = 6;
const isLetter = (character: string) => /\p{L}/u.test(character);

function sharedLength(words: string, text: string, at: number) {
  let length = 0;
  while (length < words.length && words[length] === text[at + length]) length++;
  return length;
}

/**
 * How much of the text from here on is somebody's own. Names such as 里 or 日运 are ordinary words, so that only
 * what stands by itself is theirs.
 */
function ownLength(text: string, at: number, candidates: Iterable<string>) {
  let longest = 0;
  for (const words of candidates) {
    const length = sharedLength(words, text, at);
    if (length <= longest || (length < words.length && length < leastExcerpt)) continue;
    if (!isLetter(text.charAt(at - 1)) && !isLetter(text.charAt(at + length))) longest = length;
  }
  return longest;
}

/**
 * Writes what came in simplified characters for readers of the traditional ones, except what people have
 * written themselves.
 */
export function rewrite(text: string) {
  const changed = inTraditional(text);
  if (changed === text) return text;
  let written = "";
  let done = 0;
  for (let at = 0; at < text.length; at++) {
    const candidates = ownWordsFrom(text.charAt(at));
    const length = candidates ? ownLength(text, at, candidates) : 0;
    if (!length) continue;
    written += changed.slice(done, at) + text.slice(at, at + length);
    done = at + length;
    at = done - 1;
  }
  return written + changed.slice(done);
}
