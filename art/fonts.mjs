// Cuts the app's own fonts down to the characters it shows, and writes the rules that load them.
import { readdirSync, rmSync } from "node:fs";
import fontverter from "fontverter";
import subset from "subset-font";
import { signParts, songParts } from "./characters.mjs";
import { root, write } from "./files.mjs";
import { fontFile } from "./glyphs.mjs";
import { onGrid } from "./grid.mjs";

/** U+41-5A,U+61 … */
function unicodeRange(chars) {
  const runs = [];
  for (const code of chars.map((char) => char.codePointAt(0)).sort((a, b) => a - b)) {
    const last = runs.at(-1);
    if (last && code === last[1] + 1) last[1] = code;
    else runs.push([code, code]);
  }
  const hex = (code) => code.toString(16);
  return runs.map(([from, to]) => `U+${hex(from)}${to > from ? `-${hex(to)}` : ""}`).join(", ");
}

/** Only the Latin letters need kerning. */
async function cut(source, chars, kerned) {
  const font = await subset(fontFile(source), chars.join(""), {
    targetFormat: "truetype",
    noLayoutClosure: true,
    noHinting: true,
    dropTables: kerned ? [] : ["GPOS", "GDEF", "BASE", "STAT"],
  });
  return fontverter.convert(kerned ? font : onGrid(font, 448), "woff2");
}

export async function fonts() {
  const latin = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i));
  const { ink, "signs-1": first, "signs-2": second } = signParts();
  for (const name of readdirSync(`${root}public/static/fonts`))
    if (name.includes("-more-")) rmSync(`${root}public/static/fonts/${name}`);
  const cuts = [
    ["LV Song", "song", "lv-song-latin", [...latin, "·", "×", "›"]],
    ...Object.entries(songParts()).map(([part, chars]) => ["LV Song", "song", `lv-song-${part}`, chars]),
    ["LV Ink", "emoji", "lv-ink", ink],
    ["LV Signs", "lightSigns", "lv-signs-1", first],
    ["LV Signs", "moreSigns", "lv-signs-2", second],
  ];
  const rules = [];
  for (const [family, source, name, chars] of cuts) {
    if (!chars.length) continue;
    const file = await cut(source, chars, name === "lv-song-latin");
    await write(`public/static/fonts/${name}.woff2`, file);
    console.log(`  ${name}: ${chars.length} characters, ${(file.length / 1024).toFixed(1)} KB`);
    const range = unicodeRange(chars);
    const rule = `@font-face {
  font-family: "${family}";
  src: url("/static/fonts/${name}.woff2") format("woff2");
  font-weight: 100 900;
  font-display: swap;
  unicode-range:${range.length > 92 ? "\n    " : " "}${range};
}`;
    rules.push(rule);
    // Chinese words in English texts come from the phone's own font, all of them.
    if (name === "lv-song-latin") rules.push(rule.replace("LV Song", "LV Latin"));
  }
  rules.push(`/* Chinese fonts draw this dot three spaces wide. */
@font-face {
  font-family: "LV Dot";
  src: local("Helvetica Neue"), local("Roboto"), local("Arial"), local("Liberation Sans");
  unicode-range: U+b7;
}`);
  await write(
    "src/components/fonts.css",
    `/* Written by \`npm run art -- fonts\`. */\n${rules.join("\n\n")}\n`,
  );
}
