// The forty animals one may choose as a portrait.
import { mix } from "./colors.mjs";
import { assets, png } from "./files.mjs";
import { ground, icon, rimmed, square } from "./shapes.mjs";

const animals =
  "tiger lion bull cat dog wolf panda bear fox deer rabbit elephant monkey eagle owl swan horse pig chicken frog turtle snake goldfish butterfly bee penguin koala giraffe zebra hippo crocodile camel squirrel hedgehog dove peacock flamingo dolphin shark whale".split(
    " ",
  );
/** Where the icon has another name than the animal. */
const iconNames = {
  tiger: "tiger-face",
  cat: "cat-face",
  dog: "dog-face",
  rabbit: "rabbit-face",
  monkey: "monkey-face",
  horse: "horse-face",
  pig: "pig-face",
  bull: "ox",
  goldfish: "tropical-fish",
  bee: "honeybee",
  hippo: "hippopotamus",
  camel: "two-hump-camel",
  squirrel: "chipmunk",
  whale: "spouting-whale",
};

function portrait(animal, i) {
  const [light, dark] = i % 2 ? ["#EADFCB", "#B09A72"] : ["#D9E8D2", "#89A87A"];
  return square(
    `${ground(mix(light, dark, 0.22))}<ellipse cx="256" cy="434" rx="120" ry="16" fill="${dark}" opacity=".35"/>${rimmed(icon(iconNames[animal] ?? animal, 330, 256, 262))}`,
  );
}

export async function animalPortraits() {
  for (const [i, animal] of animals.entries())
    await png(`${assets}/theme-avatars/animal/animal_${animal}.png`, portrait(animal, i), 240, 48);
}
