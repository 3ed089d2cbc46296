/*
 * Checks that the app's own fonts cover the characters the art parts need. It goes by the unicode
 * ranges declared in the style sheet and does not open the font files.
 */
import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { signParts, songParts } from "../art/characters.mjs";

const rules = readFileSync("src/components/fonts.css", "utf8").split("@font-face").slice(1);

/** What the fonts of these families hold. */
function cut(families: RegExp) {
  // U+4e00-4e02 adds three characters, a lone U+4e00 just one, because a missing end falls back to
  // the start.
  const held = new Set<string>();
  for (const rule of rules.filter((rule) => families.test(rule)))
    for (const [, from = "", to = from] of rule.matchAll(/U\+([\da-f]+)(?:-([\da-f]+))?/g))
      for (let code = Number.parseInt(from, 16); code <= Number.parseInt(to, 16); code++)
        held.add(String.fromCodePoint(code));
  return held;
}

test.each([
  ["Chinese character", /"LV Song"/, songParts()],
  ["pictograph", /"LV (Ink|Signs)"/, signParts()],
])("the app's own fonts hold every %s that it writes", (_, families, parts) => {
  const held = cut(families);
  const missing = Object.values(parts)
    .flat()
    .filter((character) => !held.has(character));
  expect(missing.join(""), "missing: run `npm run art -- fonts`").toBe("");
});
