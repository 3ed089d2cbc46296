import { expect, test } from "vitest";
import { fitText } from "./fitText";

test.each([
  ["short enough", "静水", 4, 2, "静水", 2],
  ["typed at the end", "静水流深了", 4, 5, "静水流深", 4],
  ["typed in the middle: the end stays", "静水又流深", 4, 3, "静水流深", 2],
  ["half an emoji would fit", "abc😀", 4, 5, "abc", 3],
  ["an emoji in the middle", "ab😀cd", 5, 4, "abcd", 2],
  ["too long behind the caret", "x静水流深", 2, 1, "静水", 0],
  ["half an emoji behind the caret", "xa😀b", 2, 1, "a", 0],
])("%s", (_, typed, limit, caret, text, after) => {
  expect(fitText(typed, limit, caret)).toEqual({ text, caret: after });
});
