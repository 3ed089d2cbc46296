import type { CharmTier } from "./talisman";

/** What is drawn by chance; the user guide tells everybody. */

/** Of a hundred first sticks of a day; the others are common. */
export const rareSticks = { 天: 1, 妙: 9 } as const;

/** Of a hundred charms. */
export const charmShares: Record<CharmTier, number> = { silver: 50, gold: 28, jade: 14, gem: 6, imperial: 2 };

/** Once in so many times. */
export const oneIn = {
  emptyNet: 6,
  officialBottle: 5,
  /** Of the nets with a bottle. */
  keepsake: 2,
  /** Of the keepsakes: it comes along. */
  charm: 2,
} as const;
