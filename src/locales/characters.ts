import { pairs } from "./characters.json";

const forms = new Map(
  pairs.split(" ").map((pair) => [pair.slice(0, pair.length / 2), pair.slice(pair.length / 2)]),
);

/** How long the words get that begin with a character; most characters begin none. */
const longest = new Map<string, number>();
for (const { length, 0: start = "" } of forms.keys())
  longest.set(start, Math.max(length, longest.get(start) ?? 0));

/** Writes a text that came in simplified characters in traditional ones; others stay as they are. */
export function inTraditional(text: string) {
  let written = "";
  for (let at = 0; at < text.length; ) {
    let length = longest.get(text.charAt(at)) ?? 1;
    while (length > 1 && !forms.has(text.slice(at, at + length))) length--;
    const piece = text.slice(at, at + length);
    written += forms.get(piece) ?? piece;
    at += piece.length;
  }
  return written;
}

const inBothScripts = "著峰梁床痴秘灶粽群唇";
let telling: Set<string> | undefined;

/** Whether a text has characters that simplified script doesn't know. */
export function isTraditional(text: string) {
  telling ??= new Set(
    [...forms].flatMap(([before, after]) =>
      before.length === 1 && !forms.has(after) && !inBothScripts.includes(after) ? after : [],
    ),
  );
  return [...text].some((character) => telling?.has(character));
}
