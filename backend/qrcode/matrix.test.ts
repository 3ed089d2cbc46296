/*
 * Pins the matrices of versions 1 to 10 by their sizes and by one hash over all their squares.
 */
import { createHash } from "node:crypto";
import { expect, test } from "vitest";
import { qrMatrix } from "./matrix";

test("codes of every size stay as scanners have read them", () => {
  const address = `http://192.168.1.20:4600/?invite_code=${"A7".repeat(90)}`;
  const hash = createHash("sha256");
  // Each length just fills its version: 14 bytes and 2 of framing make the 16 data bytes of
  // version 1.
  const sizes = [14, 26, 42, 62, 84, 106, 122, 152, 180, 213].map((length) => {
    const matrix = qrMatrix(address.slice(0, length));
    hash.update(matrix.map((row) => row.map(Number).join("")).join("\n"));
    return matrix.length;
  });
  expect(sizes).toEqual([21, 25, 29, 33, 37, 41, 45, 49, 53, 57]);
  expect(hash.digest("hex")).toBe("a1a1e6434f3dae9d7f0dedc418070e241b3c763e920041fa54b508d9d2c8e4a2");
});
