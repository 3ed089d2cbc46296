/*
 * Checks the themes' colors by measuring them and the style sheets by the names they use. The
 * first test works out the contrast of each text on its grounds and sorts what falls short by
 * whether both colors came with the theme. The second collects property names from the source text
 * and looks for those that nothing defines. Both walk through the whole catalogue, so a theme
 * listed there is covered without further work.
 */
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { expect, test } from "vitest";
import { themeCatalogue } from "./catalogue";
import { contrast } from "./color";
import { sharedProperties, themeProperties } from "./properties";

// Colors that came with the themes; all others are ours to choose.
const given = new Set([
  "--bg-color",
  "--bg-surface",
  "--bg-surface-alt",
  "--text-primary",
  "--text-secondary",
  "--text-tertiary",
  "--brand-primary",
  "--brand-primary-light",
  "--on-brand",
  "--accent-red-text",
]);

/** What is written on what. */
const pairs = [
  ["--text-primary", "--bg-color --bg-surface --bg-surface-alt --inset"],
  ["--text-secondary", "--bg-surface --inset"],
  ["--text-tertiary", "--bg-color --bg-surface"],
  ["--ink-deep", "--bg-color --bg-surface"],
  ["--brand-primary-text", "--bg-color --bg-surface --inset"],
  ["--chip-text", "--brand-primary-light"],
  ["--on-brand", "--button-fill"],
  ["--accent-red-text", "--bg-color --bg-surface"],
] as const;

test("texts can be read in every theme", () => {
  const tooFaint: string[] = [];
  const givenButFaint: string[] = [];
  for (const theme of themeCatalogue) {
    const colors = themeProperties(theme);
    for (const [text, grounds] of pairs)
      for (const ground of grounds.split(" ")) {
        const ratio = contrast(colors[text] ?? "", colors[ground] ?? "");
        // Compared before rounding, so a ratio of 4.46 counts as too faint and still reads 4.5 in
        // the snapshot.
        if (ratio >= 4.5) continue;
        // One color of our own is enough to make a pair ours to mend: --accent-red-text on
        // --bg-color goes to the snapshot, while --brand-primary-text on the same ground must
        // pass.
        const list = given.has(text) && given.has(ground) ? givenButFaint : tooFaint;
        list.push(`${theme.id}: ${text} on ${ground} ${ratio.toFixed(1)}`);
      }
    // The first color is the value of --on-seal, which stands in sharedProperties and so is not
    // among `colors`.
    expect(contrast("#fff8ec", colors["--seal"] ?? ""), `${theme.id} seal`).toBeGreaterThan(4.5);
    // Holds the contrast noted in the catalogue to the measured one, with less than 0.05 between
    // them.
    expect(contrast(theme.ink, theme.bg)).toBeCloseTo(theme.contrast, 1);
  }
  expect(tooFaint).toEqual([]);
  expect(givenButFaint).toMatchInlineSnapshot(`
    [
      "liehuo: --accent-red-text on --bg-color 4.5",
      "mochou: --accent-red-text on --bg-color 4.5",
      "canglan: --accent-red-text on --bg-color 4.4",
      "qixi: --accent-red-text on --bg-color 4.4",
      "christmas: --text-secondary on --bg-surface 4.3",
      "christmas: --text-tertiary on --bg-color 4.4",
      "christmas: --accent-red-text on --bg-color 3.7",
      "christmas: --accent-red-text on --bg-surface 4.4",
      "valentine: --accent-red-text on --bg-color 4.1",
      "harvest: --accent-red-text on --bg-color 4.2",
      "harvest: --accent-red-text on --bg-surface 4.5",
    ]
  `);
});

test("every property that a style sheet reads exists in every theme", () => {
  const files = readdirSync("src", { recursive: true, encoding: "utf8" });
  const textOf = (ending: string) =>
    files
      .filter((file) => file.endsWith(ending))
      .map((file) => readFileSync(join("src", file), "utf8"))
      .join("\n");
  const sheets = textOf(".css");
  // The optional quote lets this find both a declaration in a sheet and a quoted key of a style
  // object in a component.
  const written = new Set(
    Array.from((sheets + textOf(".tsx")).matchAll(/(--[\w-]+)"?\s*:/g), ([, name]) => name),
  );
  // The bracket must close right after the name, so var(--x, red) is not collected: with a
  // fallback the property may be missing.
  const read = new Set(Array.from(sheets.matchAll(/var\((--[\w-]+)\s*\)/g), ([, name = ""]) => name));
  // Shared values refer to other properties too, and those must exist just as well.
  for (const value of Object.values(sharedProperties))
    for (const [, name = ""] of value.matchAll(/var\((--[\w-]+)\)/g)) read.add(name);
  for (const theme of themeCatalogue) {
    const known = { ...sharedProperties, ...themeProperties(theme) };
    expect([...read].filter((name) => !(name in known) && !written.has(name))).toEqual([]);
  }
});
