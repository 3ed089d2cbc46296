import type { Sign } from "#/backend/texts/sticks/sign";
import { signs } from "#/backend/texts/sticks/signs";
import type { SignRarity } from "#/contract/divination";
import { pickDeterministic, seededRandom } from "#/lore/seeds";

/** Of all first sticks of a day; the others are common. */
export const rareShares = { 天: 0.01, 妙: 0.09 } as const;

function rarityOf(fraction: number): SignRarity {
  if (fraction < rareShares.天) return "天";
  return fraction < rareShares.天 + rareShares.妙 ? "妙" : "凡";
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
