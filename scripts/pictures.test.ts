/*
 * Checks the picture and font files on disk: that each is there, whole, of the right size and
 * light enough. Dimensions are read straight from the bytes, so no image library is needed. The
 * avatar paths are derived from the keys of two locale files, so a new occupation or theme there
 * asks for new pictures here.
 */
import { readdirSync, readFileSync, statSync } from "node:fs";
import { expect, test } from "vitest";
import { inTabs, pictureOf } from "#/app/readings/tools";
import jobs from "#/locales/zh/occupations.json";
import themes from "#/locales/zh/themeAvatars.json";

const assets = "public/static/images/assets";
const inFolder = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => `${entry.parentPath}/${entry.name}`);
/**
 * In KiB, as are the limits below.
 */
const weight = (files: string[]) => files.reduce((sum, file) => sum + statSync(file).size, 0) / 1024;

/** Width × height from the file's own bytes; fails on a file that is cut off. */
function sizeOf(file: string) {
  const bytes = readFileSync(file);
  if (file.endsWith(".svg")) {
    // Without a match both sizes stay undefined, and the text "undefined×undefined" fails every
    // comparison.
    const [, width, height] =
      bytes.toString().match(/^<svg [^>]*viewBox="0 0 ([\d.]+) ([\d.]+)".*<\/svg>\s*$/s) ?? [];
    return `${width}×${height}`;
  }
  if (file.endsWith(".png")) {
    expect(bytes.toString("latin1", 1, 4), file).toBe("PNG");
    // A whole PNG ends with the IEND chunk, whose name stands before a checksum of four bytes.
    expect(bytes.toString("latin1", bytes.length - 8, bytes.length - 4), file).toBe("IEND");
    return `${bytes.readUInt32BE(16)}×${bytes.readUInt32BE(20)}`;
  }
  // Anything else is taken for a JPEG, which must end with its end-of-image marker.
  expect(bytes.readUInt16BE(bytes.length - 2), file).toBe(0xffd9);
  let at = 2;
  // Hops from segment to segment until the frame header. A segment's length counts its own two
  // bytes but not the marker's, hence the 2 that is added. In the header the height comes before
  // the width.
  while (![0xffc0, 0xffc1, 0xffc2].includes(bytes.readUInt16BE(at))) at += 2 + bytes.readUInt16BE(at + 2);
  return `${bytes.readUInt16BE(at + 7)}×${bytes.readUInt16BE(at + 5)}`;
}

function themeFile(id: string, place: number) {
  if (id.startsWith("theme_animal_")) return `theme-avatars/animal/${id.slice("theme_".length)}`;
  // The place is the key's position in the JSON file, so the twelve zodiac animals must come first
  // there.
  return place < 12 ? `theme-avatars/zodiac/zodiac_animal_${id}` : `theme-avatars/western/western_${id}`;
}
const avatars = [
  ...Object.keys(jobs).flatMap((job) => [`occupations/${job}_male`, `occupations/${job}_female`]),
  ...Object.keys(themes).map(themeFile),
].map((name) => `${assets}/${name}.png`);

test("every reading tool has its instrument", () => {
  for (const tool of inTabs) expect(sizeOf(`public/${pictureOf(tool)}`), tool).toMatch(/^\d+×\d+$/);
});

test("every avatar of the catalogue has a picture of its own", () => {
  expect(avatars).toHaveLength(204);
  for (const file of avatars) expect(sizeOf(file), file).toBe("240×240");
  // Compares contents, so one picture copied under two names is found.
  expect(new Set(avatars.map((file) => readFileSync(file, "latin1"))).size).toBe(204);
});

test.each([
  [`${assets}/rerod`, 12, "360×360"],
  [`${assets}/guards`, 8, "720×1280"],
  [`${assets}/talisman-papers`, 8, "600×1067"],
  [`${assets}/seals`, 14, "256×256"],
  [`${assets}/drift-gifts`, 14, "240×240"],
  ["src/app/rewards/badges", 28, "512×512"],
  ["src/app/rewards/realms", 12, "512×512"],
  ["src/shell/tab", 10, "81×81"],
  ["backend/static/tarot", 78, "440×746"],
])("%s holds %i whole pictures of %s", (folder, count, size) => {
  // Counts every file in the folder, whatever its kind; a new picture needs a new number in the
  // table above.
  const files = inFolder(folder);
  expect(files).toHaveLength(count);
  for (const file of files) expect(sizeOf(file), file).toBe(size);
});

test("no code names a picture that is missing", () => {
  const sources = ["src", "contract", "backend"]
    .flatMap(inFolder)
    .filter((file) => /\.(tsx?|css)$/.test(file));
  // Sees only paths written out in full, not those put together from variables.
  const named = sources.flatMap(
    (file) => readFileSync(file, "utf8").match(/static\/images\/assets\/[\w/-]+\.(png|jpg|svg)/g) ?? [],
  );
  for (const path of new Set(named))
    expect(statSync(`public/${path}`, { throwIfNoEntry: false }), path).toBeDefined();
});

test("pictures and fonts stay within what a phone should load", () => {
  const embedded = ["src/app/rewards", "src/share", "src/shell/tab"].flatMap(inFolder);
  const packed = [...inFolder(assets), ...embedded.filter((file) => /\.(png|jpg|svg)$/.test(file))];
  expect(weight(packed)).toBeLessThan(3.2 * 1024);
  for (const file of packed) expect(weight([file]), file).toBeLessThan(130);

  // Whichever avatar a visitor has, the heaviest one covers it.
  const largestAvatar = Math.max(...avatars.map((file) => weight([file])));
  const home = ["rerod/01-rerod-rest", "rerod/09-rerod-idle-breath", "images/drift-bottle"];
  const firstVisit = [...home.map((name) => `${assets}/${name}.png`), ...inFolder("src/shell/tab")];
  expect(weight(firstVisit) + largestAvatar).toBeLessThan(60);

  // All others come only where a page needs them.
  const fonts = inFolder("public/static/fonts").filter((file) => !file.includes("-more-"));
  // A reader loads one script only, so each is weighed without the other. The limit is 200,000
  // bytes, turned into KiB.
  for (const otherScript of ["traditional", "simplified"])
    expect(weight(fonts.filter((file) => !file.includes(otherScript)))).toBeLessThan(200_000 / 1024);
});
