/*
 * Holds the names, colors, marks and relations of the five elements, all keyed by the same
 * `ElementKey`. Names in a count are first turned into keys by `elementKeyByCn`, and the two
 * finders build on it, so rows with an unknown name drop out of their results. The records are
 * typed over every key, so an element can't be left out of one.
 */
import type { ElementKey } from "#/contract/common";

type ElementName = "Metal" | "Wood" | "Water" | "Fire" | "Earth";
export type ElementInfo = { cn: string; color: string; nameKey: `terminology.element${ElementName}` };

/** In the order in which chips, bars and legends show them. */
export const elementOrder = ["metal", "wood", "water", "fire", "earth"] as const satisfies ElementKey[];

/** Colors stay "#" and six digits: readers add two more for opacity. */
export const elementPalette: Record<ElementKey, ElementInfo> = {
  metal: { cn: "金", color: "#C9A96A", nameKey: "terminology.elementMetal" },
  wood: { cn: "木", color: "#7BA968", nameKey: "terminology.elementWood" },
  water: { cn: "水", color: "#5C8FBE", nameKey: "terminology.elementWater" },
  fire: { cn: "火", color: "#D4614E", nameKey: "terminology.elementFire" },
  earth: { cn: "土", color: "#C4A882", nameKey: "terminology.elementEarth" },
};

export const elementCnNames: Record<ElementKey, string> = {
  metal: "金",
  wood: "木",
  water: "水",
  fire: "火",
  earth: "土",
};

export const elementEnNames: Record<ElementKey, ElementName> = {
  metal: "Metal",
  wood: "Wood",
  water: "Water",
  fire: "Fire",
  earth: "Earth",
};

/** Follow "share." in the dictionary. */
export const elementLabelKeys: Record<ElementKey, `el${ElementName}`> = {
  metal: "elMetal",
  wood: "elWood",
  water: "elWater",
  fire: "elFire",
  earth: "elEarth",
};

/**
 * The generating cycle, giver to receiver: metal, water, wood, fire, earth and back to metal.
 */
export const elementGenerates: Record<ElementKey, ElementKey> = {
  metal: "water",
  water: "wood",
  wood: "fire",
  fire: "earth",
  earth: "metal",
};

/**
 * The same cycle read backwards; the two tables must stay inverse to each other.
 */
export const elementGeneratedBy: Record<ElementKey, ElementKey> = {
  metal: "earth",
  water: "metal",
  wood: "water",
  fire: "wood",
  earth: "fire",
};

/**
 * The controlling cycle, controller to controlled. `getKinRelation` relies on this and the
 * generating cycle together covering every pair of different elements.
 */
export const elementControls: Record<ElementKey, ElementKey> = {
  metal: "wood",
  wood: "earth",
  earth: "water",
  water: "fire",
  fire: "metal",
};

/** The element of 金 or "Metal". */
export const elementKeyByCn = (name: string) =>
  elementOrder.find((key) => name === elementCnNames[key] || name === elementEnNames[key]) ?? null;

/** One row of a five-element count; the name may be Chinese or English. */
export type ElementCount = { cn: string; count: number };

/**
 * Reports only rows that are present with a count of zero or less; an element without a row isn't
 * noticed.
 */
export const findMissingKeys = (counts: ElementCount[]) =>
  counts
    .filter(({ count }) => count <= 0)
    .map(({ cn }) => elementKeyByCn(cn))
    .filter((key) => key !== null);

export function findStrongestKey(counts: ElementCount[]) {
  let strongest: ElementKey | null = null;
  // Starting from zero means that a count without any positive row has no strongest element and
  // gives null.
  let most = 0;
  for (const { cn, count } of counts) {
    const key = elementKeyByCn(cn);
    // The strict comparison keeps the earlier row on a tie: 木 3 before 水 3 gives wood.
    if (key && count > most) {
      strongest = key;
      most = count;
    }
  }
  return strongest;
}

export const elementMarks: Record<ElementKey, string> = {
  metal: "🔱",
  wood: "🌿",
  water: "🌊",
  fire: "🔥",
  earth: "🏔️",
};
