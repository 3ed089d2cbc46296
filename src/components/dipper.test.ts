import { expect, test } from "vitest";
import { buildDipper } from "./dipper";

const round = ({ left, top }: { left: number; top: number }) => [
  Math.round(left * 2) / 2,
  Math.round(top * 2) / 2,
];

test("the dipper lies at the right of an ordinary header and falls to the right", () => {
  const stars = buildDipper(320);
  expect([stars[0], stars[6]].map((star) => star && round(star))).toEqual([
    [285, 3],
    [728, 99.5],
  ]);
  expect(stars.map(({ delay }) => Math.abs(Math.round(delay * 1000)))).toEqual([
    0, 3333, 667, 4000, 1333, 4667, 2000, 5333, 2667,
  ]);
});

test("a header of a known height has its own place for it", () => {
  const centers = buildDipper(221.3).map(({ left, size }) => left + size / 2);
  expect([Math.min(...centers), Math.max(...centers)].map(Math.round)).toEqual([14, 242]);
});
