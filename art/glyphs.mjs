// Characters as paths, so that no picture depends on an installed font.
import { readFileSync } from "node:fs";
import opentype from "opentype.js";

const load = (file) => {
  const bytes = readFileSync(new URL(`node_modules/@expo-google-fonts/${file}`, import.meta.url));
  return opentype.parse(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.length));
};
const files = {
  song: "noto-serif-sc/600SemiBold/NotoSerifSC_600SemiBold.ttf",
  heavySong: "noto-serif-sc/900Black/NotoSerifSC_900Black.ttf",
  signs: "noto-sans-symbols/700Bold/NotoSansSymbols_700Bold.ttf",
};
const fonts = {};
const fontOf = (name) => {
  fonts[name] ??= load(files[name]);
  return fonts[name];
};

/** One character, its inked box as large as a square of `size` allows and centred on x, y. */
export function glyph(font, char, size, x, y, colour) {
  const path = fontOf(font).getPath(char, 0, 0, 1000);
  const box = path.getBoundingBox();
  const k = size / Math.max(box.x2 - box.x1, box.y2 - box.y1);
  return `<path fill="${colour}" transform="translate(${x} ${y}) scale(${k}) translate(${-(box.x1 + box.x2) / 2} ${-(box.y1 + box.y2) / 2})" d="${path.toPathData(1)}"/>`;
}

/** A line of text centred on x, standing on the line y. */
export function line(font, text, size, x, y, colour) {
  const width = fontOf(font).getAdvanceWidth(text, size);
  return `<path fill="${colour}" d="${fontOf(font)
    .getPath(text, x - width / 2, y, size)
    .toPathData(1)}"/>`;
}
