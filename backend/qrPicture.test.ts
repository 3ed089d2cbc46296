/*
 * Takes the PNG apart by hand and lets jsQR read the pixels, so the test covers the picture as
 * well as the code in it.
 */
import { inflateSync } from "node:zlib";
import jsQR from "jsqr";
import { expect, test } from "vitest";
import { qrPicture } from "./qrPicture";

test("a scanner reads the address from the picture", () => {
  const address = "http://192.168.1.20:4600/?invite_code=A7B8C9";
  const png = Buffer.from(qrPicture(address).split(",")[1] ?? "", "base64");
  // The width follows 8 bytes of signature, 4 of length and 4 of chunk name.
  const width = png.readUInt32BE(16);
  const begin = png.indexOf("IDAT") + 4;
  const rows = inflateSync(png.subarray(begin, begin + png.readUInt32BE(begin - 8)));
  const pixels = Array.from({ length: width * width }, (_, at) => {
    // Each row has one filter byte before its pixels, eight to a byte, the leftmost in the highest
    // bit.
    const byte = rows[Math.floor(at / width) * (1 + width / 8) + 1 + Math.floor((at % width) / 8)] ?? 0;
    const gray = (byte >> (7 - (at % 8))) & 1 ? 255 : 0;
    return [gray, gray, gray, 255];
  });
  expect(jsQR(new Uint8ClampedArray(pixels.flat()), width, width)?.data).toBe(address);
});
