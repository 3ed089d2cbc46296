// Seventy jobs, each as a man and as a woman, put together from the parts in masters/people-parts.svg.
import { ink, mix, paper, umber } from "./colours.mjs";
import { assets, master, png } from "./files.mjs";
import { groups } from "./jobs.mjs";
import { ground, icon, rimmed, square } from "./shapes.mjs";

const hairColours = [ink, "#4B3A33", ink, "#5A4332"];
const skins = ["#F5D5B8", "#F1CBA8", "#F7DBC2"];
/** Under these the hair stays whole; any other hat presses it down. */
const openHats = ["phones", "band", "beret", "steward", "nurse"];
const belowHat = "M0 520V258C96 258 156 214 172 172H340C356 214 416 258 512 258V520Z";

async function parts() {
  const groups = (await master("people-parts")).matchAll(/<g id="([^"]+)">(.*?)<\/g>\n/gs);
  return Object.fromEntries([...groups].map(([, id, body]) => [id, body]));
}

/** The masters carry stand-in colours: aa and bb for the outfit (with a share of umber or paper), cc hair, dd skin. */
function dye(body, [first, second = first], hair, skin) {
  return body
    .replace(/#(aa|bb)(00|10)(\d\d)/g, (_, which, tone, share) =>
      mix(which === "aa" ? first : second, tone === "00" ? umber : paper, share / 100),
    )
    .replaceAll("#cc0000", hair)
    .replaceAll("#dd0000", skin);
}

function hairOf(i, woman, look, pressed) {
  if (look.hair) return look.hair[woman ? 1 : 0];
  if (!woman) return `m${(i % 3) + 1}`;
  // A bun would vanish under the hat, and two women would look alike.
  return pressed ? ["f1", "f3", "f4"][i % 3] : `f${(i % 4) + 1}`;
}

function portrait(part, i, colour, [, outfit, prop, look = {}], woman) {
  const hat = (woman && look.hatOfWoman) || look.hat;
  const pressed = hat && !openHats.includes(hat);
  const hair = hairOf(i, woman, look, pressed);
  const [clothes, ...colours] = ((woman && look.outfitOfWoman) || outfit).split(" ");
  const hairColour = look.grey ? "#8C8790" : hairColours[i % 4];
  const paint = (id, tint = hairColour) => (part[id] ? dye(part[id], colours, tint, skins[i % 3]) : "");
  const strands = (id) => (pressed ? `<g clip-path="url(#below-hat)">${paint(id)}</g>` : paint(id));
  const layers = [
    strands(`hair-${hair}-back`),
    paint("neck"),
    paint(`outfit-${clothes}`),
    paint(woman ? "face-female" : "face-male"),
    look.mask && paint("mask"),
    look.beard && !woman && paint("beard", look.grey ? "#A9A4AA" : hairColour),
    strands(`hair-${hair}-front`),
    look.glasses && paint("glasses"),
    hat && paint(`hat-${hat}`),
    clothes === "space" && paint("helmet"),
  ];
  return square(
    `${ground(mix(colour, paper, 0.28))}<defs><clipPath id="below-hat"><path d="${belowHat}"/></clipPath></defs><g transform="translate(256 300) scale(1.16) translate(-256 -286)">${layers.filter(Boolean).join("")}</g>${rimmed(icon(prop, 172, 366, 392))}`,
  );
}

export async function people() {
  const part = await parts();
  let i = 0;
  for (const { ground: colour, jobs } of groups)
    for (const job of jobs) {
      for (const woman of [false, true])
        await png(
          `${assets}/occupations/${job[0]}_${woman ? "female" : "male"}.png`,
          portrait(part, i, colour, job, woman),
          240,
          64,
        );
      i++;
    }
}
