// @vitest-environment happy-dom
import { act } from "react";
import { expect, test } from "vitest";
import type { CultureChapter } from "#/content/library/records";
import { draw } from "#/platform/testing";
import { useFolds } from "./useFolds";

const keys = ["a", "b", "c"];
/**
 * One character above the limit, so the chapter starts with just its first section open. The cast
 * allows leaving out the fields not needed here.
 */
const chapter = { charCount: 12_001, sections: keys.map((key) => ({ key })) } as unknown as CultureChapter;
/**
 * Set anew at each render, so the steps below call the latest result of the hook.
 */
let folds: ReturnType<typeof useFolds>;
function Chapter() {
  folds = useFolds(chapter);
  return null;
}
/**
 * Applies the same two conditions under which Section renders its body.
 */
const shown = () => keys.filter((key) => !folds.isFolded(key) && folds.isDrawn(key)).join("");

// Each step starts from the state the previous one left, so their order matters.
test("sections open and fold alone, together and from the contents", async () => {
  await draw(<Chapter />);
  expect(shown()).toBe("a");
  for (const [does, left] of [
    [() => folds.toggle("c"), "ac"],
    [() => folds.toggle("a"), "c"],
    [() => folds.foldAll(false), "abc"],
    [() => folds.foldAll(true), ""],
    [() => folds.unfoldNow("b"), "b"],
    [() => folds.toggle("a"), "ab"],
  ] as const) {
    // Lets React finish its updates before the result is read.
    await act(async () => does());
    expect(shown()).toBe(left);
  }
});
