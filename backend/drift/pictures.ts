/** A picture as its file should be: what a camera wrote beside it may tell where it was taken, and by whom. */
export type Picture = { type: "image/jpeg" | "image/png" | "image/webp"; bytes: Uint8Array };

/** No camera and no program writes a picture in more: to put a million together takes seconds. */
const mostParts = 10_000;

const textAt = (file: Uint8Array, at: number, length = 4) =>
  String.fromCharCode(...file.subarray(at, at + length));
const viewOf = (file: Uint8Array) => new DataView(file.buffer, file.byteOffset, file.byteLength);

/** Markers of what draws the picture: frames, tables, scans, and Adobe's word on how colors are coded. */
const isDrawing = (marker: number) =>
  (marker >= 0xc0 && marker <= 0xcf && marker !== 0xc8) || [0xda, 0xdb, 0xdd, 0xee].includes(marker);

function readJpeg(file: Uint8Array) {
  const parts = [file.subarray(0, 2)];
  let hasScan = false;
  for (let at = 2; at + 4 <= file.length; ) {
    if (file[at] !== 0xff || parts.length > mostParts) return undefined;
    const marker = file[at + 1] ?? 0;
    if (marker === 0xff) {
      at++;
      continue;
    }
    // What follows the end is a second picture or a film.
    if (marker === 0xd9) break;
    let end = at + 2 + viewOf(file).getUint16(at + 2);
    if (marker === 0xda) {
      hasScan = true;
      // Within a scan 0xff is followed by 0 or by one of eight marks of restart.
      while (end < file.length && !(file[end] === 0xff && !isWithinScan(file[end + 1]))) end++;
    }
    if (end > file.length) return undefined;
    if (isDrawing(marker)) parts.push(file.subarray(at, end));
    at = end;
  }
  return hasScan ? [...parts, Uint8Array.of(0xff, 0xd9)] : undefined;
}
const isWithinScan = (next = 0) => next === 0 || (next >= 0xd0 && next <= 0xd7);

const pngChunks = ["IHDR", "PLTE", "tRNS", "gAMA", "sRGB", "cHRM", "IDAT", "IEND"];

function readPng(file: Uint8Array) {
  const parts = [file.subarray(0, 8)];
  for (let at = 8; at + 12 <= file.length; ) {
    const end = at + 12 + viewOf(file).getUint32(at);
    if (end > file.length || parts.length > mostParts) return undefined;
    const name = textAt(file, at + 4);
    if (pngChunks.includes(name)) parts.push(file.subarray(at, end));
    if (name === "IEND") return parts;
    at = end;
  }
  return undefined;
}

function readWebp(file: Uint8Array) {
  const parts: Uint8Array[] = [];
  for (let at = 12; at + 8 <= file.length; ) {
    const length = viewOf(file).getUint32(at + 4, true);
    // Chunks of an odd length are followed by a zero.
    const end = at + 8 + length + (length % 2);
    if (end > file.length || parts.length > mostParts) return undefined;
    const name = textAt(file, at);
    if (["VP8X", "ALPH", "VP8 ", "VP8L"].includes(name)) {
      const chunk = file.slice(at, end);
      // Its flags announce what is left out; only transparency stays.
      if (name === "VP8X") chunk[8] = (chunk[8] ?? 0) & 0x10;
      parts.push(chunk);
    }
    at = end;
  }
  if (!parts.some((part) => /^VP8[ L]$/.test(textAt(part, 0)))) return undefined;
  const head = file.slice(0, 12);
  viewOf(head).setUint32(4, 4 + parts.reduce((sum, part) => sum + part.length, 0), true);
  return [head, ...parts];
}

/** The picture alone, or nothing when the file is none that browsers draw. */
export function withoutMetadata(file: Uint8Array): Picture | undefined {
  const as = (type: Picture["type"], parts: Uint8Array[] | undefined) =>
    parts && { type, bytes: new Uint8Array(Buffer.concat(parts)) };
  if (textAt(file, 0, 3) === "\xff\xd8\xff") return as("image/jpeg", readJpeg(file));
  if (textAt(file, 0, 8) === "\x89PNG\r\n\x1a\n") return as("image/png", readPng(file));
  if (textAt(file, 0) === "RIFF" && textAt(file, 8) === "WEBP") return as("image/webp", readWebp(file));
  return undefined;
}
