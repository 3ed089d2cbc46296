// Pictures drawn by hand: each master in masters/ becomes the files named here.
import { readdir } from "node:fs/promises";
import { assets, jpeg, master, png, pngOf, write } from "./files.mjs";

// Masters · the files they become, below the app's pictures, or with a slash below the repository's root · width ·
// number of colors, or a JPEG's quality. An SVG is served as it is drawn: small, and sharp at every size.
const pictures = [
  ["objects/*", "objects/*.svg"],
  ["scenes/*", "scenes/*.svg"],
  ["silhouettes/*", "silhouettes/*.svg"],
  ["zodiac/*", "theme-avatars/zodiac/*.png", 240, 16],
  ["western/*", "theme-avatars/western/*.png", 240, 32],
  ["rerod/*", "rerod/*.png", 360, 48],
  ["guards/*", "guards/*.jpg", 720, 78],
  ["talisman-papers/*", "talisman-papers/*.jpg", 600, 74],
  ["seals/*", "seals/*.png", 256, 16],
  ["drift-gifts/*", "drift-gifts/*.png", 240, 64],
  ["images/coin-front", "liuyao/coin-front.png", 256, 32],
  ["images/coin-back", "liuyao/coin-back.png", 256, 32],
  ["images/coin-front", "liuyao/coin-front-64.png", 64, 32],
  ["images/coin-back", "liuyao/coin-back-64.png", 64, 32],
  ["images/pendant", "pendants/pendant.png", 300, 64],
  ["images/sign-tube", "sign-tube.png", 480, 64],
  ["images/birthday-cake", "images/birthday-cake.png", 480, 64],
  ["images/birthday-flowers", "images/birthday-flowers.png", 560, 64],
  ["images/taiji-watermark", "images/taiji-watermark.png", 280, 16],
  ["images/drift-bottle", "images/drift-bottle.png", 320, 96],
  ["images/logo", "images/logo.png", 320, 24],
  ["images/logo", "/public/favicon.png", 64, 16],
  ["tab/*", "/src/shell/tab/*.png", 81, 16],
  // 78 of them at once: too many to be drawn from a vector.
  ["objects/tarot-back", "/src/pages/insight-detail/tarot/back.png", 168, 16],
  ["badges/*", "/src/app/rewards/badges/*.svg"],
  ["realms/*", "/src/app/rewards/realms/*.svg"],
  ["poster-backgrounds/*", "/src/share/backgrounds/*.jpg", 750, 66],
  ["poster-prints/*", "/src/share/prints/*.svg"],
];

async function named(pattern) {
  if (!pattern.endsWith("/*")) return [pattern];
  const folder = pattern.slice(0, -1);
  const files = await readdir(new URL(`masters/${folder}`, import.meta.url));
  return files.sort().map((file) => folder + file.slice(0, -".svg".length));
}

async function draw(svg, path, width, tones) {
  if (path.endsWith(".png")) await png(path, svg, width, tones);
  else if (path.endsWith(".jpg")) await jpeg(path, svg, width, tones);
  else await write(path, svg);
}

/** An icon file is a 6-byte head, 16 bytes about each picture, then the PNG files themselves. */
function icoOf(icons) {
  const head = Buffer.alloc(6 + 16 * icons.length);
  head.writeUInt16LE(1, 2);
  head.writeUInt16LE(icons.length, 4);
  let offset = head.length;
  icons.forEach(({ size, file }, i) => {
    const at = 6 + 16 * i;
    head.writeUInt8(size, at);
    head.writeUInt8(size, at + 1);
    head.writeUInt16LE(1, at + 4);
    head.writeUInt16LE(32, at + 6);
    head.writeUInt32LE(file.length, at + 8);
    head.writeUInt32LE(offset, at + 12);
    offset += file.length;
  });
  return Buffer.concat([head, ...icons.map(({ file }) => file)]);
}

export async function handmade() {
  for (const [masters, files, width, tones] of pictures) {
    const path = files.startsWith("/") ? files.slice(1) : `${assets}/${files}`;
    for (const name of await named(masters))
      await draw(await master(name), path.replace("*", name.split("/").pop()), width, tones);
  }
  const logo = await master("images/logo");
  const icons = [];
  for (const size of [32, 48]) icons.push({ size, file: await pngOf(logo, size, 16) });
  await write("public/favicon.ico", icoOf(icons));
}
