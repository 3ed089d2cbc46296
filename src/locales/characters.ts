import { pairs } from "./characters.json";

const forms = new Map(
  pairs.split(" ").map((pair) => [pair.slice(0, pair.length / 2), pair.slice(pair.length / 2)]),
);

/** How long the words get that begin with a character. */
const longest = new Map<string, number>();
for (const { length, 0: start = "" } of forms.keys())
  longest.set(start, Math.max(length, longest.get(start) ?? 0));

/** Writes a text that came in simplified characters in traditional ones; others stay as they are. */
export function inTraditional(text: string) {
  let written = "";
  let done = 0;
  for (let at = 0; at < text.length; ) {
    let length = longest.get(text.charAt(at)) ?? 0;
    while (length > 1 && !forms.has(text.slice(at, at + length))) length--;
    const form = length && forms.get(text.slice(at, at + length));
    if (form) {
      written += text.slice(done, at) + form;
      done = at + length;
    }
    at += length || 1;
  }
  return written + text.slice(done);
}
