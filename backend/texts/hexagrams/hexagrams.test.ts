import { expect, test } from "vitest";
import { hexagrams, patternOf } from "./hexagrams";

const positions = ["初", "二", "三", "四", "五", "上"];
/** 初九, 六二: how the old book names a line of this kind in this place. */
const lineName = (line: string, place: number) => {
  const names = [line === "1" ? "九" : "六", positions[place]];
  return (place === 0 || place === 5 ? names.reverse() : names).join("");
};

test("64 patterns stand in the order of the old book, and each line's text belongs to its line", () => {
  const patterns = hexagrams.map(patternOf);
  expect(new Set(patterns).size).toBe(64);
  for (let i = 0; i < 64; i += 2) {
    // The second of two is the first one upside down; if that changes nothing, all its lines are turned over.
    const first = patterns[i] as string;
    const upsideDown = [...first].reverse().join("");
    const turned = [...first].map((line) => (line === "1" ? "0" : "1")).join("");
    expect(patterns[i + 1]).toBe(upsideDown === first ? turned : upsideDown);
  }
  for (const [i, { name, lines }] of hexagrams.entries()) {
    const names = [...(patterns[i] as string)].map(lineName);
    if (i < 2) names.push(i ? "用六" : "用九");
    expect([name, ...lines.map(([received]) => received.slice(0, 2))]).toEqual([name, ...names]);
  }
});
