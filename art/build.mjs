// Draws the pictures and cuts the fonts: all of them, or only the groups named on the command line.
import { animalPortraits } from "./animals.mjs";
import { fonts } from "./fonts.mjs";
import { handmade } from "./masters.mjs";
import { people } from "./people.mjs";
import { tarot } from "./tarot.mjs";

const groups = { handmade, people, animals: animalPortraits, tarot, fonts };

const wanted = process.argv.slice(2);
const unknown = wanted.filter((name) => !(name in groups));
if (unknown.length) {
  console.error(`No group called ${unknown.join(", ")}. There are: ${Object.keys(groups).join(", ")}.`);
  process.exit(1);
}
for (const [name, draw] of Object.entries(groups)) {
  if (wanted.length && !wanted.includes(name)) continue;
  const started = Date.now();
  await draw();
  console.log(`${name}: ${((Date.now() - started) / 1000).toFixed(1)} s`);
}
