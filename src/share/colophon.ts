/*
 * Fills the space below a card's text with a column of short rules and, at the foot of it, a
 * picture or a red seal. The sizes follow from the room: it sets the side of the seal, the side
 * sets its top, and the rules share what is left above.
 */
import { type Brush, middle } from "./brush";
import type { PosterColors } from "./colors";
import { posterMinFs } from "./fitting";

/** The end mark of a card, in the room that its text leaves: rules and a seal. Without room there is none. */
export function drawColophon(
  b: Brush,
  colors: PosterColors,
  y: number,
  room: number,
  text: string,
  picture?: HTMLImageElement,
) {
  const isWord = /^[A-Za-z]/.test(text.trim());
  // Spreading goes by code point, so a rare character made of two code units isn't cut in half.
  const characters = isWord ? [text.trim()] : [...text.trim()].slice(0, 2);
  if (room < 72 || (!picture && !characters.length)) return;
  const side = Math.min(Math.max(56, room - 30), 152);
  const top = y + room - side;

  const start = y + Math.min(14, (top - y) / 2);
  b.box(middle - 48, start, 96, 2, { fill: "rgba(150,116,74,0.9)" });
  const free = Math.max(0, top - start - 2);
  // A room of 72 gives a side of 56, 6 free and one part, so no small rules; 300 gives 152, 132
  // and the limit of four parts, so three.
  const parts = Math.min(Math.max(Math.ceil(free / 22), 1), 4);
  for (let part = 1; part < parts; part++)
    b.box(middle - 32, start + (free * part) / parts, 64, 2, { fill: "rgba(150,116,74,0.5)" });

  // A picture takes the place of the seal, even where there is text.
  if (picture) return b.ctx.drawImage(picture, middle - side / 2, top, side, side);
  const font = { size: (isWord ? 0.3 : 0.4) * side, face: "verse" } as const;
  // A small square would cut a word short.
  const wide = isWord ? Math.max(side, b.widthOf(text.trim(), { ...font, size: posterMinFs }) + 28) : side;
  const edge = middle - wide / 2;
  // The landscape would run through it.
  b.box(edge, top, wide, side, { radius: 0.06 * side, fill: colors.mat });
  const red = "rgba(192,57,43,0.85)";
  b.box(edge, top, wide, side, {
    radius: 0.06 * side,
    fill: "rgba(192,57,43,0.10)",
    stroke: red,
    thickness: 3,
  });
  b.box(edge + 6, top + 6, wide - 12, side - 12, { radius: 0.04 * side, stroke: "rgba(192,57,43,0.32)" });
  const places = characters.length > 1 ? [0.3, 0.7] : [0.5];
  places.forEach((place, index) => {
    b.write(characters[index] ?? "", top + place * side, {
      ...font,
      width: wide - 24,
      color: colors.on(colors.posterInk.title, "rgba(192,57,43,0.92)"),
      centered: true,
    });
  });
}
