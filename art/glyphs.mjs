// Characters as paths, so that no picture depends on an installed font.
import { readFileSync } from "node:fs";
import opentype from "opentype.js";

const files = {
  song: "noto-serif-sc/600SemiBold/NotoSerifSC_600SemiBold.ttf",
  heavySong: "noto-serif-sc/900Black/NotoSerifSC_900Black.ttf",
  signs: "noto-sans-symbols/700Bold/NotoSansSymbols_700Bold.ttf",
  lightSigns: "noto-sans-symbols/400Regular/NotoSansSymbols_400Regular.ttf",
  moreSigns: "noto-sans-symbols-2/400Regular/NotoSansSymbols2_400Regular.ttf",
  emoji: "noto-emoji/400Regular/NotoEmoji_400Regular.ttf",
};
export const fontFile = (name) =>
  readFileSync(new URL(`node_modules/@expo-google-fonts/${files[name]}`, import.meta.url));

const fonts = {};
function fontOf(name) {
  if (!fonts[name]) {
    const bytes = fontFile(name);
    fonts[name] = opentype.parse(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.length));
  }
  return fonts[name];
}

/** opentype.js's own path text holds NaN for some coordinates. */
const outline = (path) =>
  path.commands
    .map(
      ({ type, ...at }) =>
        type + ["x1", "y1", "x2", "y2", "x", "y"].flatMap((k) => at[k]?.toFixed(1) ?? []).join(" "),
    )
    .join("");

/** One character, its inked box as large as a square of `size` allows and centered on x, y. */
export function glyph(font, char, size, x, y, color) {
  const path = fontOf(font).getPath(char, 0, 0, 1000);
  const box = path.getBoundingBox();
  const k = size / Math.max(box.x2 - box.x1, box.y2 - box.y1);
  return `<path fill="${color}" transform="translate(${x} ${y}) scale(${k}) translate(${-(box.x1 + box.x2) / 2} ${-(box.y1 + box.y2) / 2})" d="${outline(path)}"/>`;
}

/** A line of text centered on x, standing on the line y. */
export function line(font, text, size, x, y, color) {
  const width = fontOf(font).getAdvanceWidth(text, size);
  return `<path fill="${color}" d="${outline(fontOf(font).getPath(text, x - width / 2, y, size))}"/>`;
}
