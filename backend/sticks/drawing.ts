import type { Sign } from "#/backend/texts/sticks/sign";
import { signs } from "#/backend/texts/sticks/signs";
import { rareSticks } from "#/contract/chances";
import type { SignRarity } from "#/contract/divination";
import { pickDeterministic, seededRandom } from "#/lore/seeds";

function rarityOf(fraction: number): SignRarity {
  const drawn = 100 * fraction;
  if (drawn < rareSticks.天) return "天";
  return drawn < rareSticks.天 + rareSticks.妙 ? "妙" : "凡";
}

/**
 * The same sign for the same seed. Whoever draws again finds common ones only, or the gallery would be full in an
 * afternoon, and none that has been there before.
 */
export function drawSign(seed: string, redraws = 0): Sign {
  const rarity = redraws ? "凡" : rarityOf(seededRandom(`${seed} rarity`)());
  const tube = signs.filter((sign) => sign.rarity === rarity);
  const order = pickDeterministic(tube, seededRandom(`${seed} stick`), tube.length);
  return order[redraws % order.length] as Sign;
}
