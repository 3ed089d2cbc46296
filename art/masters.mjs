// Pictures drawn by hand: each master in masters/ becomes the files named here.
import { readdir } from "node:fs/promises";
import { assets, jpeg, master, png, pngOf, write } from "./files.mjs";

const names = async (folder) =>
  (await readdir(new URL(`masters/${folder}/`, import.meta.url))).map((file) => file.slice(0, -4)).sort();

async function each(folder, draw) {
  for (const name of await names(folder)) await draw(name, await master(`${folder}/${name}`));
}

/** An icon file is a 6-byte head, 16 bytes about each picture, then the PNG files themselves. */
function icoOf(pictures) {
  const head = Buffer.alloc(6 + 16 * pictures.length);
  head.writeUInt16LE(1, 2);
  head.writeUInt16LE(pictures.length, 4);
  let offset = head.length;
  pictures.forEach(({ size, file }, i) => {
    const at = 6 + 16 * i;
    head.writeUInt8(size, at);
    head.writeUInt8(size, at + 1);
    head.writeUInt16LE(1, at + 4);
    head.writeUInt16LE(32, at + 6);
    head.writeUInt32LE(file.length, at + 8);
    head.writeUInt32LE(offset, at + 12);
    offset += file.length;
  });
  return Buffer.concat([head, ...pictures.map(({ file }) => file)]);
}

export async function brand() {
  await each("tab", (name, svg) => png(`src/shell/tab/${name}.png`, svg, 81, 16));

  const logo = await master("objects/logo");
  await png(`${assets}/images/logo.png`, logo, 320, 24);
  await png("public/favicon.png", logo, 64, 16);
  await png("public/favicon-192.png", logo, 192, 16);
  await png("public/favicon-512.png", logo, 512, 16);
  const pictures = [];
  for (const size of [32, 48]) pictures.push({ size, file: await pngOf(logo, size, 16) });
  await write("public/favicon.ico", icoOf(pictures));
}

const objects = [
  ["coin-front", "liuyao/coin-front", 256, 32],
  ["coin-back", "liuyao/coin-back", 256, 32],
  ["coin-front", "liuyao/coin-front-64", 64, 32],
  ["coin-back", "liuyao/coin-back-64", 64, 32],
  ["pendant", "pendants/pendant", 300, 64],
  ["sign-tube", "sign-tube", 480, 64],
  ["birthday-cake", "images/birthday-cake", 480, 64],
  ["birthday-flowers", "images/birthday-flowers", 560, 64],
  ["taiji-watermark", "images/taiji-watermark", 280, 16],
  ["drift-bottle", "images/drift-bottle", 320, 96],
];

/** Served as they are drawn: small, and sharp at every size. */
const drawings = [
  "scenes/day",
  "scenes/day-low",
  "scenes/night",
  "scenes/night-low",
  "objects/book-clouds",
  "objects/book-stitch",
  "objects/bronze-mirror",
  "objects/drift-net",
  "objects/drift-open-bottle",
  "objects/postmark",
  "objects/rerod-mitts",
  "objects/star-dome",
  "objects/thread-book",
];

export async function handmade() {
  await each("rerod", (name, svg) => png(`${assets}/rerod/${name}.png`, svg, 360, 48));
  await each("guards", (name, svg) => jpeg(`${assets}/guards/${name}.jpg`, svg, 720, 78));
  await each("talisman-papers", (name, svg) => jpeg(`${assets}/talisman-papers/${name}.jpg`, svg, 600, 74));
  await each("poster-backgrounds", (name, svg) => jpeg(`src/share/backgrounds/${name}.jpg`, svg, 750, 66));
  await each("seals", (name, svg) => png(`${assets}/seals/${name}.png`, svg, 256, 16));
  await each("drift-gifts", (name, svg) => png(`${assets}/drift-gifts/${name}.png`, svg, 240, 64));
  await each("silhouettes", (name, svg) => write(`${assets}/silhouettes/${name}.svg`, svg));
  for (const name of drawings) await write(`${assets}/${name}.svg`, await master(name));
  for (const [name, path, width, colours] of objects)
    await png(`${assets}/${path}.png`, await master(`objects/${name}`), width, colours);
}
