import { crc32, deflateSync } from "node:zlib";
import { encode } from "uqr";

const squareSize = 8;

function chunk(type: string, data: Buffer) {
  const content = Buffer.concat([Buffer.from(type, "latin1"), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(content), 4);
  return Buffer.concat([frame.subarray(0, 4), content, frame.subarray(4)]);
}

/**
 * The text as a black and white PNG, in an address that a canvas may read back. It has no margin: whoever shows it
 * leaves four squares white around it.
 */
export function qrPicture(text: string) {
  const { size, data } = encode(text, { ecc: "M", border: 0 });
  // One bit a pixel, eight pixels a square: each square is one byte. Every row begins with its filter, none.
  const rows = data.flatMap((squares) => {
    const row = Buffer.from([0, ...squares.map((isDark) => (isDark ? 0 : 255))]);
    return new Array<Buffer>(squareSize).fill(row);
  });
  const header = Buffer.alloc(13);
  header.writeUInt32BE(size * squareSize, 0);
  header.writeUInt32BE(size * squareSize, 4);
  header[8] = 1; // bits a pixel, gray
  const png = Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk("IHDR", header),
    chunk("IDAT", deflateSync(Buffer.concat(rows))),
    chunk("IEND", Buffer.alloc(0)),
  ]);
  return `data:image/png;base64,${png.toString("base64")}`;
}
