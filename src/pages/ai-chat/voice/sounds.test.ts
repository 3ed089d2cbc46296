/*
 * Checks the noise rule and the bytes of the sound file.
 */
import { expect, test } from "vitest";
import { isNoiseTranscript } from "./noise";
import { wavOf } from "./wav";

// The last row passes as speech because it is one character but two UTF-16 units.
test.each([
  ["", true],
  ["。", true],
  ["嗯。", true],
  ["a", true],
  ["🎉", true],
  ["5", false],
  ["好的", false],
  ["ok", false],
  ["𠮷", false],
])("of %j is noise: %s", (text, noise) => {
  expect(isNoiseTranscript(text)).toBe(noise);
});

// Five samples take 10 bytes after the 44 of the header, and 0.5 becomes 16383.5, cut to 16383.
test("samples become a sound file that clips what is too loud", async () => {
  const file = new DataView(await wavOf(new Float32Array([1, -1, 1.5, 0.5, -0.00001])).arrayBuffer());
  expect(file.byteLength).toBe(54);
  expect(file.getUint32(4, true)).toBe(46);
  expect(file.getUint32(40, true)).toBe(10);
  const samples = [0, 1, 2, 3, 4].map((index) => file.getInt16(44 + index * 2, true));
  expect(samples).toEqual([32767, -32768, 32767, 16383, 0]);
});
