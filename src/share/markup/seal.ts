/*
 * Draws a stamp as an SVG text with a double frame and returns it as a data URL, which can serve
 * directly as an image source. Letters shrink by estimated width, since nothing is measured on a
 * canvas.
 */
import { estimateTextWidth } from "#/share/measure";

/**
 * One pass replaces all five characters, so the `&` of a new reference is not escaped again.
 */
const escapeXml = (text: string) => text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/** A red stamp of one or two lines, as the source of a picture. */
export function sealPicture(lines: string[]) {
  const [width, height] = [92, 88];
  const [red, faint] = ["#C0392B", "rgba(192,57,43,0.5)"];
  const places = lines.length > 1 ? [0.4, 0.74] : [0.5];
  const sizes = lines.length > 1 ? [30, 20] : [32];
  const texts = places.map((place, row) => {
    const text = lines[row] ?? "";
    // The text gets 92 - 26 = 66 units: three full-width characters at 32 would need 96, so they
    // shrink to 22. An empty line is measured as a space, which avoids a division by zero.
    const size = Math.min(sizes[row] ?? 0, (width - 26) / estimateTextWidth(text || " ", 1));
    return `<text x="${width / 2}" y="${place * height + 0.36 * size}" font-size="${size}">${escapeXml(text)}</text>`;
  });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<rect x="2" y="2" width="${width - 4}" height="${height - 4}" rx="8" fill="rgba(255,250,240,0.15)" stroke="${red}" stroke-width="3"/>
<rect x="9" y="9" width="${width - 18}" height="${height - 18}" rx="4" fill="none" stroke="${faint}"/>
<g text-anchor="middle" font-family="SimSun, STSong, serif" font-weight="700" fill="${red}">${texts.join("")}</g></svg>`;
  // Unencoded, the `#` of the color would begin a URL fragment and cut the picture off.
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}
