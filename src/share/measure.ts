// Posters are laid out many times before they are drawn once, so widths are estimated without a canvas.

const invisible = /[\u200b-\u200f]|\p{Mn}|\p{Emoji_Modifier}/u;

/** Of one character, in units of the font size. */
const widthOf = (character: string) =>
  invisible.test(character) ? 0 : (character.codePointAt(0) ?? 0) > 255 ? 1 : 0.55;

export function estimateTextWidth(text: string, size: number) {
  let width = 0;
  for (const character of text) width += widthOf(character);
  return width * size;
}

/** How many characters fit into that many lines, and how many lines all of them need. */
export function wrap(text: string, size: number, maxW: number, maxLines = Number.POSITIVE_INFINITY) {
  let lines = 1;
  let width = 0;
  let fitting = 0;
  for (const character of text) {
    const own = widthOf(character) * size;
    if (width + own > maxW) {
      if (lines === maxLines) break;
      lines += 1;
      width = 0;
    }
    width += own;
    fitting += 1;
  }
  return { lines, fitting };
}

export const estimateTextLines = (text: string, size: number, maxW: number) => wrap(text, size, maxW).lines;
