/*
 * Checks that a Pen uses up its lines before repeating any, and that its choices depend on the
 * seed alone.
 */
import { expect, test } from "vitest";
import { Pen } from "./pen";

const lines = ["甲", "乙", "丙", "丁"].map((name) => [`${name}{month}`, `${name} in {month}`] as const);

test("nothing is said twice while there is something else to say, and another seed says it otherwise", () => {
  const write = (seed: string) => {
    // A new pen each time, because a pen remembers what it has said.
    const pen = new Pen(seed, "zh");
    return lines.map((_, at) => pen.say(lines, `spring ${at}`, { month: 3 }));
  };
  // Sorted, since only the set of lines matters here: four calls, four different lines.
  expect(write("a").sort()).toEqual(["丁3", "丙3", "乙3", "甲3"]);
  expect(write("a")).toEqual(write("a"));
  // One differing order among the four seeds is enough.
  expect(new Set(["a", "b", "c", "d"].map((seed) => write(seed).join())).size).toBeGreaterThan(1);
});
