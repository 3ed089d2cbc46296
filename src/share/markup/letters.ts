import { estimateTextWidth } from "#/share/measure";

// A renderer measures nothing in advance, and at one width for all Latin letters a fifth of each line stays empty.
const latin: [RegExp, number][] = [
  [/[ijl]/, 0.24],
  [/[ ftrI.,:;!'’()·-]/, 0.34],
  [/[mwMWGOQ@%]/, 0.86],
  [/[A-Z]/, 0.7],
  [/[a-z0-9]/, 0.56],
];

/** As common sans faces have them. */
export function lettersWidth(text: string, size: number, bold = false) {
  let width = 0;
  for (const letter of text)
    width += latin.find(([letters]) => letters.test(letter))?.[1] ?? estimateTextWidth(letter, 1);
  return width * size * (bold ? 1.07 : 1);
}
