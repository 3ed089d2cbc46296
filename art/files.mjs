// Turns drawings into files. Everything is written below the repository's root.
import { mkdir, readFile, writeFile } from "node:fs/promises";
import { dirname } from "node:path";
import { fileURLToPath } from "node:url";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";

export const root = fileURLToPath(new URL("..", import.meta.url));
export const assets = "public/static/images/assets";

/** Drawings never depend on a font: every character in them is a path. */
function paint(svg, width) {
  const image = new Resvg(svg, {
    fitTo: { mode: "width", value: width },
    font: { loadSystemFonts: false },
  }).render();
  return sharp(image.pixels, {
    raw: { width: image.width, height: image.height, channels: 4, premultiplied: true },
  });
}

export async function write(path, content) {
  await mkdir(dirname(root + path), { recursive: true });
  await writeFile(root + path, content);
}

export const pngOf = (svg, width, colors) =>
  paint(svg, width).png({ palette: true, colors, effort: 8, dither: 0.4 }).toBuffer();

export const png = async (path, svg, width, colors) => write(path, await pngOf(svg, width, colors));

export const jpeg = async (path, svg, width, quality) =>
  write(
    path,
    await paint(svg, width).flatten({ background: "#fbf5e8" }).jpeg({ quality, mozjpeg: true }).toBuffer(),
  );

export const master = (path) => readFile(new URL(`masters/${path}.svg`, import.meta.url), "utf8");
