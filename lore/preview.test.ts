/*
 * Checks how a Markdown reading becomes one plain line: marks go, line ends turn into dots or
 * close up, and what is too long is cut and gets an ellipsis.
 */
import { expect, test } from "vitest";
import { previewOf } from "./preview";

// Hyphens inside the date stay, because list marks are taken off only at the start of a line. At
// length 6 the Chinese text is cut after its sixth character, dot and blanks counted. The last
// case holds words parted by blanks, so 14 allows 28 characters, which end just behind "almanac";
// the blank left there is dropped before the ellipsis.
test.each([
  ["### 卦象\n\n- **做**：2026-01-05 去\n> 潜龙。\n---\n完", 50, "卦象 · 做：2026-01-05 去 · 潜龙。完"],
  ["### 卦象\n\n- 做了", 6, "卦象 · 做…"],
  [
    "**64 points**\n\n- Jia meets Yi\n- A quiet day.\n\nGo on",
    50,
    "64 points · Jia meets Yi · A quiet day. Go on",
  ],
  ["### The best days\n\nThe almanac calls it moving", 14, "The best days · The almanac…"],
])("%j begins, in %i characters, with %j", (text, length, preview) =>
  expect(previewOf(text, length)).toBe(preview),
);
