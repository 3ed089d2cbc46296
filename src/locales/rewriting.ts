import { inTraditional, isTraditional } from "./characters";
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
 * How much of the text from here on is somebody's own. A name may be an ordinary word, such as 日运: then it is
 * theirs where it stands by itself, or in a sentence that is traditional already and so would write it 日運.
 */
function ownLength(text: string, at: number) {
  let longest = 0;
  for (const words of ownWordsFrom(text.charAt(at)) ?? []) {
    const length = sharedLength(words, text, at);
    if (length <= longest || (length < words.length && length < leastExcerpt)) continue;
    const isAlone = !isLetter(text.charAt(at - 1)) && !isLetter(text.charAt(at + length));
    if (isAlone || (length === words.length && isTraditional(text))) longest = length;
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
    const length = ownLength(text, at);
    if (!length) continue;
    written += changed.slice(done, at) + text.slice(at, at + length);
    done = at + length;
    at = done - 1;
  }
  return written + changed.slice(done);
}
