import { pairs } from "./characters.json";

const longest = 4;
const forms = new Map(
  pairs.split(" ").map((pair) => [pair.slice(0, pair.length / 2), pair.slice(pair.length / 2)]),
);

/** Writes a text that came in simplified characters in traditional ones; others stay as they are. */
export function inTraditional(text: string) {
  let written = "";
  for (let at = 0; at < text.length; ) {
    let length = longest;
    while (length > 1 && !forms.has(text.slice(at, at + length))) length--;
    const piece = text.slice(at, at + length);
    written += forms.get(piece) ?? piece;
    at += piece.length;
  }
  return written;
}
