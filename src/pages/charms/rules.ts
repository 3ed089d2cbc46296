/*
 * Holds the fixed tables of charm systems and tiers, and the two lookups that read them. Both
 * lookups take plain strings and end in a default, so an unknown key or tier still gets a
 * character, a label and a colour.
 */
import type { CharmSystem, CharmTier } from "#/contract/talisman";

/**
 * The page draws its tabs in this order and opens the first entry when nothing is owned, so moving
 * a line changes both.
 */
export const charmSystemOrder = [
  { system: "blessing", name: "charms.sysBlessing", glyph: "佑" },
  { system: "wealth", name: "charms.sysWealth", glyph: "财" },
  { system: "longevity", name: "charms.sysLongevity", glyph: "寿" },
  { system: "fortune", name: "charms.sysFortune", glyph: "福" },
  { system: "career", name: "charms.sysCareer", glyph: "名" },
  { system: "marriage", name: "charms.sysMarriage", glyph: "缘" },
] as const satisfies { system: CharmSystem; name: string; glyph: string }[];

/** Carved into the plaque, in every language. */
const charmTierStyles: Record<CharmTier, { label: string; color: string }> = {
  silver: { label: "秘银", color: "#8A97A8" },
  gold: { label: "赤金", color: "#B8863B" },
  jade: { label: "美玉", color: "#4E8D6E" },
  gem: { label: "珠玉", color: "#8A5AA8" },
  imperial: { label: "御赐", color: "#A33A2E" },
};

/**
 * The cast is there for the index type and checks nothing at run time; a tier outside the table
 * gets the silver style.
 */
export const tierStyle = (tier: string) => charmTierStyles[tier as CharmTier] ?? charmTierStyles.silver;

/** The character on a charm: of its system, or of the court that gave it. */
export function soulGlyph(key: string | undefined, tier: string) {
  // Comes before the key is read, so an imperial charm bears this character whatever its system.
  if (tier === "imperial") return "令";
  // "charm_wealth_coin" loses its prefix, is cut at the underscores and leaves "wealth", which
  // finds 财. A key without the prefix works the same way, and an undefined key falls through to 牌.
  const system = key?.replace(/^charm_/, "").split("_")[0];
  return charmSystemOrder.find((known) => known.system === system)?.glyph ?? "牌";
}
