/*
 * Runs parseSegments over marked strings and compares the runs, in order, as pairs of text and
 * class.
 */
import { expect, test } from "vitest";
import { parseSegments } from "./emphasis";

// Unknown tags, capitals, a missing colon or an unclosed mark stay literal text, and whitespace
// inside a mark is kept.
test.each([
  ["", []],
  ["春", [["春", ""]]],
  [
    "春{{gold:夏}}秋",
    [
      ["春", ""],
      ["夏", "hl-gold"],
      ["秋", ""],
    ],
  ],
  [
    "{{hl:春}}{{strong: 夏\n}}",
    [
      ["春", "hl-cinnabar"],
      [" 夏\n", "hl-strong"],
    ],
  ],
  [
    "春{{gold:}}夏",
    [
      ["春", ""],
      ["夏", ""],
    ],
  ],
  ["{{GOLD:春}}{{gold 夏}}{{red:秋}}{{gold:冬", [["{{GOLD:春}}{{gold 夏}}{{red:秋}}{{gold:冬", ""]]],
  ["{{gold:a}b}}", [["{{gold:a}b}}", ""]]],
])("“%s”", (text, runs) => expect(parseSegments(text).map(({ text, cls }) => [text, cls])).toEqual(runs));
